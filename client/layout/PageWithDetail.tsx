import { Activity, type ComponentProps, type ReactNode, useLayoutEffect, useRef } from 'react'
import { Page } from './Page.tsx'

interface Props extends ComponentProps<typeof Page> {
  /** What was opened from the page, and stands in its place until the arrow is pressed. */
  detail?: ReactNode
  closeDetail(): void
}

/** A page on which things open in its own place. Whoever comes back finds it as they left it. */
export const PageWithDetail = ({ detail, closeDetail, onBack, tools, children, ...frame }: Props) => (
  <Page {...frame} onBack={detail ? closeDetail : onBack} tools={!detail && tools}>
    <Activity mode={detail ? 'hidden' : 'visible'}>
      <Place />
      {children}
    </Activity>
    {detail}
  </Page>
)

/** Keeps how far the page was scrolled while it's hidden. What is shown instead begins at its top. */
function Place() {
  const place = useRef(0)
  useLayoutEffect(() => {
    const main = document.querySelector('main')!
    main.scrollTop = place.current
    return () => {
      place.current = main.scrollTop
      main.scrollTop = 0
    }
  }, [])
  return null
}
