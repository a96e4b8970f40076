import { setTimeout } from 'node:timers/promises'
import type { Report, Shell } from '../client/core/shell.ts'
import type { Address } from './address.ts'
import type { UpdatedAssets } from './assets.ts'
import { programUpdates, type Updater } from './programUpdates.ts'

/** The part of the desktop window that Chromium and Electron each do in their own way. */
export interface ShellWindow extends Pick<Shell, 'close' | 'minimise' | 'fullScreen' | 'relaunch' | 'printers'> {
  locale: string
  countryCode: string
  /** Opens the system's print dialog for the document at this path of the client's address. */
  printPaper(path: string): Promise<void>
  toPdf(path: string): Promise<Uint8Array>
  /** Asks for a place to save a PDF in, and gives a function that writes there. */
  choosePlace(): Promise<((pdf: Uint8Array) => Promise<void>) | undefined>
  updater: Updater
  /** The folder that the updater keeps its downloads in. */
  downloads: string
  report: Report
}

interface Surroundings {
  address: Address
  assets: UpdatedAssets
  passwords: Shell['passwords']
  /** The address of the service. */
  service: string
}

/** A PDF that isn't ready after half a minute has failed: the patient is told, and can try again. */
const inTime = <T>(paper: Promise<T>) =>
  Promise.race([
    paper,
    setTimeout(30_000, undefined, { ref: false }).then(() => Promise.reject(new Error('No PDF came'))),
  ])

/** Everything that the window's page can ask for. */
export function createShell(
  window: ShellWindow,
  { address, assets, passwords, service }: Surroundings,
): Omit<Shell, 'on'> {
  let save: Awaited<ReturnType<ShellWindow['choosePlace']>>
  return {
    platform: process.platform as Shell['platform'],
    locale: window.locale,
    countryCode: window.countryCode,
    assetsVersion: assets.version,
    service,
    close: () => window.close(),
    minimise: () => window.minimise(),
    fullScreen: () => window.fullScreen(),
    relaunch: () => window.relaunch(),
    passwords,
    printers: () => window.printers(),
    print: html => address.lend(html, path => window.printPaper(path)),
    async choosePdf() {
      save = await window.choosePlace()
      return !!save
    },
    async writePdf(html) {
      const write = save
      save = undefined
      if (!write) throw new Error('No place was chosen')
      await write(await address.lend(html, path => inTime(window.toPdf(path))))
    },
    ...programUpdates(window.updater, window.downloads, window.report),
    updateAssets({ url, ...offer }) {
      const report = (percent: number) => window.report('assetsProgress', percent)
      return assets.install({ ...offer, url: new URL(url, service).href }, report)
    },
  }
}
