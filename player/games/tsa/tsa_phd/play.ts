import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor } from '../../../stage/actor.ts'

interface Game {
  width: number
  height: number
  butterflies: { actors: Actor[] }
  round: { live: boolean }
}

/** Where the pointer must be for the hoop to lie over the first butterfly that can be seen. */
const look = (player: Player) =>
  player.game(({ width, height, butterflies, round }: Game) => {
    const seen = butterflies.actors.find(one => one.centerX > 0 && one.centerX < width)
    const unit = height / 768
    return { live: round.live, place: seen && { x: seen.centerX - 20 * unit, y: seen.centerY + 40 * unit } }
  })

export default {
  async win(player) {
    for (let now = await look(player); now.live; now = await look(player)) {
      if (now.place) await player.press(now.place)
      await player.run(450)
    }
  },
  lose: player => player.run(45_000),
  won: { right: 25, wrong: 0, target: 21, score: 250 },
  lost: { right: 0, wrong: 25, target: 21, score: 0 },
  eyes: game => {
    const [left, right] = ['left', 'right'].map(eye =>
      game.addButterfly(Object.keys(game.kinds).find(kind => game.kinds[kind] === eye)),
    )
    left.x = game.width / 4
    right.x = game.width / 2
    return { left: [left], right: [right], both: [game.net] }
  },
} satisfies Play
