import { expect, test } from 'vitest'
import type { Layer } from '../../stage/layer.ts'
import { Scope } from '../../stage/scope.ts'
import type { Direction } from './directions.ts'
import { Snake } from './snake.ts'

function snakeAt(...cells: [column: number, row: number][]) {
  const told: string[] = []
  const tell = (what: string) => () => void told.push(what)
  const rules = { columns: 22, rows: 14, pace: 400, foods: 2 }
  const snake = new Snake(new Scope({} as Layer), rules, {
    moved: tell('moved'),
    ate: tell('ate'),
    died: tell('died'),
  })
  snake.cells = cells.map(([column, row]) => ({ column, row }))
  snake.food = { column: 20, row: 13 }
  return { snake, told }
}

test('the cell that the tail leaves is free, unless the snake has just grown', () => {
  const curled = snakeAt([5, 5], [6, 5], [6, 6], [5, 6])
  curled.snake.turn('down')
  expect(curled.told).toEqual(['moved'])

  const grown = snakeAt([5, 5], [6, 5], [6, 6], [5, 6], [5, 6])
  grown.snake.turn('down')
  expect(grown.told).toEqual(['moved', 'died'])
})

test.each<[Direction, string[]]>([
  ['left', []],
  ['right', []],
  ['up', ['died']],
  ['down', ['moved']],
])('in the top row, heading left, a turn %s tells %j', (direction, expected) => {
  const { snake, told } = snakeAt([5, 0], [6, 0], [7, 0])
  snake.turn(direction)
  expect(told).toEqual(expected)
})

test('the snake grows with each food but the last, after which it stands still', () => {
  const { snake, told } = snakeAt([5, 5], [6, 5], [7, 5])
  snake.food = { column: 5, row: 6 }
  snake.turn('down')
  expect(snake.cells).toHaveLength(4)
  snake.food = { column: 4, row: 6 }
  snake.turn('left')
  snake.turn('up')
  expect(snake.cells).toHaveLength(4)
  expect(told).toEqual(['moved', 'ate', 'moved', 'ate'])
})
