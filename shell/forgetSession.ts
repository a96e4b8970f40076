import { existsSync, readdirSync, truncateSync } from 'node:fs'
import { join } from 'node:path'

/**
 * Chromium keeps what a window held for its session when the window has gone, and with it the key to the patient's
 * records. The program that draws the window may still have the files open: then not every system lets them be removed,
 * but they can be emptied.
 */
export function forgetSession(profile: string) {
  // Older versions keep a folder, newer ones a database and what is still to be written into it.
  const folder = join(profile, 'Session Storage')
  const names = existsSync(folder) ? readdirSync(folder).filter(name => /\.(log|ldb)$/.test(name)) : []
  const database = ['SessionStorage', 'SessionStorage-wal'].map(name => join(profile, name))
  for (const file of [...names.map(name => join(folder, name)), ...database]) if (existsSync(file)) truncateSync(file)
}
