import { element, hide, show } from '../page/elements.ts'
import { checkFull } from '../page/page.ts'
import { type Configuration, initConfig } from './config.ts'
import { reportCrash } from './crash-reporter.ts'
import { LMV, type ReportRecord } from './lmv.ts'
import { pauseLayers, resumeLayers } from './session.ts'

export type HostMessage =
  | { action: 'loaded'; content: 'ok' }
  | { action: 'uploadScore'; content: { score: number; precision: number } }
  | { action: 'finish'; content: { score: number; precision: number; report_data?: ReportRecord[] } }
  | { action: 'fullscreen' | 'needToFullscreen'; content: Record<string, never> }

/** The staff's test platform, when it's the page around this one. */
export interface GameTester extends Configuration {
  test_mode: number
  test_source: number
  game_orientation: number
  report_data?: ReportRecord[]
  closePlayer(score: number, precision: number): void
}

interface PhoneBridges {
  webkit?: { messageHandlers?: { LMVPlayer?: { postMessage(message: HostMessage): void } } }
  LMVPlayer?: { postMessage(message: string): void }
}

/** A page of another origin can't be the test platform, and doesn't let us look. */
export function tester(): GameTester | undefined {
  if (parent === window) return
  try {
    return (parent as unknown as { GameTester?: GameTester }).GameTester
  } catch {
    return
  }
}

/** Tells the host; one that isn't there or can't listen misses it. */
export function postMessage(message: HostMessage) {
  const phone = window as PhoneBridges
  try {
    if (LMV.source === 1) phone.webkit?.messageHandlers?.LMVPlayer?.postMessage(message)
    else if (LMV.source === 2) phone.LMVPlayer?.postMessage(JSON.stringify(message))
    else if (LMV.source >= 4 || tester()?.test_source === 5) parent.postMessage(message, location.origin)
  } catch (error) {
    console.warn('The host did not take a message:', error)
  }
}

/** Pattern parameters come as texts, three for each half. */
export function LMVPlayerInit(config: Configuration) {
  for (const key of ['pattern_para0', 'pattern_para1'] as const) {
    const parameters = config[key]
    if (parameters?.length === 3) config[key] = parameters.map(text => JSON.parse(text as string))
  }
  return initConfig(config)
}

export function LMVSetOrientation(value: number | string) {
  LMV.game_orientation = Number.parseInt(String(value), 10)
}

const FULL_SCREEN = 'full screen'

function pauseUntilFullScreen({ button }: { button: boolean }) {
  pauseLayers(FULL_SCREEN)
  element('mask-box').classList.toggle('no-button', !button)
  show('mask-box')
}

function resumeFromFullScreen() {
  hide('mask-box')
  resumeLayers(FULL_SCREEN)
  // The host's own button has taken the keys away.
  focus()
}

/** The patient left full screen: the player waits until it's restored. */
function guardFullScreen() {
  if (!LMV.game || checkFull()) return
  if (LMV.source === 5) {
    pauseUntilFullScreen({ button: false })
    postMessage({ action: 'fullscreen', content: {} })
  } else if (tester()?.test_source === 5) {
    pauseUntilFullScreen({ button: false })
    postMessage({ action: 'needToFullscreen', content: {} })
  } else if (LMV.source !== 4) {
    pauseUntilFullScreen({ button: true })
  }
}

const fullScreen = () => document.documentElement.requestFullscreen().catch(reportCrash)

export function fullScreenClick() {
  resumeFromFullScreen()
  if (LMV.source !== 5) fullScreen()
}

export function exitFull() {
  if (tester()?.test_mode === 1) return
  const page = parent.document
  if (page.fullscreenElement) page.exitFullscreen().catch(reportCrash)
}

export function listenToHost() {
  addEventListener('resize', guardFullScreen)
  addEventListener('message', event => {
    if (event.source !== parent || event.origin !== location.origin) return
    if (event.data?.action === 'start') {
      history.replaceState(event.data.config, '')
      LMVPlayerInit(event.data.config).catch(reportCrash)
    }
    if (event.data?.action === 'fullscreen') resumeFromFullScreen()
  })
}

/**
 * Some browsers, Chrome 109 among them, never ask again for code that once didn't come. Opened anew, the page does, and
 * begins as the host has told it. That is tried once.
 */
export async function reopen() {
  if (!history.state) return
  location.reload()
  await new Promise(() => {})
}

export function beginAgain() {
  const config = history.state
  history.replaceState(null, '')
  if (config) LMVPlayerInit(config).catch(reportCrash)
}
