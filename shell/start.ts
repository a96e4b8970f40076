import { spawn } from 'node:child_process'
import { EventEmitter } from 'node:events'
import { existsSync } from 'node:fs'
import { join } from 'node:path'
import { createServer } from 'vite'
import { NoWindow, openWindow } from './chromium/open.ts'
import { buildProgram } from './electron/build.ts'
import { openPasswords } from './passwords.ts'
import type { Updater } from './programUpdates.ts'

/** A program that runs from its sources has nothing to install. */
class NoUpdater extends EventEmitter implements Updater {
  autoDownload = false
  autoInstallOnAppQuit = false
  setFeedURL() {}
  async checkForUpdates() {
    this.emit('update-not-available')
  }
  async downloadUpdate() {}
  quitAndInstall() {}
}

/** Electron's package comes without its program; `npx install-electron` fetches that. */
const hasElectron = existsSync('node_modules/electron/path.txt')

async function openElectron(server: string) {
  const { default: electron } = await import('electron')
  await buildProgram('.cache/program')
  const env = { ...process.env, LUMIVO_SERVER: server }
  spawn(String(electron), ['.cache/program/main.cjs'], { env, stdio: 'inherit' })
}

async function openChromium(server: string) {
  const data = join(process.env.LUMIVO_DATA ?? '.data', 'window')
  const passwords = await openPasswords()
  // Vite's listener would end this process before the window has closed in good order.
  for (const listener of process.listeners('SIGTERM')) process.off('SIGTERM', listener)
  try {
    while (await openWindow({ data, server, passwords, updater: new NoUpdater() }));
  } catch (error) {
    if (!(error instanceof NoWindow)) throw error
    console.error(`No window could be opened:\n\n${error.message}\n\nOpen ${server} in a browser of your choice.`)
    return
  }
  process.exit()
}

// `npm start -- --host` lets other devices open the client, too.
const vite = await createServer({ server: { host: process.argv.includes('--host') || undefined } })
await vite.listen()
vite.printUrls()
await (hasElectron ? openElectron : openChromium)(vite.resolvedUrls!.local[0])
