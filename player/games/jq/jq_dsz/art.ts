import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { disc, fill, polygon } from '../../../../art/shapes.ts'
import { pop } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { corner, scores } from './measures.ts'

/** Light, so that the black numbers stand out. */
const discs = ['#ffe27a', '#b5e8ff', '#ffc9dc']

/** A panel for the numbers, and the board on which the circles lie. */
function drawBoard(g: Brush) {
  g.translate(512, 0)
  panel(g, -242, 10, 576, 50, { rim: colours.orange, radius: 25, border: 5 })
  panel(g, -440, 62, 880, 658, { colour: '#fffaf0', rim: colours.orange, radius: 36, border: 7 })
}

const ring = (g: Brush, colour: string) => fill(g, disc(153.5, 153, 152), colour, { flat: true })

/** It tows a banner that tells where to begin. */
function drawPlane(g: Brush, { frame, frames }: Moment) {
  const wave = (x: number, size: number) => size * Math.sin(x / 34 + (2 * Math.PI * 7 * frame) / frames)
  const [left, right] = [8, 214]
  const edge = (side: number) =>
    Array.from({ length: 23 }, (_, k): Point => {
      const x = left + ((right - left) * k) / 22
      return [x, 58 + 29 * side + wave(x, 5)]
    })
  const nose = 262
  stroke(g, `M${right} ${58 + wave(right, 5)}L${nose} ${52 + wave(nose, 4)}`, [3, colours.ink])
  fill(g, polygon([...edge(-1), ...edge(1).reverse()]), colours.white, { rim: 3, rimColour: colours.red, flat: true })
  for (const k of [1, 2, 3]) {
    const x = left + k * 52 - 1
    text(g, String(k), x, 58 + wave(x, 5), 48, { colour: shade(colours.red, -0.35) })
  }
  emoji(g, 'small-airplane', nose + 20, 52 + wave(nose, 4), 92)
}

export default {
  'jq_dsz/jq_dsz_stage_{ratio}.jpg': tallStage('city'),
  'jq_dsz/jq_dsz_bg.png': image(1024, 768, drawBoard, { scale: 2 }),
  'jq_dsz/jq_dsz_top.png': scorePanel({ corner, width: 640, height: 32 }, scores),
  'jq_dsz/jq_dsz_circle.png': sheet(302, 302, (g, { frame }) => fill(g, disc(151, 151, 151), discs[frame])),
  'jq_dsz/jq_dsz_circleBg.png': sheet(307, 306, (g, { frame }) => ring(g, frame ? colours.red : colours.ink)),
  'jq_dsz/jq_dsz_plane.png': sheet(340, 110, drawPlane, {
    fewColours: true,
  }),
  'jq_dsz/jq_dsz_correct.mp3': pop(),
} satisfies Art
