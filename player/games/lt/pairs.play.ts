import type { Player } from '../../../test/player.ts'

interface Game {
  pairs: { choices: { x: number; y: number }[] }
}

/** Presses some of those that are still to find: the first two are a pair, and so on. */
export async function pick(player: Player, ...which: number[]) {
  const places = await player.game(({ pairs }: Game) => pairs.choices.map(({ x, y }) => ({ x, y })))
  for (const k of which) await player.press(places[k])
  await player.run(400)
}
