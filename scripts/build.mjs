import { run, setUp } from './setup.mjs'

setUp()
run('npx', ['vite', 'build'])
run('npx', ['tsx', 'art/workshop/build.ts'])
