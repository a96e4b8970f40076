import { run, setUp } from './setup.mjs'

setUp()
run('npx', ['vite', 'build', '--outDir', '.cache/bench', '--emptyOutDir'])
run('npx', ['tsx', 'test/bench.ts', ...process.argv.slice(2)])
