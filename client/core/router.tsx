import { createHashRouter, redirect } from 'react-router'
import { isBeating } from '../layout/heartbeat.ts'
import { logout } from '../layout/leave.ts'
import logo from '../pictures/logo.svg'
import { Failure } from './Failure.tsx'
import { type Page, pages } from './pages.ts'
import { shell } from './shell.ts'
import { useStore } from './store.ts'

const component = async (page: ReturnType<Page>) => ({ Component: (await page).default })

/** Nobody sees a page without having logged in. */
const guard = () => (useStore.getState().isLogin ? null : redirect('/login'))

/** Who goes to the login page gives up the login. The service is told, and can hold them back. */
async function leave() {
  const { isLogin, setUserInfo } = useStore.getState()
  if (isLogin && isBeating() && !(await logout())) return redirect(router.state.location.pathname)
  setUserInfo('')
  return null
}

// Whoever has to log in first goes straight there, instead of loading a page that only turns them away.
if (shell) history.replaceState(null, '', '#/update')
else if (!useStore.getState().isLogin) history.replaceState(null, '', '#/login')

/** The same picture as in index.html, until the first page is there. */
const StartUp = () => <img id="start-up" src={logo} alt="" />

export const router = createHashRouter([
  {
    HydrateFallback: StartUp,
    ErrorBoundary: Failure,
    children: [
      {
        path: '/',
        lazy: () => component(import('../layout/index.tsx')),
        children: [
          {
            // In the page's place: the menu still leads to all others.
            ErrorBoundary: Failure,
            children: [
              { index: true, element: null, loader: () => redirect('/index') },
              ...Object.entries(pages).map(([path, page]) => ({ path, loader: guard, lazy: () => component(page()) })),
            ],
          },
        ],
      },
      { path: '/login', loader: leave, lazy: () => component(import('../session/login/index.tsx')) },
      { path: '/update', lazy: () => component(import('../session/startup/index.tsx')) },
      { path: '*', loader: () => redirect('/index') },
    ],
  },
])
