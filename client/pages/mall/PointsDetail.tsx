import { Tabs } from 'antd'
import { useState } from 'react'
import { useNavigate } from 'react-router'
import { parseTime } from '../../core/parseTime.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { Page } from '../../layout/Page.tsx'
import './mall.css'
import { count, RecordList } from './RecordList.tsx'
import type { EggRecord } from './records.ts'

/** What the service calls each tab's records; the first has all of them. */
const types: Record<string, number | undefined> = { all: undefined, earned: 1, spent: 2 }

/** What golden eggs came from and went to. */
export default function PointsDetailPage() {
  const { calendar, mall } = useTexts()
  const navigate = useNavigate()
  const [{ tab, page }, show] = useState({ tab: 'all', page: 1 })
  const answer = useAnswer(ApiClient.getPatientScores, { page, count, score_type: types[tab] })
  const list = (
    <RecordList
      answer={answer}
      page={page}
      onPage={page => show({ tab, page })}
      row={record => (
        <div className="panel record">
          <h3>{record.remark}</h3>
          <time>{parseTime(record.addtime)}</time>
          <Eggs record={record} />
        </div>
      )}
    />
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
          { key: 'total', disabled: true, label: mall.eggs_total.replace('[&*$]', String(answer.latest?.score ?? 0)) },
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
