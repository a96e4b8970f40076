import type { Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { hitsToWin, LinkedPaddles, paddleSize } from '../../shared/linked-paddles.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { scores, table, words } from './measures.ts'

/** The left edges of the bats, in design pixels from the middle line. */
const BATS = [-437, 380]

/** Two bats that move together keep a ball on the table. */
export default class TwoBatTableTennis extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private top!: Sprite
  private bottom!: Sprite

  override create() {
    this.stagePicture('jq_qwpzq_stage')
    this.background('jq_qwpzq_background')
    this.visit.add(this.art('jq_qwpzq_bottomText', { ...this.at(...words), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 35 })
    const x = (this.width - this.designWidth) / 2
    this.top = this.visit.add(this.art('jq_qwpzq_top', { x, y: this.hScale(table.top) }))
    this.bottom = this.visit.add(this.art('jq_qwpzq_bottom', { x, y: this.hScale(table.bottom), anchorY: 1 }))
    super.create()
  }

  start() {
    const round = this.openRound({ target: hitsToWin(this) })
    const show = () => this.panel.write({ level: this.precision, score: this.earned })
    show()
    const { top, bottom, height } = this
    const lowest = height - bottom.height - this.hScale(270) / 2 - this.hScale(paddleSize.height) / 2
    const [left, right] = BATS.map(across => this.width / 2 + this.hScale(across))
    new LinkedPaddles(this, round, {
      court: {
        top: top.bottom,
        bottom: bottom.top,
        paddles: [left, right],
        reach: [top.bottom, lowest],
        start: [top.height + this.hScale(50), height - bottom.height - this.hScale(250)],
      },
      paddle: 'jq_qwpzq_left',
      ball: `jq_qwpzq_ball${this.precision}`,
      counted: show,
    })
  }
}
