import { createCanvas } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { centred } from './crowd.ts'

it.each([{}, { flip: true }, { turn: 60 }, { turn: 60, flip: true }])(
  'a figure drawn with %o lies around its place',
  look => {
    const g = createCanvas(200, 200).getContext('2d')
    centred(g, 'giraffe', 100, 100, 100, look)
    const { data } = g.getImageData(0, 0, 200, 200)
    const painted = Array.from({ length: 200 * 200 }, (_, k) => k).filter(k => data[4 * k + 3] > 60)
    for (const places of [painted.map(k => k % 200), painted.map(k => Math.floor(k / 200))]) {
      const middle = (places.reduce((a, b) => Math.min(a, b)) + places.reduce((a, b) => Math.max(a, b)) + 1) / 2
      expect(Math.abs(middle - 100)).toBeLessThan(1.5)
    }
  },
)
