import type { OrderRecord } from '../../core/records.ts'
import { useStore } from '../../core/store.ts'

/** The order that was pressed. It isn't kept in the browser's history, where the next patient could go back to it. */
let pressed: OrderRecord | undefined
useStore.subscribe(({ isLogin }) => {
  if (!isLogin) pressed = undefined
})

/** Keeps the order that was pressed in the list for the page with its details. `undefined` clears that. */
export function handOver(order?: OrderRecord) {
  pressed = order
}

export const handedOver = () => pressed
