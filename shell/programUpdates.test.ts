import { EventEmitter } from 'node:events'
import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import type { Report } from '../client/core/shell.ts'
import { programUpdates } from './programUpdates.ts'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => void vi.useRealTimers())

function start() {
  const updater = Object.assign(new EventEmitter(), {
    autoDownload: true,
    autoInstallOnAppQuit: true,
    setFeedURL: vi.fn(),
    checkForUpdates: vi.fn(async () => {}),
    downloadUpdate: vi.fn(async () => {}),
    quitAndInstall: vi.fn(),
  })
  const report = vi.fn()
  return { updater, report, updates: programUpdates(updater, '/tmp/none', report as Report) }
}

test('a newer program is fetched when it has been found, and installed when the patient wants it', () => {
  const { updater, report, updates } = start()
  updates.initAutoUpdate('https://clinic.example/feed')
  updates.checkUpdate()
  expect(updater).toMatchObject({ autoDownload: false, autoInstallOnAppQuit: false })
  expect(updater.setFeedURL).toHaveBeenCalledWith({ provider: 'generic', url: 'https://clinic.example/feed' })

  updater.emit('checking-for-update')
  expect(updater.downloadUpdate).not.toHaveBeenCalled()
  updater.emit('update-available')
  expect(updater.downloadUpdate).toHaveBeenCalledOnce()
  updater.emit('update-downloaded')
  expect(report.mock.calls).toEqual([
    ['message', { status: 0, msg: '正在检查更新……' }],
    ['message', { status: 1, msg: '正在升级……' }],
    ['downloaded', undefined],
  ])
  expect(updater.quitAndInstall).not.toHaveBeenCalled()
  updates.updateNow()
  expect(updater.quitAndInstall).toHaveBeenCalledOnce()
})

test('the page hears a second later that there is nothing newer', () => {
  const { updater, report } = start()
  updater.emit('update-not-available')
  vi.advanceTimersByTime(999)
  expect(report).not.toHaveBeenCalled()
  vi.advanceTimersByTime(1)
  expect(report).toHaveBeenCalledWith('message', { status: 2, msg: '当前没有可用的更新...' })
})

test('no program is fetched from another computer over plain HTTP', () => {
  const { updater, updates } = start()
  expect(() => updates.initAutoUpdate('http://clinic.example/feed')).toThrow()
  expect(updater.setFeedURL).not.toHaveBeenCalled()
})
