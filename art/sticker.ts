import { colours } from './colours.ts'
import type { Brush } from './drawing.ts'
import { emoji, inOneColour, type Pose } from './figures.ts'

/**
 * An emoji with a white rim, so that through red/blue glasses too each eye sees it over any pattern. It fills its size. With
 * `inked` a dark line around the rim sets light figures off from light patterns.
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
  const outline = (rim: number) => (on: Brush) => {
    for (let angle = 0; angle < 2 * Math.PI; angle += Math.PI / 12) {
      emoji(on, name, x + rim * Math.cos(angle), y + rim * Math.sin(angle), figure, pose)
    }
  }
  if (inked) inOneColour(g, colours.ink, outline(margin))
  inOneColour(g, colours.white, outline(white))
  emoji(g, name, x, y, figure, pose)
}
