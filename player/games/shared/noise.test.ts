import { expect, test } from 'vitest'
import { noise } from './noise.ts'

const SIDE = 120
const MAGENTA = 0xff00ff

const reds = (pixels: Uint8ClampedArray) => pixels.filter((_, i) => i % 4 === 0)

test.each([
  { name: 'pixels', rules: { colour: MAGENTA } },
  { name: 'blots', rules: { colour: MAGENTA, grain: 6 } },
  { name: 'blots within blots', rules: { colour: MAGENTA, grain: 12, octaves: 3 } },
])('$name go from dark to bright magenta, opaque', ({ rules }) => {
  const pixels = noise(SIDE, rules)
  for (let i = 0; i < pixels.length; i += 4) {
    if (pixels[i + 1] || pixels[i + 2] !== pixels[i] || pixels[i + 3] !== 255)
      expect(pixels.slice(i, i + 4)).toBe('magenta')
  }
  const red = reds(pixels)
  expect(Math.min(...red)).toBeLessThan(100)
  expect(Math.max(...red)).toBeGreaterThan(155)
})

test.each([6, 24])('blots are as wide as they should be: %i pixels', grain => {
  const red = reds(noise(480, { colour: MAGENTA, grain }))
  const edges = red.filter((value, i) => value > 127 !== red[i - 1] > 127).length
  expect(Math.abs(red.length / edges / grain - 1)).toBeLessThan(0.15)
})

test('even noise is equally bright everywhere', () => {
  const red = reds(noise(SIDE, { colour: MAGENTA, even: true }))
  const lit = Array.from({ length: SIDE }, (_, y) =>
    red.slice(y * SIDE + 30, y * SIDE + 60).filter(value => value === 255),
  )
  for (const { length } of lit) expect(Math.abs(length - 10)).toBeLessThanOrEqual(1)
})

test('noise that is finer than pixels keeps its average light, not its average colour', () => {
  const red = reds(noise(SIDE, { colour: MAGENTA, even: true, fine: 3 }))
  const light = red.reduce((sum, value) => sum + (value / 255) ** 2.2, 0) / red.length
  expect(light).toBeCloseTo(1 / 3, 2)
})
