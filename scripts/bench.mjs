import { run, setUp } from './setup.mjs'

const args = process.argv.slice(2)
setUp()
if (args[0] !== 'patterns') run('npx', ['vite', 'build', '--outDir', '.cache/bench', '--emptyOutDir'])
run('npx', ['tsx', 'test/bench.ts', ...args])
