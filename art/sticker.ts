import { colours } from './colours.ts'
import type { Brush } from './drawing.ts'
import { emoji, inOneColour, type Pose } from './figures.ts'

/** An emoji with a white rim, so that through red/blue glasses too each eye sees it over any pattern. It fills its size. */
export function sticker(g: Brush, name: string, x: number, y: number, size: number, pose: Pose = {}) {
  const rim = size * 0.04
  const outline = (on: Brush) => {
    for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 12) {
      emoji(on, name, x + rim * Math.cos(angle), y + rim * Math.sin(angle), size - 2 * rim, pose)
    }
  }
  inOneColour(g, colours.white, outline)
  emoji(g, name, x, y, size - 2 * rim, pose)
}
