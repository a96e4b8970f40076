import { once } from 'node:events'
import { mkdir, readFile, writeFile } from 'node:fs/promises'
import type { AddressInfo } from 'node:net'
import { join } from 'node:path'
import { createAdaptorServer } from '@hono/node-server'
import type { Shell } from '../../client/core/shell.ts'
import { VersionConfig } from '../../client/core/version.ts'
import { Address, forward } from '../address.ts'
import { UpdatedAssets } from '../assets.ts'
import { afterCrash } from '../crash.ts'
import { forgetSession } from '../forgetSession.ts'
import type { Updater } from '../programUpdates.ts'
import { createShell } from '../window.ts'
import { type Browser, type Page, startBrowser } from './browser.ts'
import { Link } from './link.ts'
import { ChromiumWindow } from './window.ts'

/** The client's address. Settings and waiting scores belong to it, so it's the same whichever port answers. */
const HOME = 'http://lumivo.localhost'

/** Without these Chromium would keep passwords and typed texts itself, and offer to translate the page. */
const preferences: Record<string, object | boolean> = {
  autofill: { profile_enabled: false },
  credentials_enable_service: false,
  profile: { password_manager_enabled: false },
  translate: { enabled: false },
}

/** Adds `preferences` to those that the profile has already. */
async function setPreferences(profile: string) {
  await mkdir(join(profile, 'Default'), { recursive: true })
  const file = join(profile, 'Default/Preferences')
  const kept = await readFile(file, 'utf8')
    .then(JSON.parse)
    .catch(() => ({})) // the profile is new, or its file damaged: Chromium itself would replace it, too
  for (const [name, value] of Object.entries(preferences))
    kept[name] = typeof value === 'object' ? { ...kept[name], ...value } : value
  await writeFile(file, JSON.stringify(kept))
}

/** The signals of Ctrl+C, of the terminal's end and of the computer's. */
const endings = ['SIGINT', 'SIGHUP', 'SIGTERM'] as const

interface Options {
  /** The folder for all that outlasts the program. */
  data: string
  /** The server that has the client's pages and the service. */
  server: string
  passwords: Shell['passwords']
  updater: Updater
  flags?: string[]
}

/** The browser ended before there was a window. The message says why. */
export class NoWindow extends Error {}

/** Shows the client in a window of the machine's Chromium until the patient leaves. True if it's to open again. */
export async function openWindow({ data, server, passwords, updater, flags = [] }: Options) {
  const profile = join(data, 'profile')
  await setPreferences(profile)

  const assets = await UpdatedAssets.open(join(data, 'assets'), VersionConfig.current_assets_version)
  const address = new Address(assets)
  address.app.all('*', async c => {
    await isPrepared // the page can't do without its shell
    return forward(server)(c)
  })
  // Pages of other addresses, which a browser on this machine may have open, find nothing here.
  const isOwn = ({ url }: Request) => new URL(url).origin === HOME
  const door = createAdaptorServer({
    fetch: (request, env) => (isOwn(request) ? address.app.fetch(request, env) : new Response(null, { status: 403 })),
  })
  await once(door.listen(0, '127.0.0.1'), 'listening')
  const { port } = door.address() as AddressInfo
  const wayHome = `--host-resolver-rules=MAP ${new URL(HOME).host} 127.0.0.1:${port}`

  const forget = () => forgetSession(join(profile, 'Default'))
  forget() // a program that was killed couldn't do this at its end
  const browser = startBrowser(profile, [
    wayHome,
    `--app=${HOME}/`,
    '--autoplay-policy=no-user-gesture-required',
    ...flags,
  ])
  let window: ChromiumWindow | undefined
  async function prepare() {
    const page = await browser.firstPage()
    await keepAtHome(browser, page)
    const link = await Link.to(page, HOME)
    window = new ChromiumWindow(browser, page, link, [wayHome, ...flags], updater, join(data, 'downloads'))
    await link.connect(createShell(window, { address, assets, passwords, service: server }))
    await window.fullScreen()
    // A signal to end this process only closes the window, so that the process can tidy up before it ends.
    for (const signal of endings) process.on(signal, browser.close)
  }
  const isPrepared = prepare()
  const trouble = await Promise.race([browser.ended, isPrepared.then(() => browser.ended)])
  for (const signal of endings) process.off(signal, browser.close)
  door.close()
  forget()
  if (!window && trouble) throw new NoWindow(browser.complaints() || trouble)
  if (trouble) console.error(trouble)
  if (!window) console.warn('No new window was opened: there is one already.')
  return !!window?.isRelaunching
}

/** No other page can take the place of the client's, and the client can't be opened twice. */
async function keepAtHome(browser: Browser, page: Page) {
  const isHome = (url: string) => url.startsWith(`${HOME}/`)
  page.on('Fetch.requestPaused', ({ requestId, frameId, request }) => {
    const leaves = frameId === page.targetId && !isHome(request.url)
    if (leaves) page.post('Fetch.failRequest', { requestId, errorReason: 'Aborted' })
    else page.post('Fetch.continueRequest', { requestId })
  })
  await page.send('Fetch.enable', { patterns: [{ resourceType: 'Document' }] })

  // Keeps the page open: the client itself asks the patient, if a score would be lost.
  page.on('Page.javascriptDialogOpening', ({ type }) => {
    if (type === 'beforeunload') page.post('Page.handleJavaScriptDialog', { accept: false })
  })

  browser.on('Target.targetInfoChanged', ({ targetInfo: { type, targetId, url } }) => {
    if (type !== 'page' || targetId === page.targetId || !isHome(url)) return
    browser.post('Target.closeTarget', { targetId })
    page.post('Page.bringToFront')
  })
  browser.on('Target.targetDestroyed', ({ targetId }) => {
    if (targetId === page.targetId) browser.close()
  })

  const onCrash = afterCrash(
    () => page.post('Page.reload'),
    crash => {
      console.error(`${crash}. It had just been loaded again: the window closes.`)
      browser.close()
    },
  )
  browser.on('Target.targetCrashed', ({ targetId, status, errorCode }) => {
    if (targetId === page.targetId) onCrash(status, errorCode)
  })
}
