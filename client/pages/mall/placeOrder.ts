import type { List } from '../../core/answers.ts'
import type { Goods, OrderRecord } from '../../core/records.ts'
import { ApiClient, Refusal } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'

/** The newest order, and how many there are. */
type Orders = List<OrderRecord>
export const lastOrder = { page: 1, count: 1 }

/** An order whose answer got lost, and the orders before it. */
let lost: { gid: Goods['gid']; before: Orders } | undefined
useStore.subscribe(({ isLogin }) => {
  if (!isLogin) lost = undefined
})

/** 0 if nothing has been ordered yet. */
const timeOfLast = ({ content: [order] }: Orders) => order?.addtime ?? 0

/** Whether the service took the order whose answer got lost: then its list has a new order. True only once. */
export function findLost(now: Orders) {
  if (!lost) return false
  // Some services don't count the orders: there only the time of the last one tells.
  const isThere = now.total > lost.before.total || timeOfLast(now) > timeOfLast(lost.before)
  if (isThere) lost = undefined
  return isThere
}

/** Orders something, unless the service has taken in the same order before and only the answer got lost. */
export async function placeOrder(order: { gid: Goods['gid']; [field: string]: unknown }) {
  const before = (await ApiClient.getOrderList(lastOrder)).data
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
