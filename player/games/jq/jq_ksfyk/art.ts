import { button as drawButton, panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, swing } from '../../../../art/motion.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, disc, fill, oval } from '../../../../art/shapes.ts'
import { text } from '../../../../art/text.ts'
import { scoreWord } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { cows } from './info.ts'
import { button, corner, scores } from './measures.ts'

const dark = { rim: 2.5, rimColour: colours.ink }

const coats = [
  { hide: '#ffffff', patch: '#4a4058' },
  { hide: '#c9803f', patch: '#f6dfb8' },
  { hide: '#f2d39b', patch: '#b96f35' },
]
type Coat = (typeof coats)[number]

/** Looks to the right. It's drawn around the brush's origin, where the neck ends. */
function drawHead(g: Brush, { hide, patch }: Coat, asleep = false) {
  for (const side of [0, 1]) {
    fill(g, oval(4 + 12 * side, -16, 3.5, 9, -0.5 + side), '#f3e6c4', dark)
    fill(g, oval(-8 + 30 * side, -7, 10, 5, side ? -0.5 : 0.5), hide, dark)
  }
  fill(g, oval(11, 3, 15, 18, -0.25), hide, dark)
  fill(g, oval(5, -4, 7, 9), patch, { flat: true })
  fill(g, oval(17, 15, 13, 9, -0.1), colours.pink, dark)
  for (const x of [13, 21]) fill(g, oval(x, 14, 1.8, 2.6), colours.ink, { flat: true })
  for (const x of [6, 18]) {
    if (asleep) {
      g.strokeStyle = colours.ink
      g.lineWidth = 2
      g.beginPath()
      g.arc(x, -2, 3.5, 0.2, Math.PI - 0.2)
      g.stroke()
    } else {
      fill(g, disc(x, -2, 4), colours.white, { flat: true })
      fill(g, disc(x + 1, -1.5, 2.4), colours.ink, { flat: true })
    }
  }
}

/** Now and then it lifts its head from the grass; its tail swings. */
function drawCow(g: Brush, coat: Coat, t: number) {
  const { hide, patch } = coat
  const lift = Math.min(1, Math.max(0, 1.6 * swing(t) - 0.4))
  const tail = 14 * Math.sin(8 * Math.PI * t)
  g.lineCap = 'round'
  stroke(g, `M26 44Q8 52 ${12 + tail / 2} 78`, [5, colours.ink])
  fill(g, disc(12 + tail / 2, 82, 5), patch, dark)
  for (const x of [44, 112]) fill(g, box(x, 78, 13, 46, 5), shade(hide, -0.25), dark)
  fill(g, oval(56, 90, 12, 8), colours.pink, dark)
  const body = oval(82, 62, 56, 32)
  fill(g, body, hide, dark)
  g.save()
  g.clip(body)
  for (const [x, y, rx, ry] of [
    [52, 44, 20, 15],
    [92, 82, 17, 13],
    [112, 42, 13, 12],
  ]) {
    fill(g, oval(x, y, rx, ry), patch, { flat: true })
  }
  g.restore()
  for (const x of [32, 98]) fill(g, box(x, 82, 13, 44, 5), hide, dark)
  const [x, y] = [146, 92 - 54 * lift]
  stroke(g, `M124 54L${x + 2} ${y}`, [29, colours.ink], [24, hide])
  g.translate(x, y)
  g.rotate(0.35 * (1 - lift))
  drawHead(g, coat)
}

/** A sleeping cow breathes, and letters rise above its head. */
function drawSleeper(g: Brush, { frame, frames }: Moment) {
  const t = frame / frames
  const [coat] = coats
  const breath = 3 * swing(t)
  const body = oval(112, 178 - breath, 76, 44 + breath)
  fill(g, body, coat.hide, dark)
  g.save()
  g.clip(body)
  for (const [x, y, r] of [
    [70, 150, 26],
    [126, 198, 22],
    [150, 146, 18],
  ]) {
    fill(g, disc(x, y, r), coat.patch, { flat: true })
  }
  g.restore()
  for (const x of [84, 130]) fill(g, oval(x, 216, 24, 9), coat.hide, dark)
  g.save()
  g.translate(172, 186 - breath / 2)
  g.scale(1.5, 1.5)
  drawHead(g, coat, true)
  g.restore()
  for (const k of [0, 1, 2]) {
    const up = (t + k / 3) % 1
    g.globalAlpha = Math.min(1, 4 * up, 3 * (1 - up))
    text(g, 'Z', 196 + 22 * Math.sin(5 * up), 128 - 104 * up, 22 + 24 * up, { colour: '#3556c4', rim: colours.white })
  }
}

/** A moon that sings cows to sleep. At the right there is room for the number of presses that are left. */
function drawSleepButton(g: Brush) {
  const { width, height, middle, shots } = button
  drawButton(g, 2, 2, width - 4, height - 4, { colour: '#7f8cff' })
  emoji(g, 'last-quarter-moon-face', 58, height / 2 - 6, 84)
  const [x, y] = [shots[0] - middle[0] + width / 2, shots[1] - middle[1] + height / 2]
  fill(g, box(x - 36, y - 25, 72, 50, 14), colours.white, { flat: true })
  emoji(g, 'zzz', x, y + 43, 32)
}

/** A wide pasture: cows that stand higher up are further away. */
function drawPasture(g: Brush) {
  const roll = dice(5)
  const grass = g.createLinearGradient(0, 66, 0, 780)
  grass.addColorStop(0, '#a9dc7c')
  grass.addColorStop(1, '#57b04a')
  for (const x of [-900, -640, -300, -90, 170, 560, 830]) emoji(g, 'deciduous-tree', x, 44, 70)
  emoji(g, 'house-with-garden', -540, 44, 78)
  g.fillStyle = grass
  g.fillRect(-1000, 70, 2000, 740)
  for (let k = 0; k < 90; k++) {
    const [x, y] = [roll(-980, 980), roll(90, 770)]
    const size = 5 + y / 60
    for (const lean of [-0.7, 0, 0.7]) {
      stroke(g, `M${x} ${y}L${x + lean * size} ${y - size * 1.6}`, [size / 5, 'rgba(40, 120, 50, 0.55)'])
    }
  }
  for (let x = -990; x < 990; x += 66) {
    fill(g, box(x, 66, 9, 34, 3), colours.wood, { rim: 1.5 })
    for (const y of [74, 86]) fill(g, box(x + 9, y, 57, 5, 2), colours.wood, { rim: 1 })
  }
}

/** The words stand above their numbers. */
function drawBoard(g: Brush, moment: Moment) {
  panel(g, 0, 0, 272, 74, { colour: '#35507a', rim: colours.lime, radius: 18, border: 4 })
  for (const word of ['level', 'score', 'target'] as const) {
    scoreWord(g, moment, word, [scores[word][0] - corner[0] + 12, 20], 17, { colour: colours.white })
  }
}

export default {
  'jq_ksfyk/jq_ksfyk_bg_{ratio}.jpg': wideStage('farm', 1.9, drawPasture),
  'jq_ksfyk/jq_ksfyk_btn.png': image(button.width, button.height, drawSleepButton, { scale: 2 }),
  'jq_ksfyk/jq_ksfyk_top.png': image(272, 74, drawBoard, { scale: 2 }),
  'jq_ksfyk/jq_ksfyk_sleepCow.png': sheet(251, 259, drawSleeper),
  ...each(cows, (n, k) => [
    `jq_ksfyk/jq_ksfyk_cow${n}.png`,
    atlas(
      each(Array(115).keys(), frame => [
        `cow${n}${`${frame}`.padStart(4, '0')}`,
        image(186, 130, g => drawCow(g, coats[k], progress(frame, 0, 115))),
      ]),
    ),
  ]),
} satisfies Art
