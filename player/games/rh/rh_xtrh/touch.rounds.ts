import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

interface Game {
  height: number
  picture: { leftEye: { scaleY: number } }
  round: { details: { reset: number } }
}

test.use({ ...smallScreen, hasTouch: true })

test('rh_xtrh on a tablet: quick swipes resize the picture, a double tap brings the next one', async ({ page }) => {
  const player = await Player.start(page, prescription('rh_xtrh'))
  const look = () =>
    player.game(({ picture, round }: Game) => ({ size: picture.leftEye.scaleY, reset: round.details.reset }))
  const height = await player.game(({ height }: Game) => height)
  const { size } = await look()
  const [low, high] = [0.7, 0.4].map(share => ({ x: height / 2, y: share * height }))

  for (let k = 0; k < 2; k++) await player.drag(low, high)
  expect(await look()).toEqual({ size: expect.closeTo(size - 0.04), reset: 0 })

  for (let k = 0; k < 2; k++) await player.press(low)
  expect(await look()).toEqual({ size: expect.closeTo(size), reset: 1 })
})
