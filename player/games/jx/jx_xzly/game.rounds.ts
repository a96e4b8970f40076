import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Sprite } from '../../../stage/actor.ts'

test.use({ ...smallScreen, hasTouch: true })

test('jx_xzly: as long as a finger hides a ball, the ball is shown above the finger', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_xzly'), { fps: 1 })
  const look = () =>
    player.game(({ hidden, shown }: Record<'hidden' | 'shown', Sprite>) => ({
      ball: { x: hidden.x, y: hidden.y },
      isSeen: shown.visible && shown.frame === hidden.frame && shown.bottom < hidden.y - 30,
    }))
  const { ball, isSeen } = await look()
  expect(isSeen).toBe(false)
  await player.hold(ball)
  await player.run(50)
  expect(await look()).toEqual({ ball, isSeen: true })
})
