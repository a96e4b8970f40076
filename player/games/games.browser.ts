import { readdirSync } from 'node:fs'
import { basename, dirname, join } from 'node:path'
import { fileURLToPath } from 'node:url'
import { expect, test } from '@playwright/test'
import { lookWithEachEye } from '../../test/eyes.ts'
import type { Play } from '../../test/play.ts'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'

const here = dirname(fileURLToPath(import.meta.url))
const files = readdirSync(here, { recursive: true, encoding: 'utf8' }).filter(file => basename(file) === 'play.ts')

test.use(smallScreen)

for (const file of files) {
  const game = basename(dirname(file))
  const forTwoEyes = /^(tsa|tsb|rh|lt)/.test(game)

  for (const game_3d of forTwoEyes ? [0, 1] : [0]) {
    test(`${game}${game_3d ? ' in halves' : ''}: a round lost, a round won`, async ({ page }) => {
      test.slow()
      const { default: play } = (await import(join(here, file))) as { default: Play }
      const errors: string[] = []
      page.on('pageerror', error => errors.push(String(error)))
      page.on('console', message => message.type() === 'error' && errors.push(message.text()))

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
