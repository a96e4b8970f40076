import { message } from 'antd'
import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { createPortal } from 'react-dom'
import { hasOpened, isReachable } from '../../core/frame.ts'
import { fullScreen, hasFullScreen } from '../../core/fullScreen.ts'
import { PlatformInfo } from '../../core/platform.ts'
import { ApiClient, make_base_auth } from '../../core/serviceClient.ts'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { loadingOverlay } from '../../core/view.ts'
import { RestoreFullScreen } from '../../layout/RestoreFullScreen.tsx'

/** The black element that covers the whole window and holds the test platform. */
const ground = document.getElementById('test')!

/** Opens the test platform over the client, for patients who may test. */
export function TestMode() {
  const { sysInfo, netError } = useTexts()
  const { userInfo, resourceUrl, music } = useStore()
  const address = `${resourceUrl}/assets/tester.html`
  const frame = useRef<HTMLIFrameElement>(null)
  const [state, setState] = useState<'loading' | 'open'>()
  const [needsFullScreen, setNeedsFullScreen] = useState(false)

  async function ask() {
    const answer = await ApiClient.getGameContent().catch(() => undefined)
    if (!answer) return
    if (userInfo.can_test_mode !== 1) message.error(answer.msg || 'Error', 5)
    else if (await isReachable(address)) setState(state => state ?? 'loading')
    else message.error(netError)
  }

  const tell = (action: string, config: object) =>
    frame.current?.contentWindow?.postMessage({ action, config }, location.origin)

  function start() {
    if (!hasOpened(frame.current!, 'GameTester')) {
      message.error(netError)
      return setState(undefined)
    }
    setState('open')
    music?.pause()
    tell('test_start', {
      auth: make_base_auth(userInfo.username, userInfo.verifyKey).slice('Basic '.length),
      test_mode: '1',
      product_id: '3',
      test_source: PlatformInfo.platform === 'web' ? 5 : 4,
    })
    frame.current!.contentWindow!.focus()
  }

  function restoreFullScreen() {
    tell('fullscreen', {})
    fullScreen()
    setNeedsFullScreen(false)
  }

  const hear = useEffectEvent(({ source, data }: MessageEvent) => {
    if (!frame.current || source !== frame.current.contentWindow) return
    if (data?.action === 'needToFullscreen') fullScreen()
    if (data?.action === 'fullscreen') hasFullScreen() ? setNeedsFullScreen(true) : restoreFullScreen()
    // The button for the full screen disappears when the test ends.
    if (data?.action === 'finish' || data?.action === 'exitTest') setNeedsFullScreen(false)
    if (data?.action === 'exitTest') setState(undefined)
  })

  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event)
    window.addEventListener('message', listener)
    return () => window.removeEventListener('message', listener)
  }, [])

  useEffect(() => {
    if (state !== 'loading') return
    loadingOverlay.show()
    return loadingOverlay.hide
  }, [state])

  useEffect(() => {
    ground.hidden = !state
    ground.style.zIndex = state === 'open' ? '1000' : ''
    return () => {
      ground.hidden = true
    }
  }, [state])

  return (
    <>
      <button type="button" className="link" onClick={ask}>
        {sysInfo.testMode}
      </button>
      {state &&
        createPortal(
          <iframe
            ref={frame}
            id="tester"
            name="tester"
            title={sysInfo.testMode}
            allow="fullscreen"
            src={address}
            onLoad={start}
          />,
          ground,
        )}
      {needsFullScreen && <RestoreFullScreen ground="test" onClick={restoreFullScreen} />}
    </>
  )
}
