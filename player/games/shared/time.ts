import type { Sprite } from '../../stage/actor.ts'
import type { Run, Scope } from '../../stage/scope.ts'

/** Tells now, and then each second, how many seconds are left. After the last one time is up. */
export function countdown(scope: Scope, seconds: number, tell: (left: number) => void, timeIsUp?: () => void): Run {
  let left = seconds
  tell(left)
  const tick = () => {
    tell(--left)
    if (!left) timeIsUp?.()
  }
  return scope.every(1000, tick, seconds)
}

export type End = 'left' | 'right' | 'top' | 'bottom'

/** Shows a share of a picture: the rest is cut off from this end. */
export function crop(picture: Sprite, from: End, share: number) {
  const { naturalWidth: width, naturalHeight: height } = picture
  const across = from === 'left' || from === 'right' ? share : 1
  const down = from === 'top' || from === 'bottom' ? share : 1
  const [x, y] = [from === 'left' ? (1 - share) * width : 0, from === 'top' ? (1 - share) * height : 0]
  picture.clip = new Path2D()
  picture.clip.rect(x, y, across * width, down * height)
}

export interface Drain extends Run {
  /** Gives time back, or takes some. There is never more than at the beginning. */
  give(ms: number): void
}

/** A bar drains from this end; when it's empty, time is up. */
export function drain(scope: Scope, bar: Sprite, ms: number, timeIsUp: () => void, from: End = 'right'): Drain {
  const clock = scope.part()
  let begun = 0
  const show = () => crop(bar, from, Math.max(1 - (clock.now - begun) / ms, 0))
  show()
  clock.step(() => {
    show()
    if (clock.now - begun < ms) return
    clock.end()
    timeIsUp()
  })
  return {
    stop: () => clock.end(),
    hold: () => clock.hold(),
    go: () => clock.go(),
    give: ms => {
      begun = Math.min(begun + ms, clock.now)
    },
  }
}
