import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Group } from '../../../stage/actor.ts'
import { discs } from '../../shared/odd-disc.play.ts'
import play from './play.ts'

test.use(smallScreen)

test('db_Ezzbt_pl: who wins at the highest precision sees fainter letters, until a round is lost', async ({ page }) => {
  test.slow()
  const player = await Player.start(page, { ...prescription('db_Ezzbt_pl'), game_precision: 5 })
  const opacity = () => player.game(({ lying }: { lying: Group[] }) => lying[0].actors[1].alpha)

  expect(await opacity()).toBe(0.22)
  await play.win(player)
  await player.run(4100)
  expect(await opacity()).toBe(0.2)
  await play.lose(player)
  await player.run(2100)
  expect(await opacity()).toBe(0.25)
})

test('db_Ezzbt_pl: each search may take four minutes, then the round is lost', async ({ page }) => {
  test.slow()
  const player = await Player.start(page, prescription('db_Ezzbt_pl'), { fps: 1 })
  await player.run(230_000)
  await player.press((await discs(player))[0])
  await player.run(230_000)
  expect(await player.state(({ game_paused }) => game_paused)).toBe(false)
  await player.run(13_000)
  const [{ details, downgrade }] = await player.state(({ report_data }) => report_data)
  expect(details).toMatchObject([{ right: 1, wrong: 0, remain: 2, score: 0 }])
  expect(downgrade).toHaveLength(1)
})
