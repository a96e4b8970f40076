import { Path2D } from '@napi-rs/canvas'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { slowDown } from '../../../../art/motion.ts'
import { disc, fill } from '../../../../art/shapes.ts'
import { pop } from '../../../../art/sound.ts'

/** The pattern shows a little through the bubble's middle; a dark and a white ring set the bubble off. */
function paintBubble(g: Brush) {
  g.globalAlpha = 0.6
  fill(g, disc(60, 60, 54), colours.sky)
  g.globalAlpha = 1
  stroke(g, disc(60, 60, 58), [4, colours.ink])
  stroke(g, disc(60, 60, 53.5), [5, colours.white])
  stroke(g, disc(60, 60, 49.5), [3, colours.blue])
  const shine = new Path2D()
  shine.arc(60, 60, 31, 3.4, 4.5)
  g.lineCap = 'round'
  stroke(g, shine, [9, colours.white])
  fill(g, disc(78, 80, 6), colours.white, { flat: true })
}

/** Drops fly outwards, to where the bubble's skin was. */
function paintBurst(g: Brush, t: number) {
  const far = 34 + 24 * slowDown(t)
  for (let k = 0; k < 9; k++) {
    const angle = (k * 2 * Math.PI) / 9
    const drop = disc(64 + far * Math.cos(angle), 64 + far * Math.sin(angle), 10 - 8 * t)
    fill(g, drop, colours.white, { flat: true, rim: 2.5, rimColour: colours.blue })
  }
}

export default {
  'jx_dpp/ball.png': image(120, 120, paintBubble),
  'jx_dpp/boom.png': sheet(128, 128, (g, { frame, frames }) => paintBurst(g, frame / frames)),
  'jx_dpp/boom.mp3': pop(5),
} satisfies Art
