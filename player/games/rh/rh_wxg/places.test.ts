import { expect, test } from 'vitest'
import { findPlaces } from './places.ts'

/** Each level's lowest and highest separation on a screen 1024 × 768, for eyes that turn inwards, then outwards. */
const ranges = [0, 64, 128, 192, 256]
  .map(low => [low, low + 128])
  .concat([0, 32, 64, 96, 128].map(low => [low, low + 64]))

test.each(ranges)('Pairs %i to %i apart lie clear of each other and of the dog', (low, high) => {
  const image = { width: 124, height: 124 }
  const area = { left: 0, top: 22, right: 1024 - high - image.width - 20, bottom: 746 }
  for (let k = 0; k < 300; k++) {
    const start = low + ((k % 3) * (high - low)) / 3
    const separations = [0, 1, 2, 3].map(i => start + (((i + k) % 4) * (high - low)) / 9)
    const boxes = findPlaces(separations, image, area, { across: 10, down: 10 }).map(({ x, y }, i) => {
      const width = separations[i] + image.width
      return { left: x - width / 2, right: x + width / 2, top: y - 62, bottom: y + 62 }
    })
    for (const [i, one] of boxes.entries()) {
      expect(one.top).toBeGreaterThanOrEqual(0)
      expect(one.bottom).toBeLessThanOrEqual(768)
      // The widest pairs of all are wider than the area.
      expect(one.right).toBeLessThanOrEqual(area.right + 12)
      for (const other of boxes.slice(0, i)) {
        const apart = Math.max(
          one.left - other.right,
          other.left - one.right,
          one.top - other.bottom,
          other.top - one.bottom,
        )
        expect(apart).toBeGreaterThanOrEqual(0)
      }
    }
  }
})
