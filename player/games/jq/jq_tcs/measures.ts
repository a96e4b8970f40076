/** Where the score panel and its numbers stand, in design pixels. */
export const corner = [-285, 664] as const
export const scores = { level: [-70, 692], score: [132, 692] } as const
/** The grid begins in the left upper corner. Its right and lower edge move a little with the size of the cells. */
export const field = { left: -440, top: 70, width: 880, height: 570 } as const
