import { runInThisContext } from 'node:vm'
import type { Browser, Page } from '@playwright/test'
import { createServer } from 'vite'
import { type Options, PageWithoutBrowser } from './without-browser/page.ts'

/**
 * The program on a server of a tool's own. It stays as it is while somebody goes on writing, and leaves the packages that
 * `npm start` has prepared alone.
 */
export async function serve() {
  const server = await createServer({
    cacheDir: '.cache/tools',
    server: { port: 0, hmr: false, watch: { ignored: ['**'] } },
    logLevel: 'error',
  })
  return server.listen()
}

/** What tsx adds to functions isn't known in the page. */
const names = 'globalThis.__name ??= f => f'

/** Without a browser the page shows the layers alone. */
export async function openPage(browser: Browser | undefined, options: Options) {
  if (!browser) {
    runInThisContext(names)
    return new PageWithoutBrowser(options) as unknown as Page
  }
  const page = await browser.newPage(options)
  await page.addInitScript(names)
  return page
}
