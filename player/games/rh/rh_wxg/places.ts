import { LMVHelper } from '../../../core/helper.ts'
import type { Point } from '../../../stage/actor.ts'
import type { Box } from '../../shared/contact.ts'

/**
 * Finds a place for the middle of a pair with each of these separations. Each pair goes above, below or beside all
 * earlier ones. Beside them, wide pairs keep a larger distance than narrow ones.
 */
export function findPlaces(
  separations: number[],
  image: { width: number; height: number },
  area: Box,
  gap: { across: number; down: number },
) {
  const places: Point[] = []
  // The box around all pairs so far. It begins inside out, so that the first pair sets all its sides.
  let taken: Box = { left: area.right, top: area.bottom, right: area.left, bottom: area.top }
  for (const separation of separations) {
    const pair = { width: separation + image.width, height: image.height, separation }
    const place = places.length ? nextTo(taken, pair, area) : first(pair, area)
    places.push(place)
    taken = {
      left: Math.min(taken.left, place.x - pair.width / 2) - gap.across,
      top: Math.min(taken.top, place.y - pair.height / 2) - gap.down,
      right: Math.max(taken.right, place.x + pair.width / 2) + gap.across,
      bottom: Math.max(taken.bottom, place.y + pair.height / 2) + gap.down,
    }
  }
  return places
}

interface Pair {
  width: number
  height: number
  separation: number
}

const first = ({ width }: Pair, { top, right, bottom }: Box): Point => ({
  x: right - width / 2,
  y: (bottom - top) / 2,
})

/** Finds a place beside the earlier pairs, or above or below them, where there is always room. */
function nextTo(taken: Box, { width, height, separation }: Pair, area: Box): Point {
  const [left, right] = [taken.left - area.left, area.right - taken.right]
  if (LMVHelper.rnd(0, 3) < 3 && Math.max(left, right) > width + separation / 4) {
    const free = Math.min(left, right) > width + separation / 2
    const onLeft = free ? LMVHelper.rnd(0, 1) === 0 : left > right
    const away = (width + separation / 2) / 2
    return {
      x: onLeft ? taken.left - away : taken.right + away,
      y: LMVHelper.rnd(Math.max(taken.top, area.top + height / 2), Math.min(taken.bottom, area.bottom - height / 2)),
    }
  }
  const [above, below] = [taken.top - area.top, area.bottom - taken.bottom]
  const free = Math.min(above, below) > height
  const onTop = free ? LMVHelper.rnd(0, 1) === 0 : above > below
  return {
    x: LMVHelper.rnd(
      Math.max(taken.left + separation / 2, area.left + width / 2),
      Math.min(taken.right + separation / 2, area.right - width / 2),
    ),
    y: onTop ? taken.top - height / 2 : taken.bottom + height / 2,
  }
}
