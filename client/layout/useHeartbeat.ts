import { useEffect } from 'react'
import { useBlocker } from 'react-router'
import { ApiClient } from '../core/serviceClient.ts'
import { useStore } from '../core/store.ts'
import { logout } from './leave.ts'

/** Seconds between two beats; 0 when the service wants none. */
function period() {
  const { isLogin, userInfo } = useStore.getState()
  const seconds = Number(userInfo.hearttime)
  return isLogin && Number.isInteger(seconds) && seconds > 0 ? seconds : 0
}

/** Tells the service that the patient is still there, and that they leave when they go back to the login page. */
export function useHeartbeat() {
  useEffect(() => {
    const seconds = period()
    if (!seconds) return
    const beat = () => ApiClient.heartTime().catch(() => {})
    const timer = setInterval(beat, seconds * 1000)
    return () => clearInterval(timer)
  }, [])

  const blocker = useBlocker(({ nextLocation }) => nextLocation.pathname === '/login' && period() > 0)
  useEffect(() => {
    if (blocker.state === 'blocked') logout().then(left => left || blocker.reset())
  }, [blocker])
}
