import { Button } from 'antd'
import { useEffect, useRef } from 'react'
import { useStore } from '../core/store.ts'
import { useTexts } from '../core/texts/index.ts'
import { endNow, useRootView } from '../core/view.ts'
import { MascotModal } from './MascotModal.tsx'

/** Warns for as long as closing the page would lose a score, and asks before the patient does so. */
export function UnkeptScore() {
  const { notice, question, wait, leave } = useTexts().unkept
  const isUnkept = useStore(state => state.unkept.length > 0)
  const { ending } = useRootView()
  const waitButton = useRef<HTMLButtonElement>(null)
  const stay = () => useRootView.setState({ ending: undefined })

  // Once the service has taken the score there is nothing left to ask.
  useEffect(() => {
    if (!ending || isUnkept) return
    useRootView.setState({ ending: undefined })
    endNow(ending)
  }, [ending, isUnkept])

  return (
    <>
      {isUnkept && (
        <p className="unkept-score" role="alert">
          {notice}
        </p>
      )}
      <MascotModal
        showModal={!!ending && isUnkept}
        zIndex={1200}
        onOpened={() => waitButton.current!.focus()}
        title={question}
        buttons={
          <>
            <Button size="large" onClick={() => endNow(ending!)}>
              {leave}
            </Button>
            <Button ref={waitButton} size="large" type="primary" onClick={stay}>
              {wait}
            </Button>
          </>
        }
      />
    </>
  )
}
