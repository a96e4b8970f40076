import { createHash } from 'node:crypto'
import { createWriteStream } from 'node:fs'
import { cp, mkdir, mkdtemp, readdir, rename, rm } from 'node:fs/promises'
import { dirname, join } from 'node:path'
import { pipeline } from 'node:stream/promises'
import { openPromise } from 'yauzl'
import type { AssetPackage } from '../client/core/shell.ts'
import { isOlder } from '../client/session/startup/isOlder.ts'

/** Asks other servers, as `fetch` does. */
export type Ask = (url: string, init: RequestInit) => Promise<Response>

/** What a package can replace: pictures, sounds, videos and data of the client, never a page or a script. */
export const replaceable = /^(assets|music|recipe)\/.+\.(png|jpe?g|gif|webp|json|fnt|mp3|m4a|wav|ogg|mp4|webm)$/i

/** Milliseconds without any data after which a download has failed. */
const PATIENCE = 30_000

/** A virus scanner may hold a file: what can't be removed is left for the next start. */
const remove = (folder: string) => rm(folder, { recursive: true, force: true }).catch(console.error)

/**
 * Pictures and sounds that came by updates. They lie in a folder named by their version, and are used only while they
 * are newer than the program's own.
 */
export class UpdatedAssets {
  version?: string

  private constructor(
    private readonly home: string,
    private readonly ask: Ask,
  ) {}

  static async open(home: string, builtInVersion: string, ask: Ask = fetch) {
    const assets = new UpdatedAssets(home, ask)
    await mkdir(home, { recursive: true })
    const found = await readdir(home)
    for (const version of found) if (isOlder(assets.version ?? builtInVersion, version)) assets.version = version
    const outdated = found.filter(version => version !== assets.version)
    await Promise.all(outdated.map(version => remove(join(home, version))))
    return assets
  }

  get folder() {
    return this.version && join(this.home, this.version)
  }

  /** Changes nothing unless the whole package is in order. False if it's broken; throws if it didn't arrive. */
  async install({ url, assets_md5, current_assets_version }: AssetPackage, onProgress: (percent: number) => void) {
    const draft = await mkdtemp(join(this.home, 'draft-'))
    const file = join(draft, 'package.zip')
    const fresh = join(draft, 'fresh')
    try {
      await mkdir(fresh)
      const digest = await download(this.ask, url, file, onProgress)
      try {
        if (!/^\d+(\.\d+)*$/.test(current_assets_version)) throw new Error(`${current_assets_version} is no version`)
        if (digest !== assets_md5.toLowerCase()) throw new Error(`The package has the digest ${digest}`)
        await unpack(file, fresh)
        // A package may hold only what has changed since the last one.
        if (this.folder) await cp(this.folder, fresh, { recursive: true, force: false })
        await rename(fresh, join(this.home, current_assets_version))
      } catch (error) {
        console.error(error)
        return false
      }
      this.version = current_assets_version
      return true
    } finally {
      await remove(draft)
    }
  }
}

/** Writes what `url` has into `file`, and gives its MD5 digest. */
async function download(ask: Ask, url: string, file: string, onProgress: (percent: number) => void) {
  const silence = new AbortController()
  const timer = setTimeout(() => silence.abort(), PATIENCE)
  const digest = createHash('md5')
  try {
    const { ok, status, headers, body } = await ask(url, { signal: silence.signal })
    if (!ok || !body) throw new Error(`${url} answers ${status}`)
    const total = Number(headers.get('Content-Length'))
    let received = 0
    async function* measure(chunks: AsyncIterable<Uint8Array>) {
      for await (const chunk of chunks) {
        timer.refresh()
        digest.update(chunk)
        received += chunk.length
        // 100 is only for the whole package.
        if (total) onProgress(Math.max(0, Math.round((100 * received) / total) - 1))
        yield chunk
      }
    }
    await pipeline(body, measure, createWriteStream(file))
  } finally {
    clearTimeout(timer)
  }
  onProgress(100)
  return digest.digest('hex')
}

/** The pictures' two folders may lie in "assets", as in the client, or at the package's top. */
const placeOf = (name: string) => name.replace(/^(pc|mobile)Assets\//, 'assets/$&')

/** Fails at an entry whose name leads out of the folder, and if there is nothing to be used. */
async function unpack(file: string, folder: string) {
  const zip = await openPromise(file)
  for await (const entry of zip.eachEntry()) {
    const name = placeOf(entry.fileName)
    if (!replaceable.test(name)) continue
    const place = join(folder, name)
    await mkdir(dirname(place), { recursive: true })
    await pipeline(await zip.openReadStreamPromise(entry), createWriteStream(place))
  }
  if (!(await readdir(folder)).length) throw new Error('The package has no pictures and sounds where they belong')
}
