import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Point } from '../../../stage/actor.ts'

test.use({ ...smallScreen, hasTouch: true })

test('jq_fkcfk: a finger that comes down beside the blob leads it, one that slides over it does not', async ({
  page,
}) => {
  const player = await Player.start(page, prescription('jq_fkcfk'), { fps: 1 })
  const place = () => player.game(({ player: { x, y } }: { player: Point }) => ({ x: Math.round(x), y }))
  const start = await place()
  await player.drag({ x: start.x - 200, y: start.y }, start)
  await player.run(100)
  expect(await place()).toEqual(start)
  await player.drag({ x: start.x + 30, y: start.y }, { x: start.x + 130, y: start.y })
  expect(await place()).toEqual({ x: start.x + 100, y: start.y })
})
