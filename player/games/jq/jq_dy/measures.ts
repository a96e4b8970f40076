/** Where the sun and the numbers beneath it stand, in design pixels. */
export const sun = [380, 225] as const
export const scores = { level: [416, 499], score: [416, 609] } as const
/** The picture with the numbers' words hangs `down` below the sun's middle, by the point `anchorX` of its upper edge. */
export const words = { width: 180, height: 360, down: 20, anchorX: 0.57 } as const
/** Between these walls and below this ceiling the ball flies, and on this line the paddle glides. */
export const field = { left: -457, right: 266, top: 37, paddle: 718 } as const
export const cloud = { width: 116, height: 34, apart: 5, below: 10, top: 40 } as const
