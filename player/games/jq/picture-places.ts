export type Middle = readonly [x: number, y: number]

/** Reads "462,478 74,323". */
export const points = (text: string): Middle[] =>
  text.split(' ').map(point => point.split(',').map(Number) as [number, number])

/** How large a thing may be around `middles[place]` without covering the things around the other middles. */
export function roomAround(place: number, middles: readonly Middle[], largest: number) {
  const room = { width: largest, height: largest }
  const [x, y] = middles[place]
  for (const [k, [otherX, otherY]] of middles.entries()) {
    if (k === place) continue
    const [across, down] = [Math.abs(otherX - x), Math.abs(otherY - y)]
    if (across > down) room.width = Math.min(room.width, across)
    else room.height = Math.min(room.height, down)
  }
  return room
}
