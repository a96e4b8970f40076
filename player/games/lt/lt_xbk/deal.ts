import { LMVHelper } from '../../../core/helper.ts'

/** Deals each of `size` levels to `size` places, row by row. No row or column has all its blocks at one level. */
export function deal(size: number, shifts: number): number[] {
  const all = [...Array(size).keys()]
  const rows = all.map(row => all.map(column => row * size + column))
  const columns = all.map(column => all.map(row => row * size + column))
  const levels = all.flatMap(level => all.map(() => level))

  for (let shift = 0; shift < shifts; shift++) {
    const line = LMVHelper.pick(shift % 2 ? rows : columns)
    const moved = line.map(place => levels[place])
    if (LMVHelper.rnd(0, 1)) moved.unshift(moved.pop()!)
    else moved.push(moved.shift()!)
    for (const [k, place] of line.entries()) levels[place] = moved[k]
  }

  const isEven = (line: number[]) => line.every(place => levels[place] === levels[line[0]])
  for (let even = [...rows, ...columns].find(isEven); even; even = [...rows, ...columns].find(isEven)) {
    const line = even
    const inside = LMVHelper.pick(line)
    const outside = LMVHelper.pick([...levels.keys()].filter(place => !line.includes(place)))
    const level = levels[inside]
    levels[inside] = levels[outside]
    levels[outside] = level
  }
  return levels
}
