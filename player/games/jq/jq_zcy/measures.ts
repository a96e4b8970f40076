/** Where the score panel stands and its numbers, in design pixels: rules and drawing both go by it. */
export const corner = [-217, 20] as const
export const scores = {
  level: [-112, 53],
  rest: [23, 70],
  chances: [133, 70],
  time: [246, 70],
  score: [438, 54],
} as const
