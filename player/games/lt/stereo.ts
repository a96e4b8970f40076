import { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import type { Actor, Eye, Point } from '../../stage/actor.ts'
import { DepthPair } from '../../stage/depth-pair.ts'

/** Things that differ only by their depth. */
export abstract class StereoGame extends LMVGame {
  /** By how much depths differ: the higher the level, the finer. */
  protected get depthStep() {
    return this.mScale(LMV.range_lts[LMV.game_precision - 1])
  }

  /** A thing at (x, y), as each eye sees it, the right eye's image so much further right. On black, through the glasses, both add up. */
  protected deep<Image extends Actor>(image: (eye: Eye) => Image, { x, y }: Point, apart = 0) {
    const pair = new DepthPair(image('left'), image('right'))
    if (!this.layer.halves) pair.leftEye.blend = pair.rightEye.blend = 'lighten'
    return Object.assign(pair, { x, y, apart })
  }

  /** A picture behind the game that lies at a depth, wide enough to leave no gap. Through the glasses it lies on the screen. */
  protected deepBackdrop(key: string, width: number, height: number, apart: number) {
    if (!this.layer.halves) return this.backdrop(key, width, height)
    const left = this.backdrop(key, width + 2 * Math.abs(apart), height)
    const right = this.visit.add(this.sprite(left.frame, { x: left.x + apart, y: left.y, scaleX: left.scaleX }))
    left.eye = 'left'
    right.eye = 'right'
    return left
  }
}
