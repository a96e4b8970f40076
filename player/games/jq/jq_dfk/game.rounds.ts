import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

interface Game {
  column: number
  player: { centerX: number; centerY: number }
}

test.use({ ...smallScreen, hasTouch: true })

test('jq_dfk: on a tablet the runner follows the finger, as far as the last column', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_dfk'), { fps: 1 })
  const look = () => player.game(({ column, player: { centerX: x, centerY: y } }: Game) => ({ column, x, y }))
  const start = await look()
  await player.drag(start, { x: start.x + (3 * 70 * 576) / 768, y: start.y - 100 })
  expect((await look()).column).toBe(3)
  await player.drag(await look(), { x: 1020, y: start.y })
  expect((await look()).column).toBe(12)
})
