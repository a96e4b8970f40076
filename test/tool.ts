import type { Browser, BrowserContextOptions } from '@playwright/test'
import { createServer } from 'vite'

/** The program on a server of a tool's own. It stays as it is while somebody goes on writing. */
export async function serve() {
  const server = await createServer({ server: { port: 0, hmr: false, watch: null }, logLevel: 'error' })
  return server.listen()
}

export async function openPage(browser: Browser, options: BrowserContextOptions) {
  const page = await browser.newPage(options)
  // What tsx adds to functions isn't known in the page.
  await page.addInitScript('globalThis.__name ??= f => f')
  return page
}
