/** Where the score panel stands and its numbers, in design pixels: rules and drawing both go by it. */
export const corner = [-285, 664] as const
export const scores = { level: [-70, 692], score: [132, 692] } as const
/** The grid begins in its left upper corner; its right and lower edge move a little with the size of the cells. */
export const field = { left: -440, top: 70, width: 880, height: 570 } as const
