import { existsSync } from 'node:fs'
import { runInThisContext } from 'node:vm'
import type { Browser, Page } from '@playwright/test'
import { createServer } from 'vite'
import { type Options, PageWithoutBrowser } from './without-browser/page.ts'

/**
 * Serves the program for a tool: as it is now, even if somebody goes on editing it. It leaves alone the packages that
 * `npm start` has prepared.
 */
export async function serve() {
  const server = await createServer({
    cacheDir: '.cache/tools',
    server: { port: 0, hmr: false, watch: { ignored: ['**'] } },
    logLevel: 'error',
  })
  return server.listen()
}

/** Ends a command that names a game which doesn't exist: it would wait for the player in vain. */
export function demandGames(games: string[]) {
  const unknown = games.find(game => !existsSync(`player/games/${game.split('_')[0]}/${game}/info.ts`))
  if (!unknown) return
  console.error(`There is no game ${unknown}`)
  process.exit(1)
}

/** tsx makes functions call `__name`, which the page doesn't know. */
const names = 'globalThis.__name ??= f => f'

/** Opens a page. Without a `browser` it's a stand-in, whose screenshots show the layers alone. */
export async function openPage(browser: Browser | undefined, options: Options) {
  if (!browser) {
    runInThisContext(names)
    return new PageWithoutBrowser(options) as unknown as Page
  }
  const page = await browser.newPage(options)
  await page.addInitScript(names)
  return page
}
