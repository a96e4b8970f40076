import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../test/player.ts'
import { prescription } from '../../../test/prescriptions.ts'
import { test } from '../../../test/without-browser/page.ts'

test.use({ ...smallScreen, hasTouch: true })

for (const id of ['tsa_gdzz', 'tsa_phd', 'tsa_ydsj']) {
  test(`${id}: a mouse wins on devices with a touch screen, too`, async ({ page }) => {
    const player = await Player.start(page, prescription(id), { fps: 1 })
    player.by = 'mouse'
    const { default: play } = await import(`./${id}/play.ts`)
    await play.win(player)
    const { score, ...counted } = play.won
    expect(await player.state(({ game_data_details }) => game_data_details)).toMatchObject(counted)
    expect(await player.state(({ game_score }) => game_score)).toBe(score)
  })
}
