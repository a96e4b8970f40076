import { Path2D } from '@napi-rs/canvas'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, swing } from '../../../../art/motion.ts'
import { disc, fill, star } from '../../../../art/shapes.ts'
import { hit } from '../../../../art/sound.ts'

/** Unless `turn` tilts it, the fly looks to the right, where it flies. Two rims set it off from any pattern. */
function paintFly(g: Brush, x: number, y: number, size: number, turn = 0) {
  const fly = (g: Brush, dx = 0, dy = 0) => emoji(g, 'fly', x + dx, y + dy, size, { turn, flip: true })
  for (const [rim, colour] of [
    [6.5, colours.ink],
    [4, colours.white],
  ] as const)
    inOneColour(g, colour, g => {
      for (let angle = 0; angle < 6.2; angle += 0.4) fly(g, rim * Math.cos(angle), rim * Math.sin(angle))
    })
  fly(g)
}

/** A ring of eight marks goes round a dot; the fly can be seen through it. */
function paintAim(g: Brush, turn: number) {
  g.lineCap = 'round'
  for (let k = 0; k < 8; k++) {
    const from = turn + (k * Math.PI) / 4
    const mark = new Path2D()
    mark.arc(40, 40, 30, from, from + 0.35)
    stroke(g, mark, [12, colours.ink], [6.5, colours.white])
  }
  fill(g, disc(40, 40, 5), colours.red, { flat: true, rim: 2, rimColour: colours.white })
}

export default {
  'jx_dcy/jx_dcy_fly.png': sheet(120, 120, (g, { frame, frames }) => {
    const beat = swing(frame / frames)
    paintFly(g, 60, 58 + 4 * beat, 100, 5 * beat)
  }),

  // The game squeezes these frames, so they're drawn stretched. In the first the fly is where it was hit.
  'jx_dcy/jx_dcy_flydrop.png': sheet(100, 200, (g, { frame, frames }) => {
    g.scale(100 / 84, 200 / 148)
    const t = frame / frames
    if (t < 0.4) fill(g, star(30, 30, 30, { points: 8 }), colours.yellow, { rim: 2, rimColour: colours.ink })
    g.globalAlpha = 1 - progress(t, 0.6, 1)
    paintFly(g, 30, 30 + 90 * t * t, 46, 180 * t)
  }),

  'jx_dcy/jx_dcy_pointer.png': sheet(80, 80, (g, { frame, frames }) => paintAim(g, (Math.PI / 4) * (frame / frames))),
  // The game loads this picture, but never shows it.
  'jx_dcy/jx_dcy_shoot.png': sheet(80, 80, () => {}),
  'jx_dcy/shoot.wav': hit(4),
} satisfies Art
