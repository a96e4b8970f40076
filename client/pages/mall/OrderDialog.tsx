import { RightOutlined } from '@ant-design/icons'
import { Button, message } from 'antd'
import { useEffect, useState } from 'react'
import type { Goods, OrderRecord } from '../../core/records.ts'
import { ApiClient } from '../../core/serviceClient.ts'
import { useTexts } from '../../core/texts/index.ts'
import { useAnswer } from '../../core/useAnswer.ts'
import { MyModal } from '../../layout/MyModal.tsx'
import goldenEgg from '../../pictures/golden-egg.svg'
import { type Address, AddressForm } from './AddressForm.tsx'
import { findLost, lastOrder, placeOrder } from './placeOrder.ts'

interface Props {
  item: Goods
  recipient: ReturnType<typeof useRecipient>
  open: boolean
  onOrdered(): void
  onClose(): void
}

const addressOf = (order: OrderRecord): Address => ({
  name: order.contact_name,
  mobile: order.contact_number,
  address: [order.province, order.city, order.county],
  detail: order.contact_addr,
})

const isComplete = ({ name, mobile, address, detail }: Address) => !!(name && mobile && address.join('') && detail)

/** Where parcels go: to the address of the last order, until the patient enters another. */
export function useRecipient() {
  const { exchange_success } = useTexts().mall
  const { data, hasFailed } = useAnswer(ApiClient.getOrderList, lastOrder)
  const [saved, save] = useState<Address>()
  const [order] = data?.content ?? []
  useEffect(() => {
    if (data && findLost(data)) message.success(exchange_success, 2)
  }, [data, exchange_success])
  return { address: saved ?? (order && addressOf(order)), isAwaited: !data && !hasFailed, save }
}

/** Asks where to send the chosen item, and orders it. */
export function OrderDialog({ item, recipient, open, onOrdered, onClose }: Props) {
  const { mall } = useTexts()
  const { address, isAwaited } = recipient
  const [showForm, setShowForm] = useState(false)
  const [isOrdering, setOrdering] = useState(false)

  async function exchange() {
    if (!address || !isComplete(address)) return message.warning(mall.complete_tips, 2)
    const [province, city, county] = address.address
    setOrdering(true)
    const isPlaced = await placeOrder({
      gid: item.gid,
      count: 1,
      contact_name: address.name,
      contact_number: address.mobile,
      province,
      city,
      county,
      contact_addr: address.detail,
    }).then(
      () => true,
      () => false, // the patient has been told
    )
    setOrdering(false)
    if (!isPlaced) return
    message.success(mall.exchange_success, 2)
    onOrdered()
  }

  function save(address: Address) {
    recipient.save(address)
    setShowForm(false)
  }

  return (
    <>
      {/* Can't be closed while an order is being placed: closing wouldn't cancel the order. */}
      <MyModal
        showModal={open}
        title={mall.order_confirm}
        width={820}
        className="order"
        handleCancel={isOrdering ? undefined : onClose}
      >
        <section className="what">
          <img src={item.cover_img} alt="" />
          <p>
            {mall.order_name}
            <b>{item.goods_name}</b>
          </p>
          <p>
            {mall.order_payment}
            <b className="price">
              <img src={goldenEgg} alt="" /> {item.price}
            </b>
          </p>
        </section>
        <p className="delivery">
          {mall.order_delivery}
          <span>{mall.delivery_method}</span>
        </p>
        <button type="button" className="panel recipient" onClick={() => setShowForm(true)}>
          {address ? (
            <>
              <b>
                {address.name} {address.mobile}
              </b>
              <span className="link">{mall.address_edit}</span>
              <span>
                {address.address.join('')}
                {address.detail}
              </span>
            </>
          ) : (
            !isAwaited && (
              <>
                {mall.no_address}
                <RightOutlined aria-hidden />
                <b>{mall.create_address}</b>
              </>
            )
          )}
        </button>
        <div className="dialog-buttons">
          <Button size="large" type="primary" loading={isOrdering} onClick={exchange}>
            {mall.order_exchange}
          </Button>
        </div>
      </MyModal>
      <MyModal showModal={showForm} title={mall.modify_title} width={572} handleCancel={() => setShowForm(false)}>
        <AddressForm address={address} onSave={save} />
      </MyModal>
    </>
  )
}
