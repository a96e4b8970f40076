import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  bee: { x: number }
  tower: { x: number }[]
  width: number
}

const middle = { x: 500, y: 300 }

/** Lets a roller go when the bee is above the tower's top, or well beside it. */
async function letGo(player: Player, onTower = true) {
  for (;;) {
    const aside = await player.game(({ bee, tower }: Game) => Math.abs(bee.x - tower.at(-1)!.x))
    if (onTower ? aside < 25 : aside > 100) return player.press(middle)
    await player.run(80)
  }
}

export default {
  /** Double-clicks each time: the second click mustn't let another roller go, even if the first has landed. */
  async win(player) {
    for (let k = 0; k < 7; k++) {
      await letGo(player)
      await player.run(150)
      await player.press(middle)
      await player.run(700)
    }
  },
  async lose(player) {
    await letGo(player)
    await player.run(700)
    await letGo(player, false)
    await player.run(2500)
  },
  won: { right: 7, wrong: 0, target: 7 },
  lost: { right: 1, wrong: 1, target: 7 },
} satisfies Play
