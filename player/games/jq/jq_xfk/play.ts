import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  columns: Sprite[][]
  groupOf(block: Sprite): Sprite[]
}

/** A block of the largest group, and one that stands alone. */
const look = (player: Player) =>
  player.game((game: Game) => {
    const groups = game.columns.flat().map(block => game.groupOf(block))
    groups.sort((a, b) => b.length - a.length)
    const [large, single] = [groups[0], groups.at(-1)!].map(([{ centerX: x, centerY: y }]) => ({ x, y }))
    return { large, single }
  })

export default {
  async win(player) {
    while (!(await player.state(({ game_paused }) => game_paused))) {
      await player.press((await look(player)).large)
      await player.run(800)
    }
  },
  async lose(player) {
    await player.press((await look(player)).single)
    await player.run(100_000)
  },
  won: { wrong: 0, target: 50 },
  lost: { right: 0, wrong: 1, target: 50, score: 0 },
} satisfies Play
