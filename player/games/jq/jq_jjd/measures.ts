/** In design pixels from the middle line and the top. */
export type Place = readonly [across: number, down: number]

/** Upper left, lower left, upper right, lower right. */
export const hens: { body: Place; eye: Place }[] = [
  { body: [-366, 218], eye: [-398, 130] },
  { body: [-366, 448], eye: [-398, 360] },
  { body: [364, 218], eye: [396, 130] },
  { body: [364, 448], eye: [396, 360] },
]

/** Eyes and mouth have pictures of their own, whose places are counted from the middle of the fox. */
export const fox = {
  width: 190,
  height: 190,
  eyes: { x: 24, y: -38 },
  mouth: { x: 22, y: -8 },
}

export const board = { middle: [-116, 53], width: 440, height: 68 } as const
export const scores = { level: [-268, 55], rest: [-136, 55], score: [16, 55] } as const
export const lives = { across: [176, 226, 276, 326, 376], down: 56 }
