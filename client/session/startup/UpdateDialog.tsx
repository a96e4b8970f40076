import { Button, Progress } from 'antd'
import { useEffect } from 'react'
import { useStore } from '../../core/store.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MascotModal } from '../../layout/MascotModal.tsx'
import './startup.css'
import { checkUpdates, notNowUpdate, updateNow, useUpdates } from './updates.ts'

/** Says what is newer and installs it, once the patient is at the training home. */
export function UpdateDialog() {
  const { update } = useTexts()
  const offer = useStore(state => state.userInfo.update)
  const { show, assetsShow, downloadPercent } = useUpdates()
  useEffect(checkUpdates, [])
  if (!offer) return null

  return (
    <MascotModal
      showModal={show}
      title={offer.title}
      buttons={
        !assetsShow && (
          <>
            {Number(offer.status) === 0 && (
              <Button size="large" onClick={notNowUpdate}>
                {update.later}
              </Button>
            )}
            <Button type="primary" size="large" onClick={updateNow}>
              {update.restart}
            </Button>
          </>
        )
      }
    >
      {assetsShow ? (
        <>
          {update.finish} {downloadPercent}%
          <Progress percent={downloadPercent} showInfo={false} />
        </>
      ) : (
        <ul className="update-notes">
          {offer.message.split('；').map(note => (
            <li key={note}>{note}</li>
          ))}
        </ul>
      )}
    </MascotModal>
  )
}
