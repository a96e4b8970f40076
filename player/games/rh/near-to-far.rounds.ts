import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../test/player.ts'
import { prescription } from '../../../test/prescriptions.ts'
import { test } from '../../../test/without-browser/page.ts'
import { pairsOnStage } from './pairs.play.ts'

test.use(smallScreen)

const exercises = [
  { exercise: 'inwards', game_fcfk: 0, nearestFirst: [3, 2, 1, 0], rightImageIs: -1 },
  { exercise: 'outwards', game_fcfk: 1, nearestFirst: [0, 1, 2, 3], rightImageIs: 1 },
]

for (const { exercise, game_fcfk, nearestFirst, rightImageIs } of exercises) {
  test(`rh_ksd with the eyes turned ${exercise}: images stand on the sides that the eyes need, the nearest pair comes first`, async ({
    page,
  }) => {
    const player = await Player.start(page, { ...prescription('rh_ksd'), game_fcfk, game_precision: 3 })
    const pairs = await pairsOnStage(player)
    expect(pairs.map(({ spread }) => Math.sign(spread))).toEqual(Array(4).fill(rightImageIs))
    const fromNarrowToWide = pairs.sort((a, b) => Math.abs(a.spread) - Math.abs(b.spread))
    for (const next of nearestFirst) await player.press(fromNarrowToWide[next])
    expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject({ right: 4, wrong: 0 })
  })
}
