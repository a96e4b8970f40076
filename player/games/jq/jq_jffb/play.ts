import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  open: { result: number }[]
  width: number
  height: number
}

/** The middles of the keys, in design pixels from the middle line and the top. */
const keys: Record<string, [number, number]> = { 0: [307, 517], clear: [434, 382], submit: [434, 491] }
for (let k = 0; k < 9; k++) keys[k + 1] = [281 + 51 * (k % 3), 463 - 54 * Math.floor(k / 3)]

async function enter(player: Player, ...names: string[]) {
  const { width, height } = await player.game(({ width, height }: Game) => ({ width, height }))
  for (const name of names) {
    const [across, down] = keys[name]
    await player.press({ x: width / 2 + (across * height) / 768, y: (down * height) / 768 })
  }
}

const solve = async (player: Player) => {
  const result = await player.game((game: Game) => game.open[0].result)
  await enter(player, ...`${result}`, 'submit')
}

export default {
  /** One wrong answer is forgiven, but after it the points begin at the lowest again: 11, −11, 11, 22, 44, 44 … */
  async win(player) {
    await player.run(100)
    await solve(player)
    await player.run(100)
    await enter(player, '9', '9', '9', '9', 'submit')
    for (let k = 0; k < 5; k++) {
      await solve(player)
      await player.run(100)
    }
  },
  /** Loses by two wrong answers and an animal that falls to the ground. */
  async lose(player) {
    await player.run(100)
    await enter(player, 'submit', '5', 'clear', 'submit', '9', '9', 'submit', '0', 'submit')
    await player.run(23_000)
  },
  won: { right: 6, wrong: 1, to_ground: 0, target: 130, score: 165 },
  lost: { right: 0, wrong: 2, to_ground: 1, target: 130, score: 0 },
} satisfies Play
