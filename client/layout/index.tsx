import { useEffect } from 'react'
import { Navigate, Outlet, useLocation } from 'react-router'
import { useStore } from '../core/store.ts'
import { useIsBehind } from '../core/view.ts'
import './frame.css'
import { startHeartbeat } from './heartbeat.ts'
import { SideMenu } from './SideMenu.tsx'
import { MyBar } from './TitleBar.tsx'

/** With the focus on the page, the keys scroll it and Tab leads into it. */
const takeFocus = (main: HTMLElement | null) => main?.focus()

/** The frame around every page of a patient who is logged in. */
export default function IndexLayout() {
  const isLogin = useStore(state => state.isLogin)
  const { pathname } = useLocation()
  const isBehind = useIsBehind()
  useEffect(startHeartbeat, [])
  if (!isLogin) return <Navigate to="/login" replace />
  return (
    <div className="frame">
      <MyBar />
      <SideMenu />
      {/* A new element for each page, so that the page opens at its top. */}
      <main key={pathname} tabIndex={-1} inert={isBehind} ref={takeFocus}>
        <Outlet />
      </main>
    </div>
  )
}
