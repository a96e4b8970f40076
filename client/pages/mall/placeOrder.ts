import type { Goods } from '../../core/records.ts'
import { ApiClient, Refusal } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'

/** An order whose answer got lost, and how many there were before it. */
let lost: { gid: Goods['gid']; before: number } | undefined
useStore.subscribe(({ isLogin }) => {
  if (!isLogin) lost = undefined
})

/** Whether the order whose answer got lost stands after all: there are more now. It's found only once. */
export function findLost(orders: number) {
  if (!(lost && orders > lost.before)) return false
  lost = undefined
  return true
}

/** Asks for the newest order and how many there are. */
export const lastOrder = { page: 1, count: 1 }
/** Asks for all that a patient may have, since some services don't say how many there are. */
const allOrders = { page: 1, count: 100 }

/** Orders something, unless the service has taken in the same order before and only the answer got lost. */
export async function placeOrder(order: { gid: Goods['gid']; [field: string]: unknown }) {
  const before = (await ApiClient.getOrderList(allOrders)).data.total
  const isRepeated = lost?.gid === order.gid
  if (findLost(before) && isRepeated) return
  lost = undefined
  try {
    await ApiClient.addOrder(order)
  } catch (failure) {
    if (!(failure instanceof Refusal)) lost = { gid: order.gid, before }
    throw failure
  }
}
