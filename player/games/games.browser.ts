import { readdirSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { expect, type Page, test } from '@playwright/test'
import { lookWithEachEye } from '../../test/eyes.ts'
import type { Play } from '../../test/play.ts'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'

const here = dirname(fileURLToPath(import.meta.url))
const files = readdirSync(here, { recursive: true, encoding: 'utf8' }).filter(file => basename(file) === 'play.ts')

const gameOf = (file: string) => basename(dirname(file))
const isForTwoEyes = (game: string) => /^(tsa|tsb|rh|lt)/.test(game)

function errorsOf(page: Page) {
  const errors: string[] = []
  page.on('pageerror', error => errors.push(String(error)))
  page.on('console', message => message.type() === 'error' && errors.push(message.text()))
  return errors
}

test.use(smallScreen)

for (const file of files) {
  const game = gameOf(file)
  for (const game_3d of isForTwoEyes(game) ? [0, 1] : [0]) {
    test(`${game}${game_3d ? ' in halves' : ''}: a round lost, a round won`, async ({ page }) => {
      test.slow()
      const { default: play } = (await import(join(here, file))) as { default: Play }
      const errors = errorsOf(page)
      const player = await Player.start(page, { ...prescription(game), game_3d })
      if (game.startsWith('tsa')) await player.hidePattern()

      await play.lose(player)
      await player.untilGraded()
      await player.run(2100)
      if (play.eyes) {
        for (const { meantFor, seenBy } of await lookWithEachEye(player, play.eyes)) {
          if (meantFor !== 'both') expect(seenBy).toBe(meantFor)
          else if (game_3d) expect(seenBy).toBe('left right')
        }
      }
      await play.win(player)
      await player.untilGraded()
      await player.run(4100)

      const [{ details, upgrade, downgrade }] = await player.state(({ report_data }) => report_data)
      expect(details.slice(-2)).toMatchObject([play.lost, play.won])
      expect([downgrade.at(-1)?.[1], upgrade.at(-1)?.[1]]).toEqual(['1-1', '1-2'])
      expect(errors).toEqual([])
    })
  }
}

/** As the menu offers them: up to three games of a family at a time. */
const menus = [...new Set(files.map(file => gameOf(file).split('_')[0]))].flatMap(family => {
  const games = files.map(gameOf).filter(game => game.startsWith(`${family}_`))
  return Array.from({ length: Math.ceil(games.length / 3) }, (_, i) => games.slice(3 * i, 3 * i + 3))
})

for (const games of menus) {
  for (const game_3d of isForTwoEyes(games[0]) ? [0, 1] : [0]) {
    test(`the menu leads to ${games.join(', ')}${game_3d ? ' in halves' : ''} and back`, async ({ page }) => {
      test.slow()
      const errors = errorsOf(page)
      const player = await Player.start(page, { ...prescription(...games), game_3d })
      for (const index of [...games.keys(), 0]) {
        await player.press({ x: 10, y: 10 }, { button: 'right' })
        await player.frame.locator(`#game_index${index}`).click()
        await player.frame.locator('#start').click()
        await player.run(3000)
        expect(await player.game(({ id }: { id: string }) => id)).toBe(games[index])
      }
      expect(errors).toEqual([])
    })
  }
}
