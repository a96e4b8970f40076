import { EventEmitter } from 'node:events'
import { mkdtemp, readdir, readFile, rm, stat } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { type Browser, test as base, expect as baseExpect, chromium, type Page } from '@playwright/test'
import type { Shell } from '../../client/core/shell.ts'
import type { Updater } from '../programUpdates.ts'
import { openWindow } from './open.ts'

/** The first window of `npm start` takes long: a server starts for it, and prepares what the page loads. */
export const expect = baseExpect.configure({ timeout: 300_000 })

/** Writes down what it's asked to do. Tests emit its events. */
export class TestUpdater extends EventEmitter implements Updater {
  autoDownload = true
  autoInstallOnAppQuit = true
  readonly done: string[] = []
  setFeedURL({ url }: { url: string }) {
    this.done.push(`feed ${url}`)
  }
  async checkForUpdates() {
    this.done.push('check')
  }
  async downloadUpdate() {
    this.done.push('download')
  }
  quitAndInstall() {
    this.done.push('install')
  }
}

/** Stands in for the protected storage of a computer. */
function memoryPasswords(): Shell['passwords'] {
  const kept = new Map<string, string>()
  return {
    get: async username => kept.get(username),
    set: async (username, password) => void kept.set(username, password),
    delete: async username => void kept.delete(username),
  }
}

/** The files below a folder that have a text in them. Chromium writes some with one byte a letter, some with two. */
export async function filesWith(text: string, folder: string) {
  const files = (await readdir(folder, { recursive: true, withFileTypes: true })).filter(file => file.isFile())
  const paths = files.map(file => join(file.parentPath, file.name))
  const contents = await Promise.all(paths.map(path => readFile(path)))
  const forms = [Buffer.from(text, 'latin1'), Buffer.from(text, 'utf16le')]
  return paths.filter((_, k) => forms.some(form => contents[k].includes(form)))
}

/** Sizes of the files in which Chromium keeps typed texts. Some are encrypted, so a search for a text finds nothing. */
export async function sizesOfTyped(data: string) {
  const profile = join(data, 'profile/Default')
  const files = (await readdir(profile, { recursive: true })).filter(file => /^Sessions.*[\\/]/.test(file))
  return Promise.all(files.map(async file => (await stat(join(profile, file))).size))
}

/** Looks into the window of a browser that has a debugging port. */
export async function lookInto(profile: string) {
  // Chromium creates the file a moment before it writes into it.
  const findPort = async () => /^(\d+)\n/.exec(await readFile(join(profile, 'DevToolsActivePort'), 'utf8'))![1]
  await expect(findPort).toPass()
  // Playwright's defaults would undo the flag for less motion.
  const browser = await chromium.connectOverCDP(`http://127.0.0.1:${await findPort()}`, { noDefaults: true })
  return browser.contexts()[0].pages()[0]
}

interface Desktop {
  /** The folder of all that the program keeps. */
  data: string
  updater: TestUpdater
  /** Opens the window headless. `left` resolves when it has closed: true if it's to be opened again. */
  open(...flags: string[]): Promise<{ page: Page; left: Promise<boolean> }>
}

/** For tests of the desktop program. All windows that a test opens share one person's data. */
export const test = base.extend<{ desktop: Desktop }>({
  desktop: async ({ baseURL }, use) => {
    const data = await mkdtemp(join(tmpdir(), 'desktop-'))
    const profile = join(data, 'profile')
    const updater = new TestUpdater()
    const passwords = memoryPasswords()
    const flags = [
      '--headless',
      // Some systems have a sandbox only for browsers that they know.
      '--no-sandbox',
      '--remote-debugging-port=0',
      '--screen-info={1280x720}',
      '--force-prefers-reduced-motion',
      '--mute-audio',
    ]
    const windows: { browser: Browser; left: Promise<boolean> }[] = []

    await use({
      data,
      updater,
      async open(...more) {
        await rm(join(profile, 'DevToolsActivePort'), { force: true })
        const left = openWindow({ data, server: baseURL!, passwords, updater, flags: [...flags, ...more] })
        const page = await lookInto(profile)
        windows.push({ browser: page.context().browser()!, left })
        await page.waitForURL('http://lumivo.localhost/**')
        return { page, left }
      },
    })

    for (const { browser, left } of windows) {
      if (browser.isConnected()) await (await browser.newBrowserCDPSession()).send('Browser.close')
      await left
    }
    await rm(data, { recursive: true, maxRetries: 5 })
  },
})
