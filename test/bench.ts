import { mkdirSync, writeFileSync } from 'node:fs'
import { stat } from 'node:fs/promises'
import { basename, dirname, join } from 'node:path'
import { pathToFileURL } from 'node:url'
import { type Browser, type CDPSession, chromium, type Frame, type Page } from '@playwright/test'
import { preview } from 'vite'
import { filesOf, modules } from '../art/workshop/catalogue.ts'
import { Studio } from '../art/workshop/studio.ts'
import type { Variant } from '../player/core/assets.ts'
import type { GameInfo } from '../player/core/game-info.ts'
import { findBrowser, run } from '../scripts/setup.mjs'
import { Player } from './player.ts'
import { prescription } from './prescriptions.ts'
import { type Mode, modes, patternIds, patternPicture, showPattern } from './show-pattern.ts'
import { demandGames, openPage, serve } from './tool.ts'

const isSize = (text: string) => /^\d+x\d+$/.test(text)
const [width, height] = (process.argv.find(isSize) ?? '1920x1080').split('x').map(Number)
const screen = { width, height }

const args = process.argv.slice(2).filter(text => !isSize(text))

const open = (browser: Browser, baseURL: string) => openPage(browser, { baseURL, viewport: screen, screen })

/**
 * Frames a second, and milliseconds of processor time that a frame takes on the page's main thread: unlike time by the
 * clock, these hardly depend on what else the machine does. Both are the medians of some seconds.
 */
async function pace(page: Page, frame: Frame, seconds = 5) {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  const each: { frames: number; work: number }[] = []
  for (let i = 0; i < seconds; i++) {
    const before = await busy(session)
    const frames = await frame.evaluate(countFrames)
    each.push({ frames, work: ((await busy(session)) - before) / frames })
  }
  const middle = (part: 'frames' | 'work') => round(each.map(one => one[part]).sort((a, b) => a - b)[seconds >> 1])
  return { 'frames a second': middle('frames'), 'ms of work a frame': middle('work') }
}

/** Runs in the page, for a second. */
const countFrames = () =>
  new Promise<number>(done => {
    let frames = 0
    const from = performance.now()
    const count = () => {
      frames++
      if (performance.now() - from < 1000) requestAnimationFrame(count)
      else done(frames)
    }
    requestAnimationFrame(count)
  })

const metric = async (session: CDPSession, name: string) =>
  (await session.send('Performance.getMetrics')).metrics.find(one => one.name === name)!.value

const busy = async (session: CDPSession) => (await metric(session, 'ThreadTime')) * 1000

const round = (value: number) => Math.round(value * 10) / 10

/** Records the canvas calls of a frame of the session, ends the session, and repeats these calls on every frame. */
function drawTheSameBare() {
  type Call = [context: object, name: string, ...values: unknown[]]
  const calls: Call[] = []
  const { prototype } = CanvasRenderingContext2D
  const original = Object.getOwnPropertyDescriptors(prototype)
  for (const [name, { value, set, get }] of Object.entries(original)) {
    if (typeof value === 'function') {
      Object.defineProperty(prototype, name, {
        configurable: true,
        value(this: object, ...values: unknown[]) {
          calls.push([this, name, ...values])
          return value.apply(this, values)
        },
      })
    } else if (set) {
      Object.defineProperty(prototype, name, {
        configurable: true,
        get,
        set(this: object, next: unknown) {
          calls.push([this, name, next])
          set.call(this, next)
        },
      })
    }
  }
  return new Promise<void>(done =>
    requestAnimationFrame(() =>
      requestAnimationFrame(() => {
        Object.defineProperties(prototype, original)
        const { LMV } = globalThis as unknown as { LMV: typeof import('../player/core/lmv.ts').LMV }
        LMV.training = false
        LMV.pattern?.loop.pause('bench')
        LMV.game?.pause('bench')
        const draw = () => {
          for (const [context, name, ...values] of calls) {
            const target = context as Record<string, unknown>
            if (typeof target[name] === 'function') target[name](...values)
            else target[name] = values[0]
          }
          requestAnimationFrame(draw)
        }
        draw()
        done()
      }),
    ),
  )
}

async function benchSession(browser: Browser, baseURL: string) {
  const games = prescription('jx_jxwxmd', 'jx_md', 'jx_jxwxsmd')

  // The first load fills the cache of drawn files.
  await (await Player.start(await open(browser, baseURL), games, { held: false })).page.close()
  const again = await Player.start(await open(browser, baseURL), games, { held: false })
  console.log(`"start" to "loaded", three games: ${(await again.until('loaded')).at - again.startedAt} ms`)
  await again.page.close()

  const page = await open(browser, baseURL)
  const player = await Player.start(page, { ...games, game_precision: 5 }, { held: false })
  await player.run(3000)
  const session = await pace(page, player.frame)
  await player.frame.evaluate(drawTheSameBare)
  console.table({ 'running session': session, 'the same, bare': await pace(page, player.frame) })
  await page.close()

  await benchMemory(await open(browser, baseURL), games)
}

async function benchMemory(page: Page, games: ReturnType<typeof prescription>) {
  const player = await Player.start(page, games, { held: false })
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable')
  const change = async (times: number) => {
    for (let i = 0; i < times; i++) {
      await player.press({ x: 20, y: 20 }, { button: 'right' })
      const next = await player.state(({ game_index }) => (game_index + 1) % 3)
      await player.frame.locator(`#game_index${next}`).click()
      await player.frame.locator('#start').click()
      await player.run(300)
    }
    for (let i = 0; i < 3; i++) await session.send('HeapProfiler.collectGarbage')
    return (await metric(session, 'JSHeapUsedSize')) / 2 ** 20
  }
  const first = await change(1)
  console.log(`Memory after 1 and after 30 changes of game: ${round(first)} and ${round(await change(29))} MB`)
  await page.close()
}

/** Each game at the highest level, where most is to be seen. */
async function benchGames(browser: Browser, baseURL: string, games: string[]) {
  const rows: Record<string, object> = {}
  for (const game of games) {
    const page = await open(browser, baseURL)
    const player = await Player.start(page, { ...prescription(game), game_precision: 5 }, { held: false })
    await player.run(3000)
    rows[game] = await pace(page, player.frame)
    await page.close()
  }
  console.table(rows)
}

/** Tells how large a game's files are, as large screens load them. */
async function benchFiles() {
  const variant: Variant = {
    game_lang: 'cn',
    game_ratio: 2,
    ratioRoot: '@2x',
    game_3d: 0,
    bad_eye: 0,
    touchDevice: false,
  }
  const studio = new Studio()
  const sizeOf = async (file: string) => (await stat((await studio.file(`pcAssets/${file}`))!)).size
  const games = await Promise.all(
    modules('player/games', '/info.ts').map(async path => {
      const { default: info }: { default: GameInfo } = await import(pathToFileURL(path).href)
      const files = new Set(filesOf(info.assets, variant).map(({ file }) => file))
      const sizes = await Promise.all([...files].map(sizeOf))
      return { game: basename(dirname(path)), megabytes: sizes.reduce((sum, size) => sum + size, 0) / 1e6 }
    }),
  )
  studio.close()
  games.sort((a, b) => a.megabytes - b.megabytes)
  const [median, heaviest] = [games[games.length >> 1], games.at(-1)!]
  console.log(
    `Files of a game: ${round(median.megabytes)} MB in the middle, ${round(heaviest.megabytes)} MB for ${heaviest.game}`,
  )
}

/** Measures all patterns, or those whose ids begin with `only`. A `folder` gets their pictures in every mode. */
async function benchPatterns(browser: Browser, baseURL: string, [folder, only = '']: string[]) {
  const page = await open(browser, baseURL)
  const ids = (await patternIds(page)).filter(id => id.startsWith(only))
  if (!ids.length) {
    console.error(`There is no pattern ${only}`)
    process.exit(1)
  }
  const rows: Record<string, object> = {}
  for (const id of ids) {
    for (const mode of ['fine', 'halves'] as const) {
      const from = Date.now()
      await showPattern(page, { id, ...modes[mode] })
      const begin = Date.now() - from
      rows[`${id} ${mode}`] = { 'ms to begin': begin, ...(await pace(page, page.mainFrame(), 1)) }
    }
  }
  console.table(rows)
  if (folder) await takePictures(await open(browser, baseURL), ids, folder)
}

async function takePictures(page: Page, ids: string[], folder: string) {
  mkdirSync(folder, { recursive: true })
  for (const id of ids) {
    for (const mode of Object.keys(modes) as Mode[]) {
      await showPattern(page, { id, ...modes[mode] })
      writeFileSync(join(folder, `${id}-${mode}.png`), await patternPicture(page))
    }
  }
}

const [command, ...rest] = args
if (command !== 'patterns') {
  demandGames(args)
  run('npx', ['vite', 'build', '--outDir', '.cache/bench', '--emptyOutDir'])
}
if (!command) await benchFiles()
const browser = await chromium.launch({ executablePath: findBrowser() })
if (command === 'patterns') {
  const server = await serve()
  await benchPatterns(browser, server.resolvedUrls!.local[0], rest)
  await server.close()
} else {
  const server = await preview({ build: { outDir: '.cache/bench' }, preview: { port: 0 } })
  const address = server.resolvedUrls!.local[0]
  if (command) await benchGames(browser, address, args)
  else await benchSession(browser, address)
  await server.close()
}
await browser.close()
process.exit()
