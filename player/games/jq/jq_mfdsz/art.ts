import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { cloud } from '../../../../art/scenes.ts'
import { ball, box, disc, fill, oval, star } from '../../../../art/shapes.ts'
import { bounce, sound, voice } from '../../../../art/sound.ts'
import { wideStage } from '../stages.art.ts'
import { board, icons, scores } from './measures.ts'

const honey = '#f7a51c'
const dark = { rim: 3, rimColour: colours.ink }

/** A signpost with a board for each number. */
function drawSign(g: Brush) {
  const [x, y] = [board.width / 2 - board.middle[0], board.height / 2 - board.middle[1]]
  g.translate(x, y)
  fill(g, box(428, 230, 20, 412, 6), colours.wood, dark)
  for (const [, down] of Object.values(scores)) {
    panel(g, 368, down - 26, 140, 52, { rim: colours.orange, radius: 18, border: 5 })
  }
}

function drawIcons(g: Brush) {
  g.translate(icons.width / 2, icons.height / 2 - icons.middle[1])
  emoji(g, 'bar-chart', 0, scores.level[1], 36)
  emoji(g, 'star', 0, scores.score[1], 38)
}

/** A honey pot. On its round lid the patient sees how exactly the next pot stands. */
function drawPot(g: Brush) {
  fill(g, box(6, 14, 88, 80, 18), honey, dark)
  fill(g, oval(50, 18, 44, 14), '#ffe08a', dark)
  fill(g, oval(50, 17, 32, 8), colours.cream, { flat: true })
  for (const [x, y] of [
    [30, 54],
    [50, 66],
    [70, 54],
  ]) {
    fill(g, star(x, y, 13, { points: 3, inner: 1, turn: 30 }), '#ffd86b', { rim: 1.5, rimColour: '#b96a0a' })
  }
}

/** A bee from the front. Its feet spread when it lets a pot go. */
function drawBee(g: Brush, { frame, frames }: Moment) {
  const open = swing(progress(frame, 0, frames))
  g.lineCap = 'round'
  for (const side of [-1, 1]) {
    const x = (far: number) => 93 + side * far
    const leg = `M${x(30)} 190Q${x(52 + 20 * open)} 205 ${x(46 + 34 * open)} ${236 - 16 * open}`
    const feeler = `M${x(18)} 60Q${x(26)} 22 ${x(46)} 18`
    stroke(g, leg + feeler, [7, colours.ink])
    ball(g, 93 + side * 48, 17, 10, colours.ink)
  }
  const body = oval(93, 152, 58, 70)
  fill(g, body, colours.yellow, dark)
  g.save()
  g.clip(body)
  g.fillStyle = colours.ink
  for (const y of [142, 176, 208]) g.fillRect(20, y, 150, 17)
  g.restore()
  fill(g, disc(93, 84, 46), colours.yellow, dark)
  for (const side of [-1, 1]) {
    fill(g, disc(93 + side * 18, 78, 12), colours.white, { rim: 2, rimColour: colours.ink })
    fill(g, disc(93 + side * 17, 81, 7), colours.ink, { flat: true })
    fill(g, disc(93 + side * 32, 98, 7), colours.pink, { flat: true })
  }
  g.lineWidth = 4
  g.beginPath()
  g.arc(93, 98, 11 + 4 * open, 0.2, Math.PI - 0.2)
  g.stroke()
}

function drawWings(g: Brush, { frame, frames }: Moment) {
  const beat = swing(frame / frames)
  for (const side of [-1, 1]) {
    g.save()
    g.translate(223, 120)
    g.scale(side, 1)
    g.rotate(-0.5 + 0.55 * beat)
    for (const [length, width, down] of [
      [92, 46, 0],
      [76, 34, 40],
    ]) {
      g.fillStyle = 'rgba(225, 245, 255, 0.85)'
      g.strokeStyle = '#5b7fae'
      g.lineWidth = 4
      const wing = oval(30 + length, down, length, width * (1 - 0.3 * beat), 0.12)
      g.fill(wing)
      g.stroke(wing)
    }
    g.restore()
  }
}

function drawShine(g: Brush, { frame, frames }: Moment) {
  const t = progress(frame, -1, frames)
  g.globalAlpha = 1 - progress(t, 0.6, 1.1)
  for (let k = 0; k < 8; k++) {
    const angle = (Math.PI * k) / 4 + 0.4 * t
    const far = 40 + 62 * slowDown(t)
    fill(g, star(119 + far * Math.cos(angle), 120 + far * Math.sin(angle), k % 2 ? 12 : 18), colours.yellow, { rim: 2 })
  }
}

/** A pot breaks at a quarter of the picture's width, and its honey runs to the right. */
function drawSplash(g: Brush, { frame, frames }: Moment) {
  const t = slowDown(progress(frame, -1, frames * 0.6))
  fill(g, oval(98 + 90 * t, 190, 60 + 110 * t, 12 + 16 * t), honey, { rim: 3, rimColour: '#b96a0a' })
  for (const [left, far, turn] of [
    [-62, -8, -1.1],
    [0, 46, 1.3],
  ]) {
    g.save()
    g.translate(98 + far * t, 140 + 34 * t)
    g.rotate(turn * t)
    fill(g, box(left, -62, 62, 110, 14), '#ffc14d', dark)
    g.restore()
  }
  emoji(g, 'honeybee', 300 * t + 20, 70 - 30 * t, 56)
}

export default {
  'jq_mfdsz/jq_mfdsz_bg_{ratio}.jpg': wideStage('meadow', 1.9),
  'jq_mfdsz/jq_mfdsz_cloud1.png': image(200, 98, g => cloud(g, 100, 62, 190), { scale: 2 }),
  'jq_mfdsz/jq_mfdsz_cloud2.png': image(150, 76, g => cloud(g, 75, 47, 142), { scale: 2 }),
  'jq_mfdsz/jq_mfdsz_light.png': image(board.width, board.height, drawSign, { scale: 2 }),
  'jq_mfdsz/jq_mfdsz_top.png': image(icons.width, icons.height, drawIcons, { scale: 2 }),
  'jq_mfdsz/jq_mfdsz_roller.png': image(100, 100, drawPot, { scale: 2 }),
  'jq_mfdsz/jq_mfdsz_body.png': sheet(187, 281, drawBee),
  'jq_mfdsz/jq_mfdsz_wing.png': sheet(447, 214, drawWings),
  'jq_mfdsz/jq_mfdsz_star.png': sheet(238, 241, drawShine),
  'jq_mfdsz/jq_mfdsz_miss.png': sheet(390, 274, drawSplash),
  'jq_mfdsz/jq_mfdsz_correct.mp3': bounce(4),
  'jq_mfdsz/jq_mfdsz_wrong.mp3': sound([
    voice('drum', 'C4>C2:2', { beat: 0.1 }),
    voice('marimba', 'E4 C4 A3:2', { at: 0.15, volume: 0.7 }),
  ]),
} satisfies Art
