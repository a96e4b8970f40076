import type { Direction } from '../../shared/directions.ts'

/** Where the figures point, in the order of their pictures. */
export const ways: Direction[] = ['left', 'up', 'right', 'down']
