import { expect, test } from 'vitest'
import { roomIn } from './room.ts'

test('the middle of an area has the most room', () => {
  const side = 20
  // An area 5 pixels wide beside one 15 wide.
  const room = roomIn(
    Uint8Array.from({ length: side * side }, (_, i) => +(i % side >= 5)),
    side,
  )
  const at = (x: number, y: number) => room[y * side + x]
  expect([at(0, 10), at(2, 10), at(4, 10), at(5, 10), at(12, 10), at(19, 10)]).toEqual([1, 3, 1, 1, 8, 1])
})
