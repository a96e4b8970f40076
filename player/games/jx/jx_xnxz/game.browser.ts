import { expect, test } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'

test.use({ ...smallScreen, hasTouch: true })

test('jx_xnxz: a device without keys steers the chick when it is tilted', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_xnxz'), { fps: 1 })
  const direction = async () => {
    await player.run(50)
    return player.game((game: { direction: string }) => game.direction)
  }
  const tilt = (beta: number | null) =>
    player.frame.evaluate(beta => {
      dispatchEvent(new DeviceOrientationEvent('deviceorientation', { beta }))
    }, beta)

  await player.press({ x: 512, y: 360 })
  await tilt(null)
  expect(await direction()).toBe('right')
  await tilt(-10)
  expect(await direction()).toBe('left')
  await tilt(10)
  expect(await direction()).toBe('right')

  await player.state(LMV => (LMV.game_orientation = 1))
  expect(await direction()).toBe('left')
  await page.evaluate(() => {
    Object.assign(window, { GameTester: { test_source: 2, game_orientation: 2 } })
  })
  expect(await direction()).toBe('right')
})
