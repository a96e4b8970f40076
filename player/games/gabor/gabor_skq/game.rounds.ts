import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Group } from '../../../stage/actor.ts'

test.use(smallScreen)

test('gabor_skq: the finished grid stands until there is an answer', async ({ page }) => {
  const player = await Player.start(page, prescription('gabor_skq'), { fps: 1 })
  const shown = () =>
    player.game(({ grid }: { grid: Group }) => (grid.visible ? grid.actors.filter(({ visible }) => visible).length : 0))

  await player.run(6500)
  expect(await shown()).toBeLessThan(49)
  await player.run(1000)
  expect(await shown()).toBe(0)
  await player.run(37_000)
  expect(await shown()).toBe(49)
})
