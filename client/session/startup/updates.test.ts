import { expect, test, vi } from 'vitest'
import { openWindow } from '../../core/testing.ts'

vi.mock('antd', () => ({ message: { error: vi.fn() } }))
vi.mock('../../core/texts/index.ts', () => ({ currentTexts: () => ({ update: {} }) }))

const update = { type: 2, url: '/art.zip', assets_md5: 'abc', current_assets_version: '2.0.0' }

test('new pictures are fetched again if the download broke off, but not if they came whole and broken', async () => {
  openWindow({ userInfo: { username: 'mei', update } })
  const updateAssets = vi.fn().mockRejectedValueOnce(new Error('terminated')).mockResolvedValue(false)
  window.shell = { locale: 'zh-CN', countryCode: 'CN', updateAssets, on: () => () => {} }
  const { checkUpdates, useUpdates } = await import('./updates.ts')
  for (const times of [1, 2, 2]) {
    checkUpdates()
    expect(updateAssets).toHaveBeenCalledTimes(times)
    await vi.waitFor(() => expect(useUpdates.getState().offer).toBeUndefined())
  }
})

test('new pictures come while a new patient follows the guide, and the program restarts after its end', async () => {
  vi.useFakeTimers()
  openWindow({ userInfo: { username: 'mei', update } })
  const updateAssets = vi.fn().mockResolvedValue(true)
  const relaunch = vi.fn()
  window.shell = { locale: 'zh-CN', countryCode: 'CN', updateAssets, relaunch, on: () => () => {} }
  const { checkUpdates } = await import('./updates.ts')
  const { useStore } = await import('../../core/store.ts')
  useStore.getState().setFirstLogin(true)
  checkUpdates()
  expect(updateAssets).toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(60_000)
  expect(relaunch).not.toHaveBeenCalled()

  useStore.getState().setFirstLogin(false)
  await vi.advanceTimersByTimeAsync(1000)
  expect(relaunch).toHaveBeenCalledOnce()
  vi.useRealTimers()
})
