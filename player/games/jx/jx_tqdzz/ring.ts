import { Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'

const looks = ['lifted', 'last', 'below'] as const

/** A ring from the side. Its picture depends on whether it's lifted, fills its pole up, or lies lower. */
export class Ring extends Sprite {
  constructor(
    readonly colour: number,
    private readonly frames: readonly Frame[],
    scale: number,
  ) {
    super(frames[0], { scale, anchorX: 0.5, anchorY: 1 })
  }

  set look(look: (typeof looks)[number]) {
    this.frame = this.frames[looks.indexOf(look)]
  }
}

export interface Pole {
  post: Sprite
  /** The lowest ring comes first. */
  rings: Ring[]
}
