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

/** The first request whose code couldn't be fetched. Pages share code, so from then on others may lack it, too. */
let firstFailed: Request | undefined

/** Fetches a page's code. Chrome 109 never asks again for code that once didn't come, until the window is reloaded. */
async function bring(page: Page, request: Request) {
  try {
    return await page()
  } catch (error) {
    firstFailed ??= request
    // The first request that fails reloads nothing: if code is missing for good, the reloads would never end. One
    // request can fail twice, for the frame around the page and for the page.
    const mayComeAnew = firstFailed !== request && (await isConnected())
    // Waits until the window has this page's address, then reopens it. Patients who have gone elsewhere stay there.
    if (mayComeAnew && !request.signal.aborted) setTimeout(reopen)
    throw error
  }
}

/** A loader fetches the page's code, since it tries again after a failure. The router's own `lazy` wouldn't. */
const opens = (page: Page, admit: () => unknown = () => null) => ({
  loader: async ({ request }: LoaderFunctionArgs) => (await admit()) ?? bring(page, request),
  Component: Opened,
})

/** Leads patients who haven't logged in to the login page. */
const guard = () => (useStore.getState().isLogin ? null : redirect('/login'))

/** Going to the login page logs the patient out. While the heartbeat runs, the service must agree first. */
async function leave() {
  const { isLogin, setUserInfo } = useStore.getState()
  if (isLogin && isBeating() && !(await logout())) return redirect(router.state.location.pathname)
  setUserInfo('')
  return null
}

// The desktop program begins with its start-up page. In a browser, patients who have to log in go straight to the login
// page, without loading another one first.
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
        // The frame around all pages has no path: a redirect from its path to a page would fetch it twice.
        ...opens(() => import('./layout/index.tsx'), guard),
        children: [
          {
            // Failures show in the page's place: the menu still leads to all others.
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

// Notes the open page at once, while the page before it may still be on the screen.
router.subscribe(({ location, navigation, errors }) => {
  const isOpen = navigation.state === 'idle' && !errors
  useRootView.setState({ page: isOpen ? location.pathname : undefined })
})
