import { expect } from '@playwright/test'
import { lookWithEachEye, seenBy } from '../../../../test/eyes.ts'
import { Player } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import play from './play.ts'

// On this screen the edges of the dots' ground lie between pixels.
test.use({ viewport: { width: 1366, height: 768 } })

test('each eye sees only its own dots, even at the edges of their square', async ({ page }) => {
  const player = await Player.start(page, prescription('lt_jtsjd'), { fps: 0.2 })
  const { left, right } = await lookWithEachEye(player, play.eyes)
  expect([...left, ...right].map(seenBy)).toEqual(['left', 'right'])
})
