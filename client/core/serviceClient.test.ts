import { message } from 'antd'
import { beforeEach, expect, test, vi } from 'vitest'
import { openWindow } from './testing.ts'
import { VersionConfig } from './version.ts'

vi.mock('antd', () => ({ message: { error: vi.fn() } }))

interface Request {
  headers?: { Authorization: string }
  body: URLSearchParams
  answer(envelope: unknown): void
  fail(error: Error): void
}

let requests: Request[]

/** A service whose answers the test gives. A request that is taken back fails, as with the real fetch. */
function stubFetch() {
  requests = []
  vi.stubGlobal(
    'fetch',
    (_url: string, init: RequestInit) =>
      new Promise<Response>((resolve, reject) => {
        const signal = init.signal!
        signal.addEventListener('abort', () => reject(signal.reason))
        const answer = (envelope: unknown) => resolve(Response.json(envelope))
        requests.push({ ...(init as unknown as Request), answer, fail: reject })
      }),
  )
}

async function open(records: Parameters<typeof openWindow>[0] = { userInfo: { username: 'mei', verifyKey: 'key' } }) {
  openWindow(records)
  const { ApiClient } = await import('./serviceClient.ts')
  const { useStore } = await import('./store.ts')
  const { useRootView } = await import('./view.ts')
  return { ApiClient, getState: useStore.getState, useRootView }
}

const sent = async (count = 1) => {
  await vi.waitFor(() => expect(requests).toHaveLength(count))
  return requests.at(-1)!
}

const pair = ({ headers }: Request) => Buffer.from(headers!.Authorization.replace('Basic ', ''), 'base64').toString()

beforeEach(() => {
  stubFetch()
  vi.mocked(message.error).mockClear()
})

test('a login sends name and derived password in its header only, and keeps them once they are accepted', async () => {
  const { ApiClient, getState } = await open({})
  const refused = ApiClient.verifyCredentials({ username: '小梅', password: 'wrong' })
  const first = await sent()
  first.answer({ ret: 1, msg: '密码错误' })
  await expect(refused).rejects.toThrow('密码错误')
  expect(getState().auth).toBe('')

  const accepted = ApiClient.verifyCredentials({ username: '小梅', password: 'secret' })
  const second = await sent(2)
  second.answer({ ret: 0, data: {} })
  await accepted
  expect(pair(second)).toMatch(/^小梅:[\da-f]{16}$/)
  expect(pair(second)).not.toBe(pair(first))
  expect(Object.fromEntries(second.body)).toMatchObject({
    login: '1',
    ignore_exception: '0',
    screen: '1920×1080×1.25',
    agree_agreement: '1',
    game3d: '0',
    source: 'lmv_web',
    language: 'zh-CN',
    local_version: VersionConfig.version,
    os: 'Windows 10',
    time: expect.stringMatching(/^\d{10}$/),
  })
  expect(second.body.has('username')).toBe(false)

  ApiClient.getNotices().catch(() => {})
  expect(pair(await sent(3))).toBe(pair(second))
})

test('after a reload the login record authenticates; without a login no header is sent', async () => {
  const { ApiClient } = await open()
  ApiClient.refreshCredentials().catch(() => {})
  expect(pair(await sent())).toBe('mei:key')

  const { ApiClient: anonymous } = await open({})
  anonymous.getResetCode().catch(() => {})
  expect((await sent(2)).headers).toBeUndefined()
})

test('nested fields are sent as a pair for each leaf', async () => {
  const { ApiClient } = await open()
  ApiClient.addOrder({ goods: [{ id: 7, name: 'a&b' }], note: '' }).catch(() => {})
  const { body } = await sent()
  expect(String(body)).toMatch(/^goods%5B0%5D%5Bid%5D=7&goods%5B0%5D%5Bname%5D=a%26b&note=&source=/)
})

test('the overlay shows for requests that take longer than 100 ms, but not for quiet ones', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  const { ApiClient, useRootView } = await open()
  const isLoading = () => useRootView.getState().loading
  ApiClient.heartTime().catch(() => {})
  ApiClient.getHotQuestions({ q: 'glasses' }).catch(() => {})
  vi.advanceTimersByTime(200)
  expect(isLoading()).toBe(false)

  const slow = ApiClient.getHotQuestions({ q: '' })
  vi.advanceTimersByTime(99)
  expect(isLoading()).toBe(false)
  vi.advanceTimersByTime(1)
  expect(isLoading()).toBe(true)
  vi.useRealTimers()
  ;(await sent(3)).answer({ ret: 0, data: { total: '0' } })
  expect((await slow).data.content).toEqual([])
  expect(isLoading()).toBe(false)
})

test.each([
  [new TypeError('Failed to fetch'), '网络连接错误，请稍后再试'],
  [new DOMException('', 'TimeoutError'), '网络请求超时，请稍后再试'],
])('a failure of the network is told to the patient: %s', async (failure, text) => {
  const { ApiClient } = await open()
  const call = ApiClient.getNotices()
  ;(await sent()).fail(failure)
  await expect(call).rejects.toBe(failure)
  expect(message.error).toHaveBeenCalledWith(text, 1)
})

test.each([
  [200, '网络连接错误，请稍后再试'],
  [404, '网络连接错误，请稍后再试 (404)'],
  [500, '网络连接错误，请稍后再试 (500)'],
  // A proxy has not reached the service.
  [502, '网络连接错误，请稍后再试'],
  [504, '网络连接错误，请稍后再试'],
])('an answer that is not from the service is a failure: %i', async (status, text) => {
  const { ApiClient } = await open()
  vi.stubGlobal('fetch', async () => new Response('<h1>A 32" television in each room of our hotel</h1>', { status }))
  await expect(ApiClient.updateRecipe()).rejects.toThrow()
  expect(message.error).toHaveBeenCalledWith(text, 1)
})

test('an empty answer is a success only with a status that says so', async () => {
  const { ApiClient } = await open()
  vi.stubGlobal('fetch', async () => new Response(null, { status: 204 }))
  expect((await ApiClient.getNotices()).data.content).toEqual([])
  vi.stubGlobal('fetch', async () => new Response(''))
  await expect(ApiClient.startTraining()).rejects.toThrow()
})

test('an answer that says neither yes nor no is not a refusal: the order may have been taken', async () => {
  const { ApiClient } = await open()
  const call = ApiClient.addOrder()
  ;(await sent()).answer({ error: 'database' })
  await expect(call).rejects.toThrow(SyntaxError)
  expect(message.error).toHaveBeenCalledWith('网络连接错误，请稍后再试', 1)
})

const nobody = { hospital: { list: [] }, all: { list: [] } }

test.each([
  ['getBill', null, []],
  ['getBill', {}, []],
  ['getBill', [false], []],
  ['getNotices', null, { total: 0, content: [] }],
  ['getOrderList', [], { total: 0, content: [] }],
  ['getOrderList', { total: '0', content: '' }, { total: 0, content: [] }],
  ['getCaseHistory', { total: '0', content: false }, { total: 0, content: [] }],
  ['getGoodsList', { score: '1,095' }, { score: 1095, content: [] }],
  ['getHotQuestions', { total: 3, content: [] }, { content: [] }],
  ['getTopWeekScore', null, nobody],
  ['getTopWeekScore', { hospital: null, all: { list: {} } }, nobody],
  ['getTrainCalendar', [], { score: 0, content: {} }],
  ['getTrainCalendar', { score: 5, content: null }, { score: 5, content: {} }],
] as const)('an empty list is understood, however it is written: %s %o', async (name, data, read) => {
  const { ApiClient } = await open()
  const call = ApiClient[name]()
  ;(await sent()).answer({ ret: 0, data })
  expect((await call).data).toMatchObject(read)
})

test.each([
  ['getNotices', { total: 3 }],
  ['getNotices', { total: 3, content: {} }],
  ['getNotices', { error: 'database' }],
  ['getBill', { error: { code: 1045 } }],
  ['getBill', true],
  ['getBill', ['database']],
  ['getOrderList', 'none'],
  ['getTopWeekScore', { hospital: { list: [] }, all: { list: 'none' } }],
  ['getTrainCalendar', 'none'],
] as const)('an answer without its list is a failure: %s %o', async (name, data) => {
  const { ApiClient } = await open()
  const call = ApiClient[name]()
  ;(await sent()).answer({ ret: 0, data })
  await expect(call).rejects.toThrow()
  expect(message.error).toHaveBeenCalledWith('网络连接错误，请稍后再试', 1)
})

test('a refusal is understood though it comes as an HTTP error, and the browser does not ask for a login', async () => {
  const { ApiClient } = await open()
  const refusal = Response.json({ ret: 1, msg: '用户名或密码错误' }, { status: 401 })
  const fetch = vi.fn(async () => refusal)
  vi.stubGlobal('fetch', fetch)
  await expect(ApiClient.verifyCredentials({ username: 'mei', password: 'wrong' })).rejects.toThrow('用户名或密码错误')
  expect(fetch).toHaveBeenCalledWith(expect.anything(), expect.objectContaining({ credentials: 'omit' }))
})

test.each([
  ['is the number of entries', undefined, { 0: { nid: 7 }, 2: { nid: 9 } }, 2],
  ['leaves room for another page', { page: 2, count: 2 }, [{ nid: 7 }, { nid: 9 }], Number.POSITIVE_INFINITY],
  ['is nothing where there is nothing', { page: 1, count: 2 }, null, 0],
])('if the service sends no total, it %s', async (_, fields, content, total) => {
  const { ApiClient } = await open()
  const call = ApiClient.getNotices(fields)
  ;(await sent()).answer({ ret: 0, data: { content } })
  expect((await call).data).toMatchObject({
    total,
    content: Object.values(content ?? []).map(({ nid }) => ({ nid: String(nid) })),
  })
})

test('an id that is too long for a number stays as it came', async () => {
  const { ApiClient } = await open()
  const answer = '{"ret":0,"data":{"content":[{"nid":1756392839201828865,"title":"\\"1756392839201828865"}]}}'
  vi.stubGlobal('fetch', async () => new Response(answer))
  const { content } = (await ApiClient.getNotices()).data
  expect(content).toMatchObject([{ nid: '1756392839201828865', title: '"1756392839201828865' }])
})

test('null in a list is passed over, and an empty text is understood, however it is written', async () => {
  const { ApiClient } = await open()
  const call = ApiClient.getTrainRecord()
  ;(await sent()).answer({ ret: 0, data: { content: [null, { game: { 0: { name: '描点' }, 1: null }, pattern: [] }] } })
  expect((await call).data.content).toMatchObject([{ game: [{ name: '描点' }], pattern: '' }])
})

test('when the service ends the login, the patient is logged out', async () => {
  const { ApiClient, getState } = await open()
  const beat = ApiClient.heartTime()
  ;(await sent()).answer({ ret: 3, msg: '登录已过期' })
  await expect(beat).rejects.toThrow('登录已过期')
  expect(getState().isLogin).toBe(false)
})

test('a session is finished though the login ends meanwhile; the patient is told afterwards, once', async () => {
  const { ApiClient, getState } = await open()
  getState().setTraining(true)
  const beat = ApiClient.heartTime()
  ;(await sent()).answer({ ret: 3, msg: '登录已过期' })
  await expect(beat).rejects.toThrow()
  expect(getState().isLogin).toBe(true)

  const upload = ApiClient.updateRecipe()
  ;(await sent(2)).answer({ ret: 3, msg: '登录已过期' })
  await expect(upload).rejects.toThrow()
  expect(message.error).not.toHaveBeenCalled()

  getState().setTraining(false)
  expect(getState().isLogin).toBe(false)
  expect(message.error).toHaveBeenCalledExactlyOnceWith('登录已过期', 5)
})

test('requests of an ended login are dropped, except the upload of a score', async () => {
  const { ApiClient, getState } = await open()
  const refresh = ApiClient.refreshCredentials()
  const upload = ApiClient.updateRecipe()
  const { answer } = await sent(2)
  getState().setUserInfo('')
  await expect(refresh).rejects.toThrow()
  answer({ ret: 0, data: { win: 80 } })
  expect((await upload).data.win).toBe(80)
  expect(message.error).not.toHaveBeenCalled()
})
