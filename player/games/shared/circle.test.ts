import { expect, test } from 'vitest'
import { along } from './circle.ts'

test('A track leads clockwise round its box and closes', () => {
  const track = { left: 10, top: 20, right: 40, bottom: 60 }
  const places = [0, 30, 50, 70, 85, 100, 139, 140, 290].map(way => Object.values(along(track, way)))
  expect(places).toEqual([
    [10, 20],
    [40, 20],
    [40, 40],
    [40, 60],
    [25, 60],
    [10, 60],
    [10, 21],
    [10, 20],
    [20, 20],
  ])
})
