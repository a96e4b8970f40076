import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Actor } from '../../../stage/actor.ts'

interface Game {
  parts: { whole: Actor; glow: Actor }[]
}

test.use(smallScreen)

test('jq_wjpt: a piece glows while it is dragged, but no longer than the round', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_wjpt'), { fps: 1 })
  const glows = () => player.game(({ parts }: Game) => parts.some(({ glow }) => glow.onStage && glow.visible))
  await player.hold(await player.game(({ parts }: Game) => ({ x: parts.at(-1)!.whole.x, y: parts.at(-1)!.whole.y })))
  expect(await glows()).toBe(true)
  await player.untilGraded()
  expect(await glows()).toBe(false)
})
