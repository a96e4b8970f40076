import { LMVGame } from '../../../core/game.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import { boxFrame } from '../../shared/box-frame.ts'
import { onDirection } from '../../shared/directions.ts'
import { type Cell, Snake, type SnakeRules, steering } from '../../shared/snake.ts'

/** By precision. */
const levels: SnakeRules[] = [
  { columns: 22, rows: 14, pace: 400, foods: 5 },
  { columns: 24, rows: 16, pace: 380, foods: 7 },
  { columns: 26, rows: 18, pace: 360, foods: 9 },
  { columns: 28, rows: 20, pace: 340, foods: 11 },
  { columns: 30, rows: 22, pace: 320, foods: 13 },
]

const POINTS = 80

/** In layer pixels: the field lies this far to the right of the layer's middle, and as far below it. */
const ASIDE = 16
/** Layer pixels from the cells to the outer edge of the line around them. */
const MARGIN = 4
/** Width of the line around the cells, in layer pixels. */
const LINE = 2

/** Frames of the snake's sheet; the first one is the food. */
const parts = { tail: 1, straight: 2, corner: 4 }

/** In degrees, clockwise. At 0 `to` lies to the right of `from`, and in the pictures the snake creeps to the right. */
const angleTo = (from: Cell, to: Cell) => (Math.atan2(to.row - from.row, to.column - from.column) * 180) / Math.PI
const isSameAngle = (a: number, b: number) => (a - b) % 360 === 0

/** A snake is steered from apple to apple. */
export default class HungrySnake extends LMVGame {
  private snake!: Snake
  /** Side of a cell, in layer pixels. */
  private size!: number
  private food!: Sprite
  private body!: Group
  private head!: Sprite

  override create() {
    onDirection(this, direction => this.snake.turn(direction), steering)
    super.create()
  }

  start() {
    const level = this.byPrecision(levels)
    this.openRound({ remain: level.foods })
    this.size = this.hScale(28) - (this.precision - 1) * this.hScale(2)
    const field = this.play.add(this.field(level))
    // On small screens a margin of 8 pixels would leave little of the food.
    const food = this.size - Math.min(8, this.hScale(6))
    this.food = field.add(this.sprite('jx_tcs_snake', { width: food, height: food, anchor: 0.5 }))
    this.body = field.add(new Group())
    this.head = field.add(this.sprite('jx_tcs_snakeate', { anchor: 0.5 }))
    this.snake = new Snake(this.play, level, {
      moved: () => this.show(),
      ate: () => this.eat(),
      died: () => this.die(),
    })
    this.show()
  }

  private field({ columns, rows }: SnakeRules) {
    const [width, height] = [columns * this.size, rows * this.size]
    const field = new Group({ x: (this.width - width) / 2 + ASIDE, y: (this.height - height) / 2 + ASIDE })
    const inside = MARGIN - LINE
    const edges = { left: -inside, top: -inside, right: width + inside, bottom: height + inside }
    field.add(boxFrame(edges, { line: LINE, colour: '#00ccff', rim: '#3b2a52' }))
    return field
  }

  private show() {
    const { cells, food } = this.snake
    this.food.visible = food !== undefined
    if (food) Object.assign(this.food, this.middleOf(food))
    this.put(this.head, cells[0], angleTo(cells[1], cells[0]))

    const shown = cells.filter((cell, i) => cell !== cells[i - 1])
    this.body.clear()
    for (const [i, cell] of shown.entries()) if (i) this.addPart(cell, shown[i - 1], shown[i + 1])
  }

  private addPart(cell: Cell, ahead: Cell, behind?: Cell) {
    const forwards = angleTo(cell, ahead)
    const add = (part: keyof typeof parts, angle: number) => {
      const frame = this.frames('jx_tcs_snake')[parts[part]]
      this.put(this.body.add(this.sprite(frame, { anchor: 0.5 })), cell, angle)
    }
    if (!behind) return add('tail', forwards)
    const backwards = angleTo(cell, behind)
    if (isSameAngle(forwards, backwards + 180)) return add('straight', forwards)
    // A corner's picture joins two sides of its cell: the side at its `angle`, and the next side clockwise.
    add('corner', isSameAngle(forwards + 90, backwards) ? forwards : backwards)
  }

  private middleOf({ column, row }: Cell) {
    return { x: (column + 0.5) * this.size, y: (row + 0.5) * this.size }
  }

  private put(part: Sprite, cell: Cell, angle: number) {
    // Parts overlap their neighbours by a pixel: some browsers draw soft edges, between which the ground would show.
    Object.assign(part, { ...this.middleOf(cell), width: this.size + 2, height: this.size, angle })
  }

  private eat() {
    const { details } = this.round
    details.right++
    details.remain--
    this.scoreUp(POINTS)
    this.sound('jx_tcs_ate')
    this.show()
    const frames = this.frames('jx_tcs_snakeate')
    const done = () => {
      this.head.frame = frames[0]
      if (!details.remain) this.round.win()
    }
    this.play.animate(this.head, frames, 20, { done })
  }

  private die() {
    this.sound('jx_tcs_died')
    this.round.lose()
  }
}
