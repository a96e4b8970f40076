import { Group, Label, type Pose, Sprite } from './actor.ts'
import type { Frame } from './frame.ts'

interface Look {
  /** Height of the type. */
  size: number
  colour?: string
  /** Room beneath the base line of the type. */
  leading?: number
  /** How far below the panel's middle the numbers stand. */
  lower?: number
}

/** Numbers on the stage. A game changes them by their names: `write({ score: 10 })`. */
export class Numbers<Slot extends string> extends Group {
  private readonly labels = {} as Record<Slot, Label>

  place(slot: Slot, label: Label) {
    this.labels[slot] = this.add(label)
  }

  write(values: Partial<Record<Slot, string | number>>) {
    for (const slot of Object.keys(values) as Slot[]) this.labels[slot].text = values[slot]!
  }
}

/**
 * A scoreboard with its numbers. `slots` says where each ends, as a share of the panel's width from its right edge: a
 * growing number grows to the left, towards its icon.
 */
export class Panel<Slot extends string> extends Numbers<Slot> {
  readonly board: Sprite

  constructor(frame: Frame, board: Pose, slots: Record<Slot, number>, look: Look) {
    super()
    this.board = this.add(new Sprite(frame, { anchorX: 0.5, ...board }))
    const { size, colour = '#fff', leading, lower = 0 } = look
    for (const slot of Object.keys(slots) as Slot[]) {
      const x = this.board.right - this.board.width * slots[slot]
      const place = { x, y: this.board.centerY + lower, anchorX: 1, anchorY: 0.5 }
      this.place(slot, new Label('', { size, colour, leading }, place))
    }
  }
}
