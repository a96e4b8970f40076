import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'

interface Game {
  cliff: { apart: number }
  rocks: { actors: { actors: { apart: number }[] }[] }
  start(): void
}

test.use(smallScreen)

/** `odd` is 1 if the odd rock's `apart` is larger than that of the others, -1 if it's smaller. */
const modes = [
  { mode: 'through glasses, inwards', game_3d: 0, game_fcfk: 0, odd: -1 },
  { mode: 'through glasses, outwards', game_3d: 0, game_fcfk: 1, odd: -1 },
  { mode: 'in halves, inwards', game_3d: 1, game_fcfk: 0, odd: -1 },
  { mode: 'in halves, outwards', game_3d: 1, game_fcfk: 1, odd: 1 },
]

for (const { mode, odd, ...session } of modes) {
  test(`rh_py ${mode}: one rock is nearer or farther than the others, as the mode demands`, async ({ page }) => {
    const player = await Player.start(page, { ...prescription('rh_py'), ...session })
    const rocks = await player.game(({ rocks }: Game) => rocks.actors[0].actors.map(({ apart }) => apart))
    const others = rocks.find((apart, k) => rocks.indexOf(apart) !== k)!
    expect(rocks.map(apart => apart - others).filter(Boolean)).toEqual([16 * odd])
  })
}

test('rh_py in halves, outwards: even the farthest rock lies in front of the cliff', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('rh_py'), game_3d: 1, game_fcfk: 1 })
  const { cliff, rocks } = await player.game((game: Game) => {
    Math.random = () => 0.99
    game.start()
    return { cliff: game.cliff.apart, rocks: game.rocks.actors[0].actors.map(({ apart }) => apart) }
  })
  expect(Math.max(...rocks)).toBe(36)
  expect(cliff).toBeGreaterThan(36)
})
