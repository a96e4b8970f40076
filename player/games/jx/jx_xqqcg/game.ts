import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Outlines } from '../../../stage/files.ts'
import { resized } from '../../../stage/frame.ts'
import { STEP } from '../../../stage/loop.ts'
import type { Scope } from '../../../stage/scope.ts'
import { goalOf } from '../../shared/follow-finger.ts'
import { boxFigure, disc, outlineOf, touch } from '../../shared/outlines.ts'

/** Diameter, in design pixels. */
const BALL = 13
/** In layer pixels: on a phone a smaller ball would be lost in the pattern. */
const SMALLEST = 10
/** From the bottom to the middle of a waiting ball, in design pixels. */
const ABOVE_BOTTOM = 130
/** Design pixels that the channel moves on each step. */
const SCROLL = 0.6
/** Milliseconds by which the ball is behind the pointer that leads it. */
const DELAY = 45
const POINTS = 1600

/** A channel moves down over a ball that follows the pointer and mustn't touch its walls. */
export default class BallUpTheChannel extends LMVGame {
  private map!: Sprite
  private goal!: Sprite
  private ball!: Sprite
  /** Tells where the ball heads. */
  private heading!: () => Point
  private walls!: Outlines[string]
  /** The part of the round from one rest of the ball to the next. */
  private run?: Scope

  start() {
    this.openRound()
    const map = this.precision < 5 ? this.precision : LMVHelper.rnd(5, 7)
    this.walls = this.layer.files.data<Outlines>('jx_xqqcg_physicsData')[`jx_xqqcg${LMV.game_ratio}${map}`]
    this.map = this.addAbove(this.height, `jx_xqqcg_block${map}`)
    this.goal = this.addAbove(this.map.top, 'jx_xqqcg_end')
    const place = { x: this.width / 2, y: this.height - this.hScale(ABOVE_BOTTOM), anchor: 0.5 }
    const size = Math.max(this.hScale(BALL), SMALLEST)
    this.ball = this.play.add(this.sprite('jx_xqqcg_ball', { ...place, width: size, height: size }))
    this.wait()
  }

  /** Adds a picture in the middle, with its lower edge at `bottom`. */
  private addAbove(bottom: number, key: string) {
    const frame = this.layer.files.frame(key)
    const shown = resized(frame, this.hScale(frame.width / 2), this.hScale(frame.height / 2))
    return this.play.add(this.sprite(shown, { x: this.width / 2, y: bottom, anchorX: 0.5, anchorY: 1 }))
  }

  /** The menu takes the mouse away from the ball, which would follow it into a wall. */
  paused() {
    if (!this.run?.live) return
    this.run.end()
    this.wait()
  }

  /** Nothing moves until the patient begins to lead the ball. */
  private wait() {
    this.layer.cursor = 'default'
    const run = this.play.part()
    const waiting = run.part()
    const begin = () => {
      if (!waiting.live) return
      waiting.end()
      this.layer.cursor = 'none'
      run.step(() => this.move())
    }
    waiting.drag(this.ball, { by: 'mouse', move: begin })
    this.heading = goalOf(run, this.ball, begin)
    this.run = run
  }

  private move() {
    const { map, goal, ball } = this
    const heading = this.heading()
    const scroll = this.hStep(SCROLL)
    map.y += scroll
    goal.y += scroll
    LMV.game_data_details.rate = ((map.y - this.height) / map.height).toFixed(3)

    const [dx, dy] = [(heading.x - ball.x) * (STEP / DELAY), (heading.y - ball.y) * (STEP / DELAY)]
    ball.x += dx
    ball.y += dy

    const figure = disc(ball, ball.width / 2)
    const way = { x: dx, y: dy - scroll }
    const isBeside = ball.right < map.left || ball.left > map.right
    if (isBeside || touch(figure, outlineOf(this.walls, map), way)) this.round.lose()
    else if (touch(figure, boxFigure(goal), way)) this.arrive()
  }

  private arrive() {
    this.scoreUp(POINTS)
    LMV.game_data_details.rate = '1'
    this.round.win()
  }
}
