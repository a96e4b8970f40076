import { createHash, type Hash } from 'node:crypto'
import { readdir, readFile, writeFile } from 'node:fs/promises'
import { join, posix, sep } from 'node:path'

/** Pages of a release, and the files beside them that they load by name. */
const parts = [
  { place: '', pages: ['index.html'], files: /^(music|recipe|video-poster)\/.+\.\w+$/ },
  { place: 'assets', pages: ['pcPlayer.html', 'mobilePlayer.html'], files: /^(pc|mobile)Assets\/.+\.\w+$/ },
]

/** Tells the pages what is in each folder: `player/stage/addresses.ts` puts it into the addresses of files. */
export async function stamp(release: string) {
  for (const { place, pages, files } of parts) {
    const folder = join(release, place)
    const stamps = JSON.stringify(await stampsOf(folder, files))
    for (const page of pages) {
      const html = await readFile(join(folder, page), 'utf8')
      await writeFile(join(folder, page), html.replace('</head>', `<script>folderStamps = ${stamps}</script></head>`))
    }
  }
}

async function stampsOf(place: string, files: RegExp) {
  const folders: Record<string, Hash> = {}
  const names = (await readdir(place, { recursive: true })).map(name => name.replaceAll(sep, '/'))
  for (const name of names.sort()) {
    if (!files.test(name)) continue
    const hash = (folders[posix.dirname(name)] ??= createHash('sha1'))
    hash.update(name).update(await readFile(join(place, name)))
  }
  return Object.fromEntries(
    Object.entries(folders).map(([folder, hash]) => [folder, hash.digest('base64url').slice(0, 6)]),
  )
}
