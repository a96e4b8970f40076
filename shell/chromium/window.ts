import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { printInFrame } from '../../client/core/printInFrame.ts'
import type { Updater } from '../programUpdates.ts'
import type { ShellWindow } from '../window.ts'
import { type Browser, type Page, startBrowser } from './browser.ts'
import type { Link } from './link.ts'
import { printers } from './printers.ts'

const { locale } = Intl.DateTimeFormat().resolvedOptions()

export class ChromiumWindow implements ShellWindow {
  readonly locale = locale
  readonly countryCode = new Intl.Locale(locale).maximize().region!
  readonly printers = printers
  isRelaunching = false

  constructor(
    private readonly browser: Browser,
    private readonly page: Page,
    private readonly link: Link,
    /** Flags for the second browser, which makes PDFs. With them it finds the client's address, too. */
    private readonly flags: string[],
    readonly updater: Updater,
    readonly downloads: string,
  ) {}

  get report() {
    return this.link.report
  }

  close() {
    this.browser.close()
  }

  relaunch() {
    this.isRelaunching = true
    this.close()
  }

  async minimise() {
    const { bounds } = await this.place()
    if (process.platform === 'darwin' && bounds.windowState === 'fullscreen') return this.setState('normal')
    await this.setState('minimized')
    // Minimising ends the full screen, which the training needs: it returns once the window is seen again.
    this.link.run(untilSeen).then(
      () => this.fullScreen(),
      () => {}, // the window was closed meanwhile
    )
  }

  fullScreen() {
    return this.setState('fullscreen')
  }

  private place() {
    return this.browser.send('Browser.getWindowForTarget', { targetId: this.page.targetId })
  }

  private async setState(windowState: 'normal' | 'minimized' | 'fullscreen') {
    const { windowId, bounds } = await this.place()
    if (bounds.windowState === windowState) return
    // Chromium changes from `minimized` to `fullscreen`, or back, only by way of `normal`.
    const steps = new Set(['normal', windowState] as const)
    for (const state of steps)
      if (state !== bounds.windowState)
        await this.browser.send('Browser.setWindowBounds', { windowId, bounds: { windowState: state } })
  }

  async printPaper(path: string) {
    await this.link.run(printInFrame, path)
  }

  /** Opens the page in a second browser, without a window: only such a browser makes PDFs by itself. */
  async toPdf(path: string) {
    const profile = await mkdtemp(join(tmpdir(), 'lumivo-'))
    const press = startBrowser(profile, ['--headless', ...this.flags])
    try {
      const page = await press.firstPage()
      await page.send('Page.enable')
      const isLoaded = new Promise<void>(resolve => page.on('Page.loadEventFired', () => resolve()))
      await page.send('Page.navigate', { url: this.link.home + path })
      await isLoaded
      const { data } = await page.send('Page.printToPDF', { preferCSSPageSize: true })
      return Buffer.from(data, 'base64')
    } finally {
      press.close()
      await press.ended
      await rm(profile, { recursive: true, maxRetries: 5 }) // its last processes may still write
    }
  }

  async choosePlace() {
    const { objectId } = await this.link.run(askForPlace)
    if (!objectId) return
    return async (pdf: Uint8Array) => {
      await this.link.runOn(objectId, writeHere, Buffer.from(pdf).toString('base64'))
    }
  }
}

// The functions below run in the page.

const untilSeen = () =>
  new Promise<void>(resolve => {
    document.addEventListener('visibilitychange', () => document.visibilityState === 'visible' && resolve())
  })

async function askForPlace() {
  const picker = window as unknown as { showSaveFilePicker(options: object): Promise<FileSystemFileHandle> }
  const types = [{ description: 'pdf', accept: { 'application/pdf': ['.pdf'] } }]
  try {
    return await picker.showSaveFilePicker({ suggestedName: 'lumivo.pdf', types })
  } catch (error) {
    if ((error as Error).name !== 'AbortError') throw error
  }
}

async function writeHere(this: FileSystemFileHandle, base64: string) {
  const file = await this.createWritable()
  await file.write(Uint8Array.from(atob(base64), letter => letter.charCodeAt(0)))
  await file.close()
}
