import { Path2D } from '@napi-rs/canvas'
import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { box, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { hit, sound, voice } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { friendHull, frame as size } from './measures.ts'

/** Pixels of a file for a design pixel. If only the scoreboard had another number, the game would resize the ships. */
const scale = 1080 / 768
const [level, rest, lives, score] = numberEnds

type Part = [shape: Path2D, colour: string]

const WATER = 350

/** A white rim around the whole ship sets it off from any pattern. */
function build(g: Brush, parts: Part[]) {
  g.lineJoin = 'round'
  g.lineWidth = 18
  g.strokeStyle = colours.white
  for (const [shape] of parts) g.stroke(shape)
  for (const [shape, colour] of parts) fill(g, shape, colour, { rim: 3, rimColour: colours.ink })
}

/** A ship whose hull is higher in front of the bridge, since the game puts the bomb there. */
const pirate = (steel: string, trim: string) => (g: Brush) => {
  const hull = polygon([
    [14, 118],
    [262, 124],
    [274, 182],
    [464, 176],
    [440, 372],
    [84, 372],
    [44, 250],
  ])
  build(g, [
    [box(22, 78, 90, 14, 6), steel],
    [box(88, 62, 72, 60, 20), trim],
    [box(204, 22, 8, 100, 3), colours.wood],
    [box(372, 40, 40, 70, 8), trim],
    [box(292, 96, 138, 90, 12), steel],
    [hull, steel],
  ])
  fill(g, box(60, 318, 392, 14), trim, { flat: true })
  for (const x of [318, 361, 404]) fill(g, disc(x, 136, 13), colours.sky, { rim: 3, rimColour: colours.ink })
  fill(g, box(204, 14, 92, 62, 6), colours.ink, { rim: 4, rimColour: colours.white })
  emoji(g, 'skull-and-crossbones', 250, 45, 50)
}

/** The ship fills the area in which it can be hit. */
const friend = (g: Brush) => {
  const [hull, cabin] = friendHull
  const middle = (cabin.left + cabin.right) / 2
  build(g, [
    [box(middle + 24, cabin.top + 4, 40, 60, 8), colours.teal],
    [box(cabin.left + 40, cabin.top + 50, 170, 80, 14), colours.white],
    [box(cabin.left + 14, cabin.top + 116, 222, 80, 10), colours.white],
    [
      polygon([
        [hull.left, hull.top - 6],
        [hull.right, hull.top + 6],
        [hull.right - 24, 372],
        [hull.left + 60, 372],
      ]),
      colours.white,
    ],
  ])
  fill(g, box(hull.left + 44, 308, 274, 18), colours.teal, { flat: true })
  for (const x of [-50, 0, 50])
    fill(g, box(middle + x - 16, cabin.top + 66, 32, 30, 6), colours.sky, { rim: 3, rimColour: colours.ink })
  fill(g, heart(middle, 240, 46), colours.red, { rim: 4, rimColour: colours.ink })
}

/** By the end of the sheet one wave has passed the ship, so the sheet can repeat. */
function drawWaves(g: Brush, passed: number) {
  const length = 78
  const water = new Path2D()
  water.moveTo(12, 390)
  for (let x = 12; x <= 468; x += 6) water.lineTo(x, WATER + 7 * Math.sin(2 * Math.PI * (x / length - passed)))
  water.lineTo(468, 390)
  water.closePath()
  fill(g, water, colours.blue, { rim: 5, rimColour: colours.white })
}

const sailing = (draw: (g: Brush) => void) =>
  sheet(
    size.width,
    size.height,
    (g, { frame, frames }) => {
      g.save()
      g.translate(0, 5 * Math.sin((2 * Math.PI * frame) / frames))
      draw(g)
      g.restore()
      drawWaves(g, frame / frames)
    },
    { fewColours: true },
  )

/** The ship goes down, stern up. It shrinks, to stay in its frame, and is gone when the explosion ends. */
const sinking = (draw: (g: Brush) => void) =>
  sheet(
    size.width,
    size.height,
    (g, { frame, frames }) => {
      const sunk = frame / (frames - 1)
      g.globalAlpha = 1 - progress(sunk, 0.4, 0.74)
      g.save()
      g.beginPath()
      g.rect(0, 0, size.width, WATER + 20)
      g.clip()
      const tilt = slowDown(sunk)
      g.translate(160 + 25 * tilt, WATER + 260 * sunk)
      g.rotate(-0.35 * tilt)
      g.scale(1 - 0.25 * tilt, 1 - 0.25 * tilt)
      g.translate(-160, -WATER)
      draw(g)
      g.restore()
      drawWaves(g, frame / frames)
    },
    { fewColours: true },
  )

/** Its light goes on and off. */
const bomb = sheet(100, 100, (g, { frame, frames }) => {
  fill(g, disc(50, 50, 43), colours.red, { rim: 5, rimColour: colours.ink, flat: true })
  g.save()
  g.globalAlpha = swing(frame / frames)
  fill(g, disc(50, 50, 43), colours.white, { flat: true })
  g.restore()
  emoji(g, 'bomb', 50, 50, 68)
})

const boom = sheet(400, 400, (g, { frame, frames }) => {
  const t = frame / (frames - 1)
  const far = 60 + 120 * slowDown(t)
  g.globalAlpha = 1 - progress(t, 0.5, 1)
  for (const [share, colour] of [
    [1, colours.red],
    [0.75, colours.orange],
    [0.5, colours.yellow],
    [0.25, colours.white],
  ] as const)
    fill(g, star(200, 200, far * share, { points: 11, inner: 0.68, turn: 20 * t }), colour, { flat: true })
})

/** Open around the middle, so that the ship there can be seen. */
const sight = (radius: number, colour: string) =>
  image(
    56,
    56,
    g => {
      g.lineCap = 'round'
      for (const [width, stroke] of [
        [8, colours.ink],
        [4, colour],
      ] as const) {
        g.lineWidth = width
        g.strokeStyle = stroke
        g.stroke(disc(28, 28, radius))
        for (let k = 0; k < 4; k++) {
          const [dx, dy] = [Math.cos((k * Math.PI) / 2), Math.sin((k * Math.PI) / 2)]
          g.beginPath()
          g.moveTo(28 + (radius - 5) * dx, 28 + (radius - 5) * dy)
          g.lineTo(28 + (radius + 5) * dx, 28 + (radius + 5) * dy)
          g.stroke()
        }
      }
    },
    { scale },
  )

const points = (words: string, colour: string) =>
  image(120, 56, g => text(g, words, 60, 28, 46, { colour, rim: colours.ink }), { scale })

const ships = {
  ship: ['ship', 'shipwrecks', pirate('#6f7c95', colours.orange)],
  boss: ['boss_ship', 'boss_shipwrecks', pirate(shade(colours.purple, -0.25), colours.yellow)],
  friend: ['friend_ship', 'friend_shipwrecks', friend],
} as const

export default {
  ...each(Object.values(ships), ([name, , draw]) => [`jx_jtdj/jx_jtdj_${name}.png`, sailing(draw)]),
  ...each(Object.values(ships), ([, wreck, draw]) => [`jx_jtdj/jx_jtdj_${wreck}.png`, sinking(draw)]),
  ...each([1, 2, 3, 4, 5], precision => [`jx_jtdj/jx_jtdj_explosive_${precision}.png`, bomb]),
  'jx_jtdj/jx_jtdj_boom.png': boom,
  'jx_jtdj/jx_jtdj_sight_0.png': sight(19, colours.white),
  'jx_jtdj/jx_jtdj_sight_1.png': sight(14, colours.yellow),
  ...each([20, 40, 60, 80, 120], gain => [
    `jx_jtdj/jx_jtdj_score_plus_${gain}.png`,
    points(`+${gain}`, colours.yellow),
  ]),
  'jx_jtdj/jx_jtdj_score_minus_2.png': points('−2', colours.white),
  'jx_jtdj/jx_jtdj_scoreboard.png': scoreboard({ width: 616, height: 71, scale }, [
    { icon: 'bar-chart', right: level },
    { icon: 'bomb', right: rest },
    { icon: 'red-heart', right: lives },
    { icon: 'star', right: score },
  ]),
  'jx_jtdj/jx_jtdj_boom.mp3': hit(),
  'jx_jtdj/jx_jtdj_mascot_boom.mp3': sound([
    voice('drum', 'E4>E2:1.5'),
    voice('horn', 'E4 C4:3', { beat: 0.14, volume: 0.7 }),
  ]),
} satisfies Art
