import { Tag } from 'antd'
import { EmptyList } from '../../core/EmptyList.tsx'
import { parseTime } from '../../core/parseTime.ts'
import type { BillRecord } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { shape } from '../../core/shape.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { backToMenu } from '../../layout/menu.ts'
import { Page } from '../../layout/Page.tsx'
import './bill.css'

export default function BillPage() {
  const { index, empty } = useTexts()
  const { data, hasFailed } = useAnswer(ApiClient.getBill)
  return (
    <Page title={index.sider.bill} onBack={backToMenu} className="bill">
      {hasFailed && <EmptyList more={empty.loadFail} />}
      {data && (data.length ? <Bills newestFirst={[...data].reverse()} /> : <EmptyList more={empty.noBill} />)}
    </Page>
  )
}

/** Text that isn't a number counts by its leading digits. */
const numberIn = (text: string) => shape(text, Number.parseFloat(text) || 0)

function Bills({ newestFirst }: { newestFirst: BillRecord[] }) {
  const { billRecord } = useTexts()
  const sum = (measure: (bill: BillRecord) => number) => newestFirst.reduce((total, bill) => total + measure(bill), 0)
  const courses = sum(({ period }) => numberIn(period))
  const sessions = sum(({ amount }) => numberIn(amount))
  const cents = sum(({ totalprice }) => Math.round(numberIn(totalprice) * 100))
  return (
    <>
      <p className="totals">
        <span>
          {billRecord.totalPeriod} <b>{courses}</b> {billRecord.items}
        </span>
        <span>
          {billRecord.totalCount} <b>{sessions}</b> {billRecord.times}
        </span>
        <span>
          {billRecord.totalMoney} <b>{(cents / 100).toFixed(2)}</b> {billRecord.yuan}
        </span>
      </p>
      <ul>
        {newestFirst.map(({ period, amount, totalprice, groupid, addtime }, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a bill is known by its place alone
          <li key={place} className="panel">
            <h2>
              {period}
              {billRecord.period} {amount}
              {billRecord.train}
            </h2>
            <b>
              {billRecord.RMB}
              {totalprice}
            </b>
            <Tag color={groupid === 1 ? 'gold' : 'green'}>{billRecord.payType[groupid]}</Tag>
            <time>{parseTime(addtime)}</time>
          </li>
        ))}
      </ul>
    </>
  )
}
