import type { Rounds } from '../../../test/play.ts'
import type { Player } from '../../../test/player.ts'

interface Game {
  left: { x: number; y: number }[]
}

const places = (player: Player) => player.game((game: Game) => game.left.map(({ x, y }) => ({ x, y })))

/** Wins by clicking three sets from near to far. Loses by clicking the farthest thing, then none until time is up. */
export const playNearToFar = (seconds: number): Pick<Rounds, 'win' | 'lose' | 'eyes'> => ({
  async win(player) {
    for (let click = 0; click < 12; click++) {
      await player.press((await places(player))[0])
      await player.run(100)
    }
  },
  async lose(player) {
    await player.press((await places(player))[3])
    await player.run(seconds * 1000)
  },
  eyes: ({ left: pairs }) => ({ left: [pairs[0].leftEye], right: [pairs[0].rightEye], both: [], nearestFirst: pairs }),
})
