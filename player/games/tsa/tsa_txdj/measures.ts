/** Widths in design pixels. The figures stand in three places in the box, with equal gaps between them. */
export const BOX = 640
export const FIGURE = 140

/** Where the panel's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 612 / 866, found: 350 / 866, score: 85 / 866 }
