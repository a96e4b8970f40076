import { app, dialog, type WebContents } from 'electron'
import { afterCrash } from '../crash.ts'

const texts = {
  zh: '程序出现问题，需要关闭。请重新打开；如果问题仍然出现，请联系客服。',
  en: 'The program has a problem and must close. Please open it again; if the problem stays, please call customer service.',
}

/** Tells the patient, and ends the program: without a window it would only keep the next one from starting. */
export function giveUp(reason: unknown) {
  console.error(reason)
  const text = app.getLocale().startsWith('zh') ? texts.zh : texts.en
  dialog.showErrorBox('Lumivo', `${text}\n\n${reason}`)
  app.exit(1)
}

export function loadAgainAfterCrash(page: WebContents) {
  // Not at once: Chromium is still busy with the end of the old page, and the patient may be closing the window.
  const reload = () => setImmediate(() => page.isDestroyed() || page.reload())
  const onCrash = afterCrash(reload, giveUp)
  page.on('render-process-gone', (_, { reason, exitCode }) => onCrash(reason, exitCode))
}
