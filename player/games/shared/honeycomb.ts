import type { Point } from '../../stage/actor.ts'

export type Cell = readonly [column: number, row: number]

export interface Grid {
  /** Columns of the first row. Every second row has one column less, and lies half a column further right. */
  columns: number
  /** The middle of the upper left cell. */
  first: Point
  /** The distances from one column to the next, and from one row to the next. */
  pitch: Point
}

/** Balls hang from the top, or from each other. How they look and move is up to the game. */
export class Honeycomb<Ball extends { kind: number }> {
  /** Where each ball hangs, in the order in which the balls came. */
  cells = new Map<Ball, Cell>()

  constructor(private readonly grid: Grid) {}

  get balls() {
    return [...this.cells.keys()]
  }

  /** All cells of the uppermost `count` rows. */
  rows(count: number): Cell[] {
    const row = (_: unknown, row: number) =>
      Array.from({ length: this.lengthOf(row) }, (_, column): Cell => [column, row])
    return Array.from({ length: count }, row).flat()
  }

  middleOf([column, row]: Cell): Point {
    const { first, pitch } = this.grid
    return { x: Math.round(first.x + (column + (row % 2) / 2) * pitch.x), y: first.y + row * pitch.y }
  }

  /** A shot's cell: beside the ball that it has touched, else at the top. If it's taken, the nearest free cell. */
  cellFor(shot: Point, touched?: Ball): Cell {
    const meant = touched ? this.beside(touched, shot) : this.under(shot)
    if (this.isFree(meant)) return meant
    const free = [...this.cells.values()].flatMap(cell => this.around(cell)).filter(cell => this.isFree(cell))
    const distance = (cell: Cell) => {
      const { x, y } = this.middleOf(cell)
      return Math.hypot(x - shot.x, y - shot.y)
    }
    return free.reduce((nearest, cell) => (distance(cell) < distance(nearest) ? cell : nearest))
  }

  /** Three and more of a kind burst when a ball completes them, and balls that hung only from them fall. */
  hang(ball: Ball, cell: Cell) {
    this.cells.set(ball, cell)
    const alike = this.connected([ball], other => other.kind === ball.kind)
    const burst = alike.size < 3 ? [] : this.take(other => alike.has(other))
    const held = this.connected(this.balls.filter(other => this.cells.get(other)![1] === 0))
    return { burst, fallen: this.take(other => !held.has(other)) }
  }

  private take(which: (ball: Ball) => boolean) {
    const taken = this.balls.filter(which)
    for (const ball of taken) this.cells.delete(ball)
    return taken
  }

  /** The balls in `from`, and all that hang together with them, from one to the next. */
  private connected(from: Ball[], counts: (ball: Ball) => boolean = () => true) {
    const found = new Set(from)
    for (const ball of found) {
      for (const cell of this.around(this.cells.get(ball)!)) {
        const next = this.at(cell)
        if (next && counts(next)) found.add(next)
      }
    }
    return found
  }

  private at([column, row]: Cell) {
    for (const [ball, cell] of this.cells) if (cell[0] === column && cell[1] === row) return ball
  }

  private isFree(cell: Cell) {
    const [column, row] = cell
    return row >= 0 && column >= 0 && column < this.lengthOf(row) && !this.at(cell)
  }

  private lengthOf(row: number) {
    return this.grid.columns - (row % 2)
  }

  /** The six neighbours of a cell, clockwise from the upper right. Some may lie outside the comb. */
  private around([column, row]: Cell): Cell[] {
    const left = column - 1 + (row % 2)
    return [
      [left + 1, row - 1],
      [column + 1, row],
      [left + 1, row + 1],
      [left, row + 1],
      [column - 1, row],
      [left, row - 1],
    ]
  }

  private beside(ball: Ball, { x, y }: Point) {
    const cell = this.cells.get(ball)!
    const middle = this.middleOf(cell)
    // In degrees, clockwise from straight above.
    const angle = Math.round((Math.atan2(x - middle.x, middle.y - y) * 180) / Math.PI)
    return this.around(cell)[Math.floor(((angle + 360) % 360) / 60)]
  }

  private under({ x }: Point): Cell {
    const { first, pitch } = this.grid
    return [Math.ceil((x - first.x) / pitch.x - 0.5), 0]
  }
}
