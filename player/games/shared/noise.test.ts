import { expect, test } from 'vitest'
import { type Noise, noise } from './noise.ts'

const SIDE = 120
const MAGENTA = 0xff00ff

const reds = (rules: Noise) => noise(SIDE, rules).filter((_, i) => i % 4 === 0)

test.each([
  { name: 'pixels', rules: { colour: MAGENTA } },
  { name: 'blots', rules: { colour: MAGENTA, grain: 6 } },
  { name: 'blots within blots', rules: { colour: MAGENTA, grain: 12, octaves: 3 } },
])('$name go from black to magenta, opaque', ({ rules }) => {
  const pixels = noise(SIDE, rules)
  for (let i = 0; i < pixels.length; i += 4) {
    if (pixels[i + 1] || pixels[i + 2] !== pixels[i] || pixels[i + 3] !== 255)
      expect(pixels.slice(i, i + 4)).toBe('magenta')
  }
  const red = reds(rules)
  expect(Math.min(...red)).toBeLessThan(60)
  expect(Math.max(...red)).toBeGreaterThan(195)
})

test('changes the more slowly, the larger its blots are', () => {
  const [fine, small, large] = [undefined, 6, 24].map(grain => {
    const red = reds({ colour: MAGENTA, grain })
    return red.reduce((sum, value, i) => sum + Math.abs(value - red[Math.max(i - 1, 0)]), 0) / red.length
  })
  expect(fine).toBeGreaterThan(1.5 * small)
  expect(small).toBeGreaterThan(1.5 * large)
})
