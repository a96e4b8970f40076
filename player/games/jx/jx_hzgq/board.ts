import { Group, type Sprite } from '../../../stage/actor.ts'

/** A board with two end pieces and a middle that grows. */
export class Board extends Group {
  private direction = 1
  private middleLength = 0

  constructor(
    private readonly start: Sprite,
    private readonly middle: Sprite,
    private readonly tip: Sprite,
  ) {
    super()
    this.add(start, middle, tip)
    middle.height = start.height
  }

  /** Length of the middle alone, without the end pieces. */
  get length() {
    return this.middleLength
  }

  set length(length: number) {
    this.middleLength = length
    this.middle.x = this.start.right
    this.middle.width = length
    this.tip.x = this.middle.right
  }

  get end() {
    return this.x + this.tip.right
  }

  /** Grows until the middle reaches beyond `limit`, then shrinks to nothing, step by step. */
  grow(by: number, limit: number) {
    if (this.x + this.middle.right > limit) this.direction = -1
    else if (this.length <= 0) this.direction = 1
    this.length += this.direction * by
  }
}
