import { Drawing, Group, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { type Cell, Snake, steering } from '../../shared/snake.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { corner, field, scores } from './measures.ts'

const POINTS = 90

/** In pixels: on phones one would hardly see what lies in smaller cells. */
const SMALLEST_CELL = 14

const angles: Record<Direction, number> = { right: 0, down: 90, left: 180, up: 270 }

/** The earth on which the snake creeps. At its edge the snake dies. */
const bed = (width: number, height: number) =>
  new Drawing(width, height, g => {
    g.fillStyle = '#f2dfb4'
    g.fillRect(0, 0, width, height)
  })

/** A snake is steered from food to food. */
export default class GardenSnake extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private snake!: Snake
  /** Side of a cell, in layer pixels. */
  private size!: number
  private food!: Sprite
  private head!: Sprite
  private tail!: Group

  override create() {
    this.stagePicture('jq_tcs_stage')
    this.background('jq_tcs_bg')
    this.visit.add(this.art('jq_tcs_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 34 })
    onDirection(this, direction => this.snake.turn(direction), steering)
    super.create()
  }

  start() {
    const harder = this.precision - 1
    const foods = 5 + 2 * harder
    this.openRound({ target: foods })
    this.panel.write({ level: this.precision, score: 0 })
    this.size = Math.max(this.hScale(40) - harder * this.hScale(5), SMALLEST_CELL)
    const [columns, rows] = [field.width, field.height].map(length => Math.floor(this.hScale(length) / this.size))
    const garden = this.play.add(new Group(this.at(field.left, field.top)))
    garden.add(bed(columns * this.size, rows * this.size))
    this.food = garden.add(this.cell('jq_tcs_food'))
    this.tail = garden.add(new Group())
    this.head = garden.add(this.cell('jq_tcs_head'))
    this.snake = new Snake(
      this.play,
      { columns, rows, pace: 400 - 20 * harder, foods },
      { moved: () => this.show(), ate: () => this.eat(), died: () => this.die() },
    )
    this.show()
  }

  private cell(key: string) {
    return this.sprite(key, { width: this.size, height: this.size, anchor: 0.5 })
  }

  private show() {
    const { cells, food, heading } = this.snake
    if (food) this.put(this.food, food)
    this.put(this.head, cells[0])
    this.head.angle = angles[heading]
    this.tail.clear()
    for (const cell of cells.slice(1)) this.put(this.tail.add(this.cell('jq_tcs_tail')), cell)
  }

  private put(picture: Sprite, { column, row }: Cell) {
    Object.assign(picture, { x: (column + 0.5) * this.size, y: (row + 0.5) * this.size })
  }

  private eat() {
    const { details } = this.round
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_tcs_ate')
    this.show()
    if (details.right === details.target) this.round.win()
  }

  private die() {
    this.sound('jq_tcs_died')
    this.round.lose()
  }
}
