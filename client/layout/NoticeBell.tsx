import { BellFilled } from '@ant-design/icons'
import { useState } from 'react'
import { EmptyList } from '../core/EmptyList.tsx'
import type { Notice } from '../core/records.ts'
import { ApiClient } from '../core/serviceClient.ts'
import { useTexts } from '../core/texts/index.ts'
import { Drop } from './Drop.tsx'
import { MyModal } from './MyModal.tsx'
import { NoticeArticle } from './NoticeArticle.tsx'
import { Tool } from './Tool.tsx'

interface Props {
  active: boolean
  isOpen: boolean
  open(): void
  close(): void
  showAll(): void
}

/** The latest notices from the clinic. */
export function NoticeBell({ active, isOpen, open, close, showAll }: Props) {
  const { empty, bar, index } = useTexts()
  const [notices, setNotices] = useState<Notice[]>()
  const [hasFailed, setFailed] = useState(false)
  const [chosen, setChosen] = useState<Notice>()

  async function fetchNotices() {
    open()
    const answer = await ApiClient.getNotices({ count: 10 }).catch(() => undefined)
    setNotices(answer?.data.content ?? [])
    setFailed(!answer)
  }

  function choose(notice: Notice) {
    close()
    setChosen(notice)
  }

  return (
    <>
      <Drop
        tool={
          <Tool id="notice" name={index.sider.notice} active={active} onClick={fetchNotices}>
            <BellFilled />
          </Tool>
        }
        isOpen={isOpen && !!notices}
        close={close}
        className="notices"
      >
        {notices?.length === 0 && <EmptyList text={empty.noNotice} more={hasFailed ? empty.loadFail : undefined} />}
        {notices?.map((notice, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list is only replaced as a whole
          <button key={place} type="button" onClick={() => choose(notice)}>
            {notice.title}
          </button>
        ))}
        {!!notices?.length && (
          <button type="button" className="show-all" onClick={showAll}>
            {bar.showAll}
          </button>
        )}
      </Drop>
      <MyModal showModal={!!chosen} title={chosen?.title} width={820} handleCancel={() => setChosen(undefined)}>
        {chosen && <NoticeArticle notice={chosen} links="dead" />}
      </MyModal>
    </>
  )
}
