import type { Player } from '../../../test/player.ts'
import type { Direction } from './directions.ts'
import { pressArrow } from './press-arrow.play.ts'
import type { Cell, Snake } from './snake.ts'

interface Game {
  snake: Snake
  round: { live: boolean }
}

const look = (player: Player) =>
  player.game(({ snake: { cells, food, heading, rules }, round }: Game) => {
    return { cells, food, heading, rules, live: round.live }
  })

/** The shortest way around the snake to its food, as if the snake lay still. */
function wayToFood({ cells, food, rules }: Pick<Snake, 'cells' | 'food' | 'rules'>): Direction[] {
  const name = ({ column, row }: Cell) => `${column} ${row}`
  const seen = new Set(cells.map(name))
  const ways: { at: Cell; way: Direction[] }[] = [{ at: cells[0], way: [] }]
  for (const { at, way } of ways) {
    if (food && name(at) === name(food)) return way
    const { column, row } = at
    const next: Record<Direction, Cell> = {
      left: { column: column - 1, row },
      right: { column: column + 1, row },
      up: { column, row: row - 1 },
      down: { column, row: row + 1 },
    }
    for (const [direction, cell] of Object.entries(next) as [Direction, Cell][]) {
      const { column, row } = cell
      if (seen.has(name(cell)) || column < 0 || row < 0 || column >= rules.columns || row >= rules.rows) continue
      seen.add(name(cell))
      ways.push({ at: cell, way: [...way, direction] })
    }
  }
  return []
}

export async function feedSnake(player: Player) {
  for (;;) {
    const snake = await look(player)
    if (!snake.live) return
    const way = wayToFood(snake)
    const straight = way.findIndex(direction => direction !== snake.heading)
    if (straight === 0) await pressArrow(player, way[0])
    else await player.run(snake.rules.pace * (straight > 0 ? straight : Math.max(way.length, 1)))
  }
}

/** Lets the snake run into the edge. */
export async function starveSnake(player: Player) {
  const { cells, food } = await look(player)
  // The snake mustn't eat food that lies ahead.
  if (food?.row === cells[0].row) await pressArrow(player, 'up')
  await player.untilGraded()
}
