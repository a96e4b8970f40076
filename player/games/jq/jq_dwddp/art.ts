import { button, panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { ball, box, fill, polygon } from '../../../../art/shapes.ts'
import { click, right, wrong } from '../../../../art/sound.ts'
import { drawBoard } from '../picture-match.art.ts'
import { tallStage } from '../stages.art.ts'
import { board } from './measures.ts'

/** Each lies on a ball of a colour of its own, and can be told by its shape as well. */
const animals = [
  ['frog', colours.lime],
  ['pig-face', colours.pink],
  ['panda', colours.white],
  ['front-facing-baby-chick', colours.yellow],
  ['monkey-face', colours.brown],
  ['lady-beetle', colours.red],
  ['spouting-whale', colours.blue],
  ['fox', colours.orange],
  ['unicorn', colours.purple],
]

/** Panels around the bar, the numbers and the buttons. */
function drawSides(g: Brush) {
  panel(g, 40, 130, 58, 568, { rim: colours.wood, radius: 28, border: 7 })
  emoji(g, 'alarm-clock', 69, 166, 46)
  panel(g, 786, 170, 200, 520, { rim: colours.wood, radius: 36, border: 9 })
}

const choice = (colour: string, icon: (g: Brush) => void) =>
  sheet(
    355,
    145,
    (g, { frame }) => {
      button(g, 6, 6, 343, 133, { colour: frame === 1 ? shade(colour, 0.3) : colour, pressed: frame === 2 })
      g.translate(177, frame === 2 ? 76 : 64)
      icon(g)
    },
    { frames: 3 },
  )

export default {
  'jq_dwddp/jq_dwddp_stage_{ratio}.jpg': tallStage('meadow'),
  'jq_dwddp/jq_dwddp_bg.png': image(
    1024,
    768,
    g => {
      drawSides(g)
      g.translate(512, 0)
      drawBoard(g, board, '#cdeaf7', ['#dcf2fb', '#b4dcef'])
    },
    { scale: 2 },
  ),
  'jq_dwddp/jq_dwddp.png': image(
    72,
    212,
    g => {
      emoji(g, 'bar-chart', 35, 24, 46)
      emoji(g, 'star', 35, 192, 46)
    },
    { scale: 2 },
  ),
  'jq_dwddp/jq_dwddp_countDown.png': image(44, 480, g => fill(g, box(2, 2, 40, 476, 20), colours.green, { rim: 2 }), {
    scale: 2,
  }),
  ...each(animals, ([name, colour], k) => [
    `jq_dwddp/jq_dwddp_type${k + 1}.png`,
    image(160, 160, g => {
      ball(g, 80, 80, 74, shade(colour, 0.45))
      emoji(g, name, 80, 80, 106)
    }),
  ]),
  'jq_dwddp/jq_dwddp_tips.png': choice(colours.yellow, g => emoji(g, 'light-bulb', 0, 0, 100)),
  'jq_dwddp/jq_dwddp_stop.png': choice(colours.sky, g => {
    for (const x of [-34, 10]) fill(g, box(x, -36, 24, 72, 8), colours.white, { rim: 3, rimColour: colours.ink })
  }),
  'jq_dwddp/jq_dwddp_start.png': choice(colours.green, g => {
    const triangle = polygon([
      [-26, -38],
      [40, 0],
      [-26, 38],
    ])
    fill(g, triangle, colours.white, { rim: 3, rimColour: colours.ink })
  }),
  'jq_dwddp/jq_dwddp_success.mp3': right(2),
  'jq_dwddp/jq_dwddp_fail.mp3': wrong(),
  'jq_dwddp/jq_dwddp_click.mp3': click(),
} satisfies Art
