export const SIDE = 8
const LINE = 5

const all = [...Array(SIDE).keys()]
const rows = all.map(row => all.map(column => row * SIDE + column))
const columns = all.map(column => all.map(row => row * SIDE + column))

/** All lines of five places side by side in a row or column. */
export const fives = [...rows, ...columns].flatMap(line =>
  all.slice(LINE - 1).map(last => line.slice(last + 1 - LINE, last + 1)),
)

/** The places of all balls that stand in lines of five or more at one level. An empty place has no level. */
export function inLine(levels: (number | undefined)[]) {
  const isLine = ([first, ...others]: number[]) =>
    levels[first] !== undefined && others.every(place => levels[place] === levels[first])
  return new Set(fives.filter(isLine).flat())
}

/** The places above, below, to the left and to the right, as far as there are any. */
function around(place: number) {
  const [row, column] = [Math.floor(place / SIDE), place % SIDE]
  return [rows[row - 1]?.[column], rows[row + 1]?.[column], rows[row][column - 1], rows[row][column + 1]].filter(
    next => next !== undefined,
  )
}

/** A shortest way over free places, from the first step to the last; none if there is no way. */
export function findWay(from: number, to: number, isFree: (place: number) => boolean): number[] | undefined {
  const distances = new Map([[from, 0]])
  // The loop also comes to the places that it adds.
  for (const [place, distance] of distances) {
    for (const next of around(place)) if (isFree(next) && !distances.has(next)) distances.set(next, distance + 1)
  }
  if (!distances.has(to)) return
  const way = [to]
  for (let left = distances.get(to)! - 1; left > 0; left--) {
    way.unshift(around(way[0]).find(place => distances.get(place) === left)!)
  }
  return way
}
