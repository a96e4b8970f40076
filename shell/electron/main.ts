import { join } from 'node:path'
import { app, BrowserWindow, globalShortcut, ipcMain, Menu, net, protocol, session, shell as system } from 'electron'
import { VersionConfig } from '../../client/core/version.ts'
import { Address, forward, packagedClient } from '../address.ts'
import { type Ask, UpdatedAssets } from '../assets.ts'
import { forgetSession } from '../forgetSession.ts'
import { expose } from '../mirror.ts'
import { openPasswords } from '../passwords.ts'
import { createShell } from '../window.ts'
import { giveUp, loadAgainAfterCrash } from './trouble.ts'
import { ElectronWindow } from './window.ts'

const HOME = 'app://.'
const isHome = (url: string) => url.startsWith(`${HOME}/`)

function stayHome(leaving: { url: string; isMainFrame: boolean; preventDefault(): void }) {
  if (leaving.isMainFrame && !isHome(leaving.url)) leaving.preventDefault()
}

/** While developing, a server has the client and the service; a packaged program has the client itself. */
const server = app.isPackaged ? undefined : process.env.LUMIVO_SERVER
const service = server ?? process.env.VITE_SERVICE!

/** Permissions of the page. The last three let it load reports from a service in the patient's own network. */
const allowed = ['fullscreen', 'local-network-access', 'local-network', 'loopback-network']

/** Uses the system's proxy and certificates, but not the cookies and answers that the page has kept. */
const ask: Ask = (url, init) => net.fetch(url, { ...init, credentials: 'omit', cache: 'no-store' })

const forget = () => forgetSession(app.getPath('sessionData'))

async function open() {
  // Menus bring shortcuts that reload or close the window during a session. A Mac needs some to copy and paste.
  Menu.setApplicationMenu(
    process.platform === 'darwin' ? Menu.buildFromTemplate([{ role: 'appMenu' }, { role: 'editMenu' }]) : null,
  )

  const assets = await UpdatedAssets.open(
    join(app.getPath('userData'), 'assets'),
    VersionConfig.current_assets_version,
    ask,
  )
  const address = new Address(assets)
  if (server) address.app.all('*', forward(server, ask))
  else address.app.route('/', packagedClient(join(__dirname, 'client'), service, ask))
  protocol.handle('app', request => address.app.fetch(request))
  session.defaultSession.setPermissionRequestHandler((_, permission, answer) => answer(allowed.includes(permission)))

  const passwords = await openPasswords()
  const window = new BrowserWindow({
    frame: false,
    fullscreen: true,
    backgroundColor: '#38BB54',
    webPreferences: { preload: join(__dirname, 'preload.cjs'), autoplayPolicy: 'no-user-gesture-required' },
  })
  const page = window.webContents
  loadAgainAfterCrash(page)
  page.on('will-navigate', stayHome)
  page.on('will-redirect', stayHome)
  page.setWindowOpenHandler(({ url }) => {
    if (/^https?:/.test(url)) system.openExternal(url)
    return { action: 'deny' }
  })
  // For staff who help a patient: the client blocks the usual keys for the developer tools.
  globalShortcut.register('ctrl+f12', () => page.toggleDevTools())
  window.on('closed', () => globalShortcut.unregister('ctrl+f12'))
  // Windows asks all programs before it shuts down, then kills this one: the last scores must be written by then.
  window.on('query-session-end', () => session.defaultSession.flushStorageData())
  window.on('session-end', forget)
  app.on('second-instance', () => {
    if (window.isMinimized()) window.restore()
    window.focus()
  })

  const { outline, answer } = expose(
    createShell(new ElectronWindow(window, HOME), { address, assets, passwords, service }),
  )
  ipcMain.on('outline', event => {
    event.returnValue = outline
  })
  ipcMain.handle('call', ({ senderFrame }, name: string, args: unknown[]) => {
    if (senderFrame !== page.mainFrame || !isHome(senderFrame.url)) throw new Error('Only the client has a shell')
    return answer(name, args)
  })
  await window.loadURL(`${HOME}/index.html`).catch(failure => {
    // The patient may have closed the window meanwhile; a crashed page is loaded again.
    if (!window.isDestroyed() && !page.isCrashed()) throw failure
  })
}

protocol.registerSchemesAsPrivileged([
  { scheme: 'app', privileges: { standard: true, secure: true, supportFetchAPI: true, stream: true } },
])
app.on('window-all-closed', () => app.quit())

async function start() {
  forget() // a program that is killed can't do this when it ends
  app.on('quit', forget)
  await app.whenReady()
  await open()
}

if (app.requestSingleInstanceLock()) start().catch(giveUp)
else app.quit()
