import { spawn } from 'node:child_process'
import { once } from 'node:events'
import { text } from 'node:stream/consumers'
import { run, setUp } from './setup.mjs'

setUp()
run('npx', ['tsc'])
run('npx', ['biome', 'check'])

// Run beside the browser tests, since a few unit tests keep one core busy for long. Their output waits for the end.
const units = spawn('npx vitest run 2>&1', { shell: true, stdio: ['ignore', 'pipe', 'inherit'] })
const pages = spawn('npx playwright test', { shell: true, stdio: 'inherit' })
text(units.stdout).then(console.log)
const ends = await Promise.all([units, pages].map(tests => once(tests, 'close')))
if (ends.some(([status]) => status !== 0)) process.exitCode = 1
