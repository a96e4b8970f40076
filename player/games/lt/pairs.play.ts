import type { Player } from '../../../test/player.ts'

interface Game {
  pairs: { choices: { x: number; y: number }[] }
}

/** Presses things that are still to be found, by their numbers: 0 and 1 are a pair, 2 and 3 the next. */
export async function pick(player: Player, ...which: number[]) {
  const places = await player.game(({ pairs }: Game) => pairs.choices.map(({ x, y }) => ({ x, y })))
  for (const k of which) await player.press(places[k])
  await player.run(400)
}
