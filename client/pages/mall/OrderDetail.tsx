import { type ReactNode, useEffect, useState } from 'react'
import { Navigate, useLocation, useNavigate } from 'react-router'
import { parseTime } from '../../core/parseTime.ts'
import { RichText } from '../../core/RichText.tsx'
import { useTexts } from '../../core/texts/index.ts'
import { Page } from '../../layout/Page.tsx'
import { handedOver, handOver } from './handover.ts'
import './mall.css'
import { isDelivered, isSent } from './rules.ts'

/** The order that was pressed in the list, and where its parcel is. */
export default function OrderDetailPage() {
  const { calendar, mall } = useTexts()
  const navigate = useNavigate()
  const page: number | undefined = useLocation().state?.page
  const [order] = useState(handedOver)
  useEffect(() => () => handOver(undefined), [])
  if (!order) return <Navigate to="/exchange" replace />
  return (
    <Page
      title={calendar.mall}
      onBack={() => navigate('/exchange', { replace: true, state: { page } })}
      className="mall order-detail"
    >
      <h2>{mall.order_title}</h2>
      <dl>
        <Line label={mall.order_status}>
          <b className={isDelivered(order) ? 'good' : ''}>{order.status}</b>
        </Line>
        <Line label={mall.order_name}>{order.goods_name}</Line>
        <Line label={mall.order_payment}>{order.payment}</Line>
        <Line label={mall.order_time}>{parseTime(order.addtime)}</Line>
        <Line label={mall.order_no}>{order.order_sn}</Line>
      </dl>
      <h2>{mall.user_title}</h2>
      <dl>
        <Line label={mall.user_name}>{order.contact_name}</Line>
        <Line label={mall.user_number}>{order.contact_number}</Line>
        <Line label={mall.user_address}>
          {order.province}
          {order.city}
          {order.county}
          {order.contact_addr}
        </Line>
      </dl>
      {isSent(order) && (
        <>
          <h2>{mall.logistics_title}</h2>
          <p>{mall.logistics_style}</p>
          <dl>
            <Line label={mall.logistics_company}>{order.delivery_id}</Line>
            <Line label={mall.logistics_no}>{order.delivery_no}</Line>
            <Line label={mall.logistics_follow}>
              {order.delivery_detail ? <RichText html={order.delivery_detail} links="dead" /> : mall.logistics_nodata}
            </Line>
          </dl>
        </>
      )}
    </Page>
  )
}

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <div>
    <dt>{label}</dt>
    <dd>{children}</dd>
  </div>
)
