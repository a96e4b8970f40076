import { Tabs } from 'antd'
import { parseTime } from '../../core/parseTime.ts'
import type { Notice } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { Article } from '../../layout/Article.tsx'
import { EndlessList } from '../../layout/EndlessList.tsx'
import { backToMenu } from '../../layout/menu.ts'
import { PageWithDetail, useDetail } from '../../layout/PageWithDetail.tsx'
import './notices.css'

export default function NoticesPage() {
  const { index, notice: texts, empty } = useTexts()
  const [notice, open] = useDetail<Notice>()

  const list = (
    <EndlessList emptyText={empty.noNotice} loadPage={page => ApiClient.getNotices({ page, count: 20 })}>
      {entry => (
        <button type="button" className="panel" onClick={() => open(entry)}>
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
      className="all-notices"
    >
      <Tabs items={[{ key: 'all', label: texts.all, children: list }]} />
    </PageWithDetail>
  )
}
