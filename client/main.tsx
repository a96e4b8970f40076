import { message } from 'antd'
import { createRoot } from 'react-dom/client'
import { startMusic } from './core/sound.ts'
import { useStore } from './core/store.ts'
import { guardPage } from './core/view.ts'
import { RootView } from './RootView.tsx'
// Scores that wait are sent wherever the patient is.
import './session/scores.ts'

// A press that reloads the page or opens the tools would interrupt a training.
window.addEventListener('contextmenu', event => event.preventDefault())
window.addEventListener('keydown', event => {
  const { code, ctrlKey, shiftKey } = event
  if (code === 'F12' || (ctrlKey && code === 'KeyR') || (ctrlKey && shiftKey && code === 'KeyI')) event.preventDefault()
})
// So would going back, which a mouse's extra button or a swipe does.
window.navigation?.addEventListener('navigate', event => {
  if (event.navigationType === 'traverse' && useStore.getState().training) event.preventDefault()
})
guardPage()

// In the client's own ground, they lie behind a session: nothing may cover the pattern.
message.config({ maxCount: 1, duration: 1.5, getContainer: () => document.getElementById('view')! })
startMusic()
createRoot(document.getElementById('root')!).render(<RootView />)
