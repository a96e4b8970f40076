/** In design pixels. With larger blocks the largest board would reach the scoreboard. */
export const sizes = { block: 111, gap: 3, edge: 9, flash: 142, scoreboard: { width: 140, height: 211 } }

const { block, gap, edge } = sizes

/** The side of a board with this many blocks in a row. */
export const sideOf = (blocks: number) => 2 * edge + blocks * block + (blocks - 1) * gap

/** How far the middle of a board's row or column `k`, from 0, lies from the board's edge. */
export const middleOf = (k: number) => edge + block / 2 + k * (block + gap)

/** Where the scoreboard's numbers stand, from its top. */
export const lines = { level: 23, moves: 78, time: 134, score: 189 }
