import { execFile } from 'node:child_process'
import { join } from 'node:path'
import { promisify } from 'node:util'

const bundles = new Map<string, Promise<string>>()

/** A module and all that it needs as a single script. Its exports become properties of the page's window. */
export function bundle(input: string) {
  if (!bundles.has(input)) bundles.set(input, make(input))
  return bundles.get(input)!
}

/** In a process of its own: the bundler would leave 400 MB in each of the tests' workers. */
async function make(input: string) {
  const bundler = join(import.meta.dirname, 'bundler.mjs')
  const { stdout } = await promisify(execFile)(process.execPath, [bundler, input], { maxBuffer: Infinity })
  return stdout
}
