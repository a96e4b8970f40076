import { grid } from './measures.ts'

export interface Cell {
  row: number
  column: number
}

export const isSame = (a: Cell, b: Cell) => a.row === b.row && a.column === b.column

/**
 * Joins two cells by at most three straight lines over free cells. Gives the two ends and the two bends, some of which
 * may be the same. The line between the bends is looked for from the first cell on: to the right, to the left, below,
 * then above.
 */
export function findRoad(isFree: (cell: Cell) => boolean, from: Cell, to: Cell): Cell[] | undefined {
  const overColumn = lanes(from.column, grid.columns).map(column => [
    { row: from.row, column },
    { row: to.row, column },
  ])
  const overRow = lanes(from.row, grid.rows).map(row => [
    { row, column: from.column },
    { row, column: to.column },
  ])
  const bends = from.row === to.row ? overRow : [...overColumn, ...overRow]
  const isOpen = (cell: Cell) => isSame(cell, from) || isSame(cell, to) || isFree(cell)
  return bends
    .map(([first, second]) => [from, first, second, to])
    .find(corners => corners.slice(1).every((corner, k) => line(corners[k], corner).every(isOpen)))
}

const lanes = (first: number, count: number) => [...range(first, count - 1), ...range(first, 0).slice(1)]

const range = (from: number, to: number) =>
  Array.from({ length: Math.abs(to - from) + 1 }, (_, k) => from + k * Math.sign(to - from))

const line = (from: Cell, to: Cell): Cell[] =>
  from.row === to.row
    ? range(from.column, to.column).map(column => ({ row: from.row, column }))
    : range(from.row, to.row).map(row => ({ row, column: from.column }))
