import { Path2D } from '@napi-rs/canvas'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { box, disc, fill, star } from '../../../../art/shapes.ts'
import { pop, right, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { levels } from './levels.ts'

/** Pixels of a file for a design pixel. */
const size = { scale: 1080 / 768 }

/** Lines on a ring. Each point has its degrees around the ring, and its share of the way from the hole to the edge. */
type Marks = Point[][]

const round = (step: number, line: (degrees: number) => Point[]): Marks =>
  Array.from({ length: 360 / step }, (_, k) => line(k * step))

/** No two kinds have the same marks, so that nobody needs the colours. */
const kinds: { colour: string; ink: string; width: number; marks: Marks }[] = [
  { colour: colours.red, ink: colours.white, width: 0, marks: [] },
  { colour: colours.yellow, ink: colours.ink, width: 9, marks: round(30, at => [[at + 15, 0.5]]) },
  {
    colour: colours.blue,
    ink: colours.white,
    width: 6,
    marks: round(30, at => [
      [at, 0],
      [at, 1],
    ]),
  },
  {
    colour: colours.green,
    ink: colours.white,
    width: 6,
    marks: round(30, at => [
      [at - 15, 0.2],
      [at, 0.8],
      [at + 15, 0.2],
    ]),
  },
  {
    colour: colours.purple,
    ink: colours.white,
    width: 6,
    marks: round(15, at => [0, 5, 10, 15].map(more => [at + more, 0.5])),
  },
]

function drawMarks(g: Brush, { ink, width, marks }: (typeof kinds)[number], place: (...at: Point) => Point) {
  g.save()
  g.strokeStyle = ink
  g.lineWidth = width
  g.lineCap = g.lineJoin = 'round'
  for (const line of marks) {
    const path = new Path2D()
    for (const at of line) path.lineTo(...place(...at))
    // A line without any length isn't drawn.
    const [x, y] = place(...line.at(-1)!)
    path.lineTo(x + 0.01, y)
    g.stroke(path)
  }
  g.restore()
}

const sin = (degrees: number) => Math.sin((degrees * Math.PI) / 180)
const cos = (degrees: number) => Math.cos((degrees * Math.PI) / 180)

/** A ring from above, its hole exactly as wide as the rules say. */
const circle = (hole: number, kind: (typeof kinds)[number]) =>
  image(
    85,
    85,
    g => {
      const inner = 42.5 * hole
      const band = disc(42.5, 42.5, 42.5)
      band.addPath(disc(42.5, 42.5, inner))
      g.clip(band, 'evenodd')
      fill(g, disc(42.5, 42.5, 42.5), kind.colour, { flat: true })
      drawMarks(g, kind, (degrees, share) => {
        const far = inner + (39.5 - inner) * share
        return [42.5 + far * sin(degrees), 42.5 - far * cos(degrees)]
      })
      g.strokeStyle = colours.ink
      g.lineWidth = 3
      g.stroke(disc(42.5, 42.5, 41))
    },
    size,
  )

/** Bright edges, by which the ring in the air stands out. */
const edges = (hole: number) =>
  image(
    85,
    85,
    g => {
      const inner = 42.5 * hole
      for (const [radius, width, colour] of [
        [inner + 2.5, 5, colours.ink],
        [inner + 1.8, 3.6, colours.white],
        [38.5, 8, colours.ink],
        [39, 4.6, colours.white],
      ] as const) {
        g.strokeStyle = colour
        g.lineWidth = width
        g.stroke(disc(42.5, 42.5, radius))
      }
    },
    size,
  )

const ring = new Path2D('M3 42 C3 18 30 4 74 4 S145 18 145 42 V58 C145 82 118 97 74 97 S3 82 3 58Z')
const POLE = 24

/** A ring from the side. On its pole it leaves a gap, through which the pole is seen. */
const doughnut = (hole: number, kind: (typeof kinds)[number]) =>
  sheet(148, 100, (g, { frame }) => {
    const [x, y] = [74, 36]
    fill(g, ring, kind.colour, { rim: 2.5, rimColour: colours.ink })
    const inFront = kind.marks.filter(line => line.every(([degrees]) => cos(degrees) > -0.01))
    g.save()
    g.clip(ring)
    drawMarks(g, { ...kind, marks: inFront }, (degrees, share) => [
      x + 68 * sin(degrees),
      33 + 32 * cos(degrees) + 22 * share,
    ])
    g.restore()
    const flat = (across: number) => {
      const path = new Path2D()
      path.ellipse(x, y, across, across * 0.42, 0, 0, 2 * Math.PI)
      return path
    }
    fill(g, flat(60), shade(kind.colour, 0.4), { flat: true })
    fill(g, flat(70 * hole), shade(kind.colour, -0.55), { rim: 2, rimColour: colours.ink, flat: true })
    if (frame === 0) return

    const gap = box(x - POLE / 2 + 2, -20, POLE - 4, 20 + y + 70 * hole * 0.42 - 2, 9)
    g.strokeStyle = colours.ink
    g.lineWidth = 4
    g.save()
    g.clip(ring)
    g.stroke(gap)
    g.restore()
    g.globalCompositeOperation = 'destination-out'
    fill(g, gap, colours.ink, { flat: true })
    g.globalCompositeOperation = 'source-over'
    // The ring that fills a pole gleams.
    if (frame === 1) fill(g, star(112, 24, 13, { points: 4, inner: 0.3 }), colours.white, { flat: true })
  })

const WIDTH = 170

/** A base with a pole, whose tip is at the picture's upper edge. */
const pedestal = (height: number) =>
  image(
    WIDTH,
    height,
    g => {
      const middle = WIDTH / 2
      const base = new Path2D()
      const y = height - 54
      base.ellipse(middle, y, 81, 33, 0, Math.PI, 0)
      base.lineTo(middle + 81, y + 18)
      base.ellipse(middle, y + 18, 81, 33, 0, 0, Math.PI)
      base.closePath()
      fill(g, base, shade(colours.wood, -0.2), { rim: 3, rimColour: colours.ink })
      const top = new Path2D()
      top.ellipse(middle, y, 79, 31, 0, 0, 2 * Math.PI)
      fill(g, top, colours.wood, { flat: true })
      fill(g, box(middle - POLE / 2 + 3, 3, POLE - 6, y, 9), colours.cream, { rim: 3, rimColour: colours.ink })
    },
    size,
  )

const plate = (colour: string) =>
  image(
    320,
    180,
    g => {
      fill(g, box(0, 0, 320, 180, 22), colours.ink, { flat: true })
      fill(g, box(3, 3, 314, 174, 19), colours.white, { flat: true })
      fill(g, box(8, 8, 304, 164, 14), colour, { flat: true })
    },
    size,
  )

/** Heights of the poles for three, four and five rings. Even the uppermost ring comes off only when it's lifted. */
const heights = [228, 268, 300]

export default {
  ...each(heights, (height, k) => [`jx_tqdzz/jx_tqdzz_pedestal_${k}.png`, pedestal(height)]),
  ...Object.assign(
    {},
    ...levels.map(({ hole }, level) => ({
      [`jx_tqdzz/jx_tqdzz_mask_${level}.png`]: edges(hole),
      ...each(kinds, (kind, k) => [`jx_tqdzz/jx_tqdzz_circle_${level}${k}.png`, circle(hole, kind)]),
      ...each(kinds, (kind, k) => [`jx_tqdzz/jx_tqdzz_doughnut_${level}${k}.png`, doughnut(hole, kind)]),
    })),
  ),
  'jx_tqdzz/jx_tqdzz_select.png': image(
    148,
    100,
    g => {
      g.strokeStyle = colours.white
      g.lineWidth = 6
      g.stroke(ring)
    },
    size,
  ),
  'jx_tqdzz/jx_tqdzz_hand.png': sheet(60, 60, (g, { frame }) =>
    sticker(g, 'backhand-index-pointing-up', 30, frame ? 28 : 32, frame ? 48 : 54, { inked: true }),
  ),
  ...each(['#2b2147', shade(colours.green, -0.2), shade(colours.red, -0.2)], (colour, k) => [
    `jx_tqdzz/jx_tqdzz_bc_${k}.png`,
    plate(colour),
  ]),
  'jx_tqdzz/jx_tqdzz_right.mp3': right(),
  'jx_tqdzz/jx_tqdzz_wrong.mp3': wrong(),
  'jx_tqdzz/jx_tqdzz_get.mp3': pop(),
} satisfies Art
