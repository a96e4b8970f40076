/** Width of the box in which three figures stand at equal distances, in design pixels. */
export const BOX = 640
/** Width of a figure, in design pixels. */
export const FIGURE = 140

/** Where the panel's numbers end, as shares of its width from the right. */
export const numberEnds = { level: 612 / 866, found: 350 / 866, score: 85 / 866 }
