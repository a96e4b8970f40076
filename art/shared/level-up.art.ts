import { colours, shade } from '../colours.ts'
import { type Art, type Brush, each, image } from '../drawing.ts'
import { progress, settle, slowDown, swing } from '../motion.ts'
import { dice } from '../scenes.ts'
import { box, disc, fill, polygon, star } from '../shapes.ts'
import { canvas, cycle, frameNumber, medal, plate, ribbon } from './celebration.ts'

const gold = '#ffc526'

/** A sunburst. In each loop it turns on by one ray, so that the loop's ends meet. */
function drawRays(g: Brush, frame: number) {
  const reach = 345 * slowDown(progress(frame, 1, 12))
  if (!reach) return
  const light = g.createRadialGradient(0, 0, medal.radius, 0, 0, reach + medal.radius * 0.01)
  light.addColorStop(0, 'rgba(255, 214, 92, 1)')
  light.addColorStop(0.5, 'rgba(255, 170, 60, 0.4)')
  light.addColorStop(1, 'rgba(255, 120, 60, 0)')
  g.save()
  g.translate(medal.x, medal.y)
  g.fillStyle = light
  g.globalAlpha = 0.45
  g.fill(disc(0, 0, reach))
  g.globalAlpha = 1
  g.rotate((cycle(frame) * 2 * Math.PI) / 16)
  for (let k = 0; k < 16; k++) {
    g.rotate((2 * Math.PI) / 16)
    g.fill(
      polygon([
        [0, 0],
        [reach, -reach * 0.1],
        [reach, reach * 0.1],
      ]),
    )
  }
  g.restore()
}

function drawMedal(g: Brush, frame: number) {
  const size = settle(progress(frame, 0, 9))
  const { radius } = medal
  g.save()
  g.translate(medal.x, medal.y)
  g.scale(size, size)
  g.rotate((cycle(frame) * 2 * Math.PI) / 18)
  for (const [rim, colour] of [
    [6, '#b36a00'],
    [0, gold],
  ] as const) {
    g.fillStyle = colour
    for (let k = 0; k < 18; k++) {
      const angle = (k * 2 * Math.PI) / 18
      g.fill(disc(Math.cos(angle) * radius * 1.14, Math.sin(angle) * radius * 1.14, radius * 0.2 + rim))
    }
  }
  g.rotate((-cycle(frame) * 2 * Math.PI) / 18)
  fill(g, disc(0, 0, radius * 1.16), gold)
  fill(g, disc(0, 0, radius * 1.05), '#fff1b8', { flat: true })
  fill(g, disc(0, 0, radius), '#5440cf', { flat: true })
  fill(g, disc(0, 0, radius * 0.86), '#7a63f5')
  for (let k = 0; k < 20; k++) {
    const angle = (k * 2 * Math.PI) / 20
    const isLit = (k + Math.floor(cycle(frame) * 4)) % 2
    g.fillStyle = isLit ? '#fffbe0' : '#ffa52e'
    g.fill(disc(Math.cos(angle) * radius * 0.93, Math.sin(angle) * radius * 0.93, isLit ? 8 : 6))
  }
  g.restore()
}

/** Unrolls from its middle. */
function drawRibbon(g: Brush, frame: number) {
  const open = settle(progress(frame, 5, 13))
  if (!open) return
  const { x, y, width, height } = ribbon
  const half = (width / 2) * open
  const top = y - height / 2
  const bottom = y + height / 2
  // A colour that is dark through either lens, so that both eyes can read the white words on it.
  const colour = '#0a7d4f'
  for (const side of [-1, 1]) {
    const at = (out: number, down: number): [number, number] => [x + side * (half + out), down]
    const tail = [at(-70, top + 34), at(100, top + 34), at(62, y + 34), at(100, bottom + 34), at(-70, bottom + 34)]
    fill(g, polygon(tail), shade(colour, -0.2), { rim: 4 })
    fill(g, polygon([at(-70, bottom), at(0, bottom), at(-70, bottom + 34)]), shade(colour, -0.6), { flat: true })
  }
  fill(g, box(x - half, top, 2 * half, height, 14), colour, { rim: 5 })
  g.strokeStyle = 'rgba(255, 255, 255, 0.65)'
  g.lineWidth = 4
  g.setLineDash([16, 12])
  for (const edge of [top + 13, bottom - 13]) {
    g.beginPath()
    g.moveTo(x - half + 22, edge)
    g.lineTo(x + half - 22, edge)
    g.stroke()
  }
  g.setLineDash([])
}

function drawPlate(g: Brush, frame: number) {
  const size = settle(progress(frame, 8, 14))
  if (!size) return
  const [width, height] = [plate.width * size, plate.height * size]
  const shape = box(plate.x - width / 2, plate.y - height / 2, width, height, height / 2)
  fill(g, shape, '#2f2170', { rim: 7, rimColour: gold })
}

const paper = [colours.yellow, '#ff5f9e', '#4cc3ff', '#8be04e', colours.orange, colours.white, '#b58cff']

/** Thrown out of the middle at first, later falling all around. Each piece comes and goes within one loop. */
function drawConfetti(g: Brush, frame: number) {
  const roll = dice(5)
  const thrown = slowDown(progress(frame, 2, 22))
  for (let k = 0; k < 130; k++) {
    const x = roll(30, canvas.width - 30)
    const y = roll(10, canvas.height - 190)
    const life = cycle(frame, roll())
    const size = roll(11, 22) * Math.sin(Math.PI * life) ** 0.6 * thrown
    const turn = roll(0, 6) + life * 5
    const shape = roll()
    g.save()
    g.translate(medal.x + (x - medal.x) * thrown, medal.y + (y + 170 * life - medal.y) * thrown)
    g.rotate(turn)
    g.fillStyle = paper[k % paper.length]
    if (shape < 0.5) g.fillRect(-size, -size * 0.5 * Math.cos(turn * 2), size * 2, size * Math.cos(turn * 2))
    else if (shape < 0.7) g.fill(disc(0, 0, size * 0.6))
    else if (shape < 0.85) g.fill(star(0, 0, size * 1.3))
    else drawStreamer(g, size)
    g.restore()
  }
}

function drawStreamer(g: Brush, size: number) {
  g.strokeStyle = g.fillStyle
  g.lineWidth = size * 0.4
  g.lineCap = 'round'
  g.beginPath()
  for (let k = 0; k <= 12; k++) g.lineTo((k / 6 - 1) * size * 2, Math.sin(k) * size * 0.6)
  g.stroke()
}

function drawSparkles(g: Brush, frame: number) {
  const roll = dice(9)
  g.fillStyle = colours.white
  for (let k = 0; k < 16; k++) {
    const angle = ((k + roll(0, 0.8)) * 2 * Math.PI) / 16
    const far = roll(medal.radius * 1.4, medal.radius * 2)
    const size = roll(18, 40) * swing(cycle(frame, roll())) * progress(frame, 6, 14)
    g.fill(star(medal.x + Math.cos(angle) * far, medal.y + Math.sin(angle) * far, size, { points: 4, inner: 0.22 }))
  }
}

const parts = [drawRays, drawConfetti, drawMedal, drawSparkles, drawRibbon, drawPlate]

export default each(
  Array.from({ length: 48 }, (_, frame) => frame),
  frame => [
    `img/sp_enter/up_${frameNumber(frame)}.png`,
    image(
      canvas.width,
      canvas.height,
      g => {
        for (const draw of parts) draw(g, frame)
      },
      { fewColours: true },
    ),
  ],
) satisfies Art
