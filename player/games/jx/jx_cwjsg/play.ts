import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  fruits: { actors: { x: number; y: number }[] }
  hedgehog: { x: number; width: number }
  round: { live: boolean }
  hScale(value: number): number
}

/** Walks beneath the lowest fruit each time, until the last one is caught. */
async function win(player: Player) {
  for (;;) {
    const { live, way } = await player.game((game: Game) => {
      const [lowest] = [...game.fruits.actors].sort((a, b) => b.y - a.y)
      const across = lowest ? lowest.x - game.hedgehog.x : 0
      return { live: game.round.live, way: (across / game.hScale(500)) * 1000 }
    })
    if (!live) return
    const key = way < 0 ? 'ArrowLeft' : 'ArrowRight'
    if (Math.abs(way) > 20) {
      await player.page.keyboard.down(key)
      await player.run(Math.abs(way))
      await player.page.keyboard.up(key)
    }
    await player.run(500)
  }
}

/** Stands in the corner, where no fruit falls. */
async function lose(player: Player) {
  await player.page.keyboard.down('ArrowLeft')
  await player.run(2000)
  await player.page.keyboard.up('ArrowLeft')
  await player.untilGraded()
}

export default {
  win,
  lose,
  won: { right: 20, wrong: 0, target: 16, score: 200 },
  lost: { right: 0, wrong: 5, score: 0 },
} satisfies Play
