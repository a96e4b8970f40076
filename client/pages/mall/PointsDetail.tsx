import { Tabs } from 'antd'
import { useNavigate } from 'react-router'
import { paged } from '../../core/paged.ts'
import { parseTime } from '../../core/parseTime.ts'
import type { EggRecord } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { Page } from '../../layout/Page.tsx'
import './mall.css'
import { RecordList, useRecords } from './RecordList.tsx'

const getEggRecords = paged(ApiClient.getPatientScores)

/** Where golden eggs came from, and what they were spent on. */
export default function PointsDetailPage() {
  const { calendar, mall } = useTexts()
  const navigate = useNavigate()
  const records = useRecords(getEggRecords, { page: 1 })
  const tab = records.chosen.score_type ?? 'all'
  const list = (
    <RecordList
      records={records}
      row={record => (
        <div className="panel record">
          <h3>{record.remark}</h3>
          <time>{parseTime(record.addtime)}</time>
          <Eggs record={record} />
        </div>
      )}
    />
  )
  // All keys but the first are the service's values of `score_type`.
  const tabs = [
    { key: 'all', label: mall.eggs_all },
    { key: '1', label: mall.eggs_add },
    { key: '2', label: mall.eggs_out },
  ]
  return (
    <Page title={calendar.mall} onBack={() => navigate(-1)} className="mall">
      <Tabs
        size="large"
        activeKey={tab}
        onChange={key => records.choose({ page: 1, score_type: key === 'all' ? undefined : key })}
        items={[
          ...tabs.map(item => ({ ...item, children: item.key === tab && list })),
          { key: 'total', disabled: true, label: mall.eggs_total.replace('[&*$]', String(records.latest?.score ?? 0)) },
        ]}
      />
    </Page>
  )
}

function Eggs({ record: { score_type, score } }: { record: EggRecord }) {
  if (score_type === 1) return <b className="good">+{score}</b>
  if (score_type === 2) return <b>{score}</b>
  return null
}
