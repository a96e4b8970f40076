import { expect, test } from '@playwright/test'
import { Player } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'

const screen = { width: 1920, height: 1080 }

for (const [what, game_3d, width, height, deviceScaleFactor, canvas] of [
  ['as many pixels as the screen', 0, 1366, 768, 1, [1366, 768]],
  ['the pixels of the screen where the system enlarges everything', 0, 1536, 864, 1.25, [1920, 1080]],
  ['the pixels of the screen where the browser shrinks pages', 0, 2560, 1440, 0.75, [1920, 1080]],
  ['no more than the layer has', 0, 1920, 1080, 2, [2048, 1152]],
  ['no column of pixels for both halves', 1, 1367, 768, 1, [1366, 768]],
] as const) {
  test(`the canvas has ${what}`, async ({ browser, baseURL }) => {
    const page = await browser.newPage({ baseURL, viewport: { width, height }, screen, deviceScaleFactor })
    const player = await Player.start(page, { ...prescription('tsb_sjxz'), game_3d })
    const size = () => player.state(({ game }) => [game!.canvas.width, game!.canvas.height])
    expect(await size()).toEqual(canvas)
    await page.setViewportSize({ width: 1000, height: 500 })
    await player.run(100)
    expect(await size()).toEqual([1000 * deviceScaleFactor, 500 * deviceScaleFactor])
    await page.close()
  })
}
