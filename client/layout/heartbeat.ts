import { ApiClient } from '../core/serviceClient.ts'
import { useStore } from '../core/store.ts'

let timer: ReturnType<typeof setInterval> | undefined

/** Tells the service again and again that the patient is still there, if it wants to know. */
export function startHeartbeat() {
  const seconds = useStore.getState().userInfo.hearttime
  if (!Number.isInteger(seconds) || seconds <= 0) return
  timer = setInterval(() => ApiClient.heartTime().catch(() => {}), seconds * 1000)
  return () => {
    clearInterval(timer)
    timer = undefined
  }
}

export const isBeating = () => timer !== undefined
