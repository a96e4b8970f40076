/** What rules and drawings share. Lengths are pixels of the art, which is made for a screen 2160 high. */

/** The way runs from side to side. Each stretch ends lower than it begins, by `drop`, and the next one leads back. */
export const way = { length: 1840, drop: 400 }

export const pictures = {
  /** Pictures of a stretch: `top` is how far down the way begins. The hill also fills what lies beneath the way. */
  road: { width: 2880, height: 408, top: 4 },
  hill: { width: 2880, height: 880, top: 26 },
  /** `soles` is how far down the ground is. */
  runner: { width: 280, height: 340, soles: 322 },
  /** `body` is the radius of the round part, in the lower left corner. Bombs are shown at `scale`. */
  bomb: { width: 220, height: 236, body: 92, scale: 0.6 },
}
