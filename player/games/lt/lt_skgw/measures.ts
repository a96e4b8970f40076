/** In design pixels. Blocks may not be much larger, or four rows of them would touch as they turn. */
export const sizes = { board: { width: 860, height: 702 }, block: 96, frame: 112, sparkle: 213 }
