/** The sun's middle, in design pixels from the middle line and the top. */
export const sun = [380, 225] as const
/** The middles of the numbers beneath the sun, in design pixels from the middle line and the top. */
export const scores = { level: [416, 499], score: [416, 609] } as const
/** The picture of the words hangs `down` below the sun's middle, with the share `anchorX` of its width left of it. */
export const words = { width: 180, height: 360, down: 20, anchorX: 0.57 } as const
/** The ball flies between the walls `left` and `right`, below `top`. The paddle glides on the line `paddle`. */
export const field = { left: -457, right: 266, top: 37, paddle: 718 } as const
export const cloud = { width: 116, height: 34, apart: 5, below: 10, top: 40 } as const
