import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  flyer: { left: number; y: number }
  pairs: { right: number; bottom: number }[]
  round: { live: boolean }
}

const beat = (player: Player) => player.press({ x: 500, y: 300 })

/** Beats the wings as often as it takes to reach the height of the next gap. */
async function win(player: Player) {
  await beat(player)
  for (;;) {
    const { live, beats } = await player.game(({ flyer, pairs, round }: Game) => {
      const next = pairs.find(({ right }) => right > flyer.left) ?? pairs.at(-1)!
      const design = (height: number) => (height * 768) / 576
      return { live: round.live, beats: design(flyer.y - next.bottom) / 30 - 5 }
    })
    if (!live) return
    for (let k = 0; k < beats; k++) await beat(player)
    await player.run(250)
  }
}

/** After the first beat the flyer sinks. */
async function lose(player: Player) {
  await beat(player)
  await player.untilGraded()
}

export default {
  win,
  lose,
  won: { right: 5, wrong: 0, target: 5, score: 350 },
  lost: { right: 0, wrong: 1, target: 5, score: 0 },
} satisfies Play
