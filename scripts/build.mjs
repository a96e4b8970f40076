import { installPackages, run } from './setup.mjs'

installPackages()
run('npx', ['vite', 'build'])
run('npx', ['tsx', 'art/workshop/build.ts'])
