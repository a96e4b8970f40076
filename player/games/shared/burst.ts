import type { LMVGame } from '../../core/game.ts'
import type { Sprite } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'

/** Plays `frames` once in front of everything, even if the round ends meanwhile. */
export function burst({ layer }: LMVGame, sprite: Sprite, frames: readonly Frame[], fps: number) {
  const scope = layer.visit.part()
  scope.add(sprite)
  scope.animate(sprite, frames, fps, { done: () => scope.end() })
}
