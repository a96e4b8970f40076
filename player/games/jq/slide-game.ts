import { LMVHelper } from '../../core/helper.ts'
import type { Point } from '../../stage/actor.ts'
import type { Numbers } from '../../stage/panel.ts'
import { type Direction, onDirection } from '../shared/directions.ts'
import { StagePictureGame } from '../shared/stage-picture.ts'
import { type Cell, type Level, slide } from './slide.ts'

/** Something slides until it's stopped. The patient has to find its way to the hole. */
export abstract class SlideGame<L extends Level> extends StagePictureGame {
  protected panel!: Numbers<'level' | 'score'>
  protected level!: L
  private cell!: Cell
  /** From the start of a slide until the patient may choose the next one. */
  private busy = false

  /** Points for reaching the hole, by precision. */
  protected abstract readonly points: number[]
  /** Milliseconds in which a thing slides by `hScale(1)`, a rounded design pixel. */
  protected abstract readonly pace: number

  protected abstract middleOf(cell: Cell): Point
  protected abstract roll(direction: Direction, to: Point, ms: number, done: () => void): void

  override create() {
    onDirection(this, direction => this.busy || this.push(direction))
    super.create()
  }

  protected openLevel(levels: L[]) {
    const round = this.openRound()
    this.panel.write({ level: this.precision, score: 0 })
    this.level = LMVHelper.pick(levels)
    this.cell = this.level.start
    this.busy = false
    return round
  }

  protected push(direction: Direction) {
    this.busy = true
    this.round.details.move++
    const { end, cell } = slide(this.cell, direction, this.level)
    const from = this.middleOf(this.cell)
    const to = cell ? this.middleOf(cell) : this.edge(from, direction)
    // On the smallest phones a design pixel rounds to 0.
    const ms = (this.pace * (Math.abs(to.x - from.x) + Math.abs(to.y - from.y))) / Math.max(this.hScale(1), 1)
    this.roll(direction, to, ms, () => {
      if (end === 'off') return this.fall()
      this.cell = cell
      if (end === 'hole') this.arrive(direction)
      else this.stop()
    })
  }

  /** Where a slide leaves the layer. */
  private edge({ x, y }: Point, direction: Direction) {
    return { left: { x: 0, y }, right: { x: this.width, y }, up: { x, y: 0 }, down: { x, y: this.height } }[direction]
  }

  private fall() {
    this.round.details.wrong++
    this.round.lose()
  }

  protected stop() {
    this.busy = false
  }

  protected arrive(_: Direction) {
    this.round.details.right++
    this.scoreUp(this.byPrecision(this.points))
    this.panel.write({ score: this.earned })
    this.round.win()
  }
}
