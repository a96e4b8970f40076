import { vi } from 'vitest'

function memoryStorage(entries: Record<string, unknown>) {
  const values = new Map(Object.entries(entries).map(([key, value]) => [key, JSON.stringify(value)]))
  return {
    getItem: (key: string) => values.get(key) ?? null,
    setItem: (key: string, value: string) => values.set(key, value),
    clear: () => values.clear(),
  }
}

/** Starts the client's modules afresh, as in a window with these records in its storage. */
export function openWindow({ LMVInfo, userInfo }: { LMVInfo?: object; userInfo?: object } = {}) {
  vi.resetModules()
  vi.stubGlobal('window', new EventTarget())
  vi.stubGlobal('localStorage', memoryStorage(LMVInfo ? { LMVInfo } : {}))
  vi.stubGlobal('sessionStorage', memoryStorage(userInfo ? { userInfo } : {}))
  vi.stubGlobal('navigator', { platform: 'Win32', userAgent: 'Windows NT 10.0', language: 'zh-CN' })
  vi.stubGlobal('screen', { width: 1920, height: 1080 })
  vi.stubGlobal('devicePixelRatio', 1.25)
}

export const kept = () => JSON.parse(localStorage.getItem('LMVInfo') ?? 'null')
