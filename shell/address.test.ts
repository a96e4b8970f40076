import { once } from 'node:events'
import { mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { Hono } from 'hono'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { OWN_FILE } from '../player/stage/addresses.ts'
import { Address, forward } from './address.ts'
import type { UpdatedAssets } from './assets.ts'

const server = createServer(({ url, headers }, response) => {
  if (url!.endsWith('.js')) response.setHeader('Content-Type', 'text/javascript')
  response.end(`${url} ${headers.origin}`)
})
let folder: string
let address: Address
beforeAll(async () => {
  await once(server.listen(0, '127.0.0.1'), 'listening')
  folder = await mkdtemp(join(tmpdir(), 'address-'))
  await mkdir(join(folder, 'assets'))
  for (const name of ['new.png', 'new.js']) await writeFile(join(folder, 'assets', name), 'updated')
  address = new Address({ folder } as UpdatedAssets)
  address.app.all('*', forward(`http://127.0.0.1:${(server.address() as AddressInfo).port}/`))
})
afterAll(async () => {
  server.close()
  await rm(folder, { recursive: true })
})

const ask = (path: string) =>
  address.app.request(`http://lumivo.localhost${path}`, { headers: { Origin: 'http://lumivo.localhost' } })
const get = async (path: string) => (await ask(path)).text()

test.each([
  ['/assets/new.png', 'updated'],
  ['/assets/new.js', '/assets/new.js undefined'],
  ['/assets/old.png?a=1', '/assets/old.png?a=1 undefined'],
  // Two slashes must not lead to another server.
  ['//elsewhere.example/', '//elsewhere.example/ undefined'],
])('the window’s address answers %s with %s', async (path, answer) => expect(await get(path)).toBe(answer))

test('an updated picture comes with the address of the program’s own', async () => {
  const own = (await ask('/assets/new.png?stamp')).headers.get(OWN_FILE)!
  expect(await get(own)).toMatch('/assets/new.png')
  expect((await ask('/assets/old.png')).headers.has(OWN_FILE)).toBe(false)
})

test('a script from the service arrives as plain text', async () => {
  const { headers } = await address.app.request('http://lumivo.localhost/netserver/a.js')
  expect(headers.get('Content-Type')).toBe('text/plain')
  expect(headers.get('X-Content-Type-Options')).toBe('nosniff')
})

test('a request to the service says how long it is', async () => {
  const lengths: (string | undefined)[] = []
  server.once('request', ({ headers }) => lengths.push(headers['content-length'], headers['transfer-encoding']))
  await address.app.request('http://lumivo.localhost/netserver/', { method: 'POST', body: '成绩' })
  expect(lengths).toEqual(['6', undefined])
})

test('the window answers 502 when the service can’t be reached', async () => {
  const window = new Hono().all('*', forward('http://127.0.0.1:2/'))
  for (const method of ['GET', 'POST']) expect((await window.request('/netserver/', { method })).status).toBe(502)
})

test('a document can be fetched only while it is being printed', async () => {
  let path = ''
  const printed = await address.lend('<h1>Record</h1>', async lent => {
    path = lent
    return get(lent)
  })
  expect(printed).toBe('<h1>Record</h1>')
  expect(await get(path)).toBe('404 Not Found')
})
