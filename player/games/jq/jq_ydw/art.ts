import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { swing } from '../../../../art/motion.ts'
import { box, cross, disc, fill, polygon, tick } from '../../../../art/shapes.ts'
import { click, right, wrong } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, lanes, scores } from './measures.ts'

/** Three lanes that end on rugs, and a board for the numbers. */
function drawLanes(g: Brush) {
  g.translate(512, 0)
  for (const x of lanes) {
    g.fillStyle = 'rgba(20, 70, 150, 0.3)'
    g.fill(box(x - 62, -40, 124, 790, 30))
    g.save()
    g.translate(x, 722)
    g.scale(1, 0.3)
    fill(g, disc(0, 0, 92), colours.red, { rim: 5, rimColour: colours.white })
    g.restore()
  }
  panel(g, -476, 122, 170, 292, { rim: colours.orange, radius: 26, border: 6 })
}

/** An animal that sits and looks forward to its meal. Its head is fitted into the frame, and rests on its body. */
const guest = (face: string, coat: string, width: number, height: number) =>
  sheet(width, height, (g, { frame, frames }: Moment) => {
    const t = frame / frames
    const nod = 5 * swing(2 * t)
    const middle = width / 2
    fill(g, box(middle - 50, height - 76, 100, 70, 34), coat, { rim: 3, rimColour: colours.ink })
    const head = Math.min(width - 14, height - 50)
    emoji(g, face, middle, height - 46 - head / 2 + nod, head, { turn: 5 * Math.sin(2 * Math.PI * t) })
    for (const side of [-1, 1]) {
      fill(g, disc(middle + side * 36, height - 22 - nod, 15), shade(coat, 0.2), { rim: 3, rimColour: colours.ink })
    }
  })

/** The monkey's tail. It begins at the right edge of its frame, which the monkey's body covers. */
function drawTail(g: Brush, { frame, frames }: Moment) {
  const sway = 12 * Math.sin((2 * Math.PI * frame) / frames)
  g.lineCap = 'round'
  const x = (far: number) => far + sway
  const tail = `M130 68C96 68 104 122 70 122C${x(26)} 122 ${x(12)} 74 ${x(34)} 44C${x(52)} 20 ${x(82)} 40 ${x(64)} 62`
  stroke(g, tail, [22, colours.ink], [15, '#9b6a3c'])
}

function drawBamboo(g: Brush) {
  for (const [x, top] of [
    [44, 14],
    [80, 4],
  ]) {
    for (let y = top; y < 124; y += 28) {
      fill(g, box(x - 9, y, 18, Math.min(26, 126 - y), 5), colours.green, { rim: 2.5, rimColour: colours.ink })
    }
  }
  for (const [x, y, side] of [
    [88, 34, 1],
    [90, 66, 1],
    [36, 50, -1],
    [36, 82, -1],
  ]) {
    const leaf = polygon([
      [x, y],
      [x + side * 18, y - 14],
      [x + side * 38, y - 4],
      [x + side * 18, y + 6],
    ])
    fill(g, leaf, colours.lime, { rim: 2.5, rimColour: colours.ink })
  }
}

const foods = {
  bone: 'bone',
  meat: 'cut-of-meat',
  milk: 'glass-of-milk',
  banana: 'banana',
  maize: 'ear-of-corn',
  peach: 'peach',
}

export default {
  'jq_ydw/jq_ydw_stage_{ratio}.png': tallStage('meadow'),
  'jq_ydw/jq_ydw_bg.png': image(1024, 768, drawLanes, { scale: 2 }),
  'jq_ydw/jq_ydw_left.png': scorePanel({ corner, width: 180, height: 264, size: 20 }, scores),
  'jq_ydw/jq_ydw_dog.png': guest('dog-face', '#e8b06a', 164, 177),
  'jq_ydw/jq_ydw_monkey.png': guest('monkey-face', '#9b6a3c', 158, 218),
  'jq_ydw/jq_ydw_panda.png': guest('panda', '#ffffff', 181, 217),
  'jq_ydw/jq_ydw_tail.png': sheet(124, 172, drawTail),
  ...each(Object.entries(foods), ([name, figure]) => [
    `jq_ydw/jq_ydw_${name}.png`,
    image(172, 172, g => emoji(g, figure, 86, 86, 168)),
  ]),
  'jq_ydw/jq_ydw_bamboo.png': image(130, 130, drawBamboo, { scale: 172 / 130 }),
  'jq_ydw/jq_ydw_correct.png': image(60, 60, g => tick(g, 30, 30, 34), { scale: 2 }),
  'jq_ydw/jq_ydw_error.png': image(60, 60, g => cross(g, 30, 30, 34), { scale: 2 }),
  'jq_ydw/jq_ydw_change.mp3': click(3),
  'jq_ydw/jq_ydw_correct.mp3': right(2),
  'jq_ydw/jq_ydw_error.mp3': wrong(2),
} satisfies Art
