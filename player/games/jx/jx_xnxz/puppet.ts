import { Group, type Pose, Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'

/** Where the middle of a part is, and how it's turned: design pixels and degrees. */
export type Place = [x: number, y: number, angle: number]

export interface Skeleton {
  /** Names of the pictures, from back to front. They are twice as large as they're shown. */
  parts: string[]
  /** For each frame the places of all parts. */
  animations: Record<string, { seconds: number; poses: Place[][] }>
}

/** A figure of several pictures. */
export class Puppet extends Group {
  private readonly parts: Sprite[]

  constructor(
    private readonly skeleton: Skeleton,
    pictures: Readonly<Record<string, Frame>>,
    pose: Pose,
  ) {
    super(pose)
    this.parts = skeleton.parts.map(name => this.add(new Sprite(pictures[name], { anchor: 0.5, scale: 0.5 })))
  }

  secondsOf(animation: string) {
    return this.skeleton.animations[animation].seconds
  }

  secondsAt(animation: string, frame: number) {
    return (this.secondsOf(animation) * frame) / (this.skeleton.animations[animation].poses.length - 1)
  }

  /** Places all parts as they are at this second, also between two frames of the animation. */
  show(animation: string, second: number) {
    const { seconds, poses } = this.skeleton.animations[animation]
    const at = Math.min(Math.max(second / seconds, 0), 1) * (poses.length - 1)
    const from = Math.floor(at)
    const to = Math.ceil(at)
    for (const [k, part] of this.parts.entries()) {
      const [x, y, angle] = poses[from][k].map((value, i) => value + (poses[to][k][i] - value) * (at - from))
      Object.assign(part, { x, y, angle })
    }
  }
}
