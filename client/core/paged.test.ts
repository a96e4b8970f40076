import { expect, test, vi } from 'vitest'
import { readList } from './answers.ts'
import { paged } from './paged.ts'

type Service = (all: object[], page: number) => object

const count = 6
const part = (all: object[], page: number, size = count) => all.slice((page - 1) * size, page * size)
const partOrLast = (all: object[], page: number, size = count) =>
  part(all, Math.min(page, Math.ceil(all.length / size) || 1), size)

/** Turns the pages of a list with `length` entries until there are said to be no more. */
async function turn(service: Service, length: number) {
  const all = Array.from({ length }, (_, id) => ({ id }))
  const ask = paged(async ({ page = 1 }) => {
    return { ret: 0, msg: '', data: readList({ id: 0 })(service(all, page), { page, count }) }
  })
  const pages: object[][] = []
  for (let total = 1; total > pages.length * count && pages.length < 9; ) {
    const { data } = await ask({ page: pages.length + 1, count })
    pages.push(data.content)
    total = data.total
  }
  return { all, pages }
}

test.each<[string, Service]>([
  ['counts them', (all, page) => ({ total: all.length, content: part(all, page) })],
  ['does not count them', (all, page) => ({ content: part(all, page) })],
  ['answers a page past the end with its last one', (all, page) => ({ content: partOrLast(all, page) })],
  ['knows no pages', all => ({ total: all.length, content: all })],
  ['neither counts them nor knows pages', all => ({ content: all })],
])('a list has as many pages as its entries need from a service that %s', async (_, service) => {
  for (const length of [0, 5, 6, 7, 12, 13]) {
    const { all, pages } = await turn(service, length)
    expect(pages.flat()).toEqual(all)
    expect(pages).toHaveLength(Math.ceil(length / count) || 1)
  }
})

test('a page of a list that the service counts takes a single request', async () => {
  const call = vi.fn(async () => ({
    ret: 0 as const,
    msg: '',
    data: { total: count + 1, content: Array(count).fill({}) },
  }))
  await paged(call)({ page: 1, count })
  expect(call).toHaveBeenCalledOnce()
})

test('from a page without entries the patient can turn back to the one before', async () => {
  const call = async () => ({
    ret: 0 as const,
    msg: '',
    data: readList({ id: 0 })({ content: [] }, { page: 2, count }),
  })
  expect((await paged(call)({ page: 2, count })).data.total).toBeGreaterThan(count)
})

test.each([
  ['sends an empty page', part],
  ['repeats the last page', partOrLast],
])('a list is whole even if the service has its own page size, and past the end %s', async (_, part) => {
  for (const length of [8, 20, 25, 28]) {
    const { all, pages } = await turn((all, page) => ({ content: part(all, page, 10) }), length)
    expect(pages.flat()).toEqual(all)
  }
})

test('past the end of the list a page is empty, even if the service knows no pages', async () => {
  const call = async () => ({ ret: 0 as const, msg: '', data: { total: Infinity, content: Array(count).fill({}) } })
  expect((await paged(call)({ page: 2, count })).data.content).toEqual([])
})
