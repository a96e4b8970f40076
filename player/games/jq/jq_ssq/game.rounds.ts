import { expect } from '@playwright/test'
import { Player } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

const phone = { width: 800, height: 360 }

test.use({ hasTouch: true, viewport: phone, screen: phone })

test('the squirrel follows a swipe on the smallest phones', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_ssq'))
  await player.drag({ x: 100, y: 200 }, { x: 200, y: 210 })
  await player.run(3000)
  expect(await player.game(({ busy, cell }: { busy: boolean; cell: number[] }) => ({ busy, cell }))).toEqual({
    busy: false,
    cell: [9, 2],
  })
})
