import { expect, test } from 'vitest'
import type { Layer } from './layer.ts'
import { Scope } from './scope.ts'

test('what has arrived or was stopped is let go of', () => {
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
