import { createCanvas, loadImage } from '@napi-rs/canvas'
import { expect, type Page, test } from '@playwright/test'
import { Player, smallScreen } from '../../test/player.ts'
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

/** The colours of all pixels that the window shows. */
async function pixels(page: Page) {
  const picture = await loadImage(await page.screenshot())
  const g = createCanvas(picture.width, picture.height).getContext('2d')
  g.drawImage(picture, 0, 0)
  return g.getImageData(0, 0, picture.width, picture.height).data
}

test('all is there again when the graphics card has started anew, also what the patient has drawn', async ({
  playwright,
  launchOptions,
  baseURL,
}) => {
  // With these arguments the browser works as if it had a graphics card.
  const args = ['--use-angle=swiftshader', '--ignore-gpu-blocklist', '--enable-gpu-rasterization']
  const browser = await playwright.chromium.launch({ ...launchOptions, args })
  const page = await browser.newPage({ baseURL, ...smallScreen })
  // The figure is round: its corners are hidden by a second picture, which could get lost as well.
  const pattern = { pattern_filename0: Array(3).fill('fbqpg_xz') }
  const player = await Player.start(page, { ...prescription('jx_cblsz'), ...pattern })
  await player.drag({ x: 300, y: 5 }, { x: 900, y: 5 })
  // Long enough for the game's pictures to be copied in the size in which they're shown.
  await player.run(500)
  const before = await pixels(page)

  const restored = player.state(
    ({ game }) => new Promise(done => game!.canvas.addEventListener('contextrestored', () => done(true))),
  )
  const card = await browser.newBrowserCDPSession()
  card.send('Browser.crashGpuProcess').catch(() => {})
  await restored
  await player.state(({ pattern }) => pattern!.draw())
  const isAsBefore = async () => (await pixels(page)).every((value, i) => Math.abs(value - before[i]) < 32)
  await expect.poll(isAsBefore).toBe(true)
  await browser.close()
})
