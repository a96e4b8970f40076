import { type Configuration, initConfig } from './core/config.ts'
import { reportCrash } from './core/crash-reporter.ts'
import { initFullScreen, resumeFromFullScreen } from './core/full-screen.ts'
import { isKnown } from './core/games.ts'
import { tester } from './core/host.ts'
import { LMV } from './core/lmv.ts'
import { initSession } from './core/session.ts'
import { initInput, showFPS, showLoadingText } from './page/page.ts'
import { initReportView } from './page/report-view.ts'

/** One that can't be read has no parameters: the pattern itself says then that they are wrong. */
function parse(parameters: string) {
  try {
    return JSON.parse(parameters) ?? {}
  } catch (error) {
    reportCrash(error)
    return {}
  }
}

/** Pattern parameters come as texts, three for each half. */
function LMVPlayerInit(config: Configuration) {
  for (const key of ['pattern_para0', 'pattern_para1'] as const) {
    const parameters = config[key]
    if (parameters?.length === 3) config[key] = parameters.map(text => parse(text as string))
  }
  return initConfig(config)
}

function LMVSetOrientation(value: number | string) {
  LMV.game_orientation = Number.parseInt(String(value), 10)
}

// The hosts call these; the state is there for looking into a running player.
Object.assign(window, { LMV, LMVPlayerInit, LMVSetOrientation, LMVKnowsGame: isKnown })

showLoadingText()
initSession()
initReportView()
initFullScreen()
showFPS()

addEventListener('message', event => {
  if (event.source !== parent || event.origin !== location.origin) return
  if (event.data?.action === 'start') {
    history.replaceState(event.data.config, '')
    LMVPlayerInit(event.data.config).catch(reportCrash)
  }
  if (event.data?.action === 'fullscreen') resumeFromFullScreen()
})

/** After `reopen`. */
function beginAgain() {
  const config = history.state
  history.replaceState(null, '')
  if (config) LMVPlayerInit(config).catch(reportCrash)
}

addEventListener('load', () => {
  const platform = tester()
  if (platform) initConfig(platform).catch(reportCrash)
  else beginAgain()
  initInput()
})
