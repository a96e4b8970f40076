import { installPackages, run } from './setup.mjs'

installPackages()
run('npx', ['vite', 'build', '--mode', 'release'])
run('npx', ['tsx', 'art/workshop/build.ts'])
