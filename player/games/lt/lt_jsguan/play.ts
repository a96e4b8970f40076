import type { Play } from '../../../../test/play.ts'
import type { Player } from '../../../../test/player.ts'

interface Piece {
  x: number
  y: number
  apart: number
  level?: number
  leftEye: { x: number; width: number; height: number }
  rightEye: { x: number }
}

interface Game {
  layer: { scene: { actors: Piece[] } }
  pipe: Piece
  gap: { x: number; y: number }
}

/** Drags the piece at the pipe's depth, or another one, into the gap. The pointer holds it between its images. */
async function mend(player: Player, right: boolean) {
  const { pieces, gap, depth } = await player.game(({ layer, pipe, gap }: Game) => ({
    pieces: layer.scene.actors
      .filter(({ level }) => level !== undefined)
      .map(({ x, y, apart, leftEye, rightEye }) => {
        const grip = { x: (leftEye.x + rightEye.x + leftEye.width) / 2, y: leftEye.height / 2 }
        return { x, y, apart, grip }
      }),
    gap,
    depth: pipe.apart,
  }))
  const piece = pieces.find(({ apart }) => (apart === depth) === right)!
  const held = ({ x, y }: { x: number; y: number }) => ({ x: x + piece.grip.x, y: y + piece.grip.y })
  await player.drag(held(piece), held(gap))
}

export default {
  async win(player) {
    for (let pipe = 0; pipe < 5; pipe++) {
      await mend(player, true)
      await player.run(3700)
    }
  },
  async lose(player) {
    for (let miss = 0; miss < 2; miss++) {
      await mend(player, false)
      await player.run(300)
    }
  },
  won: { right: 5, wrong: 0, target: 5, score: 100 },
  lost: { right: 0, wrong: 2, target: 5, score: 0 },
  eyes: game => ({
    left: [game.pipe.leftEye, game.valve.leftEye],
    right: [game.pipe.rightEye, game.valve.rightEye],
    both: [game.flower],
  }),
} satisfies Play
