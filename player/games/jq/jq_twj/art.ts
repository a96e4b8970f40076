import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, settle } from '../../../../art/motion.ts'
import { arrow, box, disc, fill } from '../../../../art/shapes.ts'
import { coin, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import type { Direction } from '../../shared/directions.ts'
import { scorePanel } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { lane, lanes, panel, scores } from './measures.ts'

const looks: Record<Direction, { colour: string; turn: number }> = {
  up: { colour: colours.sky, turn: 0 },
  right: { colour: colours.yellow, turn: 90 },
  down: { colour: colours.pink, turn: 180 },
  left: { colour: colours.lime, turn: 270 },
}

function drawArrow(g: Brush, direction: Direction) {
  const { colour, turn } = looks[direction]
  fill(g, disc(37.5, 37.5, 35), colour, { rim: 2.5, rimColour: colours.white })
  fill(g, arrow(37.5, 37.5, 27, turn), colours.ink, { flat: true })
}

/** Shifted by 3 to the left and 4 up, since the game shows the picture 3 too far right and 4 too far down. */
function drawLanes(g: Brush) {
  g.translate(-3, -4)
  for (const [k, direction] of lanes.entries()) {
    const x = lane.left + lane.apart * k
    const light = g.createLinearGradient(0, 90, 0, 750)
    light.addColorStop(0, 'rgba(190, 170, 255, 0.1)')
    light.addColorStop(1, 'rgba(190, 170, 255, 0.45)')
    g.fillStyle = light
    g.fill(box(x - 14, 88, lane.size + 28, 664, 20))
    g.strokeStyle = colours.white
    g.lineWidth = 6
    g.stroke(box(x - 7, lane.line - 7, lane.size + 14, lane.size + 14, 20))
    g.globalAlpha = 0.4
    fill(g, arrow(x + lane.size / 2, lane.line + lane.size / 2, 27, looks[direction].turn), colours.white, {
      flat: true,
    })
    g.globalAlpha = 1
  }
  const last = scores.score[0] + 60
  const first = -352
  drawPanel(g, first, 18, last - first, 60, { rim: colours.purple, radius: 28, border: 6 })
  emoji(g, 'man-dancing', -394, 590, 190)
  emoji(g, 'woman-dancing', 404, 590, 190)
  emoji(g, 'mirror-ball', 400, 130, 120)
}

/** A word that rises and fades. The game shows it 84 wide and 136 high, whatever the width of its frame. */
const praise = (words: string, colour: string) =>
  sheet(84, 136, (g, { frame, frames }: Moment) => {
    const t = progress(frame, -1, frames)
    g.globalAlpha = 1 - progress(t, 0.75, 1.1)
    text(g, words, 42, 112 - 70 * t, 26 * settle(Math.min(1, 2 * t)), { colour, rim: colours.ink, width: 74 })
  })

export default {
  'jq_twj/jq_twj_bg_{ratio}.jpg': wideStage('space', 1.9, drawLanes),
  'jq_twj/jq_twj_top.png': scorePanel(panel, scores),
  ...each(lanes, direction => [
    `jq_twj/jq_twj_${direction}.png`,
    image(lane.size, lane.size, g => drawArrow(g, direction), { scale: 2 }),
  ]),
  'jq_twj/jq_twj_good.png': praise('Good', colours.lime),
  'jq_twj/jq_twj_perfect.png': praise('Perfect', colours.yellow),
  'jq_twj/jq_twj_miss.png': praise('Miss', colours.pink),
  'jq_twj/jq_twj_get.mp3': coin(5),
  'jq_twj/jq_twj_lose.mp3': wrong(-2),
} satisfies Art
