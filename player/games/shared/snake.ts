import { LMVHelper } from '../../core/helper.ts'
import type { Run, Scope } from '../../stage/scope.ts'
import type { Direction } from './directions.ts'

export interface Cell {
  column: number
  row: number
}

export interface SnakeRules {
  columns: number
  rows: number
  /** Milliseconds from one step to the next. */
  pace: number
  foods: number
}

interface Told {
  moved: () => void
  ate: () => void
  /** The snake has run into the edge or into itself. */
  died: () => void
}

const ways: Record<Direction, Cell> = {
  up: { column: 0, row: -1 },
  down: { column: 0, row: 1 },
  left: { column: -1, row: 0 },
  right: { column: 1, row: 0 },
}

const directions: Direction[] = ['up', 'down', 'left', 'right']
/** For `onDirection`: keys steer as long as they are held. */
export const steering = { order: directions, held: directions }

/** Milliseconds by which the step after a turn comes later than usual. */
const AFTER_TURN = 10

const isSame = (a: Cell, b: Cell) => a.column === b.column && a.row === b.row

/** A snake that eats its way over a grid. Its looks and the score are up to the game. */
export class Snake {
  /** The head comes first. When the snake has just grown, the tail's cell is there twice. */
  cells: Cell[] = [14, 15, 16].map(column => ({ column, row: 6 }))
  heading: Direction = 'left'
  /** None when all is eaten: then the snake stands still. */
  food?: Cell
  private eaten = 0
  private next: Run

  constructor(
    private readonly scope: Scope,
    readonly rules: SnakeRules,
    private readonly told: Told,
  ) {
    this.food = this.findPlace()
    this.next = scope.after(0, () => this.move())
  }

  /** Turns and takes a step at once, but never turns back. */
  turn(direction: Direction) {
    const alongTheSame = !ways[direction].row === !ways[this.heading].row
    if (alongTheSame || !this.food || !this.scope.live) return
    this.heading = direction
    this.next.stop()
    this.move(AFTER_TURN)
  }

  private move(delay = 0) {
    const way = ways[this.heading]
    const head = { column: this.cells[0].column + way.column, row: this.cells[0].row + way.row }
    if (!this.isInside(head)) return this.told.died()
    this.cells = [head, ...this.cells.slice(0, -1)]
    this.told.moved()
    if (this.cells.slice(1).some(cell => isSame(cell, head))) return this.told.died()
    this.next = this.scope.after(this.rules.pace + delay, () => this.move())
    while (this.food && isSame(head, this.food)) this.eat()
  }

  private isInside({ column, row }: Cell) {
    const { columns, rows } = this.rules
    return column >= 0 && column < columns && row >= 0 && row < rows
  }

  private eat() {
    this.eaten++
    if (this.eaten < this.rules.foods) {
      this.food = this.findPlace()
      this.cells.push(this.cells.at(-1)!)
    } else {
      this.food = undefined
      this.next.stop()
    }
    this.told.ate()
  }

  /** A cell for food. The longer the snake, the more tries for a free one; then the corner must do. */
  private findPlace(): Cell {
    for (let tries = 1; tries < this.cells.length; tries++) {
      const cell = { column: LMVHelper.rnd(0, this.rules.columns - 1), row: LMVHelper.rnd(0, this.rules.rows - 1) }
      if (!this.cells.some(taken => isSame(taken, cell))) return cell
    }
    return { column: 0, row: 0 }
  }
}
