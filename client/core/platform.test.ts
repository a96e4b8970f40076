import { expect, test } from 'vitest'
import { openWindow } from './testing.ts'

openWindow()
const { defaultLanguage, osName } = await import('./platform.ts')

const hints = (platform: string, platformVersion: string) => ({
  platform,
  getHighEntropyValues: async () => ({ platformVersion }),
})

test.each([
  ['MacIntel', 'Intel Mac OS X 10_15', undefined, 'Mac'],
  ['X11', '', undefined, 'Unix'],
  ['Linux x86_64', '', undefined, 'Linux'],
  ['Win32', 'Windows NT 6.1', undefined, 'Windows 7'],
  ['Win32', 'Windows NT 6.2', undefined, 'Other'],
  ['Win32', 'Windows NT 10.0', undefined, 'Windows 10'],
  ['Win32', 'Windows NT 10.0', hints('Windows', '10.0.0'), 'Windows 10'],
  ['Win32', 'Windows NT 10.0', hints('Windows', '15.0.0'), 'Windows 11'],
  ['Win32', 'Windows NT 10.0', hints('Linux', '6.1'), 'Other'],
  ['iPhone', '', undefined, 'Other'],
])('osName knows the system by "%s" and "%s"', async (platform, userAgent, userAgentData, name) => {
  expect(await osName({ platform, userAgent, userAgentData })).toBe(name)
})

test.each([
  [{ locale: 'en-GB', countryCode: 'HK' }, 'tw'],
  [{ locale: 'zh-CN', countryCode: 'CN' }, 'cn'],
  [{ locale: 'en-US', countryCode: 'US' }, 'en'],
  [{ locale: 'fr', countryCode: 'FR' }, 'cn'],
  ['zh-HK', 'tw'],
  ['en-ZA', 'en'],
  ['en-IN', 'cn'],
])('the first language follows from the place %o: %s', (place, language) => {
  const [shell, browser] = typeof place === 'string' ? [undefined, place] : [place, '']
  expect(defaultLanguage(shell, browser)).toBe(language)
})
