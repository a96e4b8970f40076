import { Button, Input, message } from 'antd'
import { useEffect, useState } from 'react'
import { PlatformInfo } from '../../core/platform.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'

export function Feedback({ open, onClose }: { open: boolean; onClose(): void }) {
  const { suggest } = useTexts().sysInfo
  return (
    <MyModal showModal={open} title={suggest} width={584} className="feedback" handleCancel={onClose}>
      <FeedbackForm onClose={onClose} />
    </MyModal>
  )
}

function FeedbackForm({ onClose }: { onClose(): void }) {
  const { sysInfo, submit } = useTexts()
  const [text, setText] = useState('')
  const [isEmpty, setEmpty] = useState(false)
  const [state, setState] = useState<'sending' | 'sent'>()

  // The form closes only when the patient has had time to read the thanks.
  useEffect(() => {
    if (state !== 'sent') return
    const timer = setTimeout(onClose, 1500)
    return () => clearTimeout(timer)
  }, [state, onClose])

  async function send() {
    const content = text.trim()
    if (!content) {
      setText('')
      return setEmpty(true)
    }
    setState('sending')
    const title = `Lumivo${PlatformInfo.platform}版意见反馈`
    const answer = await ApiClient.sendFeedback({ content, title }).catch(() => undefined)
    if (!answer) return setState(undefined)
    setText('')
    setState('sent')
    message.success(sysInfo.success, 1.5)
  }

  return (
    <>
      <label htmlFor="opinion">{sysInfo.title}</label>
      <Input.TextArea
        id="opinion"
        rows={4}
        placeholder={sysInfo.tip}
        status={isEmpty ? 'error' : undefined}
        value={text}
        onChange={event => setText(event.target.value)}
        onFocus={() => setEmpty(false)}
      />
      <p>
        {sysInfo.phone}
        <br />
        {sysInfo.wegroup}
      </p>
      <div className="dialog-buttons">
        <Button size="large" type="primary" loading={state === 'sending'} disabled={state === 'sent'} onClick={send}>
          {submit}
        </Button>
      </div>
    </>
  )
}
