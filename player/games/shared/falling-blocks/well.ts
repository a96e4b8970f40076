export const COLUMNS = 10
export const ROWS = 20

/** Rows above the well's rim have numbers below 0. */
export interface Square {
  column: number
  row: number
}

const squares = (turn: string): Square[] =>
  turn.split(' ').map(square => {
    const [column, row] = square.split(',').map(Number)
    return { column, row }
  })

/** For each shape, and each way to turn it, the columns and rows of its squares, counted from a fixed corner. */
export const shapes = [
  ['1,1'],
  ['1,0 2,0 2,1 1,1'],
  ['0,0 1,0 2,0 3,0', '2,-2 2,-1 2,0 2,1'],
  ['1,-3 1,-2 1,-1 1,0', '0,-2 1,-2 2,-2 3,-2'],
  ['0,0 1,0 1,1 2,1', '0,2 0,1 1,1 1,0'],
  ['0,1 1,1 1,0 2,0', '0,0 0,1 1,1 1,2'],
  ['0,0 0,1 1,1 2,1', '2,0 1,0 1,1 1,2', '2,2 2,1 1,1 0,1', '0,2 1,2 1,1 1,0'],
  ['2,0 2,1 1,1 0,1', '2,2 1,2 1,1 1,0', '0,2 0,1 1,1 2,1', '0,0 1,0 1,1 1,2'],
  ['1,0 0,1 1,1 2,1', '2,1 1,0 1,1 1,2', '1,2 2,1 1,1 0,1', '0,1 1,2 1,1 1,0'],
].map(turns => turns.map(squares))

/** Pieces of squares come to rest on each other, and full rows vanish. How they look and move is up to the game. */
export class Well<Block extends Square> {
  /** The squares at rest. */
  landed: Block[] = []
  /** The squares of the piece that falls. */
  piece: Block[] = []
  private shape = 0
  private place = { column: 0, row: 0, turn: 0 }

  /** Brings in a piece above the rim. It has as many `blocks` as its shape has squares. */
  enter(shape: number, blocks: Block[]) {
    this.shape = shape
    this.piece = blocks
    this.put({ column: 3, row: -2, turn: 0 })
  }

  /** Moves the piece, or returns false if there is no room. Only the place where it goes must be free, not the way. */
  shift(columns: number, rows: number) {
    const { column, row, turn } = this.place
    return this.put({ column: column + columns, row: row + rows, turn })
  }

  turn() {
    return this.put({ ...this.place, turn: (this.place.turn + 1) % shapes[this.shape].length })
  }

  private put(place: typeof this.place) {
    const squares = shapes[this.shape][place.turn].map(({ column, row }) => ({
      column: column + place.column,
      row: row + place.row,
    }))
    if (!squares.every(square => this.isFree(square))) return false
    this.place = place
    for (const [k, block] of this.piece.entries()) Object.assign(block, squares[k])
    return true
  }

  private isFree({ column, row }: Square) {
    const taken = this.landed.some(block => block.column === column && block.row === row)
    return column >= 0 && column < COLUMNS && row < ROWS && !taken
  }

  /** Lays the piece to rest; squares above the rim are lost. Full rows are returned and vanish, and all above sinks. */
  land() {
    this.landed.push(...this.piece.filter(({ row }) => row >= 0))
    const rows = Array.from({ length: ROWS }, (_, row) => this.landed.filter(block => block.row === row))
    const full = rows.filter(({ length }) => length === COLUMNS)
    for (const row of full) {
      const gone = row[0].row
      this.landed = this.landed.filter(block => !row.includes(block))
      for (const block of this.landed) if (block.row < gone) block.row++
    }
    return full
  }
}
