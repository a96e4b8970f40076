import { readdirSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { expect, type Page, test } from '@playwright/test'
import { lookWithEachEye, nearness, seenBy } from '../../test/eyes.ts'
import type { Play } from '../../test/play.ts'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'

const here = dirname(fileURLToPath(import.meta.url))
/** Wherever there's an `info.ts` there is a game, and it can be played. */
const folders = readdirSync(here, { recursive: true, encoding: 'utf8' })
  .filter(file => basename(file) === 'info.ts')
  .map(dirname)

/** Their colours are about to change. */
const stillForTheOtherGlasses = (game: string) => /^tsa/.test(game)

const isForTwoEyes = (game: string) => /^(tsa|tsb|rh|lt)/.test(game)

function errorsOf(page: Page) {
  const errors: string[] = []
  page.on('pageerror', error => errors.push(String(error)))
  page.on('console', message => message.type() === 'error' && errors.push(message.text()))
  return errors
}

test.use(smallScreen)

/** Every way in which a patient can play it. What training type 3 shows over its pattern is for both eyes. */
const waysToPlay = (game: string) =>
  [
    { way: '', game_3d: 0, overPattern: false },
    { way: ' in halves', game_3d: 1, overPattern: false },
    { way: ' over the pattern', game_3d: 0, overPattern: true },
    { way: ' over the pattern in halves', game_3d: 1, overPattern: true },
  ].filter(way => (isForTwoEyes(game) || !way.game_3d) && (game.startsWith('tsa') || !way.overPattern))

for (const folder of folders) {
  const game = basename(folder)
  for (const { way, game_3d, overPattern } of waysToPlay(game)) {
    test(`${game}${way}: plays and reports`, async ({ page }) => {
      test.slow()
      const { default: play } = (await import(join(here, folder, 'play.ts'))) as { default: Play }
      if (isForTwoEyes(game)) expect(play.eyes, 'its play.ts says who sees what').toBeDefined()
      const errors = errorsOf(page)
      // The menu has it twice, so that it can be left.
      const player = await Player.start(page, { ...prescription(game, game), game_3d }, { fps: 1 })
      if (game.startsWith('tsa') && !overPattern) await player.hidePattern()

      if ('lose' in play) {
        await play.lose(player)
        await player.untilGraded()
        await player.run(2100)
      }
      if (play.eyes && !overPattern && !stillForTheOtherGlasses(game)) {
        const seen = await lookWithEachEye(player, play.eyes)
        expect(seen.left.map(seenBy)).toEqual(seen.left.map(() => 'left'))
        expect(seen.right.map(seenBy)).toEqual(seen.right.map(() => 'right'))
        expect(seen.both.map(seenBy)).toEqual(seen.both.map(() => 'left right'))
        const depths = seen.nearestFirst.map(nearness)
        expect(depths).toEqual([...new Set(depths)].sort((a, b) => b - a))
      }
      if ('win' in play) {
        await play.win(player)
        await player.untilGraded()
        await player.run(4100)
      } else {
        await play.practise(player)
        await player.choose(1)
      }

      const [{ details, upgrade, downgrade }] = await player.state(({ report_data }) => report_data)
      const reports = [...('lose' in play ? [play.lost] : []), 'win' in play ? play.won : play.practised]
      expect(details.slice(-reports.length)).toMatchObject(reports)
      expect(downgrade.at(-1)?.[1]).toBe('lose' in play ? '1-1' : undefined)
      expect(upgrade.at(-1)?.[1]).toBe('win' in play ? '1-2' : undefined)

      // Left, and entered again.
      for (const index of [1, 0]) {
        await player.choose(index)
        await player.run(1000)
      }
      expect(errors).toEqual([])
    })
  }
}
