import { spawn, spawnSync } from 'node:child_process'
import { closeSync, openSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import type { Readable, Writable } from 'node:stream'
import type { ProtocolMapping } from 'devtools-protocol/types/protocol-mapping.d.ts'
import { findBrowser } from '../../scripts/setup.mjs'

type Commands = ProtocolMapping.Commands
type Events = ProtocolMapping.Events

interface Answer {
  id: number
  result: unknown
  error?: { message: string }
}
interface Event {
  sessionId?: string
  method: keyof Events
  params: unknown
}

/** Where the locale isn't UTF-8, as after `su -` or ssh, Chromium's pages hang if its profile has a Chinese path. */
function environment() {
  const isReadable = process.platform !== 'linux' || spawnSync('locale', ['charmap']).stdout?.includes('UTF-8')
  return isReadable ? process.env : { ...process.env, LC_ALL: 'C.UTF-8' }
}

/**
 * Starts the machine's Chromium, which then obeys this process alone: commands go through a pipe that nobody else has,
 * and no port is open.
 */
export function startBrowser(profile: string, flags: string[]) {
  const log = join(profile, 'browser.log')
  const words = openSync(log, 'w')
  const browser = spawn(
    findBrowser() ?? 'chromium',
    [
      '--remote-debugging-pipe',
      `--user-data-dir=${profile}`,
      '--no-first-run',
      '--no-default-browser-check',
      '--hide-crash-restore-bubble',
      // Chromium has no sandbox for root.
      ...(process.getuid?.() === 0 ? ['--no-sandbox'] : []),
      // Without this flag Chromium shows a warning about the other flags above the page.
      '--test-type',
      ...flags,
    ],
    {
      // Keeps the terminal's signals from the browser: ended by them, it would lose the scores of the last seconds.
      detached: process.platform !== 'win32',
      env: environment(),
      stdio: ['ignore', words, words, 'pipe', 'pipe'],
    },
  )
  closeSync(words)
  const [toBrowser, fromBrowser] = browser.stdio.slice(3) as unknown as [Writable, Readable]
  toBrowser.on('error', () => {}) // the browser has just ended

  const answers = new Map<number, (answer: Answer) => void>()
  const listeners: { sessionId?: string; event: keyof Events; listener(event: unknown): void }[] = []

  function receive(message: Answer | Event) {
    if ('id' in message) return answers.get(message.id)?.(message)
    for (const { sessionId, event, listener } of listeners)
      if (sessionId === message.sessionId && event === message.method) listener(message.params)
  }

  let rest = ''
  fromBrowser.setEncoding('utf8').on('data', (text: string) => {
    const messages = (rest + text).split('\0')
    rest = messages.pop()!
    for (const message of messages) receive(JSON.parse(message))
  })

  let count = 0
  function write(sessionId: string | undefined, method: string, params: unknown) {
    const id = ++count
    toBrowser.write(`${JSON.stringify({ id, method, params, sessionId })}\0`)
    return id
  }

  const session = (sessionId?: string) => ({
    send<Name extends keyof Commands>(method: Name, ...[params]: Commands[Name]['paramsType']) {
      return new Promise<Commands[Name]['returnType']>((resolve, reject) => {
        const id = write(sessionId, method, params)
        answers.set(id, ({ result, error }) => {
          answers.delete(id)
          error ? reject(new Error(`${method}: ${error.message}`)) : resolve(result as Commands[Name]['returnType'])
        })
      })
    },
    /** Sends a command and ignores its answer, which is an error if the page or the request has gone meanwhile. */
    post<Name extends keyof Commands>(method: Name, ...[params]: Commands[Name]['paramsType']) {
      write(sessionId, method, params)
    },
    on<Name extends keyof Events>(event: Name, listener: (event: Events[Name][0]) => void) {
      listeners.push({ sessionId, event, listener: listener as (event: unknown) => void })
    },
  })

  const { send, post, on } = session()
  return {
    send,
    post,
    on,
    /** Closes the browser. If it hangs it's killed, or it would block the next start. Slow disks get time to write. */
    close() {
      post('Browser.close')
      setTimeout(() => browser.kill('SIGKILL'), 20_000).unref()
    },
    /** Resolves when the browser has ended, with what went wrong, if anything did. */
    ended: new Promise<string | undefined>(resolve => {
      browser.once('exit', (status, signal) =>
        resolve(status === 0 ? undefined : `The browser ended with ${status ?? signal}`),
      )
      browser.once('error', error => resolve(error.message))
    }),
    complaints: () => readFileSync(log, 'utf8').trim(),
    async firstPage() {
      const found = new Promise<string>(resolve => {
        on('Target.targetCreated', ({ targetInfo }) => targetInfo.type === 'page' && resolve(targetInfo.targetId))
      })
      await send('Target.setDiscoverTargets', { discover: true })
      const targetId = await found
      const { sessionId } = await send('Target.attachToTarget', { targetId, flatten: true })
      return { ...session(sessionId), targetId }
    },
  }
}

export type Browser = ReturnType<typeof startBrowser>
export type Page = Awaited<ReturnType<Browser['firstPage']>>
