import type { Player } from '../../../test/player.ts'
import type { Actor } from '../../stage/actor.ts'

interface Game {
  rest: Actor[]
}

/** Clicks the first of the things still to be found, or the one at `place` in their list, `times` times. */
export async function clickRest(player: Player, { place = 0, times = 1 } = {}) {
  for (let time = 0; time < times; time++) {
    const middles = await player.game(({ rest }: Game) => rest.map(({ centerX: x, centerY: y }) => ({ x, y })))
    await player.press(middles[place])
  }
}
