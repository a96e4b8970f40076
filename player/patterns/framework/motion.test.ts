import { expect, it, vi } from 'vitest'
import { Loop } from '../../stage/loop.ts'
import type { PatternLayer } from '../../stage/pattern-layer.ts'
import { alternate, perSecond, type Scene } from './motion.ts'
import type { Context } from './paint.ts'
import { LMVPattern } from './pattern.ts'

const canvas = { rotate() {} } as unknown as Context

/** Runs a scene on a display of `fps` frames a second, and calls `seen` after each frame. */
function show(scene: Scene, seconds: number, fps: number, seen: () => void) {
  let now = 0
  let next = (_: number) => {}
  vi.spyOn(performance, 'now').mockImplementation(() => now)
  vi.stubGlobal('requestAnimationFrame', (then: typeof next) => {
    next = then
  })
  const rules = () => [{ duration: Number.POSITIVE_INFINITY, build: () => scene }]
  const pattern = new LMVPattern('any', { dichoptic: false, rules }, {} as PatternLayer)
  pattern.init()
  pattern.create()
  new Loop(
    moment => pattern.update(moment),
    () => scene.draw(canvas, pattern.since, false),
  )
  for (let frame = 1; frame <= seconds * fps; frame++) {
    now = (frame * 1000) / fps
    next(now)
    seen()
  }
}

it.each([0, 1, -500])('figures with %d ms for each image stand still, since they would flicker', period => {
  let shown = 0
  const images = [0, 1].map(k => () => (shown = k))
  const seen = new Set()
  show(alternate(images, { period, sectionEnds: 'on time' }), 1, 60, () => seen.add(shown))
  expect(seen.size).toBe(1)
})

it.each([30, 50, 59.94, 60, 75, 120, 144])('figures change at their own rate on a display of %d Hz', fps => {
  for (const frequency of [1.5, 7, 10, 12, 20, 25, 30]) {
    let shown = 0
    const images = [0, 1].map(k => () => (shown = k))
    const scene = alternate(images, { period: perSecond(frequency), sectionEnds: 'on time' })
    let before = 0
    let changes = 0
    show(scene, 10, fps, () => {
      if (shown !== before) changes++
      before = shown
    })
    expect(Math.abs(changes - 10 * frequency), `${frequency} a second`).toBeLessThanOrEqual(1)
  }
})
