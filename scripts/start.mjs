import { installBrowser, installPackages, run } from './setup.mjs'

installPackages()
const args = process.argv.slice(2)
const hasScreen = process.platform !== 'linux' || !!(process.env.DISPLAY || process.env.WAYLAND_DISPLAY)
if (hasScreen) {
  installBrowser()
  run('npx', ['tsx', 'shell/start.ts', ...args])
} else run('npx', ['vite', ...args])
