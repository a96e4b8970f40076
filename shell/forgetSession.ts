import { existsSync, readdirSync, truncateSync } from 'node:fs'
import { join } from 'node:path'

/** Older versions keep a folder, newer ones a database and what is still to be written into it. */
const places: [folder: string, files: RegExp][] = [
  ['Session Storage', /\.(log|ldb)$/],
  ['.', /^SessionStorage(-wal)?$/],
  // What was typed into the pages that were open.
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
 * Chromium keeps what a window held for its session when the window has gone, and with it the key to the patient's
 * records. The program that draws the window may still have the files open: then not every system lets them be removed,
 * but they can be emptied.
 */
export function forgetSession(profile: string) {
  for (const [place, files] of places) {
    const folder = join(profile, place)
    const names = existsSync(folder) ? readdirSync(folder) : []
    for (const name of names) if (files.test(name)) empty(join(folder, name))
  }
}
