import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { coin, drop } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, field, scores } from './measures.ts'

/** A lawn within flowers. The game lays soft earth on it, whose size varies a little with that of the snake's cells. */
function drawGarden(g: Brush) {
  const roll = dice(8)
  g.translate(512, 0)
  const { left, top, width, height } = field
  fill(g, box(left - 34, top - 34, width + 68, height + 60, 40), colours.green, { rim: 4 })
  const flowers = ['tulip', 'sunflower', 'blossom', 'herb', 'hibiscus']
  const plant = (x: number, y: number) =>
    emoji(g, flowers[Math.floor(roll(0, flowers.length))], x + roll(-3, 3), y, 27, { turn: roll(-14, 14) })
  for (let x = left - 14; x < left + width + 20; x += 41) {
    plant(x, top - 20)
    plant(x, top + height + 10)
  }
  for (let y = top + 14; y < top + height - 8; y += 40) {
    plant(left - 20, y)
    plant(left + width + 18, y)
  }
  panel(g, -184, 664, 384, 56, { rim: colours.orange, radius: 26, border: 5 })
}

const dark = { rim: 4, rimColour: colours.ink }

/** Seen from above and looking to the right: the game turns it with the snake. */
function drawHead(g: Brush) {
  const tongue = polygon([
    [60, 37],
    [80, 30],
    [75, 40],
    [80, 50],
    [60, 43],
  ])
  fill(g, tongue, colours.red, { flat: true })
  fill(g, box(5, 6, 62, 68, 30), colours.green, dark)
  for (const y of [24, 56]) {
    fill(g, disc(46, y, 13), colours.white, { rim: 2.5, rimColour: colours.ink })
    fill(g, disc(50, y, 7), colours.ink, { flat: true })
  }
}

function drawTail(g: Brush) {
  fill(g, disc(40, 40, 33), colours.lime, dark)
  fill(g, disc(40, 40, 13), colours.green, { flat: true })
}

export default {
  'jq_tcs/jq_tcs_stage_{ratio}.png': tallStage('meadow'),
  'jq_tcs/jq_tcs_bg.png': image(1024, 768, drawGarden, { scale: 2 }),
  'jq_tcs/jq_tcs_top.png': scorePanel({ corner, width: 470, height: 44 }, scores),
  'jq_tcs/jq_tcs_head.png': image(80, 80, drawHead),
  'jq_tcs/jq_tcs_tail.png': image(80, 80, drawTail),
  'jq_tcs/jq_tcs_food.png': image(80, 80, g => emoji(g, 'strawberry', 40, 40, 80)),
  'jq_tcs/ate.mp3': coin(4),
  'jq_tcs/died.mp3': drop(2),
} satisfies Art
