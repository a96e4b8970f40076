import { expect, test } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'
import type { Point } from './actor.ts'

test.use(smallScreen)

test('a key that is tapped between two steps counts once', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_dfk'), { fps: 1 })
  await page.keyboard.press('ArrowRight')
  await player.run(600)
  expect(await player.game(({ column }: { column: number }) => column)).toBe(1)
})

test('the right button, which opens the menu, does nothing in a game that takes any other button', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_jxwxmd'), { fps: 1 })
  const misses = () => player.state(({ game_data_details }) => game_data_details.wrong)
  await player.press({ x: 10, y: 10 }, { button: 'middle' })
  expect(await misses()).toBe(1)
  await player.press({ x: 10, y: 10 }, { button: 'right' })
  expect(await misses()).toBe(1)
})

test('a double click on the menu’s button does nothing in the game beneath it', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_jxwxmd'), { fps: 1 })
  const misses = () => player.state(({ game_data_details }) => game_data_details.wrong)
  await player.press({ x: 10, y: 10 }, { button: 'right' })
  await player.frame.locator('#start').dblclick()
  await expect(player.frame.locator('#select-game')).toBeHidden()
  expect(await misses()).toBe(0)
  await player.run(500)
  await player.press({ x: 10, y: 10 })
  expect(await misses()).toBe(1)
})

test('after the Tab key the running game still hears the keys', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_dfk'), { fps: 1 })
  for (let k = 0; k < 3; k++) await page.keyboard.press('Tab')
  expect(await player.frame.evaluate(() => document.hasFocus())).toBe(true)
  await page.keyboard.press('ArrowRight')
  await player.run(600)
  expect(await player.game(({ column }: { column: number }) => column)).toBe(1)
})

test('a piece that is held when the game pauses goes back, and isn’t judged when it’s let go', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  const option = () =>
    player.game(({ options: [{ sprite }] }: { options: { sprite: Point }[] }) => ({ x: sprite.x, y: sprite.y }))
  const misses = () => player.state(({ game_data_details }) => game_data_details.wrong)
  const home = await option()
  const beside = { x: home.x + 90, y: home.y + 90 }
  await player.move(home)
  await page.mouse.down()
  await player.move(beside)
  await player.state(({ game }) => game!.pause('a test'))
  expect(await option()).toEqual(home)
  await player.state(({ game }) => game!.resume('a test'))
  await page.mouse.up()
  expect(await misses()).toBe(0)
  await player.drag(home, beside)
  expect(await misses()).toBe(1)
})

test('a swipe that began before the round counts for nothing in it', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_zlyb'), { fps: 1 })
  const heard = () => player.state(({ game }) => (game!.running as unknown as { heard: number }).heard)
  await player.state(({ game }) => {
    const running = game!.running as unknown as { heard: number }
    running.heard = 0
    game!.visit.release(null, () => running.heard++)
    game!.input.on = false
  })
  await page.mouse.down()
  await player.state(({ game }) => (game!.input.on = true))
  await page.mouse.up()
  expect(await heard()).toBe(0)
  await player.press({ x: 100, y: 100 })
  expect(await heard()).toBe(1)
})

test.describe('with fingers', () => {
  test.use({ hasTouch: true })

  test('the paddle stays where it is while the finger scrolls in the menu', async ({ page }) => {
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
