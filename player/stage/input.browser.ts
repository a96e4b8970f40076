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
