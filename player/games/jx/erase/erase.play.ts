import type { Play } from '../../../../test/play.ts'

interface Game {
  corner: { x: number; y: number }
  eraser: { canvas: { width: number; height: number }; pen: number; figure: Uint8ClampedArray }
  round: { live: boolean }
}

/** Erases the figure row by row. A won round is worth `points`. */
export const eraseAll = (points: number): Play => ({
  async win(player) {
    const strokes = await player.game(({ corner, eraser }: Game) => {
      const { pen, canvas, figure } = eraser
      const strokes: { y: number; from: number; to: number }[] = []
      for (let y = 0; y < canvas.height; y += pen / 3) {
        let from: number | undefined
        for (let x = 0; x <= canvas.width; x++) {
          const isOn = x < canvas.width && figure[4 * (Math.floor(y) * canvas.width + x) + 3] > 0
          if (isOn) from ??= x
          else if (from !== undefined) {
            strokes.push({ y: corner.y + y, from: corner.x + from, to: corner.x + x - 1 })
            from = undefined
          }
        }
      }
      return strokes
    })
    for (const { y, from, to } of strokes) {
      if (!(await player.game(({ round }: Game) => round.live))) return
      await player.hold({ x: from, y })
      await player.run(34)
      await player.move({ x: to, y })
      await player.run(34)
      await player.letGo()
    }
    await player.run(200)
  },
  lose: player => player.run(240_000),
  won: { finish: 1, unfinish: 0, score: points },
  lost: { finish: 0, unfinish: 1, rate: 0, score: 0 },
})
