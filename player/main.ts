import { initConfig } from './core/config.ts'
import { reportCrash } from './core/crash-reporter.ts'
import { beginAgain, fullScreenClick, LMVPlayerInit, LMVSetOrientation, listenToHost, tester } from './core/host.ts'
import { LMV } from './core/lmv.ts'
import { initSession } from './core/session.ts'
import { click } from './page/elements.ts'
import { initMenu } from './page/menu.ts'
import { initInput, showFPS, showLoadingText } from './page/page.ts'
import { initReportView } from './page/report-view.ts'

// Phone apps call these; the state is there for looking into a running player.
Object.assign(window, { LMV, LMVPlayerInit, LMVSetOrientation })

showLoadingText()
initSession()
initMenu()
initReportView()
click('.mask-btn', fullScreenClick)
listenToHost()
showFPS()

addEventListener('load', () => {
  const platform = tester()
  if (platform) initConfig(platform).catch(reportCrash)
  else beginAgain()
  initInput()
})
