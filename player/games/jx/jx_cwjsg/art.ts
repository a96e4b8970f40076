import { Path2D } from '@napi-rs/canvas'
import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { coin, wrong } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { text } from '../../../../art/text.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { baskets } from './measures.ts'

/** Pixels of a file for a design pixel. */
const scale = 1080 / 768

const fruits = ['red-apple', 'pear', 'tangerine', 'strawberry', 'cherries']

/** Size of the hedgehog's frames. */
const [WIDTH, HEIGHT] = [250, 230]
const MIDDLE = WIDTH / 2

/** The hedgehog's back: prickly all around, and flat at the top, where the basket's rim is. */
function prickles(top: number): Point[] {
  const bottom = 206
  const [rx, ry] = [100, (bottom - top) / 2]
  const bent = (value: number) => Math.sign(value) * Math.abs(value) ** 0.55
  return Array.from({ length: 64 }, (_, k): Point => {
    const angle = (k * Math.PI) / 32
    const far = k % 2 ? 1 : 0.9
    return [MIDDLE + 5 + rx * far * bent(Math.cos(angle)), top + ry + ry * far * bent(Math.sin(angle))]
  })
}

/** The hedgehog looks to the left. Its feet and its face move, the basket doesn't. */
function drawHedgehog(g: Brush, { rim, depth, opening }: (typeof baskets)[number], t: number) {
  const [top, floor, width] = [rim * HEIGHT, (rim + depth) * HEIGHT, opening * scale]
  const foot = (phase: number) => {
    const angle = 2 * Math.PI * (3 * t + phase)
    return [11 * Math.cos(angle), -8 * Math.max(0, Math.sin(angle))]
  }
  const feet = [
    [74, 0.5],
    [102, 0],
    [160, 0.5],
    [188, 0],
  ].map(([x, phase]) => {
    const [dx, dy] = foot(phase)
    return box(x + dx - 14, 198 + dy, 28, 22, 10)
  })
  const nod = 2 * Math.sin(6 * Math.PI * t)
  const back = '#8a5a3c'
  const parts: [Path2D, string][] = [
    ...feet.map((foot): [Path2D, string] => [foot, shade(colours.cream, -0.25)]),
    [polygon(prickles(top + 5)), back],
    [disc(52, 168 + nod, 36), colours.cream],
    [disc(18, 172 + nod, 9), colours.ink],
  ]
  const basket = polygon([
    [MIDDLE - width / 2 - 4, top + 4],
    [MIDDLE + width / 2 + 4, top + 4],
    [MIDDLE + width / 2 - 3, floor + 8],
    [MIDDLE - width / 2 + 3, floor + 8],
  ])
  const edge = box(MIDDLE - width / 2 - 9, top - 2, width + 18, 13, 6)

  g.lineJoin = 'round'
  g.strokeStyle = colours.white
  g.lineWidth = 14
  for (const part of [...parts.map(([path]) => path), basket, edge]) g.stroke(part)
  for (const [path, colour] of parts) fill(g, path, colour, { rim: 3, rimColour: colours.ink })

  g.strokeStyle = shade(back, -0.35)
  g.lineWidth = 5
  g.lineCap = 'round'
  for (const [x, y] of [
    [108, 150],
    [140, 140],
    [172, 150],
    [204, 140],
    [122, 178],
    [156, 176],
    [190, 178],
  ]) {
    g.beginPath()
    g.moveTo(x, y - 8)
    g.lineTo(x + 4, y + 8)
    g.stroke()
  }
  fill(g, disc(44, 158 + nod, 6.5), colours.ink, { flat: true })
  fill(g, disc(42, 155.5 + nod, 2.2), colours.white, { flat: true })
  fill(g, disc(62, 178 + nod, 7), colours.pink, { flat: true })
  g.strokeStyle = colours.ink
  g.lineWidth = 3.5
  g.beginPath()
  g.arc(36, 176 + nod, 11, 0.3, 1.9)
  g.stroke()

  fill(g, basket, colours.yellow, { rim: 3, rimColour: colours.ink })
  g.save()
  g.clip(basket)
  g.strokeStyle = shade(colours.yellow, -0.3)
  g.lineWidth = 3
  for (let x = -HEIGHT; x < WIDTH; x += 14) {
    g.beginPath()
    g.moveTo(x, 0)
    g.lineTo(x + HEIGHT, HEIGHT)
    g.moveTo(x + HEIGHT, 0)
    g.lineTo(x, HEIGHT)
    g.stroke()
  }
  g.restore()
  fill(g, edge, colours.orange, { rim: 3, rimColour: colours.ink })
}

const leaf = new Path2D('M-13 0 Q0 -12 13 0 Q0 12 -13 0Z')

/** Only the lower part of the crown is seen, at the top of the screen: the fruits come out of the leaves. */
function drawTree(g: Brush) {
  const roll = dice(5)
  const clumps = [
    { y: 10, reach: 425, count: 11 },
    { y: 85, reach: 405, count: 10 },
    { y: 160, reach: 340, count: 8 },
  ].flatMap(({ y, reach, count }) =>
    Array.from({ length: count }, (_, k) => {
      const x = 500 - reach + (2 * reach * k) / (count - 1)
      return { x, y: y + roll(-10, 10), radius: roll(58, 68) }
    }),
  )
  for (const [rim, colour] of [
    [9, colours.white],
    [5, colours.ink],
  ] as const) {
    for (const { x, y, radius } of clumps) fill(g, disc(x, y, radius + rim), colour, { flat: true })
  }
  const leaves = '#2a8a4c'
  for (const { x, y, radius } of clumps) {
    fill(g, disc(x, y, radius), shade(leaves, -0.12), { flat: true })
    fill(g, disc(x, y - 6, radius - 7), leaves, { flat: true })
    for (const [dx, dy, turn] of [
      [-0.4, -0.1, -0.7],
      [0.35, 0.15, 0.6],
      [0, 0.5, 0],
    ]) {
      g.save()
      g.translate(x + dx * radius, y + dy * radius)
      g.rotate(turn)
      fill(g, leaf, shade(leaves, 0.18), { flat: true })
      g.restore()
    }
  }
}

const [level, lives, rest, score] = numberEnds

export default {
  'jx_cwjpg/jx_cwjpg_tree.png': image(1000, 514, drawTree, { scale, fewColours: true }),
  'jx_cwjpg/jx_cwjpg_panel.png': scoreboard({ width: 616, height: 71, scale }, [
    { icon: 'bar-chart', right: level },
    { icon: 'red-heart', right: lives },
    // No icon: here the game shows the fruit of the level.
    { icon: () => {}, right: rest },
    { icon: 'star', right: score },
  ]),
  'jx_cwjpg/jx_cwjpg_panel_icon.png': sheet(70, 70, (g, { frame }) => sticker(g, fruits[frame], 41, 33, 58)),
  ...each(fruits, (name, k) => [
    `jx_cwjpg/jx_cwjpg_fruit_${k + 1}.png`,
    image(70, 70, g => sticker(g, name, 35, 35, 70), { scale }),
  ]),
  ...each([10, 20, 30, 40, 50], points => [
    `jx_cwjpg/jx_cwjpg_apple_score_${points}.png`,
    image(90, 44, g => text(g, `+${points}`, 45, 22, 36, { colour: colours.white, rim: colours.ink }), { scale }),
  ]),
  ...each(baskets, (basket, k) => [
    `jx_cwjpg/jx_cwjpg_ hedgehog${k + 1}.png`,
    sheet(WIDTH, HEIGHT, (g, { frame, frames }) => drawHedgehog(g, basket, frame / frames), { fewColours: true }),
  ]),
  'jx_cwjpg/jx_cwjsg_right.mp3': coin(-3),
  'jx_cwjpg/jx_cwjsg_wrong.mp3': wrong(-4),
} satisfies Art
