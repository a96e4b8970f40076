// Films the games that have no film yet, or those named, into public/video and public/video-poster.
// Needs ffmpeg: npx tsx service/films.ts [game id ...]
import { execFileSync } from 'node:child_process'
import { existsSync, mkdirSync, mkdtempSync, rmSync, statSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { chromium, type Page } from '@playwright/test'
import { findBrowser } from '../scripts/setup.mjs'
import type { Play } from '../test/play.ts'
import { games } from '../test/play-game.ts'
import { Player } from '../test/player.ts'
import { prescription } from '../test/prescriptions.ts'
import { demandGames, openPage, serve } from '../test/tool.ts'
import { usual } from './patients.ts'

const FRAMES = 125
const FRAME_TIME = 80
/** Milliseconds for each step of the pointer. Keep them few: games are played as in tests, where moves take no time. */
const MOVE_TIME = 16
/** Frames at the beginning of a film in which nobody touches the game yet. */
const UNTOUCHED = 15
const screen = { width: 640, height: 480 }
/** In milliseconds. The film skips the beginning of a longer wait. */
const LONGEST_WAIT = 3000

class EndOfFilm extends Error {}

/** Draws a pointer, which a browser's screenshots lack. It shrinks while it presses. */
function showPointer() {
  const pointer = document.createElement('div')
  pointer.style.cssText = 'position:fixed;left:-99px;z-index:99999;pointer-events:none;transform-origin:0 0'
  pointer.innerHTML =
    '<svg width="34" height="44"><path d="M2 2v31l8-7 6 14 6-3-6-13h11Z" fill="#fff" stroke="#000" stroke-width="2.5"/></svg>'
  document.body.append(pointer)
  const follow = ({ clientX, clientY, buttons }: PointerEvent) => {
    Object.assign(pointer.style, { left: `${clientX}px`, top: `${clientY}px`, scale: buttons ? '0.75' : '1' })
  }
  for (const event of ['pointermove', 'pointerdown', 'pointerup'] as const) addEventListener(event, follow, true)
}

/** Takes pictures of a game while it's played as in its test. Returns how many of them show the first round. */
async function film(page: Page, id: string, folder: string) {
  const player = await Player.start(page, session(id))
  await player.frame.evaluate(showPointer)
  let taken = 0
  let ofFirstRound = 0
  const shoot = async (ms = FRAME_TIME) => {
    await page.clock.runFor(ms)
    await page.screenshot({ path: join(folder, `${taken}.jpg`), type: 'jpeg', quality: 85 })
    if (taken === ofFirstRound && !(await player.state(({ game_paused }) => game_paused))) ofFirstRound++
    if (++taken === FRAMES) throw new EndOfFilm()
  }

  const { mouse } = page
  const move = mouse.move.bind(mouse)
  let at = { x: 320, y: 240 }
  mouse.move = async (x, y) => {
    const from = at
    at = { x, y }
    for (const part of [0.35, 0.75, 1]) {
      await move(from.x + (x - from.x) * part, from.y + (y - from.y) * part)
      await shoot(MOVE_TIME)
    }
  }
  mouse.click = async (x, y) => {
    await mouse.move(x, y)
    await mouse.down()
    await shoot(MOVE_TIME)
    await mouse.up()
  }
  player.run = async ms => {
    await page.clock.runFor(Math.max(0, ms - LONGEST_WAIT))
    for (let left = Math.min(ms, LONGEST_WAIT); left > 0; left -= FRAME_TIME) await shoot(Math.min(left, FRAME_TIME))
  }

  const { default: play }: { default: Play } = await import(`../player/games/${id.split('_')[0]}/${id}/play.ts`)
  try {
    while (taken < UNTOUCHED) await shoot()
    await (play.show ?? ('win' in play ? play.win : play.practise))(player)
    while (true) await shoot()
  } catch (error) {
    if (!(error instanceof EndOfFilm)) throw error
  }
  return ofFirstRound
}

function cut(id: string, folder: string, ofFirstRound: number) {
  const ffmpeg = (...args: string[]) => execFileSync('ffmpeg', ['-y', '-loglevel', 'error', ...args])
  const frames = ['-framerate', String(1000 / FRAME_TIME), '-i', join(folder, '%d.jpg')]
  const form = ['-vf', 'scale=480:-2', '-c:v', 'libx264', '-preset', 'veryslow', '-crf', '32', '-pix_fmt', 'yuv420p']
  ffmpeg(...frames, ...form, '-movflags', '+faststart', `public/video/${id}.mp4`)
  // Things come and go in some games: the picture with the largest file shows most of them.
  const sizes = Array.from({ length: ofFirstRound }, (_, k) => statSync(join(folder, `${k}.jpg`)).size)
  const poster = join(folder, `${sizes.indexOf(Math.max(...sizes))}.jpg`)
  const fewColours = 'scale=400:-2,split[a][b];[a]palettegen=64[p];[b][p]paletteuse=dither=none'
  ffmpeg('-i', poster, '-vf', fewColours, `public/video-poster/${id}.png`)
}

const wanted = process.argv.slice(2)
demandGames(wanted)
for (const folder of ['video', 'video-poster']) mkdirSync(`public/${folder}`, { recursive: true })
const server = await serve()
const { examples } = await server.ssrLoadModule('/player/patterns/examples.ts')
const browser = await chromium.launch({ executablePath: findBrowser() })
const missing = games.filter(id => !existsSync(`public/video/${id}.mp4`))

/** The player's configuration for a film. Games of a family get the patterns in turn, so that they look different. */
function session(id: string) {
  const config = prescription(id)
  if (!config.pattern_filename0!.length) return config
  const family = games.filter(game => game.split('_')[0] === id.split('_')[0])
  const pattern = usual.patterns[family.indexOf(id) % usual.patterns.length]
  const thrice = (text: string) => [text, text, text]
  return { ...config, pattern_filename0: thrice(pattern), pattern_para0: thrice(JSON.stringify(examples[pattern])) }
}

for (const id of wanted.length ? wanted : missing) {
  const folder = mkdtempSync(join(tmpdir(), 'film-'))
  const page = await openPage(browser, { baseURL: server.resolvedUrls!.local[0], viewport: screen, screen })
  try {
    cut(id, folder, await film(page, id, folder))
    console.log(id)
  } catch (error) {
    console.error(id, error)
  }
  await page.close()
  rmSync(folder, { recursive: true })
}
await browser.close()
await server.close()
