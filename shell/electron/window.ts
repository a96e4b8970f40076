import { writeFile } from 'node:fs/promises'
import { join } from 'node:path'
import { app, BrowserWindow, dialog, type WebContents } from 'electron'
import { autoUpdater } from 'electron-updater'
import { getAppCacheDir } from 'electron-updater/out/AppAdapter.js'
import type { Report } from '../../client/core/shell.ts'
import type { ShellWindow } from '../window.ts'

export class ElectronWindow implements ShellWindow {
  readonly locale = app.getLocale()
  readonly countryCode = app.getLocaleCountryCode()
  readonly updater = autoUpdater
  readonly downloads = join(getAppCacheDir(), 'lumivo-updater/pending')

  constructor(
    private readonly window: BrowserWindow,
    private readonly home: string,
  ) {}

  close() {
    this.window.destroy()
  }

  minimise() {
    if (process.platform === 'darwin' && this.window.isFullScreen()) this.window.setFullScreen(false)
    else this.window.minimize()
  }

  fullScreen() {
    this.window.setFullScreen(true)
  }

  relaunch() {
    app.relaunch({ args: [...process.argv.slice(1), '--relaunch'] })
    app.quit()
  }

  async printers() {
    const printers = await this.window.webContents.getPrintersAsync()
    return printers.map(({ name }) => name)
  }

  printPaper(path: string) {
    const print = (paper: WebContents) =>
      new Promise<void>(resolve =>
        paper.print({ margins: { marginType: 'none' } }, (isPrinted, reason) => {
          if (!isPrinted) console.error(reason)
          resolve()
        }),
      )
    return this.withPaper(path, print)
  }

  toPdf(path: string) {
    return this.withPaper(path, paper => paper.printToPDF({ preferCSSPageSize: true }))
  }

  private async withPaper<T>(path: string, use: (paper: WebContents) => Promise<T>) {
    const view = new BrowserWindow({ show: false, webPreferences: { javascript: false } })
    try {
      await view.loadURL(this.home + path)
      return await use(view.webContents)
    } finally {
      view.destroy()
    }
  }

  async choosePlace() {
    const { filePath } = await dialog.showSaveDialog(this.window, {
      title: '文件另存为',
      defaultPath: 'lumivo',
      filters: [{ name: 'pdf', extensions: ['pdf'] }],
    })
    if (filePath) return (pdf: Uint8Array) => writeFile(filePath, pdf)
  }

  report: Report = (name, report) => this.window.webContents.send('report', name, report)
}
