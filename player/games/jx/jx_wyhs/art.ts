import { Path2D } from '@napi-rs/canvas'
import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, swing } from '../../../../art/motion.ts'
import { outlines } from '../../../../art/outlines.ts'
import { box, disc, fill, oval, polygon } from '../../../../art/shapes.ts'
import { drop, pop, sound, voice } from '../../../../art/sound.ts'
import { sticker } from '../../../../art/sticker.ts'
import { text } from '../../../../art/text.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { BOTTLE, glassOf, hollowOf, type Level, levels, STONE, WATER } from './bottles.ts'

const scale = 1080 / 768

/** Rounds the corners: blown glass has none. */
function blown(corners: Point[]) {
  const path = new Path2D()
  for (const [k, corner] of corners.entries()) {
    const towards = ([x, y]: Point): Point => {
      const share = Math.min(12 / Math.hypot(x - corner[0], y - corner[1]), 0.5)
      return [corner[0] + (x - corner[0]) * share, corner[1] + (y - corner[1]) * share]
    }
    path.lineTo(...towards(corners.at(k - 1)!))
    path.quadraticCurveTo(...corner, ...towards(corners[(k + 1) % corners.length]))
  }
  path.closePath()
  return path
}

/** The bottle's stand, and a bright ground that sets stones and water off from any pattern. */
function drawBack(g: Brush, level: Level) {
  const middle = BOTTLE.width / 2
  fill(g, box(middle - 66, BOTTLE.height - 6, 132, 60, 8), colours.wood, { rim: 4, rimColour: colours.white })
  g.fillStyle = 'rgba(255, 255, 255, 0.92)'
  g.fill(blown(hollowOf(level)))
}

function drawGlass(g: Brush, level: Level) {
  const glass = blown(glassOf(level))
  g.lineJoin = 'round'
  stroke(g, glass, [8, colours.ink])
  g.fillStyle = '#c9efff'
  g.fill(glass)
  g.fillStyle = 'rgba(255, 255, 255, 0.6)'
  g.fill(box(BOTTLE.width / 2 - 40, 240, 9, 110, 5))
}

/** `widths` says how wide the water's surface is after each stone that falls in. */
function drawWater(g: Brush, { rise, widths }: Level) {
  const side = [
    [WATER.width / 2, WATER.height],
    ...widths.map((width, k): Point => [width / 2, WATER.atFirst - rise * (k + 1)]),
    [widths.at(-1)! / 2, 0],
  ]
  const shape = polygon([
    ...side.map(([half, y]): Point => [WATER.width / 2 + half, y]),
    ...[...side].reverse().map(([half, y]): Point => [WATER.width / 2 - half, y]),
  ])
  g.fillStyle = 'rgba(47, 143, 255, 0.48)'
  g.fill(shape)
}

const [SURFACE, HIGH] = [250, 36]

/** The surface is drawn wide: the game makes it as narrow as the bottle. */
function drawSurface(g: Brush, t: number) {
  const ring = (share: number) => oval(SURFACE / 2, HIGH / 2, (SURFACE / 2) * share, 9 * share)
  fill(g, ring(1), '#8fd0ff', { flat: true })
  for (const phase of [0, 0.5]) {
    const wide = (t + phase) % 1
    if (t && t < 1 && wide < 0.95) stroke(g, ring(wide), [3, colours.white])
  }
}

function drawBubbles(g: Brush, t: number) {
  for (const [x, from, size] of [
    [30, 0, 6],
    [48, 0.15, 5],
    [38, 0.3, 7],
    [44, 0.45, 4],
  ]) {
    const risen = progress(t, from, from + 0.55)
    if (risen > 0 && risen < 1) fill(g, disc(x, 58 - 46 * risen, size), colours.white, { rim: 1.5 })
  }
}

function drawStone(g: Brush) {
  const middle = STONE / 2
  fill(g, disc(middle, middle, middle), colours.white, { flat: true })
  fill(g, disc(middle, middle, middle - 2), colours.ink, { flat: true })
  fill(g, disc(middle, middle, middle - 4.5), colours.grey)
  for (const [x, y] of [
    [13, 15],
    [22, 24],
    [24, 13],
  ])
    fill(g, disc(x, y, 2.5), shade(colours.grey, -0.35), { flat: true })
}

const wing = new Path2D('M-22 6 C-16 -30 10 -62 56 -84 Q72 -74 58 -58 Q72 -48 54 -36 Q60 -22 40 -16 C36 4 4 24 -22 6Z')

/** The game puts the stone into the bird's open beak. */
function drawBird(g: Brush, { flap, open }: { flap: number; open: boolean }) {
  sticker(g, 'bird', 125, 133, 200, { inked: true })
  const beak = polygon([
    [62, 102],
    [16, 96],
    [44, 115],
    [16, 137],
    [60, 126],
    [67, 114],
  ])
  if (open) fill(g, beak, colours.orange, { rim: 2.5, rimColour: colours.ink })
  g.save()
  g.translate(132, 122)
  g.scale(0.9, 0.9 * flap)
  g.lineJoin = 'round'
  stroke(g, wing, [14, colours.white], [7, colours.ink])
  fill(g, wing, shade(colours.blue, -0.1), { flat: true })
  g.restore()
}

const beat = (t: number) => Math.cos(4 * Math.PI * t)

/** The bottle's neck is too narrow for the bird's head, so it drinks through a straw. */
function drawDrinking(g: Brush, t: number) {
  g.save()
  g.translate(166, 88 - 3 * swing(5 * t))
  g.scale(0.8, 0.8)
  g.translate(-125, -125)
  drawBird(g, { flap: beat(3 * t), open: false })
  g.restore()
  const straw = box(92, 74, 10, 121, 3)
  fill(g, straw, colours.white, { rim: 3, rimColour: colours.ink, flat: true })
  g.clip(straw)
  g.fillStyle = colours.blue
  for (let y = 74; y < 230; y += 24) g.fillRect(92, y - 24 * ((10 * t) % 1), 10, 12)
}

const [level, rest, time, score] = numberEnds

export default {
  'jx_wyhs/jx_wyhs_panel.png': scoreboard({ width: 616, height: 71, scale }, [
    { icon: 'bar-chart', right: level },
    { icon: 'rock', right: rest },
    { icon: 'alarm-clock', right: time },
    { icon: 'star', right: score },
  ]),
  ...each(levels, (level, k) => [
    `jx_wyhs/jx_wyhs_bottleneck${k + 1}.png`,
    image(BOTTLE.width, BOTTLE.height + 40, g => drawBack(g, level)),
  ]),
  ...each(levels, (level, k) => [
    `jx_wyhs/jx_wyhs_bottle${k + 1}.png`,
    image(BOTTLE.width, BOTTLE.height, g => drawGlass(g, level)),
  ]),
  ...each(levels, (level, k) => [
    `jx_wyhs/jx_wyhs_water${k + 1}.png`,
    image(WATER.width, WATER.height, g => drawWater(g, level)),
  ]),
  'jx_wyhs/jx_wyhs_bottle.json': outlines({
    ...each(levels, (level, k) => [`jx_wyhs_bottle${k + 1}`, [glassOf(level)]]),
    ...each(levels, (level, k) => [
      `jx_wyhs_bottle${k + 1}@2x`,
      [glassOf(level).map(([x, y]): Point => [2 * x, 2 * y])],
    ]),
  }),
  'jx_wyhs/jx_wyhs_water.png': sheet(SURFACE, HIGH, (g, { frame, frames }) => drawSurface(g, frame / (frames - 1))),
  'jx_wyhs/jx_wyhs_bubble.png': sheet(79, 67, (g, { frame, frames }) => drawBubbles(g, frame / frames)),
  'jx_wyhs/jx_wyhs_stone.png': image(STONE, STONE, drawStone),
  'jx_wyhs/jx_wyhs_score_60.png': image(
    90,
    44,
    g => text(g, '+60', 45, 22, 36, { colour: colours.white, rim: colours.ink }),
    { scale },
  ),
  'jx_wyhs/jx_wyhs_fly_open.png': sheet(250, 220, (g, { frame, frames }) =>
    drawBird(g, { flap: beat(frame / frames), open: true }),
  ),
  'jx_wyhs/jx_wyhs_fly_close.png': sheet(250, 220, (g, { frame, frames }) =>
    drawBird(g, { flap: beat(frame / frames), open: false }),
  ),
  'jx_wyhs/jx_wyhs_drink.png': sheet(250, 220, (g, { frame, frames }) => drawDrinking(g, frame / (frames - 1)), {
    fewColours: true,
  }),
  'jx_wyhs/jx_wyhs_water.mp3': pop(-4),
  'jx_wyhs/jx_wyhs_glasses.mp3': sound([voice('bell', 'E6:2', { volume: 0.6 })]),
  'jx_wyhs/jx_wyhs_ground.mp3': drop(-4),
  'jx_wyhs/jx_wyhs_drink.mp3': sound([
    voice('drum', 'C4>G4 - C4>G4 - C4>G4', { beat: 0.16 }),
    voice('marimba', 'C5 E5 G5 C6:3', { at: 1, beat: 0.12 }),
  ]),
} satisfies Art
