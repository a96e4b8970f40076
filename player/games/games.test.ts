import { expect, it } from 'vitest'
import { AssetList, type Variant } from '../core/assets.ts'
import type { GameInfo } from '../core/game-info.ts'

const infos = import.meta.glob<GameInfo>('./*/*/info.ts', { import: 'default', eager: true })

const screens: Variant[] = [
  { game_lang: 'cn', game_ratio: 2, ratioRoot: '@2x', game_3d: 0, bad_eye: 0, touchDevice: false },
  { game_lang: 'cn', game_ratio: 1, ratioRoot: '@2x', game_3d: 1, bad_eye: 1, touchDevice: true },
]

it('each game reports under a number of its own', () => {
  const numbers = Object.entries(infos).map(([game, { report }]) => [report.gid, game])
  const shared = numbers.filter(([gid]) => numbers.filter(([other]) => other === gid).length > 1)
  const highest = Math.max(...numbers.map(([gid]) => Number(gid)))
  expect(shared, `a new game's \`gid\` is ${highest + 1}`).toEqual([])
})

it('games of one session never mean different files by the same key', () => {
  const clashes = new Set<string>()
  for (const screen of screens) {
    const known = new Map<string, string>()
    for (const [path, { assets }] of Object.entries(infos)) {
      const files = new AssetList()
      assets(files, screen)
      const family = path.split('/')[1]
      for (const { key, file, kind } of files.assets) {
        // A sound and a picture may share a key, so they are told apart here.
        const place = `${family} ${key} ${kind === 'sound'}`
        const before = known.get(place) ?? file
        known.set(place, before)
        if (before !== file) clashes.add(`${key} is ${before} and ${file}`)
      }
    }
  }
  expect([...clashes]).toEqual([])
})
