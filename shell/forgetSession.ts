import { existsSync, readdirSync, truncateSync } from 'node:fs'
import { join } from 'node:path'

/**
 * Chromium keeps what a window held for its session when the window has gone, and with it the key to the patient's
 * records. The program that draws the window may still have the files open: then not every system lets them be removed,
 * but they can be emptied.
 */
export function forgetSession(profile: string) {
  const folder = join(profile, 'Session Storage')
  if (!existsSync(folder)) return
  for (const name of readdirSync(folder)) if (/\.(log|ldb)$/.test(name)) truncateSync(join(folder, name))
}
