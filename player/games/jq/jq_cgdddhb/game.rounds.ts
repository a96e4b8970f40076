import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Point } from '../../../stage/actor.ts'

test.use({ ...smallScreen, hasTouch: true })

test('jq_cgdddhb: a press beside the pen on top takes it, sliding there or away does not', async ({ page }) => {
  const player = await Player.start(page, prescription('jq_cgdddhb'), { fps: 1 })
  const beside = await player.game(({ pens }: { pens: { place: Point & { angle: number; height: number } }[] }) => {
    const { x, y, angle, height } = pens.at(-1)!.place
    const across = ((angle + 90) * Math.PI) / 180
    const far = height / 2 + 6
    return { x: x + far * Math.cos(across), y: y + far * Math.sin(across) }
  })
  const counters = () => player.state(({ game_data_details }) => game_data_details)
  await player.drag({ x: 30, y: 540 }, beside)
  await player.drag(beside, { x: 30, y: 540 })
  expect(await counters()).toMatchObject({ right: 0, wrong: 0 })
  await player.run(400)
  await player.press(beside)
  expect(await counters()).toMatchObject({ right: 1, wrong: 0 })
})
