import { expect, test, vi } from 'vitest'
import { openWindow } from '../../core/testing.ts'

vi.mock('antd', () => ({ message: { error: vi.fn() } }))
vi.mock('../../core/texts/index.ts', () => ({ currentTexts: () => ({ update: {} }) }))

test('new pictures that broke off are fetched again, those that came whole and are broken only once', async () => {
  const update = { type: 2, url: '/art.zip', assets_md5: 'abc', current_assets_version: '2.0.0' }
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
