import type { Language } from '../../player/core/languages.ts'
import { settings } from './settings.ts'
import { type Shell, shell } from './shell.ts'

/** Only these tell Windows 11 from 10, and not every browser has them. */
type ClientHints = {
  platform: string
  getHighEntropyValues(names: string[]): Promise<{ platformVersion: string }>
}
type Machine = Pick<Navigator, 'platform' | 'userAgent'> & { userAgentData?: ClientHints }

const windowsNames: [RegExp, string][] = [
  [/Windows NT 5\.0|Windows 2000/, 'Windows 2000'],
  [/Windows NT 5\.1|Windows XP/, 'Windows XP'],
  [/Windows NT 5\.2|Windows 2003/, 'Windows 2003'],
  [/Windows NT 6\.0|Windows Vista/, 'Windows Vista'],
  [/Windows NT 6\.1|Windows 7/, 'Windows 7'],
  [/Windows NT 6\.3|Windows 8/, 'Windows 8'],
  [/Windows NT 10|Windows 10/, 'Windows 10'],
]

export async function osName({ platform, userAgent, userAgentData }: Machine) {
  if (/^(Mac68K|MacPPC|Macintosh|MacIntel)$/.test(platform)) return 'Mac'
  if (platform === 'X11') return 'Unix'
  if (platform.includes('Linux')) return 'Linux'
  if (!/^(Win32|Windows)$/.test(platform)) return 'Other'

  const name = windowsNames.find(([pattern]) => pattern.test(userAgent))?.[1] ?? 'Other'
  if (name !== 'Windows 10' || !userAgentData) return name
  const { platformVersion } = await userAgentData.getHighEntropyValues(['platformVersion'])
  if (userAgentData.platform !== 'Windows') return 'Other'
  return Number.parseInt(platformVersion, 10) >= 13 ? 'Windows 11' : 'Windows 10'
}

const englishBrowsers = 'en en-US en-EG en-AU en-GB en-CA en-NZ en-IE en-ZA en-JM en-BZ en-TT'.split(' ')

export function defaultLanguage(desktop: Pick<Shell, 'locale' | 'countryCode'> | undefined, browser: string): Language {
  if (!desktop) {
    if (browser === 'zh-TW' || browser === 'zh-HK') return 'tw'
    return englishBrowsers.includes(browser) ? 'en' : 'cn'
  }
  if (['hk', 'tw', 'mo'].includes(desktop.countryCode.toLowerCase())) return 'tw'
  return desktop.locale.split('-')[0] === 'en' ? 'en' : 'cn'
}

const platform = !shell ? 'web' : shell.platform === 'darwin' ? 'mac' : 'pc'

export const PlatformInfo = {
  api: `${settings.service}netserver/patient/index.php/`,
  source: `lmv_${platform}`,
  platform,
  os: osName(navigator),
  screenSize: [screen.width, screen.height, devicePixelRatio].join('×'),
  lang: defaultLanguage(shell, navigator.language),
}
