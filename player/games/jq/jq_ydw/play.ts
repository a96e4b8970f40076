import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor } from '../../../stage/actor.ts'
import { animals } from './measures.ts'

interface Game {
  foods: { picture: Actor; name: string; lane: number }[]
  round: { details: { right: number; wrong: number } }
}

const foods = (player: Player) =>
  player.game((game: Game) => game.foods.map(({ picture: { x, y }, name, lane }) => ({ x, y, name, lane })))

/** The lane of the animal that likes the food. */
const home = (food: string) => animals.findIndex(({ food: likes }) => (likes as readonly string[]).includes(food))

/** Brings each food to its lane: whatever is in the middle is swapped to where it belongs, until all are right. */
async function sort(player: Player, laneOf: (food: string) => number) {
  for (;;) {
    const now = await foods(player)
    if (now.every(({ name, lane }) => laneOf(name) === lane)) return
    const middle = laneOf(now.find(({ lane }) => lane === 1)!.name)
    await player.press(now.find(({ lane }) => lane === (middle === 1 ? 0 : middle))!)
    await player.run(450)
  }
}

/** Waits until the wave has been eaten. */
async function eat(player: Player) {
  const eaten = () => player.game(({ round: { details } }: Game) => details.right + details.wrong)
  const before = await eaten()
  while ((await eaten()) < before + 3) await player.run(500)
}

export default {
  async win(player) {
    for (let wave = 0; wave < 5; wave++) {
      await sort(player, home)
      if (wave < 4) await eat(player)
    }
    await player.run(5000)
  },
  async lose(player) {
    await sort(player, food => (home(food) + 1) % 3)
  },
  won: { right: 15, wrong: 0, target: 15, score: 540 },
  lost: { right: 0, wrong: 3, target: 15, score: 0 },
} satisfies Play
