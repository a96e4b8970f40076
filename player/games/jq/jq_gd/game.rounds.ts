import { expect } from '@playwright/test'
import { Player } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import { levels } from './mazes.ts'

const tablet = { width: 1024, height: 768 }

test.use({ hasTouch: true, viewport: tablet, screen: tablet })

test('jq_gd: a finger beside the small button makes the ball, then takes it, and touches no wall', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('jq_gd'), game_precision: 5 }, { fps: 1 })
  const [x, y] = levels[await player.game(({ blockKey }: { blockKey: number }) => blockKey - 1)].start
  await player.press({ x: x + 20, y })
  await player.run(200)
  await player.press({ x: x + 20, y })
  await player.run(1100)
  const { chances, resttime } = await player.game(({ chances, resttime }: Record<string, number>) => ({
    chances,
    resttime,
  }))
  expect([chances, resttime]).toEqual([3, 179])
  expect(await player.game(({ ball }: { ball: { x: number; y: number } }) => [ball.x, ball.y])).toEqual([x, y])
})
