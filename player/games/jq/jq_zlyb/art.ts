import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { click, right } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { panel, scores, timeBar } from './measures.ts'

/** Animals told apart by their outlines. */
const animals = [
  'elephant',
  'kangaroo',
  'flamingo',
  'snail',
  'turtle',
  'octopus',
  'rabbit',
  'rooster',
  'crab',
  'butterfly',
  'camel',
  'spouting-whale',
  'penguin',
  't-rex',
  'scorpion',
]

/** Two shelves for the animals, and a wall for their shadows. */
function drawRoom(g: Brush) {
  fill(g, box(-468, 8, 968, 664, 40), '#fff3d9', { rim: 6, rimColour: colours.wood })
  fill(g, box(-400, 170, 870, 324, 30), '#f1d7a8', { flat: true })
  for (const y of [148, 648]) fill(g, box(-462, y, 956, 12, 5), colours.wood, { rim: 1.5 })
  fill(g, box(timeBar.across - timeBar.width / 2 - 4, 12, timeBar.bar + 8, 770, 16), '#d9c09a', { flat: true })
  drawPanel(g, -190, 690, 416, 54, { rim: colours.orange, radius: 26, border: 5 })
}

export default {
  'jq_zlyb/jq_zlyb_bg_{ratio}.jpg': wideStage('meadow', 1.89, drawRoom),
  'jq_zlyb/jq_zlyb_top.png': scorePanel(panel, scores),
  'jq_zlyb/jq_zlyb_time.png': image(
    timeBar.width,
    timeBar.height,
    g => fill(g, box(0, 0, timeBar.bar, timeBar.height, 12), colours.green),
    { scale: 2 },
  ),
  ...each(animals, (animal, k) => [
    `jq_zlyb/jq_zlyb_option${k + 1}.png`,
    image(124, 124, g => emoji(g, animal, 62, 62, 112), { scale: 2 }),
  ]),
  ...each(animals, (animal, k) => [
    `jq_zlyb/jq_zlyb_title${k + 1}.png`,
    sheet(130, 130, (g, { frame }) => {
      g.fillStyle = frame ? '#d5f2c6' : colours.cream
      g.fill(disc(65, 65, 64))
      if (frame) emoji(g, animal, 65, 65, 106)
      else inOneColour(g, '#5d5470', own => emoji(own, animal, 65, 65, 106))
    }),
  ]),
  'jq_zlyb/hit.mp3': right(8),
  'jq_zlyb/died.mp3': click(-8),
} satisfies Art
