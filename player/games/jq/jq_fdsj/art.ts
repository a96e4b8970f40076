import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, fill, oval, polygon, star } from '../../../../art/shapes.ts'
import { hit, sound, voice } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { wideStage } from '../stages.art.ts'
import { bar, corner, launchers, plate, scores } from './measures.ts'

const clay = '#ff7a1f'

/** Where the legs of high launchers end on the meadow, in design pixels from the layer's top. */
const GROUND = 545

/** The plates appear in the launcher's mouth, at (x, y). A launcher high above the ground stands on a trestle. */
function drawLauncher(g: Brush, x: number, y: number) {
  const foot = Math.max(y + 46, GROUND)
  g.fillStyle = 'rgba(30, 60, 30, 0.3)'
  g.fill(oval(x, foot, 56, 12))
  for (const side of foot > y + 46 ? [-1, 1] : []) {
    const leg = polygon([
      [x + side * 22, y + 40],
      [x + side * 34, y + 40],
      [x + side * 48, foot],
      [x + side * 34, foot],
    ])
    fill(g, leg, colours.wood, { rim: 2.5 })
  }
  fill(g, box(x - 40, y + 8, 80, 40, 10), '#5b6b8f', { rim: 3 })
  fill(g, box(x - 46, y - 4, 92, 18, 9), '#8fa2cc', { rim: 3 })
  fill(g, oval(x, y + 5, 34, 5), colours.ink, { flat: true })
  fill(g, star(x, y + 31, 11), colours.yellow, { rim: 1.5 })
}

/** A clay disc seen at a slant, white beneath, so that it stands out from sky and trees. */
function drawPlate(g: Brush) {
  fill(g, oval(150, 84, 140, 58), colours.white, { rim: 6, rimColour: colours.ink })
  fill(g, oval(150, 70, 140, 58), clay, { rim: 6, rimColour: colours.ink })
  fill(g, oval(150, 62, 92, 34), shade(clay, 0.35), { rim: 4, rimColour: shade(clay, -0.3) })
  fill(g, oval(150, 60, 52, 17), colours.yellow, { rim: 3, rimColour: shade(clay, -0.3) })
}

/** Shards fly apart from the middle. */
function drawShards(g: Brush, { frame, frames }: Moment) {
  const roll = dice(3)
  const t = progress(frame, -1, frames)
  g.translate(532, 253)
  g.globalAlpha = 1 - progress(t, 0.55, 1)
  fill(g, star(0, 0, 150 * slowDown(t), { points: 9, inner: 0.5 }), colours.yellow, { flat: true })
  for (let k = 0; k < 12; k++) {
    const angle = (2 * Math.PI * k) / 12 + roll(-0.2, 0.2)
    const far = slowDown(t) * roll(120, 220)
    g.save()
    g.translate(far * Math.cos(angle), far * Math.sin(angle) + 60 * t * t)
    g.rotate(roll(0, 6) + 5 * t)
    const size = roll(20, 34)
    const shard = polygon([
      [-size, -size * 0.5],
      [size * 0.8, -size * 0.7],
      [size * 0.2, size],
    ])
    fill(g, shard, k % 3 ? clay : colours.white, { rim: 3, rimColour: colours.ink })
    g.restore()
  }
}

export default {
  'jq_fdsj/jq_fdsj_bg_{ratio}.jpg': wideStage('meadow', 1.9, g => {
    for (const [x, y] of [...launchers].sort(([, a], [, b]) => a - b))
      drawLauncher(g, x + plate.width / 2, y + plate.height / 2)
  }),
  'jq_fdsj/jq_fdsj_bar.png': image(
    bar.width,
    bar.height,
    g => panel(g, 0, 0, bar.width, bar.height, { rim: colours.orange, radius: 30, border: 6 }),
    { scale: 2 },
  ),
  'jq_fdsj/jq_fdsj_top.png': scorePanel({ corner, width: 640, height: 32 }, scores),
  'jq_fdsj/jq_fdsj_plate.png': image(plate.width * 5, plate.height * 5, drawPlate),
  'jq_fdsj/jq_fdsj_explode.png': sheet(1064, 507, drawShards),
  'jq_fdsj/jq_fdsj_shoot.mp3': hit(5),
  'jq_fdsj/jq_fdsj_fly.mp3': sound([voice('wind', 'C5>G6:3', { beat: 0.1, volume: 0.5 })]),
} satisfies Art
