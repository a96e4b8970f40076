import { expect, test } from 'vitest'
import { scatter } from './scatter.ts'

const square = { left: 100, right: 300, top: 50, bottom: 250 }

test.each([
  { name: 'discs alike', diameters: Array(26).fill(30), there: [] },
  {
    name: 'discs of all sizes around one',
    diameters: [60, 20, 45, 30, 50, 25],
    there: [{ x: 200, y: 150, diameter: 135 }],
  },
  // Most layouts leave no room for the last discs.
  { name: 'discs with hardly any room', diameters: Array(9).fill(78), there: [] },
])('$name lie apart and within the square', ({ diameters, there }) => {
  for (let run = 0; run < 20; run++) {
    const discs = scatter(diameters, square, there)
    expect(discs.map(({ diameter }) => diameter)).toEqual(diameters)
    for (const [i, { x, y, diameter }] of discs.entries()) {
      expect(x >= 100 && x <= 300 && y >= 50 && y <= 250).toBe(true)
      for (const other of [...there, ...discs.slice(0, i)]) {
        expect(Math.hypot(other.x - x, other.y - y)).toBeGreaterThanOrEqual((other.diameter + diameter) / 2)
      }
    }
  }
})

test('discs for which there is no room lie within the area all the same', () => {
  const discs = scatter([150, 150, 150, 150], { left: 0, right: 40, top: 0, bottom: 200 })
  expect(discs).toHaveLength(4)
  for (const { x, y } of discs) expect(x >= 0 && x <= 40 && y >= 0 && y <= 200).toBe(true)
})
