import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import type { Actor, Group } from '../../../stage/actor.ts'

interface Game {
  cluster: Group
  symbols: Actor[]
  targetFrame?: number
}

/** Presses the target, or the symbol after it, where the turned group has it now. */
async function press(player: Player, isRight: boolean) {
  const at = await player.game(({ cluster, symbols, targetFrame = 0 }: Game) => {
    const turn = (cluster.angle * Math.PI) / 180
    const places = symbols.map(({ x, y }) => ({
      x: cluster.x + cluster.scaleX * (x * Math.cos(turn) - y * Math.sin(turn)),
      y: cluster.y + cluster.scaleY * (x * Math.sin(turn) + y * Math.cos(turn)),
    }))
    return { right: places[targetFrame], wrong: places[(targetFrame + 1) % places.length] }
  })
  await player.press(isRight ? at.right : at.wrong)
}

/** Waits until the target has been announced, then presses it, or a wrong symbol. */
async function click(player: Player, isRight: boolean) {
  await player.run(400)
  await press(player, isRight)
}

export default {
  /** First presses while the target is still being announced, which doesn't count. */
  async win(player) {
    await press(player, false)
    await click(player, false)
    for (let k = 0; k < 10; k++) await click(player, true)
  },
  async lose(player) {
    await click(player, true)
    for (let k = 0; k < 3; k++) await click(player, false)
  },
  won: { right: 10, wrong: 1, target: 10, score: 250 },
  lost: { right: 1, wrong: 3, target: 10, score: 25 },
} satisfies Play
