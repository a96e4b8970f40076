/** A ship's picture. All lengths here are its pixels; ships face left. */
export const frame = { width: 480, height: 400 }

/** How high the bomb's lower edge lies above that of the picture. */
export const BOMB_HEIGHT = 112.5

/** Where a friend can be hit: its hull, and what stands on the hull. */
export const friendHull = [
  { left: 50, right: 390, top: 260, bottom: 400 },
  { left: 50, right: 290, top: 80, bottom: 260 },
]
