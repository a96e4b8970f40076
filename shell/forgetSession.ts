import { existsSync, readdirSync, truncateSync } from 'node:fs'
import { join } from 'node:path'

/** Older versions of Chromium keep a session in a folder, newer ones in a database and its log. */
const places: [folder: string, files: RegExp][] = [
  ['Session Storage', /\.(log|ldb)$/],
  ['.', /^SessionStorage(-wal)?$/],
  // The next two folders keep what was typed into open pages.
  ['Sessions', /^/],
  ['Sessions_Encrypted', /^/],
]

function empty(file: string) {
  try {
    truncateSync(file)
  } catch (error) {
    console.error(error) // a virus scanner may hold it: the next start empties it
  }
}

/**
 * Empties the files in which Chromium keeps a window's session even when the window has gone: they hold the key to the
 * patient's records. Chromium may still have them open, and then not every system lets them be removed.
 */
export function forgetSession(profile: string) {
  for (const [place, files] of places) {
    const folder = join(profile, place)
    const names = existsSync(folder) ? readdirSync(folder) : []
    for (const name of names) if (files.test(name)) empty(join(folder, name))
  }
}
