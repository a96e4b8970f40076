import { BellFilled } from '@ant-design/icons'
import { useState } from 'react'
import { EmptyList } from '../core/EmptyList.tsx'
import type { Notice } from '../core/loginRecord.ts'
import { ApiClient } from '../core/serviceClient.ts'
import { useTexts } from '../core/texts/index.ts'
import { MyModal } from './MyModal.tsx'
import { NoticeArticle } from './NoticeArticle.tsx'
import { Tool } from './Tool.tsx'

interface Props {
  active: boolean
  isOpen: boolean
  setOpen(open: boolean): void
  /** Leads to the page with all notices. */
  showAll(): void
}

/** The latest notices from the clinic. */
export function NoticeBell({ active, isOpen, setOpen, showAll }: Props) {
  const { empty, bar } = useTexts()
  const [notices, setNotices] = useState<Notice[]>()
  const [chosen, setChosen] = useState<Notice>()

  async function open() {
    setOpen(true)
    const answer = await ApiClient.getNotices({ count: 10 }).catch(() => undefined)
    setNotices(answer?.data.content ?? [])
  }

  function choose(notice: Notice) {
    setOpen(false)
    setChosen(notice)
  }

  return (
    <div className="drop">
      <Tool id="notice" active={active} onClick={open}>
        <BellFilled />
      </Tool>
      {isOpen && notices && (
        <menu className="drop-down notices">
          {notices.length === 0 && <EmptyList text={empty.noNotice} />}
          {notices.map(notice => (
            <button key={notice.nid} type="button" onClick={() => choose(notice)}>
              {notice.title}
            </button>
          ))}
          {notices.length > 0 && (
            <button type="button" className="show-all" onClick={showAll}>
              {bar.showAll}
            </button>
          )}
        </menu>
      )}
      <MyModal showModal={!!chosen} title={chosen?.title} width={820} handleCancel={() => setChosen(undefined)}>
        {chosen && <NoticeArticle notice={chosen} links="dead" />}
      </MyModal>
    </div>
  )
}
