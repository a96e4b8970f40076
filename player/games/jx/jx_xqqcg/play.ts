import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'
import { channels } from './channels.ts'

interface Game {
  ball: { x: number; y: number }
  map: { left: number; top: number; height: number }
}

/** How far the middle of a channel is from the left edge at `y`, in pixels of its map. */
export function middleOf(map: number, y: number) {
  const { line } = channels[map - 1]
  const k = line.findIndex(point => point[1] < y)
  const [[fromX, fromY], [toX, toY]] = [line[k - 1], line[k]]
  return fromX + ((toX - fromX) * (fromY - y)) / (fromY - toY)
}

const look = (player: Player) =>
  player.game(({ ball, map }: Game) => ({
    ball: { x: ball.x, y: ball.y },
    map: { left: map.left, top: map.top, scale: map.height / 4800 },
  }))

export default {
  /** The hand is unsteady: it strays by 5 design pixels. */
  async win(player) {
    const { ball } = await look(player)
    await player.drag(ball, { x: ball.x + 1, y: ball.y })
    for (let turn = 0; await player.state(({ game_paused }) => !game_paused); turn++) {
      const { map } = await look(player)
      const y = Math.max((ball.y - map.top) / map.scale, 1)
      const x = middleOf(1, y) + 10 * Math.sin(turn / 4)
      await player.move({ x: map.left + x * map.scale, y: ball.y })
      await player.run(100)
    }
  },
  async lose(player) {
    const { ball } = await look(player)
    await player.drag(ball, { x: ball.x - 100, y: ball.y })
  },
  won: { rate: '1', score: 1600 },
  lost: { score: 0 },
} satisfies Play
