import { run, setUp } from './setup.mjs'

setUp()
const hasScreen = process.platform !== 'linux' || !!(process.env.DISPLAY || process.env.WAYLAND_DISPLAY)
if (hasScreen) run('npx', ['tsx', 'shell/start.ts'])
else run('npx', ['vite', ...process.argv.slice(2)])
