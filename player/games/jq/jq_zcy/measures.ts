/** Where the score panel stands and its numbers, in design pixels: rules and drawing both go by it. */
export const corner = [-303, 20] as const
export const scores = {
  level: [-190, 53],
  rest: [-50, 70],
  chances: [58, 70],
  time: [164, 70],
  score: [354, 54],
} as const
