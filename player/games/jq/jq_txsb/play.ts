import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Group, Point } from '../../../stage/actor.ts'

interface Game {
  cards: { whole: Group }[]
}

/** Where the cards lie: portrait and name of the first person, then those of the second. */
const cards = (player: Player) => player.game(({ cards }: Game) => cards.map(({ whole: { x, y } }) => ({ x, y })))

/** Gets to know two people with a double click each. The second click mustn't skip anybody or turn over a card. */
async function learn(player: Player) {
  const { width, height } = await player.state(({ game }) => ({ width: game!.width, height: game!.height }))
  const arrow = { x: width / 2, y: (472 * height) / 768 }
  for (let k = 0; k < 2; k++) {
    await player.run(500)
    for (let click = 0; click < 2; click++) await player.press(arrow)
  }
}

async function turn(player: Player, card: Point, ms = 250) {
  await player.press(card)
  await player.run(ms)
}

export default {
  async lose(player) {
    await learn(player)
    await player.run(500)
    const [face, , , otherName] = await cards(player)
    for (let k = 0; k < 8; k++) {
      await turn(player, face)
      await turn(player, otherName, 700)
    }
  },
  /** Presses the open card again, then a second portrait: both are refused. Nobody is introduced a second time. */
  async win(player) {
    if (!(await cards(player)).length) await learn(player)
    await player.run(500)
    const [face, name, otherFace, otherName] = await cards(player)
    await turn(player, face)
    await turn(player, face, 500)
    await turn(player, otherFace, 500)
    await turn(player, otherName, 700)
    for (const card of [face, name, otherName, otherFace]) await turn(player, card)
  },
  lost: { right: 0, wrong: 8, target: 2, score: 0 },
  won: { right: 2, wrong: 1, target: 2, score: 165 },
} satisfies Play
