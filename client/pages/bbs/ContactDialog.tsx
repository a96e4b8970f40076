import { useState } from 'react'
import { settings } from '../../core/settings.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'

const { phone, wechat, serviceCode } = settings.maker

/** How to reach the people who made the program. */
export function ContactDialog({ open, onClose }: { open: boolean; onClose(): void }) {
  const { bbs } = useTexts()
  /** Goes into the address of the QR code, so that the browser shows no outdated one. */
  const [time] = useState(Date.now)
  return (
    <MyModal showModal={open} title={bbs.connect} width={560} className="contact" handleCancel={onClose}>
      <div>
        <p>
          {bbs.phone}
          <b>{phone}</b>
        </p>
        <p>
          {bbs.wegroup}
          <b>{wechat}</b>
        </p>
        <p>{bbs.scanToAsk}</p>
      </div>
      <img src={`${serviceCode}?r=${time}`} alt={bbs.scanToAsk} />
    </MyModal>
  )
}
