import { mkdtemp, rm } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { expect, test, vi } from 'vitest'
import type { Updater } from '../programUpdates.ts'
import { NoWindow, openWindow } from './open.ts'

test.each([
  ['ends at once', process.execPath, /bad option/],
  ['isn’t there', '/nowhere/chromium', /nowhere.*ENOENT/],
])('if the browser %s, the error says why there is no window', async (_, browser, reason) => {
  vi.stubEnv('LUMIVO_BROWSER', browser)
  const data = await mkdtemp(join(tmpdir(), 'window-'))
  const listeners = process.listenerCount('SIGINT')
  const failure = await openWindow({ data, server: '', passwords: undefined, updater: {} as Updater }).catch(e => e)
  expect(failure).toBeInstanceOf(NoWindow)
  expect(failure.message).toMatch(reason)
  // Ctrl+C still ends the server.
  expect(process.listenerCount('SIGINT')).toBe(listeners)
  await rm(data, { recursive: true })
})
