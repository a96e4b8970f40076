import { type Actor, Group, Label, type Sprite } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'

interface Writing {
  size: number
  colour?: string
}

/** A notice on a board slides in from the right, waits and leaves again. */
export function tell(scope: Scope, board: Sprite, words: string, writing: Writing, gone?: () => void) {
  const { width, height } = scope.layer
  const [aside, middle] = [(width * 1500) / 1024, width / 2]
  board.anchor = 0.5
  const notice = scope.add(new Group({ x: aside, y: height / 2 }))
  notice.add<Actor>(board, new Label(words, { colour: '#000', ...writing }, { anchor: 0.5 }))
  const done = () => {
    notice.remove()
    gone?.()
  }
  scope.tween(notice, { x: [middle, middle, aside] }, 3000, { done })
}
