import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress } from '../../../../art/motion.ts'
import { ball, box, disc, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { fullBar } from '../time-bar.art.ts'
import { scores, slots, timeBar, title } from './measures.ts'

/** The leaf on which the circles wait, and the caterpillar's head, to the left of its slots. */
function drawBoard(g: Brush) {
  g.translate(512, 0)
  panel(g, -302, 120, 696, 470, { colour: '#f3fbe0', rim: colours.green, radius: 60, border: 9 })
  panel(g, -484, 196, 176, 310, { rim: colours.green, radius: 34, border: 8 })
  const [x, y] = timeBar.corner
  panel(g, x - 62, y - 12, timeBar.width + 76, timeBar.height + 24, { rim: colours.green, radius: 24, border: 6 })
  emoji(g, 'alarm-clock', x - 32, y + timeBar.height / 2, 40)

  g.fillStyle = 'rgba(255, 255, 255, 0.55)'
  g.fill(box(-508, slots.down - 40, 1004, 80, 40))
  drawHead(g, slots.first - 62, slots.down)
}

function drawHead(g: Brush, x: number, y: number) {
  for (const side of [-1, 1]) {
    stroke(g, `M${x + side * 10} ${y - 24}l${side * 8} -20`, [3, colours.ink])
    ball(g, x + side * 18, y - 46, 6, colours.red)
  }
  fill(g, disc(x, y, 30), colours.green, { rim: 2 })
  for (const side of [-1, 1]) {
    fill(g, disc(x + side * 11, y - 6, 8), colours.white, { rim: 1 })
    fill(g, disc(x + side * 11 + 2, y - 5, 4), colours.ink, { flat: true })
  }
  g.beginPath()
  g.arc(x, y + 7, 10, 0.2 * Math.PI, 0.8 * Math.PI)
  g.stroke()
}

/** The words stand above their numbers. */
function drawWords(g: Brush, moment: Moment) {
  for (const word of ['level', 'score'] as const) {
    const [x, y] = scores[word]
    scoreWord(g, moment, word, [x - title[0] + 75, y - 42 - title[1] + 160], 28)
  }
}

/** A segment with feet and a light field for its number. */
function drawSegment(g: Brush) {
  for (const x of [-38, 38]) fill(g, disc(x, 86, 15), shade(colours.orange, -0.1), { rim: 3 })
  fill(g, disc(0, -6, 92), colours.lime, { rim: 5 })
  fill(g, disc(0, -6, 72), colours.white, { flat: true })
}

function drawSlot(g: Brush, colour: string, rim: string) {
  fill(g, disc(0, 0, 84), colour, { rim: 8, rimColour: rim, flat: true })
}

/** Frame 0 is an empty slot. The next slot blinks between frames 1 and 2. In the others a segment shakes. */
function drawCircle(g: Brush, { frame }: Moment) {
  g.translate(116, 108)
  if (frame === 0) return drawSlot(g, '#dfe8cf', '#9db07f')
  if (frame < 3) return drawSlot(g, frame === 1 ? colours.yellow : colours.white, colours.orange)
  g.translate(12 * Math.sin(2.5 * Math.PI * 2 * progress(frame, 3, 13)), 0)
  drawSegment(g)
}

export default {
  'jq_zsz/jq_zsz_stage_{ratio}.jpg': tallStage('forest'),
  'jq_zsz/jq_zsz_bg.png': image(1024, 768, drawBoard, { scale: 2 }),
  'jq_zsz/jq_zsz_time.png': fullBar(timeBar),
  'jq_zsz/jq_zsz_top.png': image(150, 320, drawWords, { scale: 2 }),
  'jq_zsz/jq_zsz_circle.png': sheet(232, 216, drawCircle),
  'jq_zsz/jq_zsz_correct.mp3': right(),
  'jq_zsz/jq_zsz_wrong.mp3': wrong(),
} satisfies Art
