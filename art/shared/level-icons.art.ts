import { type GradeIcon, gradeIcons } from '../../player/core/grade-icons.ts'
import { colours } from '../colours.ts'
import { type Art, type Brush, each, image, type Point } from '../drawing.ts'
import { progress, settle, swing } from '../motion.ts'
import { diamond, disc, fill, flower, heart, polygon, star } from '../shapes.ts'
import { cycle, frameNumber, medal } from './celebration.ts'

/** Where the icons of a level stand on the medal, and how large they are, in parts of its radius. */
const levels: { size: number; places: Point[] }[] = [
  { size: 0.66, places: [[0, 0]] },
  {
    size: 0.42,
    places: [
      [-0.4, 0],
      [0.4, 0],
    ],
  },
  {
    size: 0.37,
    places: [
      [0, -0.36],
      [-0.39, 0.26],
      [0.39, 0.26],
    ],
  },
  {
    size: 0.34,
    places: [
      [0, -0.45],
      [-0.45, 0],
      [0.45, 0],
      [0, 0.45],
    ],
  },
  {
    size: 0.3,
    places: [
      [0, -0.5],
      [-0.49, -0.12],
      [0.49, -0.12],
      [-0.3, 0.43],
      [0.3, 0.43],
    ],
  },
]

const rim = 0.07

const drawings: Record<GradeIcon, (g: Brush, radius: number) => void> = {
  star(g, radius) {
    fill(g, star(0, 0, radius), '#ffd21f', { rim: radius * rim, rimColour: '#a85f00' })
    drawFace(g, radius)
  },
  heart(g, radius) {
    fill(g, heart(0, 0, radius * 0.9), '#ff4a5e', { rim: radius * rim })
    drawFace(g, radius)
  },
  flower: (g, radius) => flower(g, 0, 0, radius, '#ff86c8'),
  diamond(g, radius) {
    fill(g, diamond(0, 0, radius * 0.95), '#45d4ff', { rim: radius * rim, rimColour: colours.ink })
    const facet = (points: Point[], alpha: number) => {
      g.fillStyle = `rgba(255, 255, 255, ${alpha})`
      g.fill(polygon(points.map(([x, y]) => [x * radius * 0.95, y * radius * 0.95])))
    }
    facet(
      [
        [-0.6, -0.7],
        [-0.3, -0.2],
        [-1, -0.2],
      ],
      0.55,
    )
    facet(
      [
        [-0.6, -0.7],
        [0, -0.7],
        [-0.3, -0.2],
      ],
      0.25,
    )
    facet(
      [
        [-0.3, -0.2],
        [0.3, -0.2],
        [0, 0.95],
      ],
      0.3,
    )
    facet(
      [
        [0.6, -0.7],
        [1, -0.2],
        [0.3, -0.2],
      ],
      0.15,
    )
  },
}

function drawFace(g: Brush, radius: number) {
  g.fillStyle = g.strokeStyle = colours.ink
  for (const side of [-1, 1]) g.fill(disc(side * radius * 0.2, radius * -0.03, radius * 0.065))
  g.lineWidth = radius * 0.055
  g.lineCap = 'round'
  g.beginPath()
  g.arc(0, radius * 0.06, radius * 0.15, 0.25, Math.PI - 0.25)
  g.stroke()
}

/** They pop up one after the other, then breathe, with a glint that passes from one to the next. */
function drawIcons(g: Brush, icon: GradeIcon, level: number, frame: number) {
  const { size, places } = levels[level - 1]
  for (const [k, [x, y]] of places.entries()) {
    const shown = settle(progress(frame, 3 + k * 3, 10 + k * 3))
    if (!shown) continue
    const radius = size * medal.radius
    const breath = cycle(frame, k / places.length)
    g.save()
    g.translate((1 + x) * medal.radius, (1 + y) * medal.radius)
    g.scale(shown, shown * (1 + 0.06 * swing(breath)))
    g.rotate(0.08 * Math.sin(2 * Math.PI * breath))
    drawings[icon](g, radius)
    g.fillStyle = colours.white
    g.fill(star(radius * 0.5, -radius * 0.45, radius * 0.4 * swing(breath) ** 3, { points: 4, inner: 0.22 }))
    g.restore()
  }
}

const frames = Array.from({ length: 44 }, (_, k) => k + 4)
const icons = gradeIcons.flatMap((icon, style) =>
  levels.flatMap((_, k) => frames.map(frame => ({ icon, style, level: k + 1, frame }))),
)

/** The icons' frames are as large as the medal, on which they lie. */
const side = 2 * medal.radius

export default {
  'img/sp_enter/00000.png': image(side, side, () => {}, { fewColours: true }),
  ...each(icons, ({ icon, style, level, frame }) => [
    `img/sp_enter/${style}_${level}_${frameNumber(frame)}.png`,
    image(side, side, g => drawIcons(g, icon, level, frame), { fewColours: true }),
  ]),
} satisfies Art
