import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, fill, star } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { onBlack } from '../../../stage/glasses.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** Ten figures that nobody confuses by their outlines, whichever way they're turned. */
const kinds = [
  'star',
  'butterfly',
  'scissors',
  'umbrella',
  'airplane',
  'cherries',
  'key',
  'heart-suit',
  'crescent-moon',
  'anchor',
]

/** Frames 0 to 9 show the kinds at rest, the others while they're held: smaller, in a ring. */
const shapes = (colour: string) =>
  sheet(104, 104, (g, { frame }) => {
    const held = frame >= kinds.length
    const figure = (on: Brush) => emoji(on, kinds[frame % kinds.length], 52, 52, held ? 78 : 100)
    inOneColour(g, colour, figure, { detail: 0.3 })
    if (!held) return
    g.strokeStyle = colour
    g.lineWidth = 4
    g.stroke(box(2, 2, 100, 100, 50))
  })

const [level, rest, time, score] = numberEnds

/** Pixels for a design pixel in the files of the background and the scoreboard; "@2x" files have twice as many. */
const scale = 1080 / 768

export default {
  'tsb_sjxz/tsb_sjxz_shape1.png': shapes(colours.white),
  'tsb_sjxz/tsb_sjxz_shape00.png': shapes(onBlack.left),
  'tsb_sjxz/tsb_sjxz_shape10.png': shapes(onBlack.right),
  // It stands on the scoreboard, which leaves room for it.
  'tsb_sjxz/tsb_sjxz_icon.png': sheet(50, 50, (g, { frame }) => sticker(g, kinds[frame], 26, 25, 48, { inked: true })),

  // The field stays black, so that each eye sees its own colour and nothing of the other's.
  'tsb_sjxz/tsb_sjxz_bg.png': image(
    1366,
    768,
    g => {
      g.fillStyle = '#000'
      g.fillRect(0, 0, 1366, 768)
      g.strokeStyle = shade(colours.purple, -0.45)
      g.lineWidth = 5
      g.stroke(box(213, 90, 940, 660, 40))
      for (let k = 0; k < 60; k++) {
        const x = 20 + ((k * 843) % 1326)
        if (x > 190 && x < 1176) continue
        const small = star(x, k * 13, 5 + (k % 4) * 3, { points: 4, inner: 0.3 })
        fill(g, small, shade(colours.purple, -0.3), { flat: true })
      }
    },
    { scale },
  ),

  'tsb_sjxz/tsb_sjxz_scoreboard.png': scoreboard({ width: 616, height: 71, scale }, [
    { icon: 'bar-chart', right: level },
    { icon: () => {}, right: rest },
    { icon: 'alarm-clock', right: time },
    { icon: 'star', right: score },
  ]),

  'tsb_sjxz/tsb_sjxz_disappear.png': sheet(200, 200, (g, { frame, frames }) => {
    const gone = (frame + 1) / frames
    g.globalAlpha = 1 - gone
    for (let k = 0; k < 8; k++) {
      const angle = (k * Math.PI) / 4
      const far = 20 + 70 * Math.sqrt(gone)
      const shape = star(100 + far * Math.cos(angle), 100 + far * Math.sin(angle), 16 - 8 * gone, { turn: 200 * gone })
      fill(g, shape, colours.white, { flat: true })
    }
  }),

  'tsb_sjxz/tsb_sjxz_right.mp3': right(),
  'tsb_sjxz/tsb_sjxz_wrong.mp3': wrong(),
} satisfies Art
