import { crc32 } from 'node:zlib'
import { games, playGame, waysToPlay, withoutErrors } from '../../test/play-game.ts'
import { smallScreen } from '../../test/player.ts'
import { playAtRandom } from '../../test/random-play.ts'
import { test } from '../../test/without-browser/page.ts'

test.use(smallScreen)

for (const game of games) {
  for (const [title, way] of Object.entries(waysToPlay(game))) {
    test(`${title}: plays and reports`, ({ page }) => withoutErrors(page, () => playGame(page, game, way)))
  }
}

const screens = {
  'a wide screen': { viewport: { width: 1024, height: 480 } },
  'a square screen': { viewport: { width: 900, height: 900 } },
  'a phone': { viewport: { width: 667, height: 375 }, hasTouch: true },
}

for (const [screen, options] of Object.entries(screens)) {
  test.describe(`on ${screen}`, () => {
    test.use(options)

    for (const game of games) {
      // The same moves in every run, or others for each value of `SEED`.
      const seed = crc32(`${game} on ${screen} ${process.env.SEED}`)
      test(`${game}: can be played at random`, ({ page }) => withoutErrors(page, () => playAtRandom(page, game, seed)))
    }
  })
}
