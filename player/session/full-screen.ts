import { reportCrash } from '../core/crash-reporter.ts'
import { postMessage, tester } from '../core/host.ts'
import { LMV } from '../core/lmv.ts'
import { pauseLayers, resumeLayers } from '../core/pause.ts'
import { click, element, hide, show } from '../page/elements.ts'
import { checkFull, pages } from '../page/page.ts'

const FULL_SCREEN = 'full screen'

function pauseUntilFullScreen({ button }: { button: boolean }) {
  pauseLayers(FULL_SCREEN)
  element('mask-box').classList.toggle('no-button', !button)
  show('mask-box')
}

export function resumeFromFullScreen() {
  hide('mask-box')
  resumeLayers(FULL_SCREEN)
  // The host's button has taken the focus, and with it the keys.
  focus()
}

/** If the patient has left full screen, the player waits until it's restored. In the desktop program it goes on. */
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

export function exitFull() {
  if (tester()?.test_mode === 1) return
  const page = parent.document
  if (page.fullscreenElement) page.exitFullscreen().catch(reportCrash)
}

export function initFullScreen() {
  addEventListener('resize', guardFullScreen)
  // Safari first resizes the pages, and only then leaves the full screen.
  const closing = new AbortController()
  for (const { document } of pages()) {
    document.addEventListener('fullscreenchange', guardFullScreen, { signal: closing.signal })
  }
  addEventListener('pagehide', () => closing.abort())
  click('.mask-btn', () => {
    resumeFromFullScreen()
    // On iPhones, and in some apps, no page can fill the screen.
    if (LMV.source !== 5 && document.fullscreenEnabled) document.documentElement.requestFullscreen().catch(reportCrash)
  })
}
