import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Group } from '../../../stage/actor.ts'

test.use(smallScreen)

/** A point just inside the blinking spot's edge, on the side of its nearest neighbour. */
const edge = (player: Player) =>
  player.game(({ rest: [spot, ...others] }: { rest: Group[] }) => {
    const far = ({ x, y }: Group) => Math.hypot(x - spot.x, y - spot.y)
    const [nearest] = others.sort((a, b) => far(a) - far(b))
    const share = (0.45 * spot.actors[0].width) / far(nearest)
    return { x: spot.x + share * (nearest.x - spot.x), y: spot.y + share * (nearest.y - spot.y) }
  })

test('gabor_ssjd: the blinking spot can be clicked right beside another', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('gabor_ssjd'), game_precision: 5 }, { fps: 1 })
  for (let spot = 0; spot < 48; spot++) await player.press(await edge(player))
  expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject({ right: 48, wrong: 0 })
})
