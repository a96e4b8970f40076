import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  dots: { sprite: { x: number; y: number; onStage: boolean }; picture: number }[]
}

/** The dots that are left, in the order of their pictures. */
const dots = async (player: Player) => {
  const left = await player.game((game: Game) =>
    game.dots.filter(({ sprite }) => sprite.onStage).map(({ sprite: { x, y }, picture }) => ({ x, y, picture })),
  )
  return left.sort((a, b) => a.picture - b.picture)
}

async function open(player: Player, ...pair: { x: number; y: number }[]) {
  for (const dot of pair) await player.press(dot)
  await player.run(1100)
}

export default {
  async win(player) {
    for (let left = await dots(player); left.length; left = await dots(player)) await open(player, left[0], left[1])
  },
  async lose(player) {
    const left = await dots(player)
    // Opened a second time, both pictures are known, so this is a mistake.
    for (let time = 0; time < 2; time++) await open(player, left[0], left.at(-1)!)
    await player.run(238_000)
  },
  won: { right: 6, wrong: 0, remain: 0, score: 480 },
  lost: { right: 0, wrong: 1, remain: 6, score: 0 },
} satisfies Play
