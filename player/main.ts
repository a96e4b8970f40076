import { whole } from './core/forms.ts'
import { type Configuration, tester } from './core/host.ts'
import { LMV } from './core/lmv.ts'
import { remember } from './page/connection.ts'
import { initInput, showFPS, showLoadingText } from './page/page.ts'
import { initReportView } from './page/report-view.ts'
import { readConfig } from './session/config.ts'
import { initFullScreen, resumeFromFullScreen } from './session/full-screen.ts'
import { initConfig, initSession, obstacle } from './session/session.ts'

/** Every browser has had `OffscreenCanvas` since 2023. */
const canPlay = typeof OffscreenCanvas !== 'undefined'

/** The configuration that `reopen` left before it reloaded the page. The next session must not find it. */
const toldBefore: Configuration | null = history.state
history.replaceState(null, '')

let begun = false

/** Starts the session. A page is there for one session only, so further calls do nothing. */
function LMVPlayerInit(config: Configuration) {
  if (begun || !canPlay) return
  begun = true
  if (!toldBefore) remember(config)
  initConfig(config)
}

/** A sentence on why the session can't begin, if it can't. The client asks before it tells the service of the start. */
function LMVObstacle(config: Configuration) {
  readConfig(config)
  return canPlay ? obstacle() : LMV.lang[LMV.game_lang].outdated
}

function LMVSetOrientation(value: number | string) {
  LMV.game_orientation = whole(value)
}

// Hosts call these functions. `LMV` is there for looking into a running player.
Object.assign(window, { LMV, LMVPlayerInit, LMVSetOrientation, LMVObstacle })

showLoadingText(canPlay ? 'loading' : 'outdated')
initSession()
initReportView()
initFullScreen()
showFPS()

addEventListener('message', event => {
  if (event.source !== parent || event.origin !== location.origin) return
  if (event.data?.action === 'start') LMVPlayerInit(event.data.config)
  if (event.data?.action === 'fullscreen') resumeFromFullScreen()
})

addEventListener('load', () => {
  const platform = tester()
  if (platform) initConfig(platform)
  else if (toldBefore) LMVPlayerInit(toldBefore)
  initInput()
})
