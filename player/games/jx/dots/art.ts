import { colours } from '../../../../art/colours.ts'
import { type Art, sheet } from '../../../../art/drawing.ts'
import { ball, disc, star } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'

/** Dots are drawn as small as 3 pixels over any pattern: a white and a dark ring set them off from all of it. */
const dot = sheet(120, 120, (g, { frame }) => {
  const flash = [0, 0.5, 1, 0.5][frame]
  for (const [radius, colour] of [
    [60, colours.ink],
    [54, colours.white],
    [45, colours.ink],
  ] as const) {
    g.fillStyle = colour
    g.fill(disc(60, 60, radius))
  }
  ball(g, 60, 60, 41, [colours.yellow, colours.orange, colours.red, colours.orange][frame])
  g.globalAlpha = flash
  g.fillStyle = colours.white
  g.fill(star(60, 60, 26, { points: 4, inner: 0.35 }))
})

export default {
  'jx_md/dot.png': dot,
  'jx_md/right.m4a': right(),
  'jx_md/wrong.m4a': wrong(),
} satisfies Art
