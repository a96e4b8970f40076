import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  comb: { x: number; y: number; angle: number }
  cells: { x: number; y: number; number: number }[]
}

/** Clicks the cell with the number `wanted`, where the turning comb has it now. */
async function click(player: Player, wanted: number) {
  const { comb, cell } = await player
    .game(({ comb, cells }: Game) => ({
      comb: { x: comb.x, y: comb.y, angle: comb.angle },
      cells: cells.map(({ x, y, number }) => ({ x, y, number })),
    }))
    .then(({ comb, cells }) => ({ comb, cell: cells.find(({ number }) => number === wanted)! }))
  const turn = (comb.angle * Math.PI) / 180
  await player.press({
    x: comb.x + cell.x * Math.cos(turn) - cell.y * Math.sin(turn),
    y: comb.y + cell.x * Math.sin(turn) + cell.y * Math.cos(turn),
  })
  await player.run(1000)
}

export default {
  async win(player) {
    for (let number = 1; number <= 18; number++) await click(player, number)
  },
  /** Clicks a number that has already been found, which is a wrong answer. */
  async lose(player) {
    for (const number of [1, 2, 1]) await click(player, number)
  },
  won: { right: 18, wrong: 0, target: 18, score: 670 },
  lost: { right: 2, wrong: 1, target: 18, score: 20 },
} satisfies Play
