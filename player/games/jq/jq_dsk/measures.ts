/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [16, 93] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { score: [153, 107], level: [398, 107] } as const
/** The time bar, in design pixels from the middle line and the top. */
export const timeBar = { corner: [-470, 153], width: 940, height: 12 } as const
/** Bricks hang in rows below the time bar. A brick in a twelfth row loses the round. */
export const wall = {
  left: -472,
  top: 172,
  across: 95,
  down: 35,
  width: 90,
  height: 30,
  columns: 10,
  rows: 11,
} as const
export const monkey = { left: -486, top: 530, width: 115, height: 217 } as const
