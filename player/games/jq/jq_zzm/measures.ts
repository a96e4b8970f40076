/** Size of the score panel, in design pixels: even on 4:3 screens the session's clock has room beside it. */
export const panelSize = [706, 104] as const
/** The score panel's middle, in design pixels from the middle line and the top. */
export const panelMiddle = [47, 44] as const
export const corner = [panelMiddle[0] - panelSize[0] / 2, panelMiddle[1] - panelSize[1] / 2] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = {
  level: [-190, 54],
  rest: [-50, 70],
  chances: [58, 70],
  time: [164, 70],
  score: [354, 54],
} as const

/** The list of letters above the picture, in design pixels: the middle of the first, and the way to the next. */
export const strip = { left: -268, y: 146, pitch: 54 }
