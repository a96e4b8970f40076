// `npm version` raises the number; the day of the release goes with it.
import { run } from './setup.mjs'

run('npm', ['pkg', 'set', `released=${new Date().toLocaleDateString('sv')}`])
