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

test('with much contrast most pixels are as dark or as bright as can be, with little none is', () => {
  const extreme = (contrast: number) => {
    const red = reds(noise(SIDE, { colour: MAGENTA, contrast }))
    return red.filter(value => value < 10 || value > 245).length / red.length
  }
  expect(extreme(4)).toBeGreaterThan(0.7)
  expect(extreme(0.5)).toBe(0)
})
