import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { box, disc, fill, flower, polygon } from '../../../../art/shapes.ts'
import { sound, voice } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, scores, top } from './measures.ts'

/** A greenhouse: a panel for the numbers, panes, and the soil in which the flower stands. */
function drawGreenhouse(g: Brush) {
  g.translate(512, 0)
  const house = box(-486, 20, 972, 728, 34)
  g.fillStyle = 'rgba(240, 252, 255, 0.82)'
  g.fill(house)
  g.strokeStyle = 'rgba(120, 190, 170, 0.28)'
  g.lineWidth = 6
  for (const x of [-243, 0, 243]) g.strokeRect(x, 100, 0.1, 560)
  for (const y of [286, 472]) g.strokeRect(-480, y, 960, 0.1)
  g.save()
  g.clip(house)
  g.fillStyle = '#8a5a33'
  g.fillRect(-486, 690, 972, 60)
  g.restore()
  g.strokeStyle = colours.teal
  g.lineWidth = 10
  g.stroke(house)
  panel(g, -466, 36, 932, top - 36, { rim: colours.green, radius: 26, border: 5 })
  for (const x of [-400, -300, 300, 400]) emoji(g, 'herb', x, 668, 66, { flip: x > 0 })
}

/** It leaves little of its picture empty, since a fly arrives as soon as it touches the picture. */
function drawFlower(g: Brush) {
  stroke(g, 'M50 80V50', [9, colours.green])
  for (const side of [-1, 1]) {
    const leaf = polygon([
      [50, 79],
      [50 + side * 36, 74],
      [50 + side * 24, 60],
    ])
    fill(g, leaf, colours.lime, { rim: 1.5 })
  }
  flower(g, 50, 33, 33, colours.pink, { petals: 8 })
  for (const x of [43, 57]) fill(g, disc(x, 31, 2), colours.ink, { flat: true })
}

/** The game shows the fly upside down, so its head is drawn at the top. */
function drawFly(g: Brush, { frame }: Moment) {
  g.fillStyle = 'rgba(170, 215, 255, 0.85)'
  g.strokeStyle = colours.ink
  g.lineWidth = 2.5
  for (const side of [-1, 1]) {
    g.save()
    g.translate(74, 46)
    g.rotate(side * (frame ? 1.1 : 1.45))
    g.beginPath()
    g.ellipse(0, 34, 14, 33, 0, 0, 2 * Math.PI)
    g.fill()
    g.stroke()
    g.restore()
  }
  stroke(g, 'M40 20L74 52L108 20M36 56L74 52L112 56M44 84L74 52L104 84', [4, colours.ink])
  const body = { rim: 2.5, rimColour: colours.ink }
  g.save()
  g.translate(74, 0)
  g.scale(0.78, 1)
  fill(g, disc(0, 66, 32), '#4f6d8c', body)
  g.restore()
  for (const y of [60, 74, 88]) stroke(g, `M56 ${y}Q74 ${y + 7} 92 ${y}`, [4, 'rgba(25, 20, 50, 0.55)'])
  fill(g, disc(74, 28, 19), '#3d5570', body)
  for (const x of [60, 88]) fill(g, disc(x, 20, 12), colours.red, body)
  for (const x of [58, 86]) fill(g, disc(x, 16, 3.5), colours.white, { flat: true })
}

export default {
  'jq_fkmc/jq_fkmc_stage_{ratio}.png': tallStage('meadow'),
  'jq_fkmc/jq_fkmc_bg.png': image(1024, 768, drawGreenhouse, { scale: 2 }),
  'jq_fkmc/jq_fkmc_top.png': scorePanel({ corner, width: 860, height: 32 }, scores),
  'jq_fkmc/jq_fkmc_flower.png': image(100, 80, drawFlower, { scale: 2 }),
  'jq_fkmc/jq_fkmc_flyer.png': sheet(148, 105, drawFly),
  'jq_fkmc/jq_fkmc_wengweng.mp3': sound([
    voice('buzz', 'A3>B3:2 B3>G3:2 G3>A3:2', { beat: 0.15, volume: 0.25 }),
    voice('buzz', 'E4>D4:3 D4>E4:3', { beat: 0.15, volume: 0.15 }),
  ]),
  'jq_fkmc/jq_fkmc_hit.mp3': sound([voice('drum', 'G4>C3:1', { beat: 0.1 }), voice('wind', 'C7:0.3', { volume: 0.5 })]),
} satisfies Art
