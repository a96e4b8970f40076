import { expect } from '@playwright/test'
import { lookWithEachEye, seenBy } from '../../../../test/eyes.ts'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

test.use(smallScreen)

test("tsb_pxzhx: the crab that is for one eye hides that eye's stars, and leaves no trace in the other's", async ({
  page,
}) => {
  const leftIsWeaker = { eyesight_r: 5, eyesight_l: 3 }
  const player = await Player.start(page, { ...prescription('tsb_pxzhx'), ...leftIsWeaker }, { fps: 1 })
  const { left, right } = await lookWithEachEye(player, game => {
    const { x, bottom, height } = game.crab
    const onBelly = (eye: string) => Object.assign(game.addStar(eye), { x, y: bottom - 0.3 * height, scale: 0.1 })
    return { left: [game.crab, onBelly('left')], right: [onBelly('right')], both: [] }
  })
  expect([...left, ...right].map(seenBy)).toEqual(['left', 'neither', 'right'])
})
