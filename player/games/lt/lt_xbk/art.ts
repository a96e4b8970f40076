import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { inOneColour } from '../../../../art/figures.ts'
import { slowDown } from '../../../../art/motion.ts'
import { arrow, box, disc, fill, star } from '../../../../art/shapes.ts'
import { sound, sparkle, voice } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { nightScene } from '../pictures.art.ts'
import { lines, middleOf, sideOf, sizes } from './measures.ts'

/** Pixels of a file for a design pixel. Sharp files have twice as many, for a screen 2160 high. */
const scale = 2160 / 768 / 2

const { block, edge, gap, scoreboard } = sizes

/** A block of ice with cut edges and a flake in it. */
function ice(g: Brush) {
  const middle = block / 2
  fill(g, box(1, 1, block - 2, block - 2, 16), '#8fc4e8', { flat: true })
  fill(g, box(12, 12, block - 24, block - 24, 9), '#e4f5ff', { flat: true })
  g.strokeStyle = '#5f9fcc'
  g.lineWidth = 5
  g.lineCap = 'round'
  g.beginPath()
  for (let arm = 0; arm < 6; arm++) {
    const at = (far: number, turn = 0) => {
      const angle = (arm * Math.PI) / 3 + Math.PI / 6 + turn
      return [middle + far * Math.cos(angle), middle + far * Math.sin(angle)] as const
    }
    g.moveTo(middle, middle)
    g.lineTo(...at(31))
    g.moveTo(...at(30, 0.42))
    g.lineTo(...at(18))
    g.lineTo(...at(30, -0.42))
  }
  g.stroke()
}

/** Black inside: the two eyes' images add up only on black. */
function board(g: Brush, size: number) {
  const side = sideOf(size)
  fill(g, box(1, 1, side - 2, side - 2, 22), '#8f9ccc', { flat: true })
  g.fillStyle = '#000'
  g.fill(box(edge - 3, edge - 3, side - 2 * edge + 6, side - 2 * edge + 6, 17))
  // Without green, which would shine through the ice.
  g.strokeStyle = '#340040'
  g.lineWidth = 2
  for (let k = 0; k < size * size; k++) {
    const [x, y] = [middleOf(k % size), middleOf(Math.floor(k / size))]
    g.stroke(box(x - block / 2 + 4, y - block / 2 + 4, block - 8, block - 8, 14))
  }
}

/** Drops fly off, and the flake turns, shrinks and fades. */
function melt(g: Brush, { frame, frames }: Moment) {
  const share = frame / (frames - 1)
  g.globalAlpha = Math.min(1, 2 - 2 * share)
  for (let k = 0; k < 12; k++) {
    const angle = (k * Math.PI) / 6
    const far = (k % 2 ? 60 : 84) * slowDown(share)
    const [x, y] = [100 + far * Math.cos(angle), 100 + far * Math.sin(angle) + 20 * share ** 2]
    g.fillStyle = k % 2 ? '#ffffff' : '#dedede'
    g.fill(disc(x, y, 9 - 5 * share))
  }
  fill(g, star(100, 100, 34 * (1 - share) + 4, { points: 6, inner: 0.35, turn: 90 * share }), '#ffffff', { flat: true })
}

const icon = (name: string) => (g: Brush, x: number, y: number) => sticker(g, name, x, y, 32, { inked: true })

const icons: Record<keyof typeof lines, (g: Brush, x: number, y: number) => void> = {
  level: icon('bar-chart'),
  moves(g, x, y) {
    for (const [side, turn] of [
      [-6, 270],
      [6, 90],
    ])
      fill(g, arrow(x + side, y, 9, turn), colours.yellow, { rim: 2 })
  },
  time: icon('alarm-clock'),
  score: icon('star'),
}

function drawScoreboard(g: Brush) {
  const { width, height } = scoreboard
  fill(g, box(4, 4, width - 8, height - 8, 22), colours.blue, { rim: 4, rimColour: colours.white })
  for (const [name, y] of Object.entries(lines)) {
    g.fillStyle = colours.ink
    g.fill(box(11, y - 14, 85, 29, 14))
    icons[name as keyof typeof lines](g, 115, y)
  }
}

export default {
  'lt_xbk/lt_xbk_bg.png': image(1300, 540, g => nightScene(g, 'snow', 1300, 540, { grey: true }), { fewColours: true }),
  'lt_xbk/lt_xbk_scoreboard.png': image(scoreboard.width, scoreboard.height, drawScoreboard, { scale }),
  'lt_xbk/lt_xbk_ice.png': image(block, block, ice, { scale }),
  ...each([eyeRed, eyeBlue], colour => [
    `lt_xbk/lt_xbk_ice_${colour === eyeRed ? 'red' : 'blue'}.png`,
    image(block, block, g => inOneColour(g, colour, ice, { detail: 0.7 }), { scale }),
  ]),
  'lt_xbk/lt_xbk_light.png': image(
    block + 2 * gap,
    block + 2 * gap,
    g => fill(g, box(0, 0, block + 2 * gap, block + 2 * gap, 18), colours.yellow, { flat: true }),
    { scale },
  ),
  ...each([3, 4, 5, 6], size => [
    `lt_xbk/lt_xbk_board_${size}.png`,
    image(sideOf(size), sideOf(size), g => board(g, size), { scale, fewColours: true }),
  ]),
  'lt_xbk/lt_xbk_disappear.png': sheet(200, 200, melt),
  'lt_xbk/lt_xbk_disappear.mp3': sparkle(-3),
  'lt_xbk/lt_xbk_move.mp3': sound([
    voice('wind', 'G5>C6:2', { beat: 0.12, volume: 0.5 }),
    voice('marimba', '-:2 C4', { beat: 0.12, volume: 0.6 }),
  ]),
} satisfies Art
