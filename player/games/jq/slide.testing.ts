import { type Cell, type Level, slide } from './slide.ts'

/** Whether the hole can be reached, in however many slides. */
export function solvable(level: Level) {
  const reached: Cell[] = [level.start]
  for (const from of reached) {
    for (const direction of ['left', 'right', 'up', 'down'] as const) {
      const { end, cell } = slide(from, direction, level)
      if (end === 'hole') return true
      if (end === 'obstacle' && !reached.some(one => String(one) === String(cell))) reached.push(cell)
    }
  }
  return false
}
