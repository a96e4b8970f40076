import { type Actor, Drawing, Group, type Point, type Pose, type Sprite } from '../../../stage/actor.ts'
import { Easing, type Scope } from '../../../stage/scope.ts'
import type { Segment } from './lines.ts'

/** A point of a drawing. It takes presses in a square around it, which may be larger than its pictures. */
export class Dot extends Group {
  constructor(
    readonly point: Point,
    place: Point,
    reach: number,
    readonly pictures: Sprite[],
  ) {
    super(place)
    this.add<Actor>(new Drawing(reach, reach, () => {}, { anchor: 0.5 }), ...pictures)
  }
}

interface Look {
  width: number
  colour: string
  /** Sets the lines off from patterns that are as light as they are; of several the innermost comes first. */
  rim?: string | readonly string[]
}

/** Lines between places of the layer. Those that are added later, or move, are seen as well. */
export const lines = (segments: readonly Segment[], { width, colour, rim = [] }: Look, pose?: Pose) => {
  const stroke = [{ width, colour }]
  for (const colour of [rim].flat()) {
    stroke.unshift({ width: stroke[0].width + 2 * Math.max(1, width / 4), colour })
  }
  const paint: ConstructorParameters<typeof Drawing>[2] = g => {
    g.lineCap = 'round'
    g.beginPath()
    for (const [from, to] of segments) {
      g.moveTo(from.x, from.y)
      // A line without any length wouldn't be drawn at all.
      g.lineTo(to.x + 0.01, to.y)
    }
    for (const { width, colour } of stroke) {
      g.lineWidth = width
      g.strokeStyle = colour
      g.stroke()
    }
  }
  return new Drawing(0, 0, paint, pose)
}

interface Rules {
  /** The middle button draws too. */
  anyButton?: boolean
  /** Whether a line may begin. */
  ready?: () => boolean
  /** The pointer was let go over another dot, or over none. */
  join: (from: Dot, to?: Dot) => void
}

/** Whoever presses a dot pulls a line from there until the pointer is let go. Gives that line, while there is one. */
export function joinDots(scope: Scope, dots: readonly Dot[], { anyButton, ready = () => true, join }: Rules) {
  const { pointer } = scope.layer.input
  const pulled: Segment[] = []
  let from: Dot | undefined
  for (const dot of dots) {
    const begin = ({ x, y }: Point) => {
      if (!ready()) return
      from = dot
      pulled.push([{ x, y }, pointer])
    }
    scope.press(dot, begin, { anyButton })
  }
  const letGo = () => {
    from = undefined
    pulled.pop()
  }
  const end = (place: Point) => {
    if (!from) return
    const first = from
    letGo()
    const isUnder = (dot: Dot) => dot !== first && dot.at(place, () => true) !== undefined
    join(first, dots.find(isUnder))
  }
  scope.release(null, end, { anyButton })
  scope.release(null, letGo, { anyButton, always: true })
  return pulled
}

/** The finished picture falls into its place. */
export function dropPicture(scope: Scope, picture: Actor, done?: () => void) {
  const { y } = scope.add(picture)
  picture.y = -200
  scope.tween(picture, { y }, 1300, { ease: Easing.Bounce.Out, done })
}
