import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Point } from '../../../stage/actor.ts'

test.use({ ...smallScreen, hasTouch: true })

test('jq_qqb: a tap on the button turns a piece, a nudge only moves it', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_qqb'), { fps: 1 })
  const look = () =>
    player.game(({ parts }: { parts: { whole: Point; turns: number }[] }) => {
      const { whole, turns } = parts.at(-1)!
      return { x: whole.x, y: whole.y, turns }
    })
  const { x, y } = await look()
  await player.drag({ x, y }, { x: x + 12, y })
  expect(await look()).toEqual({ x: x + 12, y, turns: 0 })
  await player.drag({ x: x + 12, y }, { x: x + 15, y })
  expect(await look()).toMatchObject({ turns: 1 })
})
