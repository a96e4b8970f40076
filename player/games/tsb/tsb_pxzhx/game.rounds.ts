import { expect } from '@playwright/test'
import { lookWithEachEye, seenBy } from '../../../../test/eyes.ts'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

test.use(smallScreen)

test('tsb_pxzhx: the crab that is for one eye leaves no trace in a star behind it that is for the other', async ({
  page,
}) => {
  const leftIsWeaker = { eyesight_r: 5, eyesight_l: 3 }
  const player = await Player.start(page, { ...prescription('tsb_pxzhx'), ...leftIsWeaker }, { fps: 1 })
  const { left } = await lookWithEachEye(player, game => {
    const { x, centerY: y } = game.crab
    Object.assign(game.addStar('right'), { x, y })
    return { left: [game.crab], right: [], both: [] }
  })
  expect(left.map(seenBy)).toEqual(['left'])
})
