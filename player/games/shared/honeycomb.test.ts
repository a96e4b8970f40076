import { expect, test } from 'vitest'
import { type Cell, Honeycomb } from './honeycomb.ts'

/** `text` has the balls' kinds, row by row, and a dot where no ball hangs. Columns and rows are 10 apart. */
function honeycomb(text: string) {
  const rows = text.split(' ')
  const comb = new Honeycomb<{ kind: number }>({
    columns: rows[0].length,
    first: { x: 5, y: 5 },
    pitch: { x: 10, y: 10 },
  })
  for (const cell of comb.rows(rows.length)) {
    const kind = rows[cell[1]][cell[0]]
    if (kind !== '.') comb.cells.set({ kind: Number(kind) }, cell)
  }
  return comb
}

test.each([
  // Two of a kind are too few.
  ['1134 321', '', ''],
  ['1234 321', '222', ''],
  // A ball that hung from burst ones falls, unless another holds it.
  ['1.2. .2. 3...', '222', '3'],
  ['1.2. 42. 3...', '222', ''],
])('in %s a 2 in the third row bursts "%s" and lets "%s" fall', (text, burst, fallen) => {
  const result = honeycomb(text).hang({ kind: 2 }, [1, 2])
  const kinds = (balls: { kind: number }[]) => balls.map(({ kind }) => kind).join('')
  expect([result.burst, result.fallen].map(kinds)).toEqual([burst, fallen])
})

/** Each shot touches the comb's last ball, which hangs in the second or third row. */
test.each<[string, number, number, Cell]>([
  ['1111 .1.', 8, 1, [2, 1]],
  ['1111 .1.', 1, 9, [2, 2]],
  ['1111 .1.', -1, 9, [1, 2]],
  ['1111 .1.', -8, 1, [0, 1]],
  ['1111 1.. 1...', 1, 9, [0, 3]],
  // Beside the comb there is no cell, so the shot goes to a cell above or below.
  ['1111 1.. 1...', -2, 9, [0, 3]],
  // The cell is taken, so the shot goes to the nearest free one.
  ['1111 .1.', 3, -9, [2, 1]],
])('in %s a shot that touches the last ball from (%i, %i) goes to %j', (text, dx, dy, cell) => {
  const comb = honeycomb(text)
  const touched = comb.balls.at(-1)!
  const { x, y } = comb.middleOf(comb.cells.get(touched)!)
  expect(comb.cellFor({ x: x + dx, y: y + dy }, touched)).toEqual(cell)
})
