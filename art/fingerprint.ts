import { createHash } from 'node:crypto'
import { readFileSync } from 'node:fs'
import { dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'

export const root = dirname(dirname(fileURLToPath(import.meta.url)))

export const digest = (...texts: string[]) => createHash('sha1').update(texts.join('\n')).digest('hex')

const packages = [
  '@napi-rs/canvas',
  'sharp',
  '@iconify-json/noto',
  '@expo-google-fonts/noto-sans-sc',
  'wasm-media-encoders',
].map(name => JSON.parse(readFileSync(join(root, 'node_modules', name, 'package.json'), 'utf8')).version)

const imports = /^(?:import |(?:import|export) (?!type )[^'=]* from )'(\.[^']+)'/gm

/** A sound is compared by its notes, so a new one doesn't change the pictures beside it. */
const sounds = join(root, 'art/sound.ts')

/** Tells by the sources that a drawing stands on whether it's still the same. */
export class Fingerprints {
  /** Every source that was read. */
  readonly sources = new Set<string>()
  private readonly known = new Map<string, string>()

  /** Covers a module and all that it imports. */
  of(module: string) {
    if (!this.known.has(module)) {
      const texts = [...this.reach(module)].map(file => readFileSync(file, 'utf8'))
      this.known.set(module, digest(...packages, ...texts))
    }
    return this.known.get(module)!
  }

  private reach(module: string, reached = new Set<string>()) {
    if (reached.has(module) || module === sounds) return reached
    reached.add(module)
    this.sources.add(module)
    for (const [, name] of readFileSync(module, 'utf8').matchAll(imports)) {
      this.reach(join(dirname(module), name), reached)
    }
    return reached
  }
}
