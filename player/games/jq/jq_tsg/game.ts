import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { type Cell, edge, slide } from '../slide.ts'
import { type Level, levelsOf } from './levels.ts'
import { corner, grid, scores } from './places.ts'

/** By precision. At first nothing lies in the way. */
const points = [500, 1000, 1000, 1500, 2000]
const fruit = ['', 'lemon', 'watermelon', 'strawberry', 'apple']

/** How the goal is turned, by the direction in which the ball rolls in. */
const turned = { right: 0, down: 90, left: 180, up: 270 }

/** A ball rolls until something stops it. It has to find the way into the goal, from its open side. */
export default class FruitFootball extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private level!: Level
  private ball!: Sprite
  private cell!: Cell
  /** From a kick until the patient may choose the next one. */
  private busy = false

  override create() {
    this.stagePicture('jq_tsg_stage')
    this.background('jq_tsg_bg')
    this.visit.add(this.art('jq_tsg_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 28 })
    onDirection(this, direction => this.kick(direction))
    super.create()
  }

  start() {
    const round = this.openRound()
    this.panel.write({ level: LMV.game_precision, score: 0 })
    this.level = LMVHelper.pick(levelsOf(LMV.game_precision))
    this.cell = this.level.start
    this.busy = false

    const { hole, opens, obstacles } = this.level
    round.add(this.art('jq_tsg_hole', { ...this.middleOf(hole), anchorY: 0.5, angle: turned[opens] }))
    const size = this.hScale(34)
    this.ball = round.add(
      this.sprite('jq_tsg_ball', { ...this.middleOf(this.cell), width: size, height: size, anchor: 0.5 }),
    )
    const look = `jq_tsg_${fruit[LMV.game_precision - 1]}`
    for (const { cell, angle } of obstacles) round.add(this.art(look, { ...this.middleOf(cell), angle, anchor: 0.5 }))
  }

  private middleOf([column, row]: Cell) {
    return this.at(grid.left + column * grid.width, grid.top + row * grid.height)
  }

  private kick(direction: Direction) {
    if (this.busy) return
    this.round.details.move++
    const { hole, opens, obstacles } = this.level
    const cells = obstacles.map(({ cell }) => cell)
    const { end, cell } = slide(this.cell, direction, hole, cells, opens)
    if (String(cell) === String(this.cell)) return
    this.busy = true
    this.roll(direction, cell ? this.middleOf(cell) : edge(this.ball, direction, this), () => {
      if (end === 'off') return this.miss()
      this.cell = cell
      if (end === 'hole') return this.score()
      this.busy = false
    })
  }

  /** The ball gets longer as it sets off, and flat as it lands. */
  private roll(direction: Direction, to: Point, done: () => void) {
    const { round, ball } = this
    const frames = this.frames('jq_tsg_ball').slice(direction === 'left' || direction === 'right' ? 0 : 3)
    const pixels = Math.abs(to.x - ball.x) + Math.abs(to.y - ball.y)
    // On the smallest phones a design pixel rounds to none.
    const ms = (2 * pixels) / Math.max(this.hScale(1), 1)
    const land = () => {
      this.sound('jq_tsg_bounce')
      round.play(ball, frames.slice(1, 4), 60, { done })
    }
    this.sound('jq_tsg_fly')
    round.play(ball, frames.slice(0, 2), 60)
    round.tween(ball, to, ms, { done: land })
  }

  private miss() {
    this.round.details.wrong++
    this.round.lose()
  }

  private score() {
    this.round.details.right++
    this.scoreUp(points[LMV.game_precision - 1])
    this.panel.write({ score: LMV.game_grade_score })
    this.round.win()
  }
}
