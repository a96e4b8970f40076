import { test } from '@playwright/test'
import { playGame, waysToPlay, withoutErrors } from '../../test/play-game.ts'
import { smallScreen } from '../../test/player.ts'

test.use(smallScreen)

/** `games.rounds.ts` plays all games without a browser, so one or two of each training type are enough here. */
const some = [
  'jx_md',
  'jq_fkmc',
  'jq_pt',
  'tsa_pxzm',
  'tsa_pxzm over the pattern',
  'tsb_sjxz',
  'rh_ksd',
  'rh_ksd in halves',
  'lt_xbk',
  'gabor_wxjd',
  'db_dsz_jy',
  'zs_dsz_jy',
]

for (const title of some) {
  test(`${title}: plays and reports`, async ({ page }) => {
    test.slow()
    const [game] = title.split(' ')
    await withoutErrors(page, () => playGame(page, game, waysToPlay(game)[title]))
  })
}
