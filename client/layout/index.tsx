import { Outlet } from 'react-router'

export default function IndexLayout() {
  return <Outlet />
}
