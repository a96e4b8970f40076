import {
  Activity,
  type ComponentProps,
  type ReactNode,
  useEffect,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react'
import { useLocation, useNavigate } from 'react-router'
import { Page } from './Page.tsx'

const OPEN = 'detail'

/**
 * The detail that was opened from a page, such as an article, and a function that opens one. The detail has its own
 * entry in the browser's history: going back closes it.
 */
export function useDetail<Detail>() {
  const navigate = useNavigate()
  const isOpen = useLocation().state === OPEN
  const [detail, setDetail] = useState<Detail>()

  // After a reload the detail is gone, but its entry in the history isn't: this goes back from the empty entry.
  const leaveEmpty = useEffectEvent(() => {
    if (isOpen && !detail) navigate(-1)
  })
  useEffect(leaveEmpty, [])

  function open(detail: Detail) {
    setDetail(detail)
    navigate('.', { state: OPEN })
  }
  return [isOpen ? detail : undefined, open] as const
}

interface Props extends ComponentProps<typeof Page> {
  /** Shown in place of the page until the patient goes back. */
  detail?: ReactNode
}

/** A page whose details open in its place. Patients who go back find it as they left it. */
export function PageWithDetail({ detail, onBack, tools, children, ...frame }: Props) {
  const navigate = useNavigate()
  // Pages visited in a frame of the detail are in the history, too: `navigation` skips them, `navigate` doesn't.
  const closeDetail = () => void (window.navigation?.back() ?? navigate(-1))
  return (
    <Page {...frame} onBack={detail ? closeDetail : onBack} tools={!detail && tools}>
      <Activity mode={detail ? 'hidden' : 'visible'}>
        <Place />
        {children}
      </Activity>
      {detail}
    </Page>
  )
}

/** Keeps the page's focus and how far it was scrolled while a detail hides it. The detail begins at its top. */
function Place() {
  const place = useRef<{ top: number; focused?: Element | null }>({ top: 0 })
  useLayoutEffect(() => {
    const main = document.querySelector('main')!
    const { top, focused } = place.current
    if (focused instanceof HTMLElement) focused.focus()
    main.scrollTop = top
    return () => {
      place.current = { top: main.scrollTop, focused: document.activeElement }
      main.focus()
      main.scrollTop = 0
    }
  }, [])
  return null
}
