// `npm version` raises the number; the day of the release goes with it.
import { execFileSync } from 'node:child_process'

const today = new Date().toLocaleDateString('sv')
execFileSync('npm', ['pkg', 'set', `released=${today}`], { stdio: 'inherit', shell: process.platform === 'win32' })
