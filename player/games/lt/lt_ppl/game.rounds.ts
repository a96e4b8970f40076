import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

test.use({ ...smallScreen, hasTouch: true })

test('lt_ppl: a finger shoots with a flick upwards, not by coming down higher up than the last time', async ({
  page,
}) => {
  const player = await Player.start(page, prescription('lt_ppl'), { fps: 1 })
  const isLoaded = () => player.game(({ shooter }: { shooter: { loaded: boolean } }) => shooter.loaded)
  for (const y of [500, 300, 400]) {
    await player.hold({ x: 200, y })
    await player.run(50)
    await player.letGo()
  }
  expect(await isLoaded()).toBe(true)
  await player.hold({ x: 200, y: 500 })
  await player.run(50)
  await player.move({ x: 200, y: 400 })
  await player.run(50)
  expect(await isLoaded()).toBe(false)
})
