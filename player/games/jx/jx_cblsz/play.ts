import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  dots: { sprite: { x: number; y: number } }[]
  reached: number
}

const state = (player: Player) =>
  player.game(({ dots, reached }: Game) => ({
    dots: dots.map(({ sprite: { x, y } }) => ({ x, y })),
    reached,
  }))

/** Joins the first `count` dots, and passes all others between their rows and columns. */
async function stroke(player: Player, count: number) {
  const { dots } = await state(player)
  const [x0, y0] = [dots[0].x, dots[0].y]
  await player.move({ x: x0, y: y0 + 20 })
  await player.run(50)
  await player.hold({ x: x0, y: y0 + 20 })
  let at = { x: x0, y: y0 + 20 }
  const go = async (to: { x: number; y: number }) => {
    at = to
    await player.move(at)
    await player.run(50)
  }
  for (const { x, y } of dots.slice(0, count)) {
    const side = Math.sign(x - at.x || 1)
    await go({ x: x - 27 * side, y: at.y })
    await go({ x: x - 27 * side, y: y + 22 })
    await go({ x, y: y + 22 })
    await go({ x, y })
    await go({ x, y: y + 22 })
  }
  await player.letGo()
}

export default {
  async win(player) {
    await stroke(player, 10)
    await player.run(600)
  },
  async lose(player) {
    await stroke(player, 3)
    await player.run(238_000)
  },
  won: { right: 10, wrong: 0, remain: 0, score: 190 },
  lost: { right: 3, wrong: 1, remain: 7, score: 0 },
} satisfies Play
