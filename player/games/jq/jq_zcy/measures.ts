/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-303, 20] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = {
  level: [-190, 53],
  rest: [-50, 70],
  chances: [58, 70],
  time: [164, 70],
  score: [354, 54],
} as const
