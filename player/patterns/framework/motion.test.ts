import { expect, it } from 'vitest'
import { alternate, perSecond } from './motion.ts'
import type { Context } from './paint.ts'

const canvas = { rotate() {} } as unknown as Context

it.each([10, 12, 15, 20, 30])('shows %i changes a second on a display of 60 frames', frequency => {
  let shown = 0
  const images = [0, 1].map(k => () => (shown = k))
  const scene = alternate(images, { period: perSecond(frequency), sectionEnds: 'on time' })
  const seen = Array.from({ length: 61 }, (_, frame) => {
    // The clock on the wall counts whole milliseconds.
    const since = { wall: Math.floor((frame * 1000) / 60), running: 0 }
    scene.step!(since)
    scene.draw(canvas, since, false)
    return shown
  })
  expect(seen.filter((image, frame) => frame > 0 && image !== seen[frame - 1])).toHaveLength(frequency)
})
