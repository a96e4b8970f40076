import { type GameTester as Platform, postMessage, type Score } from '../player/core/host.ts'

/** What a host says when it opens the test platform. If there is no host, staff have opened it themselves. */
export interface HostConfig {
  /** 1 when the client has opened the page for a patient who may test. */
  test_mode?: number | string
  /** The patient's login, as HTTP's basic authorisation sends it. */
  auth?: string
  product_id?: string
  /** 1 and 2 phones, 4 the desktop client, 5 the web client */
  test_source?: number | string
}

/** The player reads this when it has loaded. */
export const GameTester: Platform = {
  source: 0,
  test_mode: 0,
  test_source: 0,
  game_orientation: 0,
  train_type: 0,
  train_count: 1,
  debug: false,
  game_fcfk: 0,
  game_3d: 0,
  closePlayer() {},
}

export const tellHost = (action: 'fullscreen' | 'needToFullscreen' | 'exitTest') =>
  postMessage({ action, content: {} }, GameTester.test_source)

export const isInWebClient = () => GameTester.test_mode === 1 && GameTester.test_source === 5

/** Tells the web client that the test is over. Phone apps aren't told: they would take it for the end of a session. */
export function tellEnd(content: Score) {
  if (isInWebClient()) postMessage({ action: 'finish', content }, GameTester.test_source)
}

const player = () => (document.getElementById('player') as HTMLIFrameElement | null)?.contentWindow

/** Opens the page when its host says so. Passes on the player's wish for the full screen, and the host's answer. */
export function listen(start: (config: HostConfig) => void) {
  addEventListener('message', ({ source, origin, data }) => {
    if (origin !== location.origin) return
    if (source === player() && data?.action === 'needToFullscreen') tellHost('fullscreen')
    if (source !== parent) return
    if (data?.action === 'test_start') start(data.config)
    if (data?.action === 'fullscreen') player()?.postMessage({ action: 'fullscreen', config: {} }, location.origin)
  })
}
