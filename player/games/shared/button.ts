import type { Sprite } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'
import type { Scope } from '../../stage/scope.ts'

/** `frames` show the button at rest, under the pointer, while it's pressed, and then until the pointer leaves. */
export function button(scope: Scope, sprite: Sprite, frames: readonly Frame[], press: () => void) {
  const [rest, hovered, pressed, released = hovered] = frames
  const { input } = scope.layer
  /** Whether the button was pressed since the pointer came over it. A pointer that slides across it presses nothing. */
  let wasPressed = false
  const choose = () => {
    wasPressed = true
    // `press` may end the scope, and then the step below no longer shows this frame.
    sprite.frame = pressed
    press()
  }
  scope.press(sprite, choose, { room: true })
  scope.step(() => {
    const { pointed } = input
    const isOver = pointed !== undefined && input.actorAt(pointed) === sprite
    wasPressed &&= isOver
    sprite.frame = !isOver ? rest : !wasPressed ? hovered : pointed.down ? pressed : released
  })
}
