import type { Configuration } from '../core/host.ts'
import { LMV } from '../core/lmv.ts'
import { write } from './elements.ts'

const TRIES = 3

const second = () => new Promise(done => setTimeout(done, 1000))

/** Whether this page's server answers at all. */
const isConnected = () =>
  fetch(location.href, { method: 'HEAD', cache: 'no-store' }).then(
    () => true,
    () => false,
  )

/** Loads something in at most `tries` attempts. While there is no connection it waits, and tells the patient so. */
export async function insist<T>(load: () => Promise<T>, tries = TRIES): Promise<T> {
  try {
    return await load()
  } catch (error) {
    if (tries === 1) throw error
  }
  const { loading, offline } = LMV.lang[LMV.game_lang]
  await second()
  while (!(await isConnected())) {
    write('.loading-text', offline)
    await second()
  }
  write('.loading-text', loading)
  return insist(load, tries - 1)
}

let told: Configuration | undefined

/** Keeps the host's configuration for `reopen`. */
export function remember(config: Configuration) {
  told = config
}

/**
 * Some browsers, Chrome 109 among them, never ask again for code that has once failed to load. So the page is reloaded,
 * once, and begins with the configuration that the host had sent.
 */
export async function reopen() {
  if (!told) return
  history.replaceState(told, '')
  location.reload()
  await new Promise(() => {})
}
