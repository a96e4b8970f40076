import { LMVHelper } from '../../../core/helper.ts'

/** Kinds of strips, numbered like their pictures. Cars drive on lanes; beyond a road's last lane lies a verge. */
export const VERGE = 0
export const LAST_LANE = 1
export const LANE = 2

/** Strips from the start up: verges with one to three lanes between them. The goal is a verge; more strips follow. */
export function layCourse(goal: number) {
  const course: number[] = []
  while (course.length < goal + 7) {
    if (course.at(-1) !== VERGE) course.push(VERGE)
    const room = goal - course.length
    // The last road before the goal gets all strips that are left.
    const lanes = room === 1 || room === 2 ? room : LMVHelper.rnd(1, room < 0 ? 3 : Math.min(3, room - 2))
    for (let lane = 1; lane < lanes; lane++) course.push(LANE)
    course.push(LAST_LANE)
  }
  return course
}
