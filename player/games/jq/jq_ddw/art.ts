import { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { scene } from '../../../../art/scenes.ts'
import { ball, box, diamond, disc, fill, heart, oval, polygon, star } from '../../../../art/shapes.ts'
import { pop } from '../../../../art/sound.ts'
import { scorePanel } from '../score-words.art.ts'
import { corner, scores, targets } from './measures.ts'

/** A lit field between the walls, and panels for the numbers. The number of hits stands higher than the others. */
function drawSpace(g: Brush) {
  g.translate(512, 0)
  g.strokeStyle = '#8f7bff'
  g.lineWidth = 5
  g.fillStyle = 'rgba(120, 110, 255, 0.16)'
  const field = box(-481, 25, 962, 718, 30)
  g.fill(field)
  g.stroke(field)
  panel(g, 196, 56, 220, 58, { rim: colours.purple, radius: 22, border: 5 })
  panel(g, -410, 66, 594, 48, { rim: colours.purple, radius: 22, border: 5 })
}

/** Four things of different outline: a saucer, a robot, a rocket and a being from far away. */
const figures: ((g: Brush) => void)[] = [
  g => {
    fill(g, oval(80, 76, 74, 30), colours.purple, { rim: 3 })
    for (const x of [24, 52, 80, 108, 136]) ball(g, x, 84 - Math.abs(x - 80) / 9, 7, colours.yellow)
    fill(g, disc(80, 36, 33), colours.sky, { rim: 3 })
  },
  g => {
    g.fillStyle = colours.ink
    g.fill(box(53, 12, 6, 18))
    ball(g, 56, 11, 9, colours.red)
    for (const x of [20, 68]) fill(g, box(x, 112, 24, 25, 8), shade(colours.teal, -0.3), { rim: 2 })
    for (const x of [3, 95]) fill(g, box(x, 48, 14, 40, 7), shade(colours.teal, -0.3), { rim: 2 })
    fill(g, box(14, 26, 84, 92, 24), colours.teal, { rim: 3 })
    for (const x of [40, 72]) ball(g, x, 106, 6, colours.yellow)
  },
  g => {
    const flame = polygon([
      [32, 116],
      [50, 148],
      [68, 116],
    ])
    fill(g, flame, colours.yellow, { rim: 2, rimColour: colours.red })
    for (const side of [-1, 1]) {
      const fin = polygon([
        [50 + side * 30, 78],
        [50 + side * 47, 126],
        [50 + side * 22, 120],
      ])
      fill(g, fin, colours.red, { rim: 2 })
    }
    const body = new Path2D()
    body.moveTo(50, 4)
    body.bezierCurveTo(96, 44, 92, 96, 74, 122)
    body.lineTo(26, 122)
    body.bezierCurveTo(8, 96, 4, 44, 50, 4)
    fill(g, body, colours.orange, { rim: 3 })
  },
  g => {
    for (const x of [34, 66]) fill(g, oval(x, 130, 15, 8), shade(colours.green, -0.2), { rim: 2 })
    fill(g, oval(50, 72, 45, 60), colours.lime, { rim: 3 })
    for (const x of [33, 67]) {
      fill(g, disc(x, 28, 14), colours.white, { rim: 2 })
      fill(g, disc(x, 30, 7), colours.ink, { flat: true })
    }
  },
]

/** Paints a target with a white field for its number, which is red. */
const target =
  ([x, y]: readonly [number, number], paint: (g: Brush) => void) =>
  (g: Brush) => {
    paint(g)
    fill(g, disc(x, y, 30), colours.white, { flat: true })
  }

const sparks = [
  { shape: star, colour: colours.yellow },
  { shape: heart, colour: colours.pink },
  { shape: diamond, colour: colours.sky },
  { shape: disc, colour: colours.lime },
]

/** Four bursts, one after the other. */
function drawBurst(g: Brush, { frame, frames }: Moment) {
  const length = frames / sparks.length
  const { shape, colour } = sparks[Math.floor(frame / length)]
  const t = progress(frame % length, -1, length)
  g.globalAlpha = 1 - progress(t, 0.5, 1)
  for (let k = 0; k < 9; k++) {
    const angle = (2 * Math.PI * k) / 9 + t
    const far = slowDown(t) * (k % 2 ? 78 : 56)
    fill(g, shape(96 + far * Math.cos(angle), 98 + far * Math.sin(angle), 17 - 7 * t), colour, { rim: 2 })
  }
}

export default {
  'jq_ddw/jq_ddw_stage.jpg': image(1920, 1080, g => scene(g, 'space', 1920, 1080)),
  'jq_ddw/jq_ddw_bg.png': image(1024, 768, drawSpace, { scale: 2 }),
  'jq_ddw/jq_ddw_top.png': scorePanel({ corner, width: 790, height: 32, size: 20 }, scores),
  ...each(targets, ({ width, height, number }, k) => [
    `jq_ddw/jq_ddw_type${k + 1}.png`,
    image(width, height, target(number, figures[k])),
  ]),
  'jq_ddw/jq_ddw_disappear.png': sheet(192, 196, drawBurst, {
    fewColours: true,
  }),
  'jq_ddw/jq_ddw_explode.mp3': pop(3),
} satisfies Art
