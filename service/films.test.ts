import { existsSync, readdirSync } from 'node:fs'
import { basename, dirname } from 'node:path'
import { expect, test } from 'vitest'

test('every game has a film, and a picture for it', () => {
  const files = readdirSync('player/games', { recursive: true, encoding: 'utf8' })
  const games = files.filter(file => basename(file) === 'info.ts').map(file => basename(dirname(file)))
  const isFilmed = (id: string) => existsSync(`public/video/${id}.mp4`) && existsSync(`public/video-poster/${id}.png`)
  expect(games.filter(id => !isFilmed(id))).toEqual([])
})
