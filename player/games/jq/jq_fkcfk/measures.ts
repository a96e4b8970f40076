/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-94, 98], width: 520, height: 40 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-202, 102], score: [-20, 102], growth: [200, 102] } as const
/** The part of the screen in which creatures show. */
export const field = { left: -328, top: 124, width: 652, height: 536 } as const
/** Pixels of a side of the creatures' files. Their eyes have files of their own. */
export const BODY = 200
