import { expect, test } from 'vitest'
import { MatchThree } from './match-three.ts'

interface Ball {
  kind: string
}

/** `text` has the first balls. New ones are named after the place from which they fall. */
function board(text: string) {
  const rows = text.split(' ')
  let made = 0
  return new MatchThree<Ball>({
    columns: rows[0].length,
    rows: rows.length,
    alike: (a, b) => a.kind === b.kind,
    make: (column, row) => ({ kind: row < 0 ? `${column}${row}` : rows.join('')[made++] }),
  })
}

const kinds = (balls: Ball[]) => balls.map(({ kind }) => kind).join('')

test.each([
  ['aaab', 'aaa'],
  ['abba', ''],
  ['aaabbbb', 'aaabbbb'],
  ['abc aba aac', 'aaa'],
  // Balls in the form of a cross are two lines: a row and a column.
  ['xax aaa yay', 'aaa aaa'],
])('in %s "%s" vanishes', (text, expected) => {
  expect(board(text).matches().map(kinds).join(' ')).toBe(expected)
})

test('balls sink into free places and new ones follow from above', () => {
  const one = board('abc def ghi jkl')
  const [, b, , d, , , g] = one.balls
  one.replace(new Set([b, d, g]))
  expect(one.balls.map(({ kind }) => kind).join(' ')).toBe('0-2 1-1 c 0-1 e f a h i j k l')
})

test('every move that is found makes a line, and one is found whenever there is any', () => {
  let seed = 1
  const dice = (sides: number) => {
    seed = (seed * 48_271) % 2_147_483_647
    return seed % sides
  }
  const makesLine = (one: MatchThree<Ball>, a: Ball, b: Ball) => {
    one.swap(a, b)
    const found = one.matches().length > 0
    one.swap(a, b)
    return found
  }

  let dead = 0
  for (let k = 0; k < 2000; k++) {
    const one = board(Array.from({ length: 5 }, () => Array.from({ length: 5 }, () => dice(7)).join('')).join(' '))
    if (one.matches().length) continue
    const moves = one.moves().flat()
    expect(moves.every(({ ball, to }) => one.areNeighbours(ball, to) && makesLine(one, ball, to))).toBe(true)
    const any = one.balls.some(a => one.balls.some(b => one.areNeighbours(a, b) && makesLine(one, a, b)))
    expect(moves.length > 0).toBe(any)
    if (!any) dead++
  }
  expect(dead).toBeGreaterThan(10)
})
