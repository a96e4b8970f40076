import type { Rounds } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Eye } from '../../../stage/actor.ts'

interface Game {
  chosen: { centerX: number; centerY: number; parent: { eye?: Eye } }[]
}

/** Waits for the numbers and tells where they are, from 1 on. */
async function watch(player: Player) {
  await player.run(1000)
  return player.game(({ chosen }: Game) =>
    chosen.map(({ centerX, centerY, parent }) => ({ x: centerX, y: centerY, eye: parent.eye })),
  )
}

/** Before its mistake, `lose` presses too early, and one box twice: neither counts. */
export const remember = {
  async win(player) {
    const places = await watch(player)
    await player.run(3000)
    for (const { eye, ...place } of places) await player.press(place, { eye })
  },
  async lose(player) {
    const [first, , third] = await watch(player)
    await player.press(third, { eye: third.eye })
    await player.run(3000)
    for (const { eye, ...place } of [first, first, third]) await player.press(place, { eye })
  },
  eyes: game => {
    const number = (eye: string, centerX: number) => game.write(1, { centerX, centerY: 100 }, eye)
    return { left: [number('left', 100)], right: [number('right', 200)], both: [] }
  },
} satisfies Omit<Rounds, 'won' | 'lost'>
