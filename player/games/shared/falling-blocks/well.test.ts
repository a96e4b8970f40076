import { expect, test } from 'vitest'
import { COLUMNS, ROWS, type Square, shapes, Well } from './well.ts'

/** A well with these lowest rows, "#" for a square at rest, and a piece above its rim. */
function well(shape: number, ...rows: string[]) {
  const one = new Well<Square>()
  const top = ROWS - rows.length
  one.landed = rows.flatMap((text, k) =>
    [...text].flatMap((sign, column) => (sign === '#' ? [{ column, row: top + k }] : [])),
  )
  one.enter(
    shape,
    shapes[shape][0].map(square => ({ ...square })),
  )
  return one
}

function sink(one: Well<Square>) {
  while (one.shift(0, 1));
  return one.land().length
}

/** The rows of the well, from the highest that isn't empty. */
function drawn({ landed }: Well<Square>) {
  const top = Math.min(...landed.map(({ row }) => row))
  const rows = Array.from({ length: ROWS - top }, () => Array(COLUMNS).fill('.'))
  for (const { column, row } of landed) rows[row - top][column] = '#'
  return rows.map(row => row.join(''))
}

const [DOT, LYING, STANDING] = [0, 2, 3]

test('full rows vanish together, and all above them sinks', () => {
  const one = well(STANDING, '#.........', '####.#####', '###..#####', '####.#####', '####.#####')
  expect(sink(one)).toBe(3)
  expect(drawn(one)).toEqual(['#.........', '###.######'])
})

test('a piece turns only where there is room, and a turn that failed skips nothing', () => {
  const one = well(STANDING, ...Array(16).fill('####.#####'))
  for (let row = 0; row < 15; row++) one.shift(0, 1)
  const before = one.piece.map(square => ({ ...square }))
  expect(one.turn()).toBe(false)
  expect(one.piece).toEqual(before)
  expect(one.shift(0, -12) && one.turn()).toBe(true)
  expect(new Set(one.piece.map(({ row }) => row)).size).toBe(1)
})

test('walls, floor and squares at rest stop a piece, but a push by two rows passes through a single row', () => {
  const one = well(DOT, '.....#....', '..........', '....#.....', '..........')
  while (one.piece[0].row < ROWS - 5) one.shift(0, 1)
  expect([one.shift(-4, 0), one.shift(-1, 0), one.shift(4, 0)]).toEqual([true, false, true])
  expect([one.shift(0, 2), one.shift(0, 1), one.shift(0, 2)]).toEqual([true, false, true])
  expect([one.shift(0, 2), one.shift(0, 1)]).toEqual([false, false])
})

test('squares that come to rest above the rim are lost', () => {
  const one = well(LYING, ...Array(ROWS).fill('.########.'))
  expect(sink(one)).toBe(0)
  expect(one.landed).toHaveLength(8 * ROWS)
})
