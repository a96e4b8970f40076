import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { pressArrow } from '../../shared/press-arrow.play.ts'

interface Game {
  state: string
  lane: number
  rabbit: { left: number }
  items: { sprite: { right: number }; lane: number; isCarrot: boolean }[]
  round: { live: boolean }
}

/** Runs into carrots or into obstacles, and out of the way of the others, until the round is over. */
async function run(player: Player, wantsCarrots: boolean) {
  for (;;) {
    const { live, state, lane, next } = await player.game(({ round, state, lane, rabbit, items }: Game) => {
      const next = items.find(({ sprite }) => sprite.right > rabbit.left)
      return { live: round.live, state, lane, next: next && { lane: next.lane, isCarrot: next.isCarrot } }
    })
    if (!live) return
    if (state === 'waiting') await pressArrow(player, 'right')
    else if (next?.isCarrot === wantsCarrots && next.lane !== lane)
      await pressArrow(player, next.lane < lane ? 'up' : 'down')
    else if (next && next.isCarrot !== wantsCarrots && next.lane === lane)
      await pressArrow(player, lane ? 'up' : 'down')
    else await player.run(200)
  }
}

export default {
  win: player => run(player, true),
  lose: player => run(player, false),
  won: { right: 5, wrong: 0, target: 5, score: 500 },
  lost: { right: 0, wrong: 3, target: 5, score: 0 },
  eyes: game => {
    const items = [game.addItem(), game.addItem()]
    items[0].x -= items[0].width
    const seenBy = (eye: string) => items.filter(item => item.eye === eye)
    return { left: seenBy('left'), right: seenBy('right'), both: [game.rabbit] }
  },
} satisfies Play
