import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Game {
  target: { x: number; y: number }
  shapes: { sprite: { x: number; y: number; onStage: boolean }; kind: number }[]
  wanted: number
}

/** Drags a shape that's wanted, or one that isn't, onto the target; false when there is none left. */
async function drag(player: Player, wanted: boolean) {
  const { target, shapes } = await player.game((game: Game) => ({
    target: { x: game.target.x, y: game.target.y },
    shapes: game.shapes
      .filter(({ sprite }) => sprite.onStage)
      .map(({ sprite: { x, y }, kind }) => ({ x, y, wanted: kind === game.wanted })),
  }))
  const shape = shapes.find(one => one.wanted === wanted)
  if (shape) await player.drag(shape, target)
  return !!shape
}

export default {
  async win(player) {
    while (await drag(player, true)) await player.run(100)
  },
  async lose(player) {
    await drag(player, false)
  },
  won: { right: 5, wrong: 0, target: 5, score: 165 },
  lost: { right: 0, wrong: 1, target: 5, score: 0 },
  eyes: game => ({
    left: [game.shapes.find(({ sprite }: { sprite: { eye: string } }) => sprite.eye === 'left').sprite],
    right: [game.shapes.find(({ sprite }: { sprite: { eye: string } }) => sprite.eye === 'right').sprite],
    both: [game.target],
  }),
} satisfies Play
