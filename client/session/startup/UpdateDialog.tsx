import { Button, Progress } from 'antd'
import { useEffect } from 'react'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MascotModal } from '../../layout/MascotModal.tsx'
import { useHome } from '../home/state.ts'
import './startup.css'
import { checkUpdates, isAssets, notNowUpdate, updateNow, useUpdates } from './updates.ts'

/** Shows and installs an update, once the patient is at the training home. */
export function UpdateDialog() {
  const { update } = useTexts()
  const { offer, downloadPercent, isInstalling } = useUpdates()
  const training = useStore(state => state.training)
  const result = useHome(state => state.result)
  useEffect(checkUpdates, [])

  return (
    <MascotModal
      // A new program may arrive at any time, but never interrupts a session nor hides its result.
      showModal={!!offer && !training && !result}
      title={offer?.title}
      buttons={
        !isAssets(offer) && (
          <>
            {offer?.status === 0 && (
              <Button size="large" disabled={isInstalling} onClick={notNowUpdate}>
                {update.later}
              </Button>
            )}
            <Button type="primary" size="large" loading={isInstalling} onClick={updateNow}>
              {update.restart}
            </Button>
          </>
        )
      }
    >
      {isAssets(offer) ? (
        <>
          {update.finish} {downloadPercent}%
          <Progress aria-label={update.finish} percent={downloadPercent} showInfo={false} />
        </>
      ) : (
        <ul className="update-notes">
          {offer?.message.split('；').map(note => (
            <li key={note}>{note}</li>
          ))}
        </ul>
      )}
    </MascotModal>
  )
}
