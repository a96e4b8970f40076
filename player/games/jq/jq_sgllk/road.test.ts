import { expect, test } from 'vitest'
import { type Cell, findRoad } from './road.ts'

/** Ends and bends of the road from A to B. In the drawing "+" blocks the road; all around the drawing is free. */
function joined(...lines: string[]) {
  const cells = lines.flatMap((line, row) =>
    [...line].map((sign, column) => ({ sign, row: row + 1, column: column + 1 })),
  )
  const taken = cells.filter(({ sign }) => sign !== '.')
  const [from, to] = ['A', 'B'].map(letter => taken.find(({ sign }) => sign === letter)!)
  const isFree = (cell: Cell) => !taken.some(({ row, column }) => row === cell.row && column === cell.column)
  return findRoad(isFree, from, to)
    ?.map(({ row, column }) => `${row},${column}`)
    .join(' ')
}

test.each([
  ['neighbours', ['AB'], '1,1 1,1 1,2 1,2'],
  ['along a row', ['A..B'], '1,1 1,1 1,4 1,4'],
  ['along a column', ['A', '.', 'B'], '1,1 1,1 3,1 3,1'],
  ['below rather than above', ['A+B'], '1,1 2,1 2,3 1,3'],
  ['above where something hangs below', ['A+B', '+..'], '1,1 0,1 0,3 1,3'],
  ['to the right rather than to the left', ['A', '+', 'B'], '1,1 1,2 3,2 3,1'],
  ['with one bend', ['A.', '+B'], '1,1 1,2 2,2 2,2'],
  ['with two bends over the free ring', ['+A++.', '+++.B'], '1,2 0,2 0,5 2,5'],
  ['not from within', ['+++', 'A+B', '+++'], undefined],
  ['not with three bends', ['A++', '+++', '++B'], undefined],
])('fruits are joined: %s', (_, lines, road) => {
  expect(joined(...lines)).toBe(road)
})
