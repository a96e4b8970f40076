import { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, settle } from '../../../../art/motion.ts'
import { box, fill, polygon } from '../../../../art/shapes.ts'
import { pop } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, scores, shelves, time } from './measures.ts'

/** The light eggs stand out from its dark wall. */
function drawHenhouse(g: Brush) {
  g.translate(512, 0)
  const [left, right] = [shelves.left - 22, shelves.right + 22]
  fill(g, box(left, 130, right - left, 384, 10), colours.wood, { rim: 3 })
  g.fillStyle = '#6b4130'
  g.fill(box(left + 12, 140, right - left - 24, 364, 8))
  g.fillStyle = '#5d3729'
  for (let x = left + 78; x < right - 20; x += 66) g.fillRect(x, 140, 4, 364)
  for (const down of shelves.down) fill(g, box(left + 6, down, right - left - 12, 13, 5), colours.wood, { rim: 2 })

  const roof = polygon([
    [left - 32, 140],
    [left + 50, 28],
    [right - 50, 28],
    [right + 32, 140],
  ])
  fill(g, roof, colours.red, { rim: 3 })
  g.fillStyle = shade(colours.red, -0.25)
  for (const y of [56, 84, 112]) g.fillRect(left + 50 - (y - 28) * 0.73, y, right - left - 100 + (y - 28) * 1.46, 3)
  panel(g, 88, 60, 320, 54, { rim: colours.yellow, radius: 24, border: 5 })

  emoji(g, 'rooster', -330, 640, 190, { flip: true })
  emoji(g, 'sheaf-of-rice', -150, 690, 100)
  for (const [x, size] of [
    [-40, 84],
    [60, 74],
    [150, 88],
  ]) {
    emoji(g, 'baby-chick', x, 730 - size / 2, size, { flip: x > 0 })
  }
  const [x, y] = time
  panel(g, x - 56, y - 88, 112, 118, { rim: colours.yellow, radius: 28, border: 6 })
  emoji(g, 'alarm-clock', x, y - 46, 54)
}

function drawEgg(g: Brush) {
  const egg = new Path2D()
  egg.moveTo(38, 3)
  egg.bezierCurveTo(62, 3, 73, 38, 73, 56)
  egg.bezierCurveTo(73, 78, 58, 90, 38, 90)
  egg.bezierCurveTo(18, 90, 3, 78, 3, 56)
  egg.bezierCurveTo(3, 38, 14, 3, 38, 3)
  fill(g, egg, '#fff3dc', { rim: 2, rimColour: colours.ink })
}

/** The halves of the shell fall apart, and a chick looks out and is gone. */
function drawChick(g: Brush, { frame, frames }: Moment) {
  const t = progress(frame, -1, frames)
  g.globalAlpha = 1 - progress(t, 0.7, 1.1)
  emoji(g, 'front-facing-baby-chick', 92, 84 - 16 * t, 78 * settle(Math.min(1, 2.5 * t)))
  for (const side of [-1, 1]) {
    g.save()
    g.translate(92 + side * (14 + 48 * t), 96 + 44 * t * t)
    g.rotate(side * 1.6 * t)
    const shell = polygon([
      [-18, -10],
      [-9, -18],
      [0, -10],
      [9, -18],
      [18, -10],
      [10, 16],
      [-10, 16],
    ])
    fill(g, shell, '#fff3dc', { rim: 2, rimColour: colours.ink })
    g.restore()
  }
}

export default {
  'jq_dcd/jq_dcd_stage_{ratio}.png': tallStage('farm'),
  'jq_dcd/jq_dcd_bg.png': image(1024, 768, drawHenhouse, { scale: 2 }),
  'jq_dcd/jq_dcd_range.png': scorePanel({ corner, width: 320, height: 36 }, scores),
  'jq_dcd/jq_dcd_egg1.png': image(76, 93, drawEgg),
  'jq_dcd/jq_dcd.png': sheet(184, 168, drawChick),
  'jq_dcd/jq_dcd_explode.mp3': pop(5),
} satisfies Art
