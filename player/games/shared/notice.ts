import { type Actor, Group, Label, type Sprite } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'

interface Rules {
  /** Height of the type. */
  size: number
  colour?: string
  /** Where its middle waits beyond the right edge. */
  aside?: number
  gone?: () => void
}

/** A notice on a board slides in from the right, waits and leaves again. */
export function tell(scope: Scope, board: Sprite, words: string, rules: Rules) {
  const { width, height } = scope.layer
  const { size, colour = '#000', aside = (width * 1500) / 1024, gone } = rules
  const middle = width / 2
  board.anchor = 0.5
  const notice = scope.add(new Group({ x: aside, y: height / 2 }))
  notice.add<Actor>(board, new Label(words, { size, colour }, { anchor: 0.5 }))
  const done = () => {
    notice.remove()
    gone?.()
  }
  scope.tween(notice, { x: [middle, middle, aside] }, 3000, { done })
}
