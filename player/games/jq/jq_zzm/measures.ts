/**
 * Where the score panel and its numbers stand, in design pixels from the middle line and the top. On square screens,
 * too, there is room for the session's clock to the right of the panel.
 */
export const panelSize = [706, 104] as const
export const panelMiddle = [47, 44] as const
export const corner = [panelMiddle[0] - panelSize[0] / 2, panelMiddle[1] - panelSize[1] / 2] as const
export const scores = {
  level: [-190, 54],
  rest: [-50, 70],
  chances: [58, 70],
  time: [164, 70],
  score: [354, 54],
} as const

/** The letters to be found: the middle of the first, and how far apart they are. */
export const strip = { left: -268, y: 146, pitch: 54 }
