/** The scoreboard, in design pixels. */
export const BOARD = { width: 447, height: 63 }
/** Where the scoreboard's numbers end, as shares of its width from the right. */
export const numberEnds = {
  level: 0.5 + 101 / BOARD.width,
  time: 0.5 - 33 / BOARD.width,
  score: 0.5 - 165 / BOARD.width,
}
