import type { Direction } from '../../shared/directions.ts'

/** Where the score panel and its numbers stand, in design pixels. */
export const panel = { middle: [-78, 46], width: 560, height: 32 } as const
export const scores = { level: [-224, 49], rest: [-82, 49], lives: [64, 49], score: [235, 49] } as const

/** The arrows of the lanes from the left, each as wide and high as `size`, and where their upper edges pass the marks. */
export const lanes: Direction[] = ['down', 'right', 'up', 'left']
export const lane = { left: -264, apart: 145, size: 75, top: 100, line: 575 } as const
