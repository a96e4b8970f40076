import { expect } from '@playwright/test'
import { startGame } from '../../../test/play-game.ts'
import { smallScreen } from '../../../test/player.ts'
import { test } from '../../../test/without-browser/page.ts'
import type { Point } from '../../stage/actor.ts'

test.use(smallScreen)

const ballOf = ({ ball: { x, y } }: { ball: Point }) => ({ x, y })

for (const game of ['jx_xqqcg', 'jq_gd']) {
  test(`${game}: the ball doesn't follow the mouse away from the menu's button`, async ({ page }) => {
    const player = await startGame(page, game, {})
    if (game === 'jq_gd') {
      const start = ({ blockKey }: { blockKey: number }) => blockKey - 1
      const { levels } = await import('../jq/jq_gd/mazes.ts')
      const [x, y] = levels[await player.game(start)].start
      const { width, height } = smallScreen.viewport
      await player.press({ x: width / 2 + ((x - 512) * height) / 768, y: (y * height) / 768 })
      await player.run(500)
    }
    const ball = await player.game(ballOf)
    await player.drag(ball, { x: ball.x + 1, y: ball.y })
    await player.run(100)

    await player.press(ball, { button: 'right' })
    await player.move({ x: 20, y: 20 })
    await player.frame.locator('#start').click()
    await player.run(1000)
    const costs = () => player.state(({ game_paused, game_data_details: { wrong = 0 } }) => [game_paused, wrong])
    expect(await costs()).toEqual([false, 0])

    // The ball rests until it's taken again. Then it follows the mouse.
    const rests = await player.game(ballOf)
    await player.drag(rests, { x: rests.x + 1, y: rests.y })
    await player.move({ x: 20, y: 20 })
    await player.run(1000)
    expect(await costs()).not.toEqual([false, 0])
  })
}
