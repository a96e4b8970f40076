import { type Brush, image } from '../../../art/drawing.ts'
import { type SceneName, scene, sky, tallScene } from '../../../art/scenes.ts'

const [width, height] = [1920, 1580]

/** A backdrop as wide as the layer. Wide screens show two thirds of its height, narrower ones more. */
export const tallStage = (name: SceneName) =>
  image(width, height, g => tallScene(g, name, width, height, 270), { fewColours: true })

/** Design pixels that a scene is high: a few more than the layer's 768, because sizes are rounded. */
const SEEN = 790

/**
 * A backdrop `factor` times as wide as the 4:3 area in the middle of the layer, and higher than the layer. `add` draws
 * at the places of the game: design pixels across from the middle line and down from the layer's top.
 */
export const wideStage = (name: SceneName, factor: number, add: (g: Brush) => void = () => {}) =>
  image(
    width,
    height,
    g => {
      const unit = width / (factor * 1024)
      sky(g, width, height)
      g.translate(0, (height - SEEN * unit) / 2)
      scene(g, name, width, SEEN * unit)
      g.translate(width / 2, ((SEEN - 768) / 2) * unit)
      g.scale(unit, unit)
      add(g)
    },
    { fewColours: true },
  )
