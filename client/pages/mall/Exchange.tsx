import { useLocation, useNavigate } from 'react-router'
import { paged } from '../../core/paged.ts'
import { parseTime } from '../../core/parseTime.ts'
import type { OrderRecord } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { Page } from '../../layout/Page.tsx'
import { handOver } from './handover.ts'
import './mall.css'
import { RecordList, useRecords } from './RecordList.tsx'
import { isDelivered } from './rules.ts'

const getOrders = paged(ApiClient.getOrderList)

/** What the patient has ordered. */
export default function ExchangePage() {
  const { calendar, mall } = useTexts()
  const navigate = useNavigate()
  const orders = useRecords(getOrders, { page: useLocation().state?.page ?? 1 })

  function open(order: OrderRecord) {
    handOver(order)
    navigate('/orderDetail', { replace: true, state: { page: orders.chosen.page } })
  }

  return (
    <Page title={calendar.mall} onBack={() => navigate(-1)} className="mall">
      {!!orders.latest?.content.length && <h2>{mall.exchange_record}</h2>}
      <RecordList
        records={orders}
        row={order => (
          <button type="button" className="panel record" onClick={() => open(order)}>
            <h3>{order.goods_name}</h3>
            <time>{parseTime(order.addtime)}</time>
            <b className={isDelivered(order) ? 'good' : ''}>{order.status}</b>
          </button>
        )}
      />
    </Page>
  )
}
