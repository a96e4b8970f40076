import { expect, test } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'

test.use(smallScreen)

test('a key that is tapped between two steps counts once', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_dfk'), { fps: 1 })
  await page.keyboard.press('ArrowRight')
  await player.run(600)
  expect(await player.game(({ column }: { column: number }) => column)).toBe(1)
})

test('the right button, which opens the menu, does nothing in a game that takes any other', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_jxwxmd'), { fps: 1 })
  const misses = () => player.state(({ game_data_details }) => game_data_details.wrong)
  await player.press({ x: 10, y: 10 }, { button: 'middle' })
  expect(await misses()).toBe(1)
  await player.press({ x: 10, y: 10 }, { button: 'right' })
  expect(await misses()).toBe(1)
})

test.describe('with fingers', () => {
  test.use({ hasTouch: true })

  test('what follows the finger stays where it is while the finger scrolls in the menu', async ({ page }) => {
    const player = await Player.start(page, prescription('jq_ftq'), { fps: 1 })
    const paddle = () => player.game(({ paddle }: { paddle: { x: number } }) => paddle.x)
    await player.run(100)
    const before = await paddle()
    await player.frame.locator('#game-change').tap()
    const finger = { pointerType: 'touch', clientX: 400, clientY: 300 }
    await player.frame.locator('#select-game').dispatchEvent('pointermove', finger)
    await player.frame.locator('#start').tap()
    await player.run(100)
    expect(await paddle()).toBe(before)
  })

  test('a hand that touches the screen beside the finger moves nothing', async ({ page }) => {
    const player = await Player.start(page, prescription('tsa_dq'), { fps: 1 })
    const ball = () => player.game(({ mine, moved }: { mine: { x: number }; moved: boolean }) => [mine.x, moved])
    const before = await ball()
    const touch = (type: string, pointerId: number, clientX: number) =>
      player.frame
        .locator('canvas')
        .last()
        .dispatchEvent(type, { pointerType: 'touch', pointerId, clientX, clientY: 300 })
    await touch('pointerdown', 11, 200)
    await touch('pointermove', 12, 260)
    await player.run(100)
    expect(await ball()).toEqual(before)
    await touch('pointermove', 11, 210)
    await player.run(100)
    expect(await ball()).not.toEqual(before)
  })
})
