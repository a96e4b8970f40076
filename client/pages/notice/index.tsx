import { Tabs } from 'antd'
import { useState } from 'react'
import type { Notice } from '../../core/loginRecord.ts'
import { parseTime } from '../../core/parseTime.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { Article } from '../../layout/Article.tsx'
import { EndlessList } from '../../layout/EndlessList.tsx'
import { backToMenu } from '../../layout/menu.ts'
import { PageWithDetail } from '../../layout/PageWithDetail.tsx'
import './notices.css'

export default function NoticesPage() {
  const { index, notice: texts, empty } = useTexts()
  const [notice, setNotice] = useState<Notice>()

  const list = (
    <EndlessList emptyText={empty.noNotice} loadPage={page => ApiClient.getNotices({ page, count: 20 })}>
      {entry => (
        <button type="button" className="panel" onClick={() => setNotice(entry)}>
          <h3>{entry.title}</h3>
          <time>{parseTime(entry.addtime)}</time>
        </button>
      )}
    </EndlessList>
  )
  return (
    <PageWithDetail
      title={index.sider.notice}
      onBack={backToMenu}
      detail={notice && <Article title={notice.title} notice={notice} unsigned />}
      closeDetail={() => setNotice(undefined)}
      className="all-notices"
    >
      <Tabs items={[{ key: 'all', label: texts.all, children: list }]} />
    </PageWithDetail>
  )
}
