import { LMVGame } from '../../../core/game.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { hitsToWin, LinkedPaddles, paddleSize } from '../../shared/linked-paddles.ts'

/** Design pixels between a paddle and its side of the layer. */
const ASIDE = 135

/** A ball flies between two paddles that move together. */
export default class BallBetweenPaddles extends LMVGame {
  private top!: Sprite
  private bottom!: Sprite

  override create() {
    this.top = this.addBar('jx_qwpzq_top')
    this.bottom = this.addBar('jx_qwpzq_bottom')
    this.bottom.y = this.height - this.bottom.height
    super.create()
  }

  /** Makes a bar across the layer. If the layer is narrower than the picture, it cuts the bar off on the right. */
  private addBar(key: string) {
    const bar = this.visit.add(this.sprite(key))
    bar.width = Math.max(bar.width, this.width)
    bar.height = this.hScale(bar.height / 2)
    return bar
  }

  start() {
    const round = this.openRound({ remain: hitsToWin(this) })
    const [top, bottom] = [this.top.bottom, this.bottom.top]
    const aside = this.hScale(ASIDE)
    const reach: [number, number] = [top, bottom - this.hScale(paddleSize.height)]
    new LinkedPaddles(this, round, {
      court: { top, bottom, paddles: [aside, this.width - this.hScale(paddleSize.width) - aside], reach, start: reach },
      paddle: 'jx_qwpzq_left',
      ball: `jx_qwpzq_ball${this.precision}`,
      counted: () => round.details.remain--,
    })
  }
}
