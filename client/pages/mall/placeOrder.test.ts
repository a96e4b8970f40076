import { expect, test, vi } from 'vitest'
import { openWindow } from '../../core/testing.ts'

vi.mock('antd', () => ({ message: { error: vi.fn() } }))

const newest = (orders: object[]) => orders.slice(-1)
const oldest = (orders: object[]) => orders.slice(0, 1)

test.each([
  ['counts its orders', (orders: object[]) => ({ total: orders.length, content: oldest(orders) })],
  ['does not count its orders', (orders: object[]) => ({ content: newest(orders) })],
])('an order whose answer got lost is found, if the service %s', async (_, answer) => {
  const orders: object[] = []
  let isLost = false
  const fetch = async (address: string) => {
    if (address.endsWith('order_list')) return Response.json({ ret: 0, data: answer(orders) })
    orders.push({ addtime: 1704700800 + 60 * orders.length })
    return isLost ? new Response('', { status: 504 }) : Response.json({ ret: 0 })
  }
  openWindow({ userInfo: { username: 'mei' } })
  vi.stubGlobal('fetch', fetch)
  const { placeOrder } = await import('./placeOrder.ts')
  const order = () => placeOrder({ gid: 'yoyo' })

  for (const before of [0, 1]) {
    isLost = true
    await expect(order()).rejects.toThrow()
    isLost = false
    await order()
    expect(orders).toHaveLength(before + 1)
  }
  await order()
  expect(orders).toHaveLength(3)
})
