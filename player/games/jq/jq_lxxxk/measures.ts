/** Lengths are design pixels. Places are counted from the middle line and the top. */
export const title = { middle: [410, 217], width: 220, height: 330 } as const
export const scores = { target: [418, 86], level: [424, 232], score: [424, 290] } as const
export const timeBar = { corner: [-90, 658], width: 250, height: 20 } as const
export const eyes = [326, 598] as const
/** A honeycomb: the middle of its first cell, the way to the next, and how much lower every other column lies. */
export const grid = { left: -228, top: 155, across: 42, down: 49, lower: 24, columns: 12, rows: 10 } as const
/** Points for each face in a line of linked faces: 10 for each of the first three, 20 for each of the next three. */
export const scoreArr = [
  10, 20, 30, 40, 40, 50, 60, 70, 80, 90, 100, 100, 110, 120, 130, 140, 150, 160, 170, 180, 190, 200,
]

/** The frame that shows `scoreArr[place]`. Two other frames come first, and both entries of 40 share a frame. */
export const scoreFrame = (place: number) => (place < 4 ? place + 2 : place + 1)
