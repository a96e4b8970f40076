import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { ball, box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { sound, voice } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { text } from '../../../../art/text.ts'
import { scoreWord } from '../score-words.art.ts'
import { fullBar } from '../time-bar.art.ts'
import { eyes, grid, scoreArr, scoreFrame, scores, timeBar, title } from './measures.ts'

/** Any two differ in colour or in outline, most in both. */
const faces = ['ghost', 'frog', 'jack-o-lantern', 'robot', 'alien-monster', 'lion', 'pig-face', 'octopus']

/** The honeycomb's frame, panels for the numbers and the bar, and a planet that looks on. */
function drawFrame(g: Brush) {
  g.translate(512, 0)
  const look = { rim: colours.purple, radius: 28, border: 7 }
  drawPlanet(g)
  const { left, top, across, down, lower, columns, rows } = grid
  const [width, height] = [(columns - 1) * across + 57, (rows - 1) * down + lower + 49]
  panel(g, left - 44, top - 40, width + 31, height + 31, { ...look, colour: '#161a45' })

  const [x, y] = timeBar.corner
  panel(g, x - 54, y - 8, timeBar.width + 66, timeBar.height + 16, { ...look, radius: 18, border: 4 })
  emoji(g, 'alarm-clock', x - 27, y + timeBar.height / 2, 38)
  panel(g, 290, scores.target[1] - 28, 212, 56, look)
  panel(g, 290, scores.level[1] - 32, 212, 122, look)
}

function drawPlanet(g: Brush) {
  const [x, y] = eyes
  ball(g, x + 4, y + 10, 58, colours.teal)
  for (const [dx, dy, radius] of [
    [24, 40, 9],
    [-14, 48, 6],
    [38, 18, 5],
  ]) {
    fill(g, disc(x + dx, y + dy, radius), shade(colours.teal, -0.25), { flat: true })
  }
  g.strokeStyle = colours.ink
  g.lineWidth = 4
  g.lineCap = 'round'
  g.beginPath()
  g.arc(x + 4, y + 20, 16, 0.2 * Math.PI, 0.8 * Math.PI)
  g.stroke()
}

/** They look around and blink. */
function drawEyes(g: Brush, { frame }: Moment) {
  const closed = [20, 21, 22, 44, 45, 46].includes(frame)
  const aside = frame > 22 && frame < 44 ? -7 : 0
  for (const x of [36, 95]) {
    if (closed) {
      fill(g, box(x - 20, 22, 40, 7, 3), colours.ink, { flat: true })
      continue
    }
    fill(g, disc(x, 25, 21), colours.white, { rim: 3, rimColour: colours.ink, flat: true })
    fill(g, disc(x + aside, 25, 11), colours.ink, { flat: true })
    fill(g, disc(x + aside + 4, 21, 3.5), colours.white, { flat: true })
  }
}

function drawWords(g: Brush, moment: Moment) {
  g.translate(title.width / 2 - title.middle[0], title.height / 2 - title.middle[1])
  for (const word of ['target', 'level', 'score'] as const) {
    scoreWord(g, moment, word, [337, scores[word][1]], 20)
  }
}

/** A little smaller than its place, so that dark lines part the cells. */
function drawCell(g: Brush, lit: boolean) {
  const corners = Array.from({ length: 6 }, (_, k): Point => {
    const angle = (k * Math.PI) / 3
    return [57 + 56 * Math.cos(angle), 49 + 56 * Math.sin(angle)]
  })
  fill(g, polygon(corners), '#161a45', { flat: true })
  g.translate(57, 49)
  g.scale(0.93, 0.93)
  g.translate(-57, -49)
  fill(g, polygon(corners), lit ? '#93a7ff' : '#333f85', { flat: true })
}

export default {
  'jq_lxxxk/jq_lxxxk_stage_{ratio}.jpg': image(1920, 1580, g => scene(g, 'space', 1920, 1580)),
  'jq_lxxxk/jq_lxxxk_bg.png': image(1024, 768, drawFrame, { scale: 2 }),
  'jq_lxxxk/jq_lxxxk_top.png': image(title.width, title.height, drawWords, { scale: 2 }),
  'jq_lxxxk/jq_lxxxk_time.png': fullBar(timeBar),
  'jq_lxxxk/jq_lxxxk_box.png': sheet(114, 98, (g, { frame }) => drawCell(g, frame === 1)),
  'jq_lxxxk/jq_lxxxk_eye.png': sheet(131, 50, drawEyes),
  'jq_lxxxk/jq_lxxxk_head.png': sheet(96, 96, (g, { frame }) => sticker(g, faces[frame], 48, 48, 88)),
  'jq_lxxxk/jq_lxxxk_score.png': sheet(94, 47, (g, { frame }) => {
    const points = scoreArr.find((_, place) => scoreFrame(place) === frame)
    if (points) text(g, `+${points}`, 47, 23, 34, { colour: colours.yellow, rim: colours.ink })
  }),
  ...each(['C5 E5 G5:2', 'D5 F5 A5:2', 'E5 G5 B5:2', 'G5 E5 C6:2', 'C5 G5 C6:2'], (notes, k) => [
    `jq_lxxxk/jq_lxxxk_s${k + 1}.mp3`,
    sound([voice('marimba', notes, { beat: 0.08, volume: 0.8 })]),
  ]),
} satisfies Art
