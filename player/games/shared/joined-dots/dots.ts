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
  /** Sets the lines off from patterns that are as light as they are. Of several rims the innermost comes first. */
  rim?: string | readonly string[]
}

/** Lines between places of the layer. They follow `segments`, to which the game may add more, or which may move. */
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
  /** Called when the pointer is let go, over another dot or over none. */
  join: (from: Dot, to?: Dot) => void
}

/** A press on a dot pulls a line from there until the pointer is let go. Returns a list that has the line meanwhile. */
export function joinDots(scope: Scope, dots: readonly Dot[], { anyButton, ready = () => true, join }: Rules) {
  const { pointer } = scope.layer.input
  const pulled: Segment[] = []
  for (const dot of dots) {
    const start = ({ x, y }: Point) => ready() && pulled.push([{ x, y }, pointer])
    const drop = (place: Point) => {
      const isUnder = (other: Dot) => other !== dot && other.at(place, () => true) !== undefined
      if (pulled.pop()) join(dot, dots.find(isUnder))
    }
    scope.drag(dot, { anyButton, start, move: () => {}, drop, interrupted: () => pulled.pop() })
  }
  return pulled
}

export function dropPicture(scope: Scope, picture: Actor, done?: () => void) {
  const { y } = scope.add(picture)
  picture.y = -200
  scope.tween(picture, { y }, 1300, { ease: Easing.Bounce.Out, done })
}
