import { mkdir, mkdtemp, readFile, rm, writeFile } from 'node:fs/promises'
import { tmpdir } from 'node:os'
import { dirname, join } from 'node:path'
import { expect, test } from 'vitest'
import { stamped } from '../../player/stage/addresses.ts'
import { stamp } from './stamp.ts'

const pages = ['index.html', 'assets/pcPlayer.html', 'assets/mobilePlayer.html']

/** Puts `files` into a release and returns the addresses under which its pages load them. */
async function addresses(files: Record<string, string>) {
  const release = await mkdtemp(join(tmpdir(), 'release-'))
  const content = { ...files, ...Object.fromEntries(pages.map(page => [page, '<head></head>'])) }
  for (const [name, text] of Object.entries(content)) {
    await mkdir(dirname(join(release, name)), { recursive: true })
    await writeFile(join(release, name), text)
  }
  await stamp(release)
  const found = []
  for (const page of pages) {
    new Function(/<script>(.+)<\/script>/.exec(await readFile(join(release, page), 'utf8'))![1])()
    const beside = Object.keys(files).filter(name => name.startsWith('assets/') === page.startsWith('assets/'))
    found.push(...beside.map(name => stamped(name.replace('assets/', ''))))
  }
  await rm(release, { recursive: true })
  return found
}

test('files get new addresses if a release changes something in their folder, all others keep theirs', async () => {
  const files = { 'music/a.mp3': '1', 'assets/pcAssets/jx_md/dot.png': '1', 'assets/pcAssets/lt_csd/3d/dog.json': '1' }
  const first = await addresses(files)
  expect(first.map(address => address.replace(/\?.{6}$/, ' stamped'))).toEqual([
    'music/a.mp3 stamped',
    ...Array(2).fill(['pcAssets/jx_md/dot.png stamped', 'pcAssets/lt_csd/3d/dog.json stamped']).flat(),
  ])
  const second = await addresses({ ...files, 'assets/pcAssets/jx_md/dot.png': '2' })
  expect(second.map((address, k) => address === first[k])).toEqual([true, false, true, false, true])
})
