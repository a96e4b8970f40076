import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Sprite } from '../../../stage/actor.ts'

interface Game {
  letters: { hidden: Sprite }[]
}

const letters = (player: Player) =>
  player.game((game: Game) => game.letters.map(({ hidden }) => ({ x: hidden.centerX, y: hidden.centerY })))

/** A place in the picture, near its upper edge, where no letter is. */
const inPicture = (player: Player) =>
  player.state(({ game }) => ({ x: game!.width / 2, y: (game!.height * 180) / 768 }))
const outside = { x: 5, y: 300 }

export default {
  /** A letter that was found can be clicked again without harm, and so can what is beside the picture. */
  async win(player) {
    await player.press(outside)
    await player.press(await inPicture(player))
    const all = await letters(player)
    await player.press(all[0])
    for (const letter of all) await player.press(letter)
  },
  async lose(player) {
    await player.press((await letters(player))[0])
    const wrong = await inPicture(player)
    for (let k = 0; k < 5; k++) {
      await player.press(wrong)
      await player.run(400)
    }
  },
  won: { right: 4, wrong: 1, target: 4, score: 160 },
  lost: { right: 1, wrong: 5, target: 4, score: 40 },
} satisfies Play
