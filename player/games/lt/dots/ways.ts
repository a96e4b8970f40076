import type { Direction } from '../../shared/directions.ts'

/** Where the figures point, in the order of their pictures. */
export const ways = {
  lt_Dtlts: ['left', 'up', 'right', 'down'],
  lt_Jtlts: ['up', 'right', 'left', 'down'],
  lt_dtsjd1: ['up', 'left', 'down', 'right'],
} satisfies Record<string, Direction[]>
