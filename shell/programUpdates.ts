import { rm } from 'node:fs/promises'
import type { Report, Reports, Shell } from '../client/core/shell.ts'

/** What is needed of electron-updater. Its own checks of digests and signatures stay on. */
export interface Updater {
  autoDownload: boolean
  autoInstallOnAppQuit: boolean
  setFeedURL(feed: { provider: 'generic'; url: string }): void
  on(event: string, listener: (report: Reports['downloadProgress']) => void): unknown
  checkForUpdates(): Promise<unknown>
  downloadUpdate(): Promise<unknown>
  quitAndInstall(): void
}

const messages = {
  [-1]: '更新时发生意外，无法进行正常更新！',
  0: '正在检查更新……',
  1: '正在升级……',
  2: '当前没有可用的更新...',
}

/** A program that comes over plain HTTP could be swapped on its way. */
const isSafe = ({ protocol, hostname }: URL) => protocol === 'https:' || hostname === 'localhost'

/** `leftovers` is the folder that the updater keeps its downloads in. */
export function programUpdates(
  updater: Updater,
  leftovers: string,
  report: Report,
): Pick<Shell, 'initAutoUpdate' | 'checkUpdate' | 'updateNow' | 'deletePackage'> {
  const tell = (status: Reports['message']['status']) => report('message', { status, msg: messages[status] })
  updater.autoDownload = false
  updater.autoInstallOnAppQuit = false
  updater.on('error', () => tell(-1))
  updater.on('checking-for-update', () => tell(0))
  updater.on('update-available', () => {
    tell(1)
    updater.downloadUpdate().catch(() => {}) // the error event tells the page
  })
  updater.on('update-not-available', () => setTimeout(tell, 1000, 2))
  updater.on('download-progress', progress => report('downloadProgress', progress))
  updater.on('update-downloaded', () => report('downloaded', undefined))

  return {
    initAutoUpdate(feed) {
      if (!isSafe(new URL(feed))) throw new Error(`Programs are not fetched from ${feed}`)
      updater.setFeedURL({ provider: 'generic', url: feed })
    },
    checkUpdate() {
      updater.checkForUpdates().catch(() => {}) // the error event tells the page
    },
    updateNow: () => updater.quitAndInstall(),
    deletePackage: () => rm(leftovers, { recursive: true, force: true }),
  }
}
