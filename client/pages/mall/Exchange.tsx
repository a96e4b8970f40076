import { useState } from 'react'
import { useLocation, useNavigate } from 'react-router'
import { EmptyList } from '../../core/EmptyList.tsx'
import { parseTime } from '../../core/parseTime.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { Page } from '../../layout/Page.tsx'
import { Pager } from '../../layout/Pager.tsx'
import './mall.css'
import { isDelivered } from './records.ts'

const count = 6

/** What the patient has ordered, page by page. */
export default function ExchangePage() {
  const { calendar, mall, empty } = useTexts()
  const navigate = useNavigate()
  const [page, setPage] = useState<number>(useLocation().state?.page ?? 1)
  const { latest, hasFailed } = useAnswer(ApiClient.getOrderList, { page, count })
  const orders = latest?.content ?? []
  return (
    <Page title={calendar.mall} onBack={() => navigate(-1)} className="mall">
      {orders.length > 0 && <h2>{mall.exchange_record}</h2>}
      {!orders.length && (latest || hasFailed) && <EmptyList more={hasFailed ? empty.loadFail : undefined} />}
      <ul className="records">
        {orders.map((order, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an order is known by its place alone
          <li key={place}>
            <button type="button" onClick={() => navigate('/orderDetail', { replace: true, state: { order, page } })}>
              <h3>{order.goods_name}</h3>
              <time>{parseTime(order.addtime)}</time>
              <b className={isDelivered(order) ? 'good' : ''}>{order.status}</b>
            </button>
          </li>
        ))}
      </ul>
      <Pager current={page} pageSize={count} total={Number(latest?.total ?? 0)} onChange={setPage} />
    </Page>
  )
}
