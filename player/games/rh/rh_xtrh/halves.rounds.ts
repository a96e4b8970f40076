import { expect } from '@playwright/test'
import { Player, smallScreen } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'

interface Game {
  layer: { files: { atlas(key: string): Record<string, Frame> } }
  picture: { leftEye: Sprite; rightEye: Sprite }
  beginAnew(): void
}

test.use(smallScreen)

test('rh_xtrh side by side: each eye sees its own picture', async ({ page }) => {
  const player = await Player.start(page, { ...prescription('rh_xtrh'), game_3d: 1 })
  const widths = await player.game((game: Game) => {
    // A clinic may have a different picture for each eye. Ours are alike, so the test makes them differ in width.
    const frames = game.layer.files.atlas('rh_xtrh_photos_blue')
    for (const name in frames) frames[name] = { ...frames[name], width: name.endsWith('1') ? 100 : 200 }
    game.beginAnew()
    const { leftEye, rightEye } = game.picture
    return [leftEye.frame.width, rightEye.frame.width]
  })
  expect(widths).toEqual([100, 200])
})
