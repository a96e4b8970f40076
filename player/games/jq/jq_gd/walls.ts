import { dice } from '../../../../art/scenes.ts'
import type { Box } from '../../shared/contact.ts'
import { cornersOf, field, levels } from './mazes.ts'

/** From maze 10 on pipes are narrower, and so are the thinnest walls between them. */
const isNarrow = (number: number) => number > 9
export const pipeOf = (number: number) => (isNarrow(number) ? 44 : 66)
const wallOf = (number: number) => (isNarrow(number) ? 10 : 14)

const meet = (a: Box, b: Box, apart = 0) =>
  a.left < b.right + apart && b.left < a.right + apart && a.top < b.bottom + apart && b.top < a.bottom + apart

/** A pipe reaches half of its width beyond both ends. */
const pipe = ([x0, y0]: readonly number[], [x1, y1]: readonly number[], width: number): Box => ({
  left: Math.min(x0, x1) - width / 2,
  right: Math.max(x0, x1) + width / 2,
  top: Math.min(y0, y1) - width / 2,
  bottom: Math.max(y0, y1) + width / 2,
})

/** The pipes of a maze: those of the way first, then those that lead nowhere. Mazes are numbered from 1. */
export function pipesOf(number: number) {
  const maze = levels[number - 1]
  const width = pipeOf(number)
  const corners = cornersOf(maze)
  const way = corners.slice(1).map((corner, k) => pipe(corners[k], corner, width))
  const pipes = [...way]
  const roll = dice(number)
  for (let tries = 0; tries < 400; tries++) {
    const k = Math.floor(roll(0, way.length))
    const [from, to] = [corners[k], corners[k + 1]]
    const share = roll()
    const [x, y] = [from[0] + share * (to[0] - from[0]), from[1] + share * (to[1] - from[1])].map(Math.round)
    const far = Math.round((roll() < 0.5 ? -1 : 1) * roll(1.8 * width, 5 * width))
    const end = from[0] === to[0] ? [x + far, y] : [x, y + far]
    const branch = pipe([x, y], end, width)
    const others = pipes.filter(other => other !== way[k])
    const isInside = pipe(end, end, width + 2 * wallOf(number))
    const fits =
      isInside.left >= field.left &&
      isInside.right <= field.right &&
      isInside.top >= field.top &&
      isInside.bottom <= field.bottom &&
      !others.some(other => meet(branch, other, wallOf(number))) &&
      // No branch may come near a block, which would slide into it.
      !maze.blocks.some(block => meet(branch, pipe([block.x, block.y], [block.x, block.y], 2.2 * width)))
    if (fits) pipes.push(branch)
  }
  return pipes
}

/** All of the field that isn't a pipe, in boxes. */
export function wallsOf(number: number): Box[] {
  const pipes = pipesOf(number)
  const edges = (low: keyof Box, high: keyof Box) =>
    [...new Set([field, ...pipes].flatMap(box => [box[low], box[high]]))].sort((a, b) => a - b)
  const [across, down] = [edges('left', 'right'), edges('top', 'bottom')]
  const walls: Box[] = []
  for (const [row, bottom] of down.slice(1).entries()) {
    const top = down[row]
    for (const [column, right] of across.slice(1).entries()) {
      const cell = { left: across[column], right, top, bottom }
      if (pipes.some(one => meet(one, cell))) continue
      const last = walls.at(-1)
      if (last?.right === cell.left && last.top === top) last.right = right
      else walls.push(cell)
    }
  }
  // Walls of equal width, one right beneath the other, become one.
  return walls.reduce<Box[]>((merged, wall) => {
    const above = merged.find(one => one.bottom === wall.top && one.left === wall.left && one.right === wall.right)
    if (above) above.bottom = wall.bottom
    else merged.push(wall)
    return merged
  }, [])
}
