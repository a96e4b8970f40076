import type { Player } from '../../../test/player.ts'
import type { Point } from '../../stage/actor.ts'
import type { DepthPair } from '../../stage/depth-pair.ts'

/** Where each pair stands, its `spread`, and whether it shows the same picture as the first pair. */
export const pairsOnStage = (player: Player): Promise<(Point & { spread: number; same: boolean })[]> =>
  player.game((game: { layer: { scene: { actors: object[] } } }) => {
    const pairs = game.layer.scene.actors.filter(actor => 'leftEye' in actor) as DepthPair[]
    return pairs.map(({ x, y, spread, leftEye }) => ({ x, y, spread, same: leftEye.frame === pairs[0].leftEye.frame }))
  })
