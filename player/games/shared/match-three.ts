/** A ball and the neighbour whose place it takes. */
export interface Move<Ball> {
  ball: Ball
  to: Ball
}

interface Rules<Ball> {
  columns: number
  rows: number
  /** Whether two balls can belong to one line. */
  alike: (a: Ball, b: Ball) => boolean
  /** Makes a ball of a random kind. Rows above the board have numbers below 0: from there new balls fall. */
  make: (column: number, row: number) => Ball
}

/** A full board of balls, of which three and more in a line vanish. How they look and move is up to the game. */
export class MatchThree<Ball> {
  /** The balls on the board, row by row. */
  balls: Ball[] = []
  /** For each row and each column, its places in `balls`. */
  private readonly lines: number[][]

  constructor(private readonly rules: Rules<Ball>) {
    const { columns, rows } = rules
    const count = (length: number) => Array.from({ length }, (_, k) => k)
    this.lines = [
      ...count(rows).map(row => count(columns).map(column => row * columns + column)),
      ...count(columns).map(column => count(rows).map(row => row * columns + column)),
    ]
    this.fill()
  }

  /** Begins anew with any balls: some may stand in a line already. */
  fill() {
    const { columns, rows, make } = this.rules
    this.balls = Array.from({ length: columns * rows }, (_, k) => make(k % columns, Math.floor(k / columns)))
  }

  /** The balls that stand three and more in a line: a list for each row and column that has some. */
  matches(): Ball[][] {
    const found = this.lines.map(line => {
      const three = (k: number) => this.same(line[k], line[k + 1]) && this.same(line[k], line[k + 2])
      return line.filter((_, k) => three(k) || three(k - 1) || three(k - 2)).map(place => this.balls[place])
    })
    return found.filter(({ length }) => length > 0)
  }

  areNeighbours(a: Ball, b: Ball) {
    return this.around(this.balls.indexOf(a)).includes(this.balls.indexOf(b))
  }

  swap(a: Ball, b: Ball) {
    const [from, to] = [this.balls.indexOf(a), this.balls.indexOf(b)]
    this.balls[from] = b
    this.balls[to] = a
  }

  /** Takes balls away: those above sink into their places, and new ones follow from above. */
  replace(gone: Set<Ball>) {
    const { columns, rows, make } = this.rules
    for (let column = 0; column < columns; column++) {
      const places = this.lines[rows + column]
      const balls = places.map(place => this.balls[place]).filter(ball => !gone.has(ball))
      for (let above = -1; balls.length < rows; above--) balls.unshift(make(column, above))
      for (const [row, place] of places.entries()) this.balls[place] = balls[row]
    }
  }

  /** Swaps that make a line, in a list for each pair of equal balls. Pairs with a gap count only if no others do. */
  moves(): Move<Ball>[][] {
    const pairs = this.completions(1, k => [k - 1, k + 2])
    return pairs.length ? pairs : this.completions(2, k => [k + 1])
  }

  /** For each two balls alike that stand `apart` in a line: the swaps that bring a third one to a `missing` place. */
  private completions(apart: number, missing: (first: number) => number[]) {
    const found = this.lines.flatMap(line =>
      line.map((first, k) => {
        const second = line[k + apart]
        if (!this.same(first, second)) return []
        const places = missing(k).flatMap(at => line[at] ?? [])
        return places.flatMap(to =>
          this.around(to)
            .filter(place => place !== first && place !== second && this.same(place, first))
            .map(place => ({ ball: this.balls[place], to: this.balls[to] })),
        )
      }),
    )
    return found.filter(({ length }) => length > 0)
  }

  /** The places next to a place, as far as there are any. */
  private around(place: number) {
    return this.lines.flatMap(line => {
      const at = line.indexOf(place)
      return at < 0 ? [] : [line[at - 1], line[at + 1]].filter(next => next !== undefined)
    })
  }

  private same(a?: number, b?: number) {
    return a !== undefined && b !== undefined && this.rules.alike(this.balls[a], this.balls[b])
  }
}
