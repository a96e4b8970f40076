import { createHashRouter, type LoaderFunctionArgs, redirect, useLoaderData } from 'react-router'
import { Failure } from './core/Failure.tsx'
import { shell } from './core/shell.ts'
import { useStore } from './core/store.ts'
import { reopen, useRootView } from './core/view.ts'
import { isBeating } from './layout/heartbeat.ts'
import { logout } from './layout/leave.ts'
import { type Page, pages } from './pages.ts'
import logo from './pictures/logo.svg'

function Opened() {
  const { default: Page } = useLoaderData<Awaited<ReturnType<Page>>>()
  return <Page />
}

const isConnected = () =>
  fetch(location.href, { cache: 'no-store' }).then(
    ({ ok }) => ok,
    () => false,
  )

/** The first press for which code didn't come. Pages share some: from then on others may lack it, too. */
let firstFailed: Request | undefined

/** Chrome 109 never asks again for code that once didn't come, until the window is loaded anew. */
async function bring(page: Page, request: Request) {
  try {
    return await page()
  } catch (error) {
    firstFailed ??= request
    // Not for the first, which brings frame and page: what isn't there at all would load the window again and again.
    const mayComeAnew = firstFailed !== request && (await isConnected())
    // By then the address is that of this page. Whoever has gone elsewhere meanwhile stays there.
    if (mayComeAnew && !request.signal.aborted) setTimeout(reopen)
    throw error
  }
}

/** Fetched by a loader, which asks again after a failure. What is `lazy` the router would take for lost. */
const opens = (page: Page, admit: () => unknown = () => null) => ({
  loader: async ({ request }: LoaderFunctionArgs) => (await admit()) ?? bring(page, request),
  Component: Opened,
})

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
        // Without an address of its own: a redirect from there would bring it twice for one press.
        ...opens(() => import('./layout/index.tsx'), guard),
        children: [
          {
            // In the page's place: the menu still leads to all others.
            ErrorBoundary: Failure,
            children: Object.entries(pages).map(([path, page]) => ({ path, ...opens(page, guard) })),
          },
        ],
      },
      { path: '/login', ...opens(() => import('./session/login/index.tsx'), leave) },
      { path: '/update', ...opens(() => import('./session/startup/index.tsx')) },
      { path: '*', loader: () => redirect('/index') },
    ],
  },
])

// Known at once, while the page before may still be on the screen.
router.subscribe(({ location, navigation, errors }) => {
  const isOpen = navigation.state === 'idle' && !errors
  useRootView.setState({ page: isOpen ? location.pathname : undefined })
})
