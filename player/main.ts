import { type Configuration, initConfig } from './core/config.ts'
import { remember } from './core/connection.ts'
import { reportCrash } from './core/crash-reporter.ts'
import { initFullScreen, resumeFromFullScreen } from './core/full-screen.ts'
import { isKnown } from './core/games.ts'
import { tester } from './core/host.ts'
import { LMV, type PatternParameters } from './core/lmv.ts'
import { initSession } from './core/session.ts'
import { initInput, showFPS, showLoadingText } from './page/page.ts'
import { initReportView } from './page/report-view.ts'

/** One that can't be read has no parameters: the pattern itself says then that they are wrong. */
function parse(parameters: PatternParameters | string): PatternParameters {
  if (typeof parameters !== 'string') return parameters
  try {
    return JSON.parse(parameters) ?? {}
  } catch (error) {
    reportCrash(error)
    return {}
  }
}

/** Browsers have it since 2023 at the latest. */
const canPlay = typeof OffscreenCanvas !== 'undefined'

/** Left by `reopen`. The next session must not find it. */
const toldBefore: Configuration | null = history.state
history.replaceState(null, '')

let begun = false

/** Starts the session, for which this page is there. Whoever calls again changes nothing. */
function LMVPlayerInit(config: Configuration) {
  if (begun || !canPlay) return
  begun = true
  if (!toldBefore) remember(config)
  const { pattern_para0: first, pattern_para1: second } = config
  initConfig({ ...config, pattern_para0: first?.map(parse), pattern_para1: second?.map(parse) }).catch(reportCrash)
}

function LMVSetOrientation(value: number | string) {
  LMV.game_orientation = Number.parseInt(String(value), 10)
}

// The hosts call these; the state is there for looking into a running player.
Object.assign(window, { LMV, LMVPlayerInit, LMVSetOrientation, LMVKnowsGame: isKnown })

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
  if (platform) initConfig(platform).catch(reportCrash)
  else if (toldBefore) LMVPlayerInit(toldBefore)
  initInput()
})
