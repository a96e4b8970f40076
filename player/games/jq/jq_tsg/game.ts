import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Direction } from '../../shared/directions.ts'
import type { Cell } from '../slide.ts'
import { SlideGame } from '../slide-game.ts'
import { levelsOf, type Pitch } from './levels.ts'
import { corner, grid, scores } from './measures.ts'

/** What lies in the way, by precision: at first nothing. */
const fruit = ['', 'lemon', 'watermelon', 'strawberry', 'apple']

/** How the goal is turned, by the direction in which the ball rolls in. */
const turned = { right: 0, down: 90, left: 180, up: 270 }

/** A ball rolls until something stops it. It has to find the way into the goal, from its open side. */
export default class FruitFootball extends SlideGame<Pitch> {
  protected readonly points = [500, 1000, 1000, 1500, 2000]
  protected readonly pace = 2
  private ball!: Sprite

  override create() {
    this.stagePicture('jq_tsg_stage')
    this.background('jq_tsg_bg')
    this.visit.add(this.art('jq_tsg_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 28 })
    super.create()
  }

  start() {
    const round = this.openLevel(levelsOf(this.precision))
    const { hole, opens, start, obstacles } = this.level
    round.add(this.art('jq_tsg_hole', { ...this.middleOf(hole), anchor: 0.5, angle: turned[opens] }))
    const size = this.hScale(34)
    this.ball = round.add(
      this.sprite('jq_tsg_ball', { ...this.middleOf(start), width: size, height: size, anchor: 0.5 }),
    )
    const look = `jq_tsg_${this.byPrecision(fruit)}`
    for (const { cell, angle } of obstacles) round.add(this.art(look, { ...this.middleOf(cell), angle, anchor: 0.5 }))
  }

  protected middleOf([column, row]: Cell) {
    return this.at(grid.left + column * grid.width, grid.top + row * grid.height)
  }

  /** The ball gets longer as it sets off, and flat as it lands. */
  protected roll(direction: Direction, to: Point, ms: number, done: () => void) {
    if (!ms) return done()
    const { round, ball } = this
    const frames = this.frames('jq_tsg_ball').slice(direction === 'left' || direction === 'right' ? 0 : 3)
    const land = () => {
      this.sound('jq_tsg_bounce')
      round.animate(ball, frames.slice(1, 4), 60, { done })
    }
    this.sound('jq_tsg_fly')
    round.animate(ball, frames.slice(0, 2), 60)
    round.tween(ball, to, ms, { done: land })
  }
}
