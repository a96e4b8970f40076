import { LMVHelper } from '../../../core/helper.ts'

/** The depths of the logs of a column, one after the other: never the same more than three times in a row. */
export function depthsOfColumn(count: number): () => number {
  let last = 0
  let times = 0
  return () => {
    let next = LMVHelper.rnd(0, count - 1)
    while (next === last && times === 3) next = LMVHelper.rnd(0, count - 1)
    times = next === last ? times + 1 : 1
    last = next
    return next
  }
}
