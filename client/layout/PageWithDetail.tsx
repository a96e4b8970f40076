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
 * What was opened from a page, and the way to open it. It has an entry of its own in the browser's history: going back
 * closes it.
 */
export function useDetail<Detail>() {
  const navigate = useNavigate()
  const isOpen = useLocation().state === OPEN
  const [detail, setDetail] = useState<Detail>()

  // The page was loaded anew, which leaves only the entry.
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
  /** What was opened from the page, and stands in its place until the patient goes back. */
  detail?: ReactNode
}

/** A page on which things open in its own place. Whoever comes back finds it as they left it. */
export function PageWithDetail({ detail, onBack, tools, children, ...frame }: Props) {
  const navigate = useNavigate()
  // Where the browser can, past the pages that were visited within a detail's own frame.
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

/** Keeps how far the page was scrolled while it's hidden, and what had the focus. What is shown instead begins at its top. */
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
