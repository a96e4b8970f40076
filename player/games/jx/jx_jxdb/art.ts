import { Path2D } from '@napi-rs/canvas'
import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { arrow, box, disc, fill, star } from '../../../../art/shapes.ts'
import { hit, sound, voice } from '../../../../art/sound.ts'
import { numberEnds } from '../../shared/scoreboard.ts'

/** Pixels of a file for a design pixel. */
const scale = 1080 / 768

/**
 * Fills `shape` to its very edge, since gate and rockets pass closely, and a hit is judged by their pictures' edges. A
 * thin dark line shows on light patterns, a white one beside it on dark ones.
 */
function fillToTheEdge(g: Brush, shape: Path2D, colour: string) {
  g.save()
  g.clip(shape)
  fill(g, shape, colour, { flat: true })
  g.strokeStyle = colours.white
  g.lineWidth = 9
  g.stroke(shape)
  g.strokeStyle = colours.ink
  g.lineWidth = 2.5
  g.stroke(shape)
  g.restore()
}

const BULBS = [36, 78, 120, 162, 204]

function drawGate(g: Brush) {
  const legs = new Path2D('M0 22 Q0 0 22 0 H218 Q240 0 240 22 V170 H200 V80 H40 V170 H0Z')
  fillToTheEdge(g, legs, colours.purple)
  for (const x of BULBS) fill(g, disc(x, 40, 13), shade(colours.purple, -0.6), { rim: 3, rimColour: colours.white })
}

/** The bulbs go on one after the other, and stay on until the end. */
function drawLight(g: Brush, frame: number, frames: number) {
  for (const [k, x] of BULBS.entries()) {
    if (frame < 2 * k) continue
    g.globalAlpha = frame === frames - 1 ? 0.4 : 1
    fill(g, star(x, 40, 22, { points: 8, inner: 0.75 }), colours.orange, { flat: true })
    fill(g, disc(x, 40, 14), colours.yellow, { rim: 2, rimColour: colours.white })
  }
}

const [TALL, FLAME] = [400, 60]

/** The rocket's flanks are upright, and its nose is `top` below the picture's upper edge. */
function drawRocket(g: Brush, width: number, top: number, colour: string) {
  const end = TALL - FLAME
  const middle = width / 2
  for (const [size, flame] of [
    [1, colours.orange],
    [0.55, colours.yellow],
  ] as const) {
    const half = middle * 0.72 * size
    const path = new Path2D()
    path.moveTo(middle - half, end - 10)
    path.quadraticCurveTo(middle - half, end + FLAME * 0.4, middle, end + FLAME * (0.4 + 0.6 * size) - 2)
    path.quadraticCurveTo(middle + half, end + FLAME * 0.4, middle + half, end - 10)
    fill(g, path, flame, { flat: true })
  }
  const bend = Math.min(middle, 55)
  const body = new Path2D(
    `M0 ${top + bend} Q0 ${top} ${middle} ${top} Q${width} ${top} ${width} ${top + bend} V${end} H0Z`,
  )
  fillToTheEdge(g, body, colour)
}

const side = image(60, TALL, g => {
  drawRocket(g, 60, 0, colours.red)
  for (const y of [110, 190, 270]) fill(g, box(12, y, 36, 26, 6), colours.white, { flat: true })
})

const central = image(160, TALL, g => {
  drawRocket(g, 160, 70, colours.sky)
  fill(g, disc(80, 175, 36), colours.ink, { rim: 7, rimColour: colours.white, flat: true })
  fill(g, star(80, 175, 26), colours.yellow, { flat: true })
  fill(g, box(30, 265, 100, 26, 8), colours.white, { flat: true })
})

/** A wall looks right however wide the game makes it. */
const wall = (edge: 'left' | 'right') =>
  image(
    170,
    768,
    g => {
      const steel = '#56628a'
      fill(g, box(0, 0, 170, 768), steel, { flat: true })
      for (let y = 0; y < 768; y += 128) {
        fill(g, box(0, y, 170, 3), shade(steel, -0.4), { flat: true })
        fill(g, box(0, y + 3, 170, 3), shade(steel, 0.2), { flat: true })
        for (const x of [24, 146]) {
          for (const down of [22, 112]) fill(g, disc(x, y + down, 5), shade(steel, 0.2), { rim: 2 })
        }
      }
      const x = edge === 'left' ? 0 : 170
      fill(g, box(x - 8, 0, 16, 768), colours.white, { flat: true })
      fill(g, box(x - 4, 0, 8, 768), colours.ink, { flat: true })
    },
    { scale, fewColours: true },
  )

const [level, lives, passes, score] = numberEnds

export default {
  'jx_jxdb/jx_jxdb_panel.png': scoreboard({ width: 616, height: 71, scale }, [
    { icon: 'bar-chart', right: level },
    { icon: 'red-heart', right: lives },
    { icon: 'rocket', right: passes },
    { icon: 'star', right: score },
  ]),
  'jx_jxdb/jx_jxdb_door.png': image(240, 170, drawGate),
  'jx_jxdb/jx_jxdb_light.png': sheet(240, 80, (g, { frame, frames }) => drawLight(g, frame, frames)),
  'jx_jxdb/jx_jxdb_long.png': side,
  'jx_jxdb/jx_jxdb_short.png': central,
  'jx_jxdb/jx_jxdb_arrow.png': image(100, 110, g => {
    fill(g, arrow(50, 54, 46), colours.white, { rim: 5, rimColour: colours.white, flat: true })
    fill(g, arrow(50, 54, 42), colours.orange, { rim: 4, rimColour: colours.ink })
  }),
  'jx_jxdb/jx_jxdb_left_wall.png': wall('right'),
  'jx_jxdb/jx_jxdb_right_wall.png': wall('left'),
  'jx_jxdb/jx_jxdb_right.mp3': sound([
    voice('wind', 'C5>C6:3', { volume: 0.4 }),
    voice('marimba', 'G5 C6 E6:3', { beat: 0.09 }),
  ]),
  'jx_jxdb/jx_jxdb_wrong.mp3': hit(-3),
} satisfies Art
