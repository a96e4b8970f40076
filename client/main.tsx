import { message } from 'antd'
import { createRoot } from 'react-dom/client'
import { startMusic } from './core/sound.ts'
import { useStore } from './core/store.ts'
import { guardPage } from './core/view.ts'
import './core/contrast.css'
import { RootView } from './RootView.tsx'
import './core/browserTranslation.ts'
// Sends waiting scores, whatever page is open.
import './session/scores.ts'

// Reloading the page or opening the developer tools would interrupt a training.
window.addEventListener('contextmenu', event => event.preventDefault())
window.addEventListener('keydown', event => {
  const { code, ctrlKey, shiftKey } = event
  if (code === 'F12' || (ctrlKey && code === 'KeyR') || (ctrlKey && shiftKey && code === 'KeyI')) event.preventDefault()
})
// Going back, with a mouse's extra button or a swipe, would interrupt a training.
window.navigation?.addEventListener('navigate', event => {
  if (event.navigationType === 'traverse' && useStore.getState().training) event.preventDefault()
})
guardPage()

// Messages lie behind a session, as the client does: nothing may cover the pattern.
message.config({ maxCount: 1, duration: 1.5, getContainer: () => document.getElementById('view')! })
startMusic()
createRoot(document.getElementById('root')!).render(<RootView />)
