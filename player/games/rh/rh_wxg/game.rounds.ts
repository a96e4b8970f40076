import { expect } from '@playwright/test'
import { Player } from '../../../../test/player.ts'
import { prescription } from '../../../../test/prescriptions.ts'
import { test } from '../../../../test/without-browser/page.ts'
import type { Actor } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'

test.use({ viewport: { width: 900, height: 900 } })

for (const game_precision of [1, 5]) {
  test(`rh_wxg: on a square screen all food is in view and can be made out at level ${game_precision}`, async ({
    page,
  }) => {
    const player = await Player.start(page, { ...prescription('rh_wxg'), game_precision }, { fps: 1 })
    const images = await player.game(({ width, layer }: { width: number; layer: { scene: { actors: Actor[] } } }) =>
      (layer.scene.actors.filter(actor => 'leftEye' in actor) as DepthPair[]).flatMap(({ x, leftEye, rightEye }) =>
        [leftEye, rightEye].map(image => ({
          left: (x + image.left) / width,
          right: (x + image.right) / width,
          share: image.width / width,
        })),
      ),
    )
    expect(images).toHaveLength(10)
    for (const { left, right, share } of images) {
      expect(left).toBeGreaterThan(-0.01)
      expect(right).toBeLessThan(1.01)
      expect(share).toBeGreaterThan(0.05)
    }
  })
}
