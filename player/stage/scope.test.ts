import { expect, test } from 'vitest'
import type { Layer } from './layer.ts'
import { Scope } from './scope.ts'

test('a tween that has ended or was stopped is not kept', () => {
  const scope = new Scope({} as Layer)
  const [moved, stopped] = [{ x: 0 }, { x: 0 }]
  scope.tween(moved, { x: 9 }, 50)
  scope.tween(stopped, { x: 9 }, 50).stop()
  for (let step = 0; step < 5; step++) scope.tick()
  expect([moved.x, stopped.x]).toEqual([9, 0])
  // A session makes thousands of tweens: kept, they would slow every step down.
  const { tweens } = scope as unknown as { tweens: { getAll(): unknown[] } }
  expect(tweens.getAll()).toEqual([])
})

test('a tween there and back waits only before it begins, and never jumps', () => {
  const scope = new Scope({} as Layer)
  const blinking = { alpha: 1 }
  scope.tween(blinking, { alpha: 0 }, 100, { delay: 1000, repeat: Number.POSITIVE_INFINITY, yoyo: true })
  const steps = Array.from({ length: 120 }, () => {
    scope.tick()
    return blinking.alpha
  })
  expect(Math.min(...steps.slice(0, 60))).toBe(1)
  const changes = steps.slice(61).map((alpha, i) => Math.abs(alpha - steps[60 + i]))
  for (const change of changes) expect(change).toBeCloseTo(1 / 6)
})
