/** In design pixels: the middle of cell 0,0 from the layer's middle line and its top, and the size of a cell. */
export const grid = { left: -510, top: 58, width: 34, height: 35 }

/** Left upper corner of the score panel's picture, in design pixels from the middle line and the top. */
export const corner = [-200, 714] as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-66, 734], score: [158, 734] } as const
