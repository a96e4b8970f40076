import { expect, it, vi } from 'vitest'
import type { Recipe } from '../../core/loginRecord.ts'
import { openWindow } from '../../core/testing.ts'

openWindow()
const { preparation } = await import('./prescription.ts')

it.each([
  [1, 'LEFT', 0, 'LEFT'],
  [1, 'RIGHT', 0, 'RIGHT'],
  [9, 'RIGHT_THEN_LEFT', 1, 'RIGHT'],
  [2, 'BOTH', 0, 'NORMAL'],
  [3, 'BOTH', 0, 'REDBLUE'],
  [6, 'LEFT', 1, 'POLAR'],
  [4, 'BOTH', 2, 'NORMAL'],
] as const)(
  'for training type %i of the eye "%s" in 3-D mode %i the patient prepares for %s',
  (type, eye, mode, prepare) => {
    const last_train = { is_normal: true, remaining: 0 }
    const content = { train_type: type, train_eye: eye, last_train } as Recipe['content']
    expect(preparation(content, mode)).toBe(prepare)
  },
)

it.each([
  [900, 'LEFT'],
  [901, 'RIGHT'],
  // It isn't known where the session stopped, so it begins anew.
  [0, 'RIGHT'],
])('with %i seconds left, a session of both eyes in turn goes on with the %s one', (remaining, eye) => {
  const content = { train_type: 1, train_eye: 'RIGHT_THEN_LEFT', last_train: { is_normal: false, remaining } }
  expect(preparation(content as Recipe['content'], 0)).toBe(eye)
  expect(preparation(content as Recipe['content'], 0, true)).toBe('RIGHT')
})

it('the countdown goes by the clock, but a clock that is put back makes nobody wait longer', async () => {
  vi.useFakeTimers({ toFake: ['Date', 'setInterval'] })
  openWindow({ userInfo: { username: 'mei', verifyKey: 'key' } })
  const data = { nowtime: 1000, recipe: { status: 3, next_train_time: 1100 } }
  vi.stubGlobal('fetch', async () => Response.json({ ret: 0, data }))
  const { reloadPage } = await import('./prescription.ts')
  const { useHome } = await import('./state.ts')
  await reloadPage()

  const asleep = 60_000
  vi.setSystemTime(Date.now() + asleep)
  vi.advanceTimersByTime(1000)
  expect(useHome.getState().restTime).toBe(39)
  vi.setSystemTime(Date.now() - 3_600_000)
  vi.advanceTimersByTime(1000)
  expect(useHome.getState().restTime).toBe(38)
  vi.useRealTimers()
})
