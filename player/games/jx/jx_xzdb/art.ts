import { panel, scoreboard } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { cross, disc, fill, star } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** Fruits whose outlines nobody confuses, however small they are. */
const fruits = [
  'banana',
  'grapes',
  'strawberry',
  'pineapple',
  'watermelon',
  'cherries',
  'pear',
  'red-apple',
  'lemon',
  'kiwi-fruit',
]

/** Pixels of a file for a design pixel. All files but the wheel's must have the scale of the scoreboard's. */
const scale = 1080 / 768
const [level, rest, time, score] = numberEnds

/** The pattern shows through the wheel, of which only the rim is solid. */
function drawWheel(g: Brush) {
  g.fillStyle = 'rgba(255, 255, 255, 0.3)'
  g.fill(disc(320, 320, 308))
  stroke(g, disc(320, 320, 311), [16, colours.ink], [13, colours.white], [8, colours.teal])
}

export default {
  ...each([1, 2, 3, 4, 5], precision => [
    `jx_xzdb/jx_xzdb_fruit_lv${precision}.png`,
    sheet(100, 100, (g, { frame }) => sticker(g, fruits[frame], 50, 50, 98, { inked: true })),
  ]),
  // This icon stands on the scoreboard, which leaves room for it.
  'jx_xzdb/jx_xzdb_icon_fruit.png': sheet(50, 50, (g, { frame }) => emoji(g, fruits[frame], 27, 25, 44)),
  'jx_xzdb/jx_xzdb_scoreboard.png': scoreboard({ width: 616, height: 71, scale }, [
    { icon: 'bar-chart', right: level },
    { icon: () => {}, right: rest },
    { icon: 'alarm-clock', right: time },
    { icon: 'star', right: score },
  ]),
  'jx_xzdb/jx_xzdb_circle.png': image(640, 640, drawWheel),
  'jx_xzdb/jx_xzdb_box.png': image(92, 92, g => panel(g, 1, 1, 90, 90), { scale }),

  // The last frame of this sheet and of the next is empty.
  'jx_xzdb/jx_xzdb_disappear.png': sheet(100, 100, (g, { frame, frames }) => {
    const gone = frame / (frames - 1)
    g.globalAlpha = 1 - progress(gone, 0.4, 1)
    for (let k = 0; k < 8; k++) {
      const angle = (k * Math.PI) / 4
      const far = 8 + 22 * slowDown(gone)
      const spark = star(50 + far * Math.cos(angle), 50 + far * Math.sin(angle), 6 - 3 * gone, { turn: 90 * gone })
      fill(g, spark, colours.yellow, { rim: 0.8, rimColour: colours.ink })
    }
  }),
  'jx_xzdb/jx_xzdb_fail.png': sheet(100, 100, (g, { frame, frames }) => {
    g.globalAlpha = 1 - progress(frame, frames - 6, frames - 1)
    cross(g, 50, 50, 18, colours.red, progress(frame, -1, 7))
  }),
  'jx_xzdb/jx_xzdb_right.mp3': right(),
  'jx_xzdb/jx_xzdb_wrong.mp3': wrong(),
} satisfies Art
