import { run, setUp } from './setup.mjs'

setUp()
run('npx', ['tsx', 'test/bench.ts', ...process.argv.slice(2)])
