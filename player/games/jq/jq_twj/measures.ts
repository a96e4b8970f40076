import type { Direction } from '../../shared/directions.ts'

/** The score panel, in design pixels: its middle, from the middle line and the top, and its size. */
export const panel = { middle: [-78, 46], width: 560, height: 32 } as const
/** The middles of the score panel's numbers, in design pixels from the middle line and the top. */
export const scores = { level: [-224, 49], rest: [-82, 49], lives: [64, 49], score: [235, 49] } as const

/** The arrow of each lane, from the left. */
export const lanes: Direction[] = ['down', 'right', 'up', 'left']
/** In design pixels: the first lane, the way to the next, an arrow's size, where arrows begin, and the marks. */
export const lane = { left: -264, apart: 145, size: 75, top: 100, line: 575 } as const
