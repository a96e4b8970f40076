import { type Actor, Group, Label, type Sprite } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'

interface Way {
  /** How far from the layer's left edge the notice's middle is while it waits out of sight, in layer pixels. */
  aside?: number
  gone?: () => void
}

interface Rules extends Way {
  /** Height of the type. */
  size: number
  colour?: string
}

/** A notice slides in from the right, waits and leaves again. */
export function passBy(scope: Scope, notice: Actor, { aside, gone }: Way = {}) {
  const { width, height } = scope.layer
  const [middle, beyond] = [width / 2, aside ?? (width * 1500) / 1024]
  scope.add(Object.assign(notice, { x: beyond, y: height / 2 }))
  const done = () => {
    notice.remove()
    gone?.()
  }
  scope.tween(notice, { x: [middle, middle, beyond] }, 3000, { done })
}

/** A notice with words on a board. */
export function tell(scope: Scope, board: Sprite, words: string, { size, colour = '#000', ...way }: Rules) {
  board.anchor = 0.5
  const notice = new Group()
  notice.add<Actor>(board, new Label(words, { size, colour }, { anchor: 0.5 }))
  passBy(scope, notice, way)
}
