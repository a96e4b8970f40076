import type { LMVGame } from '../../core/game.ts'
import type { Sprite } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'

/** Plays a sheet once in front of all else. It outlasts the round that it may have decided. */
export function burst({ layer }: LMVGame, sprite: Sprite, frames: readonly Frame[], fps: number) {
  const scope = layer.visit.part()
  scope.add(sprite)
  scope.animate(sprite, frames, fps, { done: () => scope.end() })
}
