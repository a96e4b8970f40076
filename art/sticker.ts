import { colours } from './colours.ts'
import type { Brush } from './drawing.ts'
import { emoji, inOneColour, type Pose } from './figures.ts'

/** An emoji that is wider by `rim` on all sides: in one colour, it makes a rim beneath the emoji itself. */
export function widened(g: Brush, name: string, x: number, y: number, size: number, rim: number, pose?: Pose) {
  for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 12) {
    emoji(g, name, x + rim * Math.cos(angle), y + rim * Math.sin(angle), size, pose)
  }
}

/**
 * An emoji with a white rim, so that even through red/blue glasses each eye sees it over any pattern. `size` includes
 * the rim. With `inked` a dark line around it sets light figures off from light patterns.
 */
export function sticker(
  g: Brush,
  name: string,
  x: number,
  y: number,
  size: number,
  { inked = false, ...pose }: Pose & { inked?: boolean } = {},
) {
  const white = size * 0.04
  const margin = inked ? size * 0.06 : white
  const figure = size - 2 * margin
  if (inked) inOneColour(g, colours.ink, g => widened(g, name, x, y, figure, margin, pose))
  inOneColour(g, colours.white, g => widened(g, name, x, y, figure, white, pose))
  emoji(g, name, x, y, figure, pose)
}
