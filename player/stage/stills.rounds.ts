import { expect } from '@playwright/test'
import { Player } from '../../test/player.ts'
import { prescription } from '../../test/prescriptions.ts'
import { test } from '../../test/without-browser/page.ts'
import type { Layer } from './layer.ts'

// A layer has more pixels than this window, so all pictures are scaled.
test.use({ viewport: { width: 1366, height: 768 } })

/** Runs in the page: calls `paint` again and again, each time 50 milliseconds later by the page's clock. */
function repeat(times: number, paint: () => void) {
  for (let i = 0; i < times; i++) {
    const now = performance.now() + 50
    performance.now = () => now
    paint()
  }
}

/** Runs in the page: draws the layer again and again, and gives its pixels. */
function draw(times: number) {
  const layer = (globalThis as unknown as { LMV: { game: Layer } }).LMV.game
  repeat(times, () => Object.getPrototypeOf(layer).draw.call(layer))
  return layer.canvas.getContext('2d')!.getImageData(0, 0, 1366, 768).data
}

for (const game_3d of [0, 1]) {
  test(`a picture that stands still looks as it did at first${game_3d ? ' in halves' : ''}`, async ({ page }) => {
    const player = await Player.start(page, { ...prescription('tsb_sjxz'), game_3d }, { fps: 0.2 })
    const difference = await player.frame.evaluate(`(() => {
      ${repeat}
      ${draw}
      const { scene } = LMV.game
      // The scene lies between pixels, mirrored, and partly outside the layer.
      Object.assign(scene, { x: 1500.3, y: -40.7, scaleX: -1 })
      const [first, last] = [draw(1), draw(20)]
      return first.reduce((most, value, i) => Math.max(most, Math.abs(value - last[i])), 0)
    })()`)
    expect(difference).toBeLessThan(4)
  })
}

test('a stroke shows at once, though its picture stood still', async ({ page }) => {
  const player = await Player.start(page, prescription('jx_cblsz'), { fps: 0.2 })
  const changed = await player.frame.evaluate(`(() => {
    ${repeat}
    ${draw}
    const before = draw(20)
    LMV.game.running.draw({ x: 900, y: 5 }, { x: 1100, y: 5 })
    const after = draw(1)
    return after.some((value, i) => value !== before[i])
  })()`)
  expect(changed).toBe(true)
})

test('a scene painted on canvases of several sizes is whole on each', async ({ page }) => {
  const player = await Player.start(page, prescription('tsb_sjxz'), { fps: 0.2 })
  const isWhole = await player.frame.evaluate(`(() => {
    ${repeat}
    const paint = side => {
      const g = new OffscreenCanvas(side, side).getContext('2d')
      LMV.game.scene.draw(g)
      return g.getImageData(side - 1, side - 1, 1, 1).data[3] > 0
    }
    repeat(20, () => paint(50))
    return paint(500)
  })()`)
  expect(isWhole).toBe(true)
})
