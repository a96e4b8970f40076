import { PictureFilled } from '@ant-design/icons'
import { Button, Input, message } from 'antd'
import { useState } from 'react'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import { addressOf, type Photo, Photos } from './Photos.tsx'
import { beginning } from './Questions.tsx'

interface Props {
  open: boolean
  onCancel(): void
  /** The question has arrived, and the patient has had time to read that. */
  onSent(): void
}

export function AskDialog({ open, ...ends }: Props) {
  const { bbs } = useTexts()
  return (
    <MyModal showModal={open} title={bbs.myAsk} width={560} className="ask">
      <QuestionForm {...ends} />
    </MyModal>
  )
}

function paragraph(content: string | HTMLElement) {
  const p = document.createElement('p')
  p.append(content)
  return p.outerHTML
}

const image = (src: string) => Object.assign(document.createElement('img'), { src })

function QuestionForm({ onCancel, onSent }: Omit<Props, 'open'>) {
  const { bbs, cancel, submit } = useTexts()
  const [text, setText] = useState('')
  const [lacksText, setLacksText] = useState(false)
  const [photos, setPhotos] = useState<Photo[]>([])
  const [state, setState] = useState<'writing' | 'sending' | 'sent'>('writing')

  async function handleCommit() {
    if (!text.trim()) {
      setText('')
      return setLacksText(true)
    }
    if (!photos.every(addressOf)) return message.warning(bbs.photoUploading)

    setState('sending')
    const content = [text, ...photos.map(photo => image(addressOf(photo)!))].map(paragraph).join('')
    try {
      await ApiClient.addQuestion({ title: beginning(text), content })
    } catch {
      return setState('writing') // the patient has been told, and can try again
    }
    setText('')
    setPhotos([])
    setState('sent')
    setTimeout(onSent, 1500)
  }

  return (
    <>
      <label htmlFor="question">{bbs.askTitle}</label>
      <Input.TextArea
        id="question"
        rows={5}
        autoFocus
        placeholder={bbs.askPlaceholder}
        status={lacksText ? 'error' : undefined}
        value={text}
        onChange={event => setText(event.target.value)}
        onFocus={() => setLacksText(false)}
      />
      <h3>
        <PictureFilled aria-hidden /> {bbs.askPhoto}
      </h3>
      <Photos photos={photos} onChange={setPhotos} />
      {state === 'sent' && (
        <p className="success" role="status">
          {bbs.success}
        </p>
      )}
      <div className="dialog-buttons">
        <Button size="large" disabled={state !== 'writing'} onClick={onCancel}>
          {cancel}
        </Button>
        <Button
          size="large"
          type="primary"
          loading={state === 'sending'}
          disabled={state === 'sent'}
          onClick={handleCommit}
        >
          {submit}
        </Button>
      </div>
    </>
  )
}
