import type { Player } from '../../../../test/player.ts'

interface Game {
  table: { numbers: { value: number; x: number; y: number }[] }
}

/** Where the numbers lie, from 1 on. */
export const numbers = async (player: Player) => {
  const all = await player.game((game: Game) => game.table.numbers.map(({ value, x, y }) => ({ value, x, y })))
  return all.sort((a, b) => a.value - b.value)
}
