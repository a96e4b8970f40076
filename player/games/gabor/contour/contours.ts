/** A closed line of patches about its own middle, in design pixels. */
export interface Contour {
  /** Where each patch lies, and how far it turns so that its upright stripes follow the line, in degrees. */
  patches: readonly (readonly [x: number, y: number, turn: number])[]
  /** Half the width and height of the oval that counts as inside. */
  inside: { across: number; down: number }
  /** The least distance from the contour's middle to the sides of the field. */
  margin: number
}

export const ellipse: Contour = {
  patches: [
    [-129, -10, 5],
    [-92, -60, 60],
    [-20, -84, 88],
    [64, -70, -80],
    [125, -25, -20],
    [119, 40, 43],
    [51, 78, 78],
    [-34, 82, -82],
    [-105, 50, -50],
  ],
  inside: { across: 145, down: 100 },
  margin: 150,
}

export const circle: Contour = {
  patches: [
    [-116, 0, 0],
    [-90, -73, 32],
    [-10, -116, 85],
    [70, -92, -55],
    [112, -30, -10],
    [110, 37, 25],
    [70, 92, 45],
    [-10, 116, 95],
    [-90, 73, -45],
  ],
  inside: { across: 131, down: 131 },
  margin: 146,
}
