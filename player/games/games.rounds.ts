import { readdirSync } from 'node:fs'
import { basename, dirname } from 'node:path'
import { playGame, waysToPlay } from '../../test/play-game.ts'
import { smallScreen } from '../../test/player.ts'
import { test } from '../../test/without-browser/page.ts'

test.use(smallScreen)

/** Wherever there's an `info.ts` there is a game, and it can be played. */
const games = readdirSync(import.meta.dirname, { recursive: true, encoding: 'utf8' })
  .filter(file => basename(file) === 'info.ts')
  .map(file => basename(dirname(file)))

for (const game of games) {
  for (const [title, way] of Object.entries(waysToPlay(game))) {
    test(`${title}: plays and reports`, ({ page }) => playGame(page, game, way))
  }
}
