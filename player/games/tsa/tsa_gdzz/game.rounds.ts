import { expect } from '@playwright/test'
import { lookWithEachEye, seenBy } from '../../../../test/eyes.ts'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import { lead } from '../../shared/lead.play.ts'
import { follow, hold, look } from './play.ts'

interface Game {
  circle: { y: number; height: number }
  box: { bottom: number }
  hScale(value: number): number
}

test.use(smallScreen)

for (const game_3d of [0, 1]) {
  test(`tsa_gdzz${game_3d ? ' in halves' : ''}: the weaker eye sees the circle, except in the second ten seconds`, async ({
    page,
  }) => {
    test.slow()
    const rightIsWeaker = { eyesight_r: 3, eyesight_l: 5 }
    const player = await Player.start(page, { ...prescription('tsa_gdzz'), ...rightIsWeaker, game_3d }, { fps: 1 })
    await player.hidePattern()
    for (const [circle, point] of [
      ['right', 'left'],
      ['left', 'right'],
      ['right', 'left'],
    ]) {
      // Puts the circle as low as it drifts: a little beyond the box.
      await player.game((game: Game) => {
        const { circle, box } = game
        circle.y = box.bottom + game.hScale(6) - circle.height / 2
      })
      const { both } = await lookWithEachEye(player, ({ circle, point }) => ({
        left: [],
        right: [],
        both: [circle, point],
      }))
      expect(both.map(seenBy)).toEqual([circle, point])
      await follow(player, 10_250)
    }
  })
}

test.describe('with a finger', () => {
  test.use({ hasTouch: true })

  test('tsa_gdzz: the point follows a finger up to the top edge and away from it', async ({ page }) => {
    const player = await Player.start(page, prescription('tsa_gdzz'), { fps: 1 })
    for (const [across, down] of [
      [-60, -400],
      [-60, 100],
    ]) {
      const { size, point } = await look(player)
      await hold(player)
      await lead(player, size, point, { x: point.x + across, y: point.y + down })
      await player.letGo()
      const { point: now } = await look(player)
      expect(now.x).toBeCloseTo(point.x + across, 0)
      expect(Math.sign(now.y - point.y)).toBe(Math.sign(down))
    }
  })
})
