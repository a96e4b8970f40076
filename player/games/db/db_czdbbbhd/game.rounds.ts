import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import play from './play.ts'

test.use(smallScreen)

test('db_czdbbbhd: the columns come and go, and get fainter with each trial', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('db_czdbbbhd'), game_precision: 3 })
  /** How far the brightest stripe stands out from the grey, as a share of the way to white. */
  const contrast = () =>
    player.state(({ game }) => {
      const { canvas } = game!
      const { data } = canvas.getContext('2d')!.getImageData(canvas.width / 2 - 345, 105, 500, 425)
      return Math.round((data.reduce((most, value, i) => (i % 4 ? most : Math.max(most, value)), 0) - 127) / 12.8) / 10
    })

  expect(await contrast()).toBe(0.6)
  await player.run(1100)
  expect(await contrast()).toBe(0)
  await player.run(1000)
  expect(await contrast()).toBe(0.6)
  await play.win(player)
  // The last trial stays in sight while the level-up is celebrated.
  expect(await contrast()).toBe(0.4)
})
