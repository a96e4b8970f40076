/** What the mall offers. */
export interface Goods {
  gid: number | string
  goods_name: string
  cover_img: string
  /** Pictures that describe it. */
  detail: string[]
  /** In golden eggs. */
  price: number | string
  stock: number | string
  /** How many were exchanged so far. */
  count_sold: number | string
}

export interface OrderRecord {
  goods_name: string
  /** Seconds since 1970. */
  addtime: number | string
  status: string
  /** 2 on its way, 3 delivered. */
  status_id: number | string
  /** Golden eggs. */
  payment: number | string
  order_sn?: string
  contact_name: string
  contact_number: string
  province: string
  city: string
  county: string
  contact_addr: string
  /** The courier's company, and the number of the parcel there. */
  delivery_id: string
  delivery_no: string
  /** Rich text: where the parcel has been. */
  delivery_detail: string
}

/** Golden eggs that were earned or spent. */
export interface EggRecord {
  remark: string
  /** Seconds since 1970. */
  addtime: number | string
  /** 1 earned, 2 spent. */
  score_type: number | string
  score: number | string
}

export const isInStock = ({ stock }: Goods) => Number(stock) !== 0

export const canAfford = ({ price }: Goods, eggs: number) => eggs >= Number(price)

export const isDelivered = ({ status_id }: OrderRecord) => Number(status_id) === 3

/** Its parcel has left. */
export const isSent = (order: OrderRecord) => isDelivered(order) || Number(order.status_id) === 2
