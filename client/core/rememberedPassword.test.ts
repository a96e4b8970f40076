import { expect, test } from 'vitest'
import { kept, openWindow } from './testing.ts'

test('a password that an older version left in the clear serves once, even if the keychain refuses it', async () => {
  openWindow({ LMVInfo: { username: 'mei', password: 'geheim' } })
  const refuse = () => Promise.reject(new Error('The keychain is locked'))
  window.shell = { locale: 'zh-CN', countryCode: 'CN', passwords: { get: refuse, set: refuse, delete: refuse } }
  const { rememberedPassword } = await import('./rememberedPassword.ts')
  expect(await rememberedPassword()).toBe('geheim')
  expect(kept()).toMatchObject({ username: 'mei', password: '' })
})
