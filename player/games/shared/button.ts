import { LMV } from '../../core/lmv.ts'
import type { Sprite } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'
import type { Scope } from '../../stage/scope.ts'

/** Its frames: at rest, with the pointer over it, pressed. */
export function button(scope: Scope, sprite: Sprite, [rest, hovered, pressed]: readonly Frame[], press: () => void) {
  const { pointer } = scope.layer.input
  scope.press(sprite, press)
  scope.step(() => {
    const over = sprite.at(pointer, () => true) && (pointer.down || !LMV.touchDevice)
    sprite.frame = over ? (pointer.down ? pressed : hovered) : rest
  })
}
