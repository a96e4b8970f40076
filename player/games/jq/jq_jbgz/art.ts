import { button, panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { arrow, box, fill, tick } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, scores } from './measures.ts'
import { card } from './slits.ts'

/** Animals that can be told apart through a slit. */
const animals =
  `ant bat bear beaver butterfly camel cat cow crab crocodile deer dog dolphin donkey duck elephant flamingo fox frog
  giraffe goat gorilla hedgehog hippopotamus kangaroo koala lady-beetle lion llama lobster monkey octopus owl panda parrot
  peacock penguin pig rabbit rhinoceros rooster sauropod shark sloth snail snake swan tiger turtle zebra`.split(/\s+/)

/** A panel for the numbers, and a blackboard on which all takes place. */
function drawBoard(g: Brush) {
  g.translate(512, 0)
  panel(g, -232, 26, 708, 58, { rim: colours.wood, radius: 28, border: 6 })
  fill(g, box(-508, 108, 992, 648, 34), colours.wood, { rim: 3 })
  fill(g, box(-492, 124, 960, 616, 22), '#24584c', { flat: true })
  emoji(g, 'magnifying-glass-tilted-left', 385, 655, 130)
}

const paper = (width: number, height: number, paint: (g: Brush) => void = () => {}) =>
  image(
    width,
    height,
    g => {
      fill(g, box(0, 0, width, height, 24), colours.cream, { flat: true })
      paint(g)
    },
    { scale: 2 },
  )

const key = (colour: string, paint: (g: Brush) => void) =>
  image(
    100,
    76,
    g => {
      button(g, 0, 0, 100, 76, { colour })
      paint(g)
    },
    { scale: 2 },
  )

export default {
  'jq_jbgz/jq_jbgz_stage_{ratio}.png': tallStage('forest'),
  'jq_jbgz/jq_jbgz_bg.png': image(1024, 768, drawBoard, { scale: 2 }),
  'jq_jbgz/jq_jbgz_top.png': scorePanel({ corner, width: 700, height: 32 }, scores),
  'jq_jbgz/jq_jbgz_blank.png': image(card.width, card.height, g => {
    g.fillStyle = colours.cream
    g.fillRect(0, 0, card.width, card.height)
  }),
  'jq_jbgz/jq_jbgz_showBlank.png': paper(700, 420),
  'jq_jbgz/jq_jbgz_showAnswer.png': paper(940, 400, g => emoji(g, 'eyes', 470, 60, 90)),
  'jq_jbgz/jq_jbgz_sure.png': key(colours.green, g => tick(g, 50, 32, 44, shade(colours.green, -0.4))),
  'jq_jbgz/jq_jbgz_next.png': key(colours.yellow, g => fill(g, arrow(50, 33, 26, 90), colours.white, { rim: 3 })),
  'jq_jbgz/jq_jbgz_animals.png': sheet(604, 538, (g, { frame }) => emoji(g, animals[frame], 302, 269, 500), {
    fewColours: true,
  }),
  'jq_jbgz/jq_jbgz_success.mp3': right(),
  'jq_jbgz/jq_jbgz_default.mp3': wrong(),
} satisfies Art
