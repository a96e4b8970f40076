import { LMVHelper } from '../../core/helper.ts'

/** Gives each round its kind: all in random order, then all in a new one, which never begins with the latest kind. */
export function inTurn(kinds: number) {
  let order = LMVHelper.shuffle(Array.from({ length: kinds }, (_, kind) => kind))
  let next = 0
  return () => {
    if (next === kinds) {
      const last = order[kinds - 1]
      order = LMVHelper.shuffle(order.slice(0, -1))
      order.splice(LMVHelper.rnd(2, kinds - 2), 0, last)
      next = 0
    }
    return order[next++]
  }
}
