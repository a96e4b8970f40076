import { expect, test } from 'vitest'
import { Sprite } from '../../../stage/actor.ts'
import { frame } from '../../../stage/frame.ts'
import { Board } from './board.ts'

test.each([3, 4, 5, 6, 7])('a board that grows by %i pixels a step shrinks to nothing, then grows again', growth => {
  const part = () => new Sprite(frame({ width: 51, height: 42 } as ImageBitmap))
  const board = new Board(part(), part(), part())
  board.length = 0
  const lengths = Array.from({ length: 1000 }, () => {
    board.grow(growth, 500)
    return board.length
  })
  const longest = Math.max(...lengths)
  expect(Math.min(...lengths)).toBe(0)
  expect(lengths.filter(length => length === longest).length).toBeGreaterThan(1)
})
