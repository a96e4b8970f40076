import { Tabs } from 'antd'
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { EmptyList } from '../../core/EmptyList.tsx'
import { parseTime } from '../../core/parseTime.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { Page } from '../../layout/Page.tsx'
import { Pager } from '../../layout/Pager.tsx'
import './mall.css'
import type { EggRecord } from './records.ts'

const count = 6

/** What golden eggs came from and went to, page by page. */
export default function PointsDetailPage() {
  const { calendar, mall, empty } = useTexts()
  const navigate = useNavigate()
  const [{ tab, page }, show] = useState({ tab: 'all', page: 1 })
  const score_type = { all: undefined, earned: 1, spent: 2 }[tab]
  const { latest, hasFailed } = useAnswer(ApiClient.getPatientScores, { page, count, score_type })
  const records = latest?.content ?? []

  const list = (
    <>
      {!records.length && (latest || hasFailed) && <EmptyList more={hasFailed ? empty.loadFail : undefined} />}
      <ul className="records">
        {records.map((record, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a record is known by its place alone
          <li key={place}>
            <h3>{record.remark}</h3>
            <time>{parseTime(record.addtime)}</time>
            <Eggs record={record} />
          </li>
        ))}
      </ul>
      <Pager
        current={page}
        pageSize={count}
        total={Number(latest?.total ?? 0)}
        onChange={page => show({ tab, page })}
      />
    </>
  )
  const tabs = [
    { key: 'all', label: mall.eggs_all },
    { key: 'earned', label: mall.eggs_add },
    { key: 'spent', label: mall.eggs_out },
  ]
  return (
    <Page title={calendar.mall} onBack={() => navigate(-1)} className="mall">
      <Tabs
        size="large"
        activeKey={tab}
        onChange={tab => show({ tab, page: 1 })}
        items={[
          ...tabs.map(item => ({ ...item, children: item.key === tab && list })),
          { key: 'total', disabled: true, label: mall.eggs_total.replace('[&*$]', String(latest?.score ?? 0)) },
        ]}
      />
    </Page>
  )
}

function Eggs({ record: { score_type, score } }: { record: EggRecord }) {
  if (Number(score_type) === 1) return <b className="good">+{score}</b>
  if (Number(score_type) === 2) return <b>{score}</b>
  return null
}
