import { run, setUp } from './setup.mjs'

setUp()
run('npx', ['tsc'])
run('npx', ['biome', 'check'])
run('npx', ['vitest', 'run'])
run('npx', ['playwright', 'test'])
