import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { swing } from '../../../../art/motion.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { pop, wrong } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { BODY, field, panel, scores } from './measures.ts'

const dark = { rim: 8, rimColour: colours.ink }

/** Nearly a square, because creatures count as touching as soon as the squares around them meet. */
const body = box(9, 9, BODY - 18, BODY - 18, 64)

/** The outline of a red creature: its spikes reach as far out as the edges of `body`. */
const spikes = polygon(
  [0, 90, 180, 270].flatMap(turn =>
    [-84, -50, -25, 0, 25, 50].map((along, k): Point => {
      const out = k % 2 ? 66 : k ? 91 : 84
      const [sin, cos] = [Math.sin((turn * Math.PI) / 180), Math.cos((turn * Math.PI) / 180)]
      return [BODY / 2 + along * cos + out * sin, BODY / 2 + along * sin - out * cos]
    }),
  ),
)

/** An aquarium; the numbers stand on its upper edge. */
function drawTank(g: Brush) {
  const roll = dice(11)
  g.translate(512, 0)
  const { left, top, width, height } = field
  fill(g, box(left - 22, top - 56, width + 44, height + 78, 34), '#f4b04a', { rim: 4 })
  const water = g.createLinearGradient(0, top, 0, top + height)
  water.addColorStop(0, '#c9eefb')
  water.addColorStop(1, '#8fd0ee')
  g.fillStyle = water
  g.fillRect(left, top, width, height)
  g.strokeStyle = 'rgba(255, 255, 255, 0.7)'
  g.lineWidth = 2
  for (let k = 0; k < 26; k++) {
    g.stroke(disc(roll(left + 14, left + width - 14), roll(top + 14, top + height - 14), roll(3, 9)))
  }
  drawPanel(g, -340, 74, 668, 50, { rim: colours.orange, radius: 22, border: 4 })
}

/** An eye around a point: `open` goes from 0 to 1, and `aside` is how far to the right it looks. */
function drawEye(g: Brush, x: number, y: number, radius: number, open: number, aside = 0) {
  g.save()
  g.translate(x, y)
  g.scale(1, Math.max(open, 0.12))
  fill(g, disc(0, 0, radius), colours.white, { rim: 3, rimColour: colours.ink })
  fill(g, disc(aside, 0, radius * 0.5), colours.ink, { flat: true })
  g.restore()
}

/** How far an eye is open, from 0 to 1: it closes for a moment near the end. */
const blink = (frame: number, frames: number) => Math.min(1, Math.abs(frame - (frames - 3)) / 3)

function drawBlob(g: Brush) {
  fill(g, body, colours.yellow, dark)
  for (const x of [48, 152]) fill(g, disc(x, 124, 13), colours.pink, { flat: true })
}

function drawGreen(g: Brush) {
  fill(g, body, colours.lime, dark)
  g.strokeStyle = colours.ink
  g.lineWidth = 8
  g.lineCap = 'round'
  g.beginPath()
  g.arc(100, 122, 26, 0.3, Math.PI - 0.3)
  g.stroke()
}

function drawRed(g: Brush) {
  const middle = BODY / 2
  fill(g, spikes, '#c21f2c', dark)
  fill(g, disc(middle, middle, 66), shade('#c21f2c', 0.12), { flat: true })
  g.strokeStyle = colours.ink
  g.lineWidth = 9
  g.lineCap = 'round'
  g.beginPath()
  g.arc(middle, 158, 26, Math.PI + 0.4, -0.4)
  g.stroke()
}

export default {
  'jq_fkcfk/jq_fkcfk_stage_{ratio}.png': tallStage('sea'),
  'jq_fkcfk/jq_fkcfk_bg.png': image(1024, 768, drawTank, { scale: 2 }),
  'jq_fkcfk/jq_fkcfk_top.png': scorePanel(panel, scores),
  'jq_fkcfk/jq_fkcfk_player.png': image(BODY, BODY, drawBlob),
  'jq_fkcfk/jq_fkcfk_green.png': image(BODY, BODY, drawGreen),
  'jq_fkcfk/jq_fkcfk_red.png': image(BODY, BODY, drawRed),
  'jq_fkcfk/jq_fkcfk_playereye.png': sheet(85, 39, (g, { frame, frames }: Moment) => {
    for (const x of [21, 64]) drawEye(g, x, 19.5, 16, blink(frame, frames), 3)
  }),
  'jq_fkcfk/jq_fkcfk_playermouth.png': sheet(104, 43, (g, { frame, frames }: Moment) => {
    g.fillStyle = colours.ink
    g.beginPath()
    g.ellipse(52, 6, 30, 12 + 18 * swing(frame / frames), 0, 0, Math.PI)
    g.fill()
  }),
  'jq_fkcfk/jq_fkcfk_redeye.png': sheet(78, 39, (g, { frame, frames }: Moment) =>
    drawEye(g, 39, 19.5, 17, blink(frame, frames), 5),
  ),
  'jq_fkcfk/jq_fkcfk_redeye1.png': image(78, 39, g => drawEye(g, 39, 19.5, 17, 1, -5)),
  'jq_fkcfk/jq_fkcfk_redeyebrow.png': sheet(52, 22, (g, { frame, frames }: Moment) => {
    g.strokeStyle = colours.ink
    g.lineWidth = 8
    g.lineCap = 'round'
    const lift = 4 * swing(frame / frames)
    g.beginPath()
    g.moveTo(6, 5 + lift)
    g.lineTo(46, 16)
    g.stroke()
  }),
  'jq_fkcfk/jq_fkcfk_greeneye.png': sheet(80, 45, (g, { frame, frames }: Moment) => {
    for (const x of [20, 60]) drawEye(g, x, 22.5, 17, 0.6 + 0.4 * swing(frame / frames))
  }),
  'jq_fkcfk/jq_fkcfk_bite.mp3': pop(2),
  'jq_fkcfk/jq_fkcfk_crash.mp3': wrong(1),
} satisfies Art
