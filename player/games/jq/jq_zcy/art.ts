import { type Box, centred, crowd } from '../../../../art/crowd.ts'
import { type Art, atlas, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { frameAround, penCircle, searchPanel } from '../picture-search.art.ts'
import { wideStage } from '../stages.art.ts'
import { corner, scores } from './measures.ts'
import { picture, pictures } from './places.ts'
import { scenes, type Thing, thingsOf } from './things.ts'

/** Where the crowd leaves room for the things to find. Each box covers a thing's places in both halves. */
const free = (p: number): Box[] =>
  pictures[p].map(({ left, right, width, height }) => {
    const across = [left[0], right[0] - picture.half].map(x => x - picture.x)
    const down = [left[1], right[1]].map(y => y - picture.y)
    return {
      left: Math.min(...across) - width / 2,
      right: Math.max(...across) + width / 2,
      top: Math.min(...down) - height / 2,
      bottom: Math.max(...down) + height / 2,
    }
  })

function drawPicture(g: Brush, p: number) {
  const without = thingsOf(p).map(({ name }) => name)
  for (const x of [0, picture.half]) {
    g.save()
    g.translate(x, 0)
    g.beginPath()
    g.rect(0, 0, picture.half, picture.height)
    g.clip()
    crowd(g, scenes[p], picture.half, picture.height, { free: free(p), without, seed: p + 1 })
    g.restore()
  }
  g.fillStyle = '#fff'
  g.fillRect(picture.half - 2, 0, 4, picture.height)
}

function drawThing(g: Brush, { name, change, turn, size }: Thing, x: number, y: number, isChanged: boolean) {
  const look = !isChanged ? {} : change === 'mirrored' ? { flip: true } : { exchange: change }
  centred(g, name, x, y, 0.88 * size, { turn, ...look })
}

function drawFrame(g: Brush) {
  frameAround(g, [picture.x - 512, picture.y], 2 * picture.half, picture.height)
  for (const [side, x] of [-239, 251].entries()) {
    emoji(g, 'magnifying-glass-tilted-left', x, 150, 62, { flip: side === 1 })
  }
}

const numbers = pictures.map((_, p) => p + 1)

export default {
  'jq_zcy/jq_zcy_bg_{ratio}.png': wideStage('meadow', 1.9, drawFrame),
  'jq_zcy/jq_zcy_top.png': searchPanel(corner, 703, 76, scores),
  'jq_zcy/jq_zcy_circle.png': penCircle(83, 87),
  ...each(numbers, n => [
    `jq_zcy/jq_zcy_type${n}.png`,
    image(2 * picture.half, picture.height, g => drawPicture(g, n - 1), { scale: 2, fewColours: true }),
  ]),
  ...each(numbers, n => [
    `jq_zcy/jq_zcy_type${n}_1.png`,
    atlas(
      each(Array(20).keys(), frame => {
        const place = Math.floor(frame / 2)
        const { width, height } = pictures[n - 1][place]
        const paint = (g: Brush) => drawThing(g, thingsOf(n - 1)[place], width / 2, height / 2, frame % 2 === 1)
        return [`place${place + 1}${frame % 2 ? ' changed' : ''}`, image(width, height, paint, { scale: 2 })]
      }),
    ),
  ]),
  'jq_zcy/jq_zcy_draw.mp3': right(),
  'jq_zcy/jq_zcy_error.mp3': wrong(),
} satisfies Art
