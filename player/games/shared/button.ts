import type { Sprite } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'
import type { Scope } from '../../stage/scope.ts'

/** Its frames: at rest, with the pointer over it, pressed. */
export function button(scope: Scope, sprite: Sprite, [rest, hovered, pressed]: readonly Frame[], press: () => void) {
  const { input } = scope.layer
  scope.press(sprite, press, { room: true })
  scope.step(() => {
    const { pointed } = input
    sprite.frame = !pointed || !sprite.at(pointed, () => true) ? rest : pointed.down ? pressed : hovered
  })
}
