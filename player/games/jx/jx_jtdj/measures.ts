/** In pixels of the ships' frames; all ships face left. The drawings go by the same numbers. */
export const frame = { width: 480, height: 400 }

/** The lower edge of the bomb lies so high above that of the frame. */
export const BOMB_HEIGHT = 112.5

/** Where a friend can be hit: its hull, and what stands on it before the stern. */
export const friendHull = [
  { left: 50, right: 390, top: 260, bottom: 400 },
  { left: 50, right: 290, top: 80, bottom: 260 },
]
