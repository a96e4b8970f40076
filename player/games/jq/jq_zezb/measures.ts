/** The board with all letters, in design pixels from the middle line and the top. */
export const board = { left: -333, top: 51, side: 666 } as const
/** The panel that shows which E to look for, in design pixels from the middle line and the top. */
export const panel = { middle: [-420, 366], width: 136, height: 280 } as const
export const wanted = [-421, 454] as const
