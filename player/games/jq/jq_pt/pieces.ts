import { cut } from '../jigsaw.ts'

export const photo = { width: 640, height: 480 }

/** How far a knob reaches, as a share of the piece's width or height. */
const KNOB = 0.3

/** As on a chessboard, every other piece has its knobs on its left and right, the others above and below. */
export function piecesOf(precision: number) {
  const side = precision + 1
  const [width, height] = [photo.width / side, photo.height / side]
  const lines = (length: number) => Array.from({ length: side + 1 }, (_, k) => k * length)
  const [right, down] = [KNOB * width, KNOB * height]
  return cut({
    x: lines(width),
    y: lines(height),
    knobs: (row, column) => {
      const isUpright = (row + column + (side === 2 ? 1 : 0)) % 2 === 0
      return { left: isUpright ? 0 : right, up: isUpright ? down : 0 }
    },
    right,
    down,
  })
}
