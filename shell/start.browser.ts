import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { existsSync } from 'node:fs'
import { mkdtemp, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { findBrowser } from '../scripts/setup.mjs'
import { expect, filesWith, lookInto, test } from './chromium/testing.ts'

test('the window works in a folder with a Chinese name, and forgets the login when the computer shuts down', async () => {
  test.skip(existsSync('node_modules/electron/path.txt'), 'Electron would open it')
  const data = await mkdtemp(join(tmpdir(), '视力-'))
  const browser = join(data, 'browser')
  const start = `exec '${findBrowser()}' --headless --no-sandbox --remote-debugging-port=0 "$@"`
  await writeFile(browser, `#!/bin/sh\n${start}\n`, { mode: 0o755 })
  const env = { ...process.env, PORT: '0', LUMIVO_DATA: data, LUMIVO_BROWSER: browser, LC_ALL: 'C' }
  const program = spawn(process.execPath, ['--import', 'tsx', 'shell/start.ts'], { env, stdio: 'inherit' })
  const hasEnded = once(program, 'exit')
  try {
    const page = await lookInto(join(data, 'window/profile'))
    await expect(page.getByRole('dialog')).toBeVisible()
    await page.evaluate(() => sessionStorage.setItem('Kirschbaum', ''))
  } finally {
    program.kill()
    await hasEnded
  }
  expect(await filesWith('Kirschbaum', data)).toEqual([])
  await rm(data, { recursive: true, maxRetries: 5 })
})
