import { AsyncEntry } from '@napi-rs/keyring'
import type { Shell } from '../client/core/shell.ts'

/**
 * Keeps passwords in Windows' credential manager, the Mac's keychain or a Linux desktop's Secret Service, protected for
 * the person who is logged in to the computer. Gives nothing where there is none of them.
 */
export async function openPasswords(program = 'Lumivo'): Promise<Shell['passwords']> {
  const entry = (username: string) => new AsyncEntry(program, username, { linux: { store: 'secret-service' } })
  try {
    await entry('?').getPassword()
  } catch {
    return undefined
  }
  return {
    get: async username => (await entry(username).getPassword()) ?? undefined,
    set: (username, password) => entry(username).setPassword(password),
    delete: async username => {
      await entry(username).deletePassword()
    },
  }
}
