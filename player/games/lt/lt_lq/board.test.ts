import { expect, test } from 'vitest'
import { findWay, inLine, SIDE } from './board.ts'

/** The levels of the balls, row by row. A space is an empty place, and so is any that's left out. */
const levels = (...rows: string[]) =>
  Array.from({ length: SIDE * SIDE }, (_, place) => {
    const ball = rows[Math.floor(place / SIDE)]?.[place % SIDE] ?? ' '
    return ball === ' ' ? undefined : Number(ball)
  })

test.each([
  ['five in a row', levels('', '  00000'), 5],
  ['six in a column', levels('1', '1', '1', '1', '1', '1'), 6],
  ['a cross, whose middle counts once', levels('  0', '  0', '00000', '  0', '  0'), 9],
  ['four, and one at another depth', levels('00001'), 0],
  ['a gap', levels('000 00'), 0],
  ['a diagonal', levels('0', ' 0', '  0', '   0', '    0'), 0],
  ['the end of one row and the beginning of the next', levels('     000', '00'), 0],
])('a line is five or more balls of one level, side by side in a row or column: %s', (_, board, count) => {
  expect(inLine(board).size).toBe(count)
})

test('a ball goes a shortest way around others, and nowhere if it is walled in', () => {
  const board = levels('0 1', ' 11', ' 1', '', '11')
  const isFree = (place: number) => board[place] === undefined
  expect(findWay(0, 3, isFree)).toEqual([8, 16, 24, 25, 26, 27, 19, 11, 3])
  expect(findWay(0, 1, isFree)).toEqual([1])
  expect(findWay(2, 1, isFree)).toEqual([1])
  expect(findWay(9, 40, place => isFree(place) && place > 32)).toBeUndefined()
})
