import { installBrowser, installPackages, run } from './setup.mjs'

installPackages()
const hasScreen = process.platform !== 'linux' || !!(process.env.DISPLAY || process.env.WAYLAND_DISPLAY)
if (hasScreen) {
  installBrowser()
  run('npx', ['tsx', 'shell/start.ts'])
} else run('npx', ['vite', ...process.argv.slice(2)])
