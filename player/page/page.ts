import { reportCrash, startCrashReporter } from '../core/crash-reporter.ts'
import { games } from '../core/games.ts'
import { languageFromCode } from '../core/languages.ts'
import { LMV } from '../core/lmv.ts'
import { texts } from '../core/texts.ts'
import { stamped } from '../stage/addresses.ts'
import { insist } from './connection.ts'
import { all, element, show, write } from './elements.ts'

/** Whether each eye has a half of the page, not only of the games. */
const check3d = () => !LMV.touchDevice && LMV.game!.halves

/** There's no configuration yet: the language stands in the page's address. */
export function showLoadingText(text: 'loading' | 'outdated') {
  const lang = languageFromCode(new URLSearchParams(location.search).get('lang'))
  write('.loading-text', texts[lang][text])
}

/** Loads the page's own pictures, which lie with those of the games, and tries again if one fails. */
export function showPictures() {
  const pictures = all<HTMLImageElement>('img[data-file]').map(async picture => {
    const address = stamped(`${LMV.assetsRoot}/img/${picture.dataset.file}`)
    await insist(() => load(address))
    picture.src = address
  })
  return Promise.all(pictures.map(shown => shown.catch(reportCrash)))
}

const load = (address: string) =>
  new Promise((done, fail) => {
    const image = new Image()
    image.onload = done
    image.onerror = () => fail(new Error(`There is no picture ${address}`))
    image.src = address
  })

export function init3d() {
  if (!check3d()) return
  document.body.classList.add('halves')
  for (const copy of all('.twin')) {
    const first = copy.previousElementSibling as HTMLElement
    for (const button of copy.querySelectorAll<HTMLElement>('.confirm')) hoverTogether(button, first)
  }
}

/** A button and its twin look alike, whichever the pointer is on. */
function hoverTogether(button: HTMLElement, half: HTMLElement) {
  const partner = half.querySelector<HTMLElement>(`#${button.id.replace(/2$/, '')}`)
  if (!partner) return
  for (const [type, on] of [
    ['pointerenter', true],
    ['pointerleave', false],
  ] as const) {
    for (const one of [button, partner]) {
      one.addEventListener(type, () => {
        button.classList.toggle('hover', on)
        partner.classList.toggle('hover', on)
      })
    }
  }
}

export function initLang() {
  const text = LMV.lang[LMV.game_lang]
  const [first, second] = LMV.type.pattern === 'split' ? [text.show, text.hide] : [text.converge, text.split]
  write('.mask-btn', text.fullscreen)
  write('.select-nav-item', text.change_item)
  write('.select-nav-help', text.game_help)
  write('#fc, #fc2', first)
  write('#fk, #fk2', second)
  write('#start, #start2, #second, #second2, #over, #over2', text.submit)
  write('.tip', text.tip)
  write('.train-cover', LMV.type.binocular ? text.second_half : text.rest)
  // The picture shows a covered eye, and while both eyes train none is covered.
  for (const picture of all('#train-guide img')) picture.hidden = !!LMV.type.binocular
  write('.train-end', text.over)
  write('.reward', text.reward)
  if (!LMV.touchDevice) return
  const change = new Image()
  change.dataset.file = `change-item_${LMV.game_lang}.png`
  element('game-change').replaceChildren(change)
  show('game-change')
}

export function initGameBg(index: number) {
  const { info } = games[LMV.game_filename[LMV.train_index][index]]
  const ground = info.ground?.(LMV) ?? LMV.type.ground ?? '#000000'
  document.body.style.backgroundColor = ground
  const panel = info.panel ?? (LMV.type.green ? 'green' : 'dark')
  element('grade-down').classList.toggle('dark', panel === 'dark')
  element('time').classList.toggle('dark', info.clock === 'black' || ground === '#ffffff')
}

/** Starts the crash reports, and tells them which game and which pattern are running. */
export function initDebug() {
  const { train_index, game_index, pattern_index } = LMV
  startCrashReporter({
    lumivoVersion: LMV.version,
    trainIndex: train_index,
    game: LMV.game_filename[train_index][game_index],
    gameIndex: game_index,
    pattern: LMV.pattern_filename[train_index][pattern_index],
    patternIndex: pattern_index,
    game3d: LMV.game_3d,
  })
}

const clocks = { status: all('.status'), remaining: all('.remaining') }

/** Called on every frame: only what is new changes the page. */
function writeClock(part: keyof typeof clocks, text: string) {
  for (const one of clocks[part]) if (one.textContent !== text) one.textContent = text
}

export function showCountdown(remaining: string) {
  const text = LMV.lang[LMV.game_lang]
  const gap = '\u00a0'.repeat(6)
  const status = `${text.precision} ${LMV.game_precision}${gap}${text.score} ${LMV.game_score}`
  if (LMV.touchDevice) return writeClock('status', `${status}${gap}${text.time} ${remaining}`)
  writeClock('status', status)
  writeClock('remaining', remaining)
}

/** Counts the frames of each second for the line along the bottom edge. */
export function showFPS() {
  let frames = 0
  let since = performance.now()
  const count = (now: number) => {
    frames++
    if (now - since >= 1000) {
      element('debug').textContent = `FPS: ${frames}`
      since = now
      frames = 0
    }
    requestAnimationFrame(count)
  }
  requestAnimationFrame(count)
}

/** This page and those around it: one of them may fill the screen. Pages of another origin can't be asked. */
export const pages = (page: Window = window): Window[] => (page.frameElement ? [page, ...pages(page.parent)] : [page])

/** Whether the page fills the screen. Its height alone can't tell: enlarged pages have fewer pixels than the screen. */
export const checkFull = () => pages().some(page => page.document.fullscreenElement) || LMV.sH <= innerHeight

function blockKey(event: KeyboardEvent) {
  const { code, altKey, ctrlKey, shiftKey } = event
  const blocked =
    code === 'F5' ||
    code === 'F12' ||
    code === 'Space' ||
    // In a running game Tab leads nowhere, and the game would lose the keys.
    (code === 'Tab' && !LMV.game?.paused) ||
    (altKey && code === 'ArrowLeft') ||
    (code === 'F11' && !checkFull()) ||
    (ctrlKey && code === 'KeyR') ||
    (ctrlKey && shiftKey && code === 'KeyI')
  if (blocked) event.preventDefault()
}

const blocking = new AbortController()

/** Keeps a patient from leaving or reloading the page by accident. */
export function initInput() {
  addEventListener('keydown', blockKey, { signal: blocking.signal })
  // A long touch opens the browser's menu, too.
  addEventListener('contextmenu', event => event.preventDefault(), { signal: blocking.signal })
  if (!LMV.touchDevice) return
  addEventListener('blur', () => LMV.game?.sounds.suspend())
  addEventListener('focus', () => setTimeout(() => LMV.game?.sounds.resume(), 500))
}

export const releaseKeys = () => blocking.abort()
