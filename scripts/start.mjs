import { run, setUp } from './setup.mjs'

setUp()
run('npx', ['vite', ...(process.env.CI ? [] : ['--open']), ...process.argv.slice(2)])
