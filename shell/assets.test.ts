import { createHash } from 'node:crypto'
import { once } from 'node:events'
import { mkdir, mkdtemp, readdir, readFile, rm } from 'node:fs/promises'
import { createServer, type ServerResponse } from 'node:http'
import type { AddressInfo } from 'node:net'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { strToU8, zipSync } from 'fflate'
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest'
import { UpdatedAssets } from './assets.ts'

vi.mock(import('node:fs/promises'), async original => {
  const files = await original()
  return { ...files, rm: vi.fn(files.rm) }
})

const zip = (files: Record<string, string>) =>
  Buffer.from(zipSync(Object.fromEntries(Object.entries(files).map(([name, text]) => [name, strToU8(text)]))))
const md5 = (bytes: Buffer) => createHash('md5').update(bytes).digest('hex')

let send: (response: ServerResponse) => void
const server = createServer((_, response) => send(response))
beforeAll(async () => {
  await once(server.listen(0, '127.0.0.1'), 'listening')
})
afterAll(() => server.close())

let home: string
beforeEach(async () => {
  home = await mkdtemp(join(tmpdir(), 'assets-'))
  return () => rm(home, { recursive: true })
})

const open = (builtIn = '1.0.240105') => UpdatedAssets.open(home, builtIn)

async function install(assets: UpdatedAssets, version: string, bytes: Buffer, digest = md5(bytes)) {
  const { port } = server.address() as AddressInfo
  const progress: number[] = []
  const offer = { url: `http://127.0.0.1:${port}/`, assets_md5: digest, current_assets_version: version }
  const isUsed = await assets.install(offer, percent => progress.push(percent))
  return { isUsed, progress }
}

const read = (assets: UpdatedAssets, name: string) =>
  readFile(join(assets.folder!, name), 'utf8').catch(() => undefined)

test('packages build on each other, and last as long as they are newer than the program', async () => {
  let assets = await open()
  const first = zip({ 'assets/pcAssets/a.png': 'a1', 'music/b.mp3': 'b1' })
  send = response => response.setHeader('Content-Length', first.length).end(first)
  const { isUsed, progress } = await install(assets, '1.0.240301', first, md5(first).toUpperCase())
  expect(isUsed).toBe(true)
  expect(progress[0]).toBeGreaterThanOrEqual(0)
  expect(progress.at(-1)).toBe(100)

  const second = zip({
    'pcAssets/a.png': 'a2',
    'index.html': 'page',
    'assets/pcPlayer.html': 'page',
    'assets/x.js': '',
    'assets/x.xml': '',
  })
  send = response => response.end(second)
  await install(assets, '1.0.240401', second)

  assets = await open()
  expect(assets.version).toBe('1.0.240401')
  expect(await readdir(home)).toEqual(['1.0.240401'])
  expect(await readdir(assets.folder!, { recursive: true })).toHaveLength(5)
  expect(await read(assets, 'assets/pcAssets/a.png')).toBe('a2')
  expect(await read(assets, 'music/b.mp3')).toBe('b1')

  assets = await open('1.0.240401')
  expect(assets.folder).toBeUndefined()
  expect(await readdir(home)).toEqual([])
})

test('an old folder that cannot be removed yet is removed at the next start', async () => {
  await mkdir(join(home, '1.0.240101'))
  vi.mocked(rm).mockRejectedValueOnce(new Error('EBUSY'))
  expect((await open()).folder).toBeUndefined()
  expect(await readdir(home)).toEqual(['1.0.240101'])
  await open()
  expect(await readdir(home)).toEqual([])
})

const good = zip({ 'assets/pcAssets/a.png': 'new' })
const leaving = zip({ 'assets/pcAssets/a.png': 'new', '../../outside.png': 'new' })
const wrapped = zip({ 'package/assets/pcAssets/a.png': 'new' })
const cutOff = (response: ServerResponse) => {
  response.setHeader('Content-Length', good.length).write(good.subarray(0, 50))
  setTimeout(() => response.destroy(), 50)
}

// The client asks again for a package that has not come, but not for a broken one.
test.each<[string, string, Buffer, (response: ServerResponse) => void, { digest?: string; version?: string }?]>([
  ['is refused', 'not here', good, response => response.writeHead(404).end()],
  ['is cut off', 'not here', good, cutOff],
  ['has another digest', 'broken', good, response => response.end(good), { digest: md5(leaving) }],
  ['is no archive', 'broken', Buffer.from('?'), response => response.end('?')],
  ['holds nothing where it belongs', 'broken', wrapped, response => response.end(wrapped)],
  ['holds a file that leaves the folder', 'broken', leaving, response => response.end(leaving)],
  ['has a version that leaves the folder', 'broken', good, response => response.end(good), { version: '../1' }],
])(
  'a package that %s counts as %s, and changes nothing',
  async (_, fault, bytes, answer, { digest, version = '1.0.240401' } = {}) => {
    const assets = await open()
    const old = zip({ 'assets/pcAssets/a.png': 'old' })
    send = response => response.end(old)
    await install(assets, '1.0.240301', old)

    send = answer
    const outcome = await install(assets, version, bytes, digest).then(
      ({ isUsed }) => isUsed || 'broken',
      () => 'not here',
    )
    expect(outcome).toBe(fault)
    expect(await read(assets, 'assets/pcAssets/a.png')).toBe('old')
    expect(await readdir(home)).toEqual(['1.0.240301'])
    expect((await open()).version).toBe('1.0.240301')
  },
)
