import { expect, test } from 'vitest'
import { keepInside, knock } from './contact.ts'

const ball = (x: number, y: number) => ({ left: x - 5, right: x + 5, top: y - 5, bottom: y + 5 })
const box = { left: 0, right: 100, top: 0, bottom: 20 }

test('a ball beyond an edge comes back, also if that takes more than a step', () => {
  const speed = { x: -3, y: 1 }
  expect(keepInside(speed, ball(2, 10), box)).toBe(true)
  expect(keepInside(speed, ball(4, 10), box)).toBe(false)
  expect(speed).toEqual({ x: 3, y: 1 })
})

test('balls that meet exchange the speeds that bring them together, but only once', () => {
  const a = { x: 0, y: 0, speed: { x: 4, y: 1 } }
  const b = { x: 10, y: 0, speed: { x: -2, y: 5 } }
  for (let step = 0; step < 2; step++) knock(a, b, 10)
  expect([a.speed, b.speed]).toEqual([
    { x: -2, y: 1 },
    { x: 4, y: 5 },
  ])
})

test('balls that overlap are moved apart, but get no faster', () => {
  const a = { x: 0, y: 0, speed: { x: 3, y: 3 } }
  const b = { x: 0, y: 4, speed: { x: 3, y: 3 } }
  knock(a, b, 10)
  expect([a, b]).toEqual([
    { x: 0, y: -3, speed: { x: 3, y: 3 } },
    { x: 0, y: 7, speed: { x: 3, y: 3 } },
  ])
})
