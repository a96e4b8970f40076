import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, settle, swing } from '../../../../art/motion.ts'
import { cloud, dice, hills, sky } from '../../../../art/scenes.ts'
import { box, cross, disc, fill, polygon, tick } from '../../../../art/shapes.ts'
import { right, sound, voice, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { scorePanel } from '../score-words.art.ts'
import { breeds } from './info.ts'
import { cats, corner, jump, scores } from './measures.ts'

/** Colours of the coat, and of the basket in which the cat hides. */
const looks = [
  ['#ffc022', colours.blue],
  ['#b9c0cf', colours.red],
  ['#fff1dc', colours.teal],
  ['#c98d5c', colours.purple],
]

/** At first only ears and eyes look out of the basket; then the cat jumps up and cries. */
function drawCat(g: Brush, [coat, basket]: string[], frame: number) {
  const up = settle(progress(frame, 0, jump - 1))
  const exchange = ['#ffc022', coat] as const
  const head = 86 - 40 * up
  const dark = { rim: 2, rimColour: colours.ink }
  if (frame) fill(g, box(40, head + 20, 50, 140 - head - 20, 20), coat, dark)
  emoji(g, frame > 3 ? 'grinning-cat' : 'cat-face', 65, head, 88, { exchange })

  const weave = polygon([
    [12, 96],
    [118, 96],
    [107, 146],
    [23, 146],
  ])
  fill(g, weave, basket, dark)
  g.save()
  g.clip(weave)
  g.strokeStyle = shade(basket, 0.35)
  g.lineWidth = 3
  for (let x = -40; x < 180; x += 16) {
    for (const lean of [-30, 30]) {
      g.beginPath()
      g.moveTo(x, 96)
      g.lineTo(x + lean, 148)
      g.stroke()
    }
  }
  g.restore()
  fill(g, box(6, 90, 118, 13, 6), shade(basket, 0.2), dark)
  if (frame > 2) for (const x of [38, 92]) fill(g, disc(x, 92, 9), coat, dark)
}

const LAWN = '#74c95c'

/** Wide screens cut off a sixth of the picture at the top, so the sun and the clouds hang low. */
function drawLawn(g: Brush, width: number, height: number) {
  sky(g, width, 560)
  for (const [x, y, size] of [
    [260, 330, 240],
    [1180, 300, 200],
  ]) {
    cloud(g, x, y, size)
  }
  emoji(g, 'sun', 1700, 340, 140)
  const roll = dice(7)
  for (let x = 20; x < width; x += roll(70, 150)) {
    const size = roll(110, 190)
    emoji(g, roll() < 0.5 ? 'deciduous-tree' : 'evergreen-tree', x, 500 - size * 0.4, size)
  }
  hills(g, width, height, 490, LAWN, { swell: 14, seed: 2 })
  for (let k = 0; k < 26; k++) {
    const aside = roll(20, 360)
    const flower = ['tulip', 'blossom', 'sunflower'][k % 3]
    emoji(g, flower, k % 2 ? aside : width - aside, 600 + k * 36, roll(54, 84))
  }
}

/** A clearing for the cats, and a board for the numbers. */
function drawClearing(g: Brush) {
  g.translate(512, 0)
  const [left, top] = [cats[2][0], cats[0][1]]
  const [across, down] = [cats[3][0] - left, cats[4][1] - top]
  g.fillStyle = shade(LAWN, 0.4)
  g.beginPath()
  g.ellipse(left + across / 2, top + down / 2 + 40, across / 2 + 90, down / 2 + 74, 0, 0, 2 * Math.PI)
  g.fill()
  panel(g, corner[0], corner[1] + 2, 760, 60, { rim: colours.orange, radius: 28, border: 5 })
}

/** Numbers come up one after the other, beside an icon that says what to do: look, or click. */
const order = (width: number, icon: (g: Brush, t: number) => void) =>
  sheet(width, 173, (g, { frame, frames }: Moment) => {
    panel(g, 4, 4, width - 8, 165, { radius: 60, border: 11 })
    icon(g, frame / frames)
    for (const n of [1, 2, 3]) {
      const size = settle(progress(frame, 6 * n - 6, 6 * n))
      const x = 150 + (n - 0.5) * ((width - 185) / 3)
      if (!size) continue
      fill(g, disc(x, 86, 30 * size), colours.blue, { rim: 3 })
      text(g, `${n}`, x, 86, 38 * size, { colour: colours.white })
    }
  })

export default {
  'jq_jyzxm/jq_jyzxm_stage_{ratio}.jpg': image(1920, 1580, g => drawLawn(g, 1920, 1580)),
  'jq_jyzxm/jq_jyzxm_bg.png': image(1024, 768, drawClearing, { scale: 2 }),
  'jq_jyzxm/jq_jyzxm_top.png': scorePanel({ corner, width: 760, height: 64 }, scores),
  'jq_jyzxm/jq_jyzxm_ready.png': order(386, (g, t) => emoji(g, 'eyes', 88 + 6 * Math.sin(4 * Math.PI * t), 86, 104)),
  'jq_jyzxm/jq_jyzxm_begin.png': order(409, (g, t) =>
    emoji(g, 'backhand-index-pointing-up', 92, 92 - 16 * swing(3 * t), 108),
  ),
  ...each(breeds, (n, k) => [
    `jq_jyzxm/jq_jyzxm_catsShow${n}.png`,
    atlas(
      each(Array(jump).keys(), frame => [
        `cat${n}000${frame}`,
        image(130, 150, g => drawCat(g, looks[k], frame), { scale: 2 }),
      ]),
    ),
  ]),
  'jq_jyzxm/jq_jyzxm_correct.png': image(80, 80, g => tick(g, 40, 40, 46), { scale: 2 }),
  'jq_jyzxm/jq_jyzxm_error.png': image(80, 80, g => cross(g, 40, 40, 46), { scale: 2 }),
  'jq_jyzxm/jq_jyzxm_scream.mp3': sound([
    voice('horn', 'A4>E5:2.4 E5>G4:3.4', { beat: 0.09, volume: 0.7 }),
    voice('flute', 'A5>E6:2.4 E6>G5:3.4', { beat: 0.09, volume: 0.4 }),
  ]),
  'jq_jyzxm/jq_jyzxm_correct.mp3': right(3),
  'jq_jyzxm/jq_jyzxm_error.mp3': wrong(1),
} satisfies Art
