import { Navigate, Outlet } from 'react-router'
import { useStore } from '../core/store.ts'
import './frame.css'
import { SideMenu } from './SideMenu.tsx'
import { MyBar } from './TitleBar.tsx'
import { useHeartbeat } from './useHeartbeat.ts'

/** The frame around every page of a patient who is logged in. */
export default function IndexLayout() {
  const isLogin = useStore(state => state.isLogin)
  useHeartbeat()
  if (!isLogin) return <Navigate to="/login" replace />
  return (
    <div className="frame">
      <MyBar />
      <SideMenu />
      <main>
        <Outlet />
      </main>
    </div>
  )
}
