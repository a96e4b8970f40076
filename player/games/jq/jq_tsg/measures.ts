/** In design pixels: the middle of cell 0,0, across from the layer's middle line and down from its top, and a cell's size. */
export const grid = { left: -510, top: 58, width: 34, height: 35 }

/** The score panel's picture and its numbers. */
export const corner = [-200, 714] as const
export const scores = { level: [-66, 734], score: [158, 734] } as const
