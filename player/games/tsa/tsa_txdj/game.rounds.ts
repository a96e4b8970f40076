import { expect } from '@playwright/test'
import { Player } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

interface Game {
  left: { x: number }
  right: { x: number }
  steer(direction: string): void
}

const phone = { width: 736, height: 414 }
test.use({ viewport: phone, screen: phone, hasTouch: true })

test('tsa_txdj: on a small phone too the halves meet exactly', async ({ page }) => {
  const player = await Player.start(page, prescription('tsa_txdj'), { fps: 1 })
  const apart = await player.game((game: Game) =>
    Array.from({ length: 100 }, () => {
      game.steer('left')
      return Math.abs(game.left.x - game.right.x)
    }),
  )
  expect(Math.min(...apart)).toBe(0)
})
