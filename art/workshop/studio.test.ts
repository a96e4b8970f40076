import { EventEmitter } from 'node:events'
import { expect, it, vi } from 'vitest'
import { Studio } from './studio.ts'

/** How many of the next tasks crash their worker. */
const crashes = vi.hoisted(() => ({ left: 0 }))

vi.mock('node:child_process', () => ({
  fork: () =>
    Object.assign(new EventEmitter(), {
      connected: true,
      disconnect() {
        this.connected = false
      },
      send(this: EventEmitter) {
        if (crashes.left-- > 0) this.emit('exit', null, 'SIGSEGV')
        else this.emit('message', { result: 'made' })
      },
    }),
}))

it('gives a task to another worker after a crash, but not after a second one', async () => {
  const studio = new Studio(1)
  crashes.left = 1
  expect(await studio.catalogue()).toBe('made')

  crashes.left = 2
  await expect(new Studio(1).catalogue()).rejects.toThrow('its worker ended with SIGSEGV')
})
