import type { Goods, OrderRecord } from '../../core/records.ts'

export const isInStock = ({ stock }: Goods) => stock !== 0

export const canAfford = ({ price }: Goods, eggs: number) => eggs >= price

export const isDelivered = ({ status_id }: OrderRecord) => status_id === 3

/** Whether the order's parcel has left. */
export const isSent = (order: OrderRecord) => isDelivered(order) || order.status_id === 2
