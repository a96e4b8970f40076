import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  post: number
  egg?: { hen: number; kind: string }
}

/** Plays to the end: at the post of each egg that's wanted, and away from the others. */
async function play(player: Player, wants: (kind: string) => boolean) {
  await pressArrow(player, 'up')
  while (!(await player.state(({ game_paused }) => game_paused))) {
    const { post, egg } = await player.game(({ post, egg }: Game) => ({
      post,
      egg: egg && { hen: egg.hen, kind: egg.kind },
    }))
    const goal = egg && (wants(egg.kind) ? egg.hen : (egg.hen + 1) % 4)
    if (goal !== undefined && post > 1 !== goal > 1) await pressArrow(player, goal > 1 ? 'right' : 'left')
    if (goal !== undefined && post % 2 !== goal % 2) await pressArrow(player, goal % 2 ? 'down' : 'up')
    await player.run(100)
  }
}

export default {
  win: player => play(player, kind => kind !== 'green'),
  lose: player => play(player, () => false),
  won: { wrong: 0, green: 0 },
  lost: { right: 0, wrong: 5, green: 0, score: 0 },
} satisfies Play
