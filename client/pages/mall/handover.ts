import type { OrderRecord } from '../../core/records.ts'
import { useStore } from '../../core/store.ts'

/** Kept here and not in the browser's history, which whoever logs in next could go back in. */
let pressed: OrderRecord | undefined
useStore.subscribe(({ isLogin }) => {
  if (!isLogin) pressed = undefined
})

/** Gives the page of a single order the one that the patient has pressed among the records, for as long as it's open. */
export function handOver(order?: OrderRecord) {
  pressed = order
}

export const handedOver = () => pressed
