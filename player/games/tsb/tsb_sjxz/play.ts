import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  target: { x: number; y: number }
  shapes: { sprite: { x: number; y: number; onStage: boolean }; kind: number }[]
  wanted: number
}

const shape = (player: Player, wanted: boolean) =>
  player.game(
    wanted
      ? (game: Game) => {
          const found = game.shapes.find(({ sprite, kind }) => sprite.onStage && kind === game.wanted)
          return found && { from: { x: found.sprite.x, y: found.sprite.y }, to: { x: game.target.x, y: game.target.y } }
        }
      : (game: Game) => {
          const found = game.shapes.find(({ kind }) => kind !== game.wanted)
          return found && { from: { x: found.sprite.x, y: found.sprite.y }, to: { x: game.target.x, y: game.target.y } }
        },
  )

export default {
  async win(player) {
    for (let next = await shape(player, true); next; next = await shape(player, true)) {
      await player.drag(next.from, next.to)
      await player.run(100)
    }
  },
  async lose(player) {
    const other = await shape(player, false)
    await player.drag(other!.from, other!.to)
  },
  won: { right: 5, wrong: 0, target: 5, score: 165 },
  lost: { right: 0, wrong: 1, target: 5, score: 0 },
  eyes: game => ({
    left: [game.shapes.find(({ sprite }: { sprite: { eye: string } }) => sprite.eye === 'left').sprite],
    right: [game.shapes.find(({ sprite }: { sprite: { eye: string } }) => sprite.eye === 'right').sprite],
    both: [game.target],
  }),
} satisfies Play
