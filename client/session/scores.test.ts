import { message } from 'antd'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { kept, openWindow } from '../core/testing.ts'

vi.mock('antd', () => ({ message: { error: vi.fn() } }))

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['setTimeout'] })
  vi.mocked(message.error).mockClear()
})
afterEach(() => void vi.useRealTimers())

/** Opens a window where the scores in `last_score` wait. Returns the scores that it sends, in their order. */
async function open(last_score: unknown, answer: (score: string) => Response | Promise<Response>) {
  openWindow({ LMVInfo: { username: 'mei', last_score }, userInfo: { username: 'mei', verifyKey: 'key' } })
  const sent: { score: string; detail: string }[] = []
  vi.stubGlobal('fetch', async (url: string, { body }: { body: URLSearchParams }) => {
    if (!url.endsWith('update_recipe')) return Response.json({ ret: 0, data: { recipe: { status: 2 } } })
    const { score, detail } = Object.fromEntries(body)
    sent.push({ score, detail })
    return answer(score)
  })
  const { sendScores } = await import('./scores.ts')
  await sendScores()
  return sent
}

const taken = () => Response.json({ ret: 0, data: {} })

test.each([
  ['taken', taken, [50, 60], []],
  ['taken without a word', () => new Response(null, { status: 204 }), [50, 60], []],
  ['refused', () => Response.json({ ret: 1, msg: '不能保存' }), [50, 60], [50]],
  ['too large', () => new Response('', { status: 413 }), [50, 60], [50]],
  ['met by a failure of the service', () => new Response('', { status: 500 }), [50, 60], [50]],
  ['met by an answer that nobody understands', () => new Response('<b>Fatal error</b>'), [50, 60], [50]],
  ['sent while the service is closed', () => new Response('', { status: 503 }), [50], [50, 60]],
  ['sent without a connection', () => Promise.reject(new TypeError('Failed to fetch')), [50], [50, 60]],
  ['answered too late', () => Promise.reject(new DOMException('', 'TimeoutError')), [50], [50, 60]],
  ['sent when the login has ended', () => Response.json({ ret: 3, msg: '登录已失效' }), [50], [50, 60]],
])('after a score that is %s, the next one is sent or waits', async (_, answer, sent, waiting) => {
  const scores = [50, 60].map(score => ({ username: 'mei', finished: score, score, precision: 1, report_data: [] }))
  const asked = await open(scores, score => (score === '50' ? answer() : taken()))
  expect(asked.map(({ score }) => Number(score))).toEqual(sent)
  expect(kept().last_score.map(({ score }: { score: number }) => score)).toEqual(waiting)
})

test('a refused score is sent again after pauses that grow to a minute, and the reason is said once', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'Date'] })
  const score = { username: 'mei', finished: 1, score: 50, precision: 1, report_data: [] }
  const times: number[] = []
  const begun = Date.now()
  await open([score], () => {
    times.push(Math.round((Date.now() - begun) / 1000))
    return Response.json({ ret: 1, msg: '不能保存' })
  })
  await vi.advanceTimersByTimeAsync(220_000)
  expect(times).toEqual([0, 3, 9, 21, 45, 93, 153, 213])
  expect(message.error).toHaveBeenCalledExactlyOnceWith('不能保存', 5)
})

test('the patient is told of each refused score, even if the reason is the same', async () => {
  const scores = [1, 2].map(finished => ({ username: 'mei', finished, score: 50, precision: 1, report_data: [] }))
  await open(scores, () => Response.json({ ret: 1, msg: '不能保存' }))
  expect(message.error).toHaveBeenCalledTimes(2)
})

test('damaged records hold up no score: one without a readable report is sent all the same', async () => {
  const damaged = ['text', [null], [{ details: 'text' }], [{ details: [null] }], null]
  const scores = damaged.map((report_data, place) => ({
    finished: place,
    score: 10 + place,
    precision: 1,
    report_data,
  }))
  const sent = await open([null, 7, ...scores], taken)
  expect(sent).toEqual([10, 11, 12, 13, 14].map(score => ({ score: String(score), detail: '[]' })))
  expect(kept().last_score).toEqual([])
})
