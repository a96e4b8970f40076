import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import { sortRings } from './play.ts'

test.use(smallScreen)

for (const { game_precision, points } of [
  { game_precision: 4, points: 900 },
  { game_precision: 5, points: 1800 },
]) {
  test(`jx_tqdzz: five seconds for each move are enough at precision ${game_precision}`, async ({ page }) => {
    test.slow()
    const player = await Player.start(page, { ...prescription('jx_tqdzz'), game_precision }, { fps: 1 })
    await sortRings(player, 5000)
    expect(await player.state(({ game_score }) => game_score)).toBe(points)
  })
}
