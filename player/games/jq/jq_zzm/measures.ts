/** Where the score panel and its numbers stand, in design pixels from the middle line: rules and drawing both go by it. */
export const panelSize = [784, 104] as const
export const panelMiddle = [86, 44] as const
export const corner = [panelMiddle[0] - panelSize[0] / 2, panelMiddle[1] - panelSize[1] / 2] as const
export const scores = {
  level: [-118, 54],
  rest: [24, 70],
  chances: [134, 70],
  time: [240, 70],
  score: [432, 54],
} as const

/** The letters to be found: the middle of the first, and how far apart they are. */
export const strip = { left: -268, y: 146, pitch: 54 }
