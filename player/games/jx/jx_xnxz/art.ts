import { Path2D } from '@napi-rs/canvas'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, data, image } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import type { Place, Skeleton } from './puppet.ts'

/** Paints a shape within a dark and a white line, so that it shows on any pattern. */
function cutOut(g: Brush, shape: Path2D, colour: string) {
  g.lineJoin = 'round'
  stroke(g, shape, [14, colours.white])
  fill(g, shape, colour, { rim: 3.5, rimColour: colours.ink })
}

const down = '#ffc21f'

/** The picture of the body with its hat. `middle` is how far below the legs its middle lies: negative, so above. */
const BODY = { width: 230, height: 330, middle: -170 }
const LEGS = 12

function drawBody(g: Brush) {
  const at = (y: number) => y - BODY.middle + BODY.height / 2
  g.translate(BODY.width / 2, 0)
  const shape = new Path2D()
  shape.moveTo(0, at(-252))
  shape.bezierCurveTo(48, at(-252), 76, at(-222), 76, at(-184))
  shape.bezierCurveTo(76, at(-150), 98, at(-136), 98, at(-94))
  shape.bezierCurveTo(98, at(-44), 52, at(-20), 0, at(-20))
  shape.bezierCurveTo(-52, at(-20), -98, at(-44), -98, at(-94))
  shape.bezierCurveTo(-98, at(-136), -76, at(-150), -76, at(-184))
  shape.bezierCurveTo(-76, at(-222), -48, at(-252), 0, at(-252))
  const hat = new Path2D()
  hat.addPath(box(-30, at(-312), 60, 62, 6))
  hat.addPath(box(-52, at(-262), 104, 16, 8))
  cutOut(g, hat, colours.red)
  cutOut(g, shape, down)
  fill(g, hat, colours.red, { rim: 3.5, rimColour: colours.ink })
  fill(g, box(-30, at(-278), 60, 14), colours.white, { flat: true })
  for (const side of [-1, 1]) {
    fill(g, disc(side * 36, at(-192), 11), colours.ink, { flat: true })
    fill(g, disc(side * 36 - 3, at(-196), 4), colours.white, { flat: true })
    fill(g, disc(side * 54, at(-168), 11), colours.orange, { flat: true })
  }
  const beak = polygon([
    [-20, at(-178)],
    [20, at(-178)],
    [0, at(-154)],
  ])
  fill(g, beak, colours.orange, { rim: 3, rimColour: colours.ink })
}

/** A wing hangs on its shoulder, in the picture's middle. */
const drawWing = (side: 1 | -1) => (g: Brush) => {
  g.translate(80, 80)
  g.scale(side, 1)
  const wing = new Path2D('M-8 -22 C26 -20 52 0 70 22 C74 38 52 44 34 36 C10 30 -14 18 -8 -22Z')
  cutOut(g, wing, shade(down, -0.12))
}

function drawFoot(g: Brush) {
  const foot = new Path2D()
  foot.addPath(box(24, 12, 14, 38, 7))
  foot.addPath(box(11, 42, 40, 16, 8))
  cutOut(g, foot, colours.orange)
}

const POLE = 430

function drawPole(g: Brush) {
  const pole = box(24, 24, POLE - 48, 12, 6)
  cutOut(g, pole, colours.white)
  for (let x = 50; x < POLE - 60; x += 48) fill(g, box(x, 24, 24, 12), colours.red, { flat: true })
  for (const x of [24, POLE - 24]) cutOut(g, disc(x, 30, 16), colours.blue)
}

/** The rope between its posts, which stand on the lower edge of the screen. */
const ROPE = { width: 940, height: 250, middle: 85 }

function drawRope(g: Brush) {
  const top = ROPE.height / 2 - ROPE.middle
  for (const x of [50, ROPE.width - 50]) {
    const post = new Path2D()
    post.addPath(box(x - 13, top - 26, 26, 300))
    post.addPath(box(x - 42, top - 34, 84, 20, 8))
    cutOut(g, post, colours.wood)
    fill(g, box(x - 42, top - 34, 84, 20, 8), colours.red, { rim: 3.5, rimColour: colours.ink })
  }
  const rope = `M63 ${top - 14} Q${ROPE.width / 2} ${top + 26} ${ROPE.width - 63} ${top - 14}`
  g.lineCap = 'round'
  stroke(g, rope, [19, colours.white], [12, colours.ink], [6, colours.yellow])
  g.lineCap = 'butt'
  g.setLineDash([5, 11])
  stroke(g, rope, [6, shade(colours.orange, -0.2)])
}

const pictures = {
  rope: image(ROPE.width, ROPE.height, drawRope, { scale: 2 }),
  leftFoot: image(62, 74, drawFoot, { scale: 2 }),
  rightFoot: image(62, 74, drawFoot, { scale: 2 }),
  pole: image(POLE, 60, drawPole, { scale: 2 }),
  body: image(BODY.width, BODY.height, drawBody, { scale: 2 }),
  leftWing: image(160, 160, drawWing(-1), { scale: 2 }),
  rightWing: image(160, 160, drawWing(1), { scale: 2 }),
}

interface Stance {
  /** Degrees to the right, about the feet. */
  lean?: number
  /** Where the chick is when it has left the rope. */
  x?: number
  y?: number
  /** How far each foot is lifted, left and right. */
  feet?: [number, number]
  /** How far down the wings hang, in degrees. */
  wings?: number
  pole?: number
}

const round = (value: number) => Math.round(100 * value) / 100

/** Where the chick's parts and the rope are, in the order of `pictures`. */
function pose({ lean = 0, x = 0, y = 0, feet = [0, 0], wings = 0, pole = 0 }: Stance): Place[] {
  const angle = (lean * Math.PI) / 180
  const put = (dx: number, dy: number, turn = 0): Place => {
    const right = x + dx * Math.cos(angle) - dy * Math.sin(angle)
    const below = y + dx * Math.sin(angle) + dy * Math.cos(angle)
    return [right, below, lean + turn].map(round) as Place
  }
  const bob = (feet[0] + feet[1]) / 6
  const isOnRope = !x && !y
  const foot = (dx: number, lifted: number): Place => (isOnRope ? [dx, -27 - lifted, 0] : put(dx, -27 - lifted))
  return [
    [0, ROPE.middle, 0],
    foot(-30, feet[0]),
    foot(30, feet[1]),
    put(0, -96 - bob, pole),
    put(0, BODY.middle - LEGS - bob),
    put(-80, -140 - bob, -wings),
    put(80, -140 - bob, wings),
  ]
}

const animation = (seconds: number, frames: number, stance: (frame: number) => Stance) => ({
  seconds,
  poses: Array.from({ length: frames + 1 }, (_, frame) => pose(stance(frame))),
})

/** In this frame the chick is upright. */
const UPRIGHT = 62
const FURTHEST = 48

function walk(frame: number): Stance {
  const lean = (FURTHEST * (frame - UPRIGHT)) / UPRIGHT
  const step = Math.sin((2 * Math.PI * (frame - UPRIGHT)) / 12.4)
  const flutter = (Math.abs(lean) / FURTHEST) * 14 * Math.sin(frame * 1.3)
  return { lean, feet: [Math.max(0, 16 * step), Math.max(0, -16 * step)], wings: flutter, pole: lean * 0.25 }
}

/** The chick tips over the rope, turns head down and is gone below the screen. */
const fall = (side: 1 | -1) => (frame: number) => {
  const t = frame / 40
  const drop = Math.max(0, t - 0.2) / 0.8
  return {
    lean: side * (FURTHEST + 110 * t),
    x: side * 120 * t,
    y: 560 * drop * drop - 30 * Math.sin(Math.PI * Math.min(t * 3, 1)),
    feet: [10 * Math.sin(frame), -10 * Math.sin(frame)] as [number, number],
    wings: -50 * Math.abs(Math.sin(frame * 0.7)),
    pole: side * 70 * t,
  }
}

export default {
  'jx_xnxz/jx_xnxz_tex.png': atlas(pictures),
  'jx_xnxz/jx_xnxz_ske.json': data(
    () =>
      ({
        parts: Object.keys(pictures),
        animations: {
          // The chick sways for about a minute while it waits for the patient. Then it stands still.
          Stand: animation(62, 6 * UPRIGHT, frame => {
            const sway = Math.sin((2 * Math.PI * (frame - UPRIGHT)) / 12.4)
            return { wings: 5 * sway, pole: 2 * sway }
          }),
          Walk: animation(5, 2 * UPRIGHT, walk),
          RightFall: animation(1.6, 40, fall(1)),
          LeftFall: animation(1.6, 40, fall(-1)),
        },
      }) satisfies Skeleton,
  ),
} satisfies Art
