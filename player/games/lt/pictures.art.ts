import type { Brush } from '../../../art/drawing.ts'
import { inOneColour } from '../../../art/figures.ts'
import { type SceneName, scene } from '../../../art/scenes.ts'

/** Adds a light rim to what `paint` draws, so that dark figures stand out on a dark ground, too. */
export function rimmed(g: Brush, paint: (g: Brush) => void, width = 3) {
  const around = (on: Brush) => {
    for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 8) {
      on.save()
      on.translate(width * Math.cos(angle), width * Math.sin(angle))
      paint(on)
      on.restore()
    }
  }
  inOneColour(g, '#ffffff', around)
  paint(g)
}

/** A scene by night, darker than what lies on it. For red/blue glasses it's `grey`, so that both eyes see the same. */
export function nightScene(g: Brush, name: SceneName, width: number, height: number, { grey = false } = {}) {
  const cover = (how: 'saturation' | 'multiply', colour: string | CanvasGradient) => {
    g.globalCompositeOperation = how
    g.fillStyle = colour
    g.fillRect(0, 0, width, height)
  }
  scene(g, name, width, height)
  if (grey) cover('saturation', '#808080')
  const night = g.createRadialGradient(width / 2, height / 2, height * 0.2, width / 2, height / 2, width * 0.62)
  night.addColorStop(0, grey ? '#161616' : '#20202c')
  night.addColorStop(1, grey ? '#5a5a5a' : '#7c7c98')
  cover('multiply', night)
}
