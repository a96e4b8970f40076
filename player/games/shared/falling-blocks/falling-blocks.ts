import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Group, Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { type Direction, onDirection } from '../directions.ts'
import { COLUMNS, ROWS, type Square, shapes, Well } from './well.ts'

/** By precision: rows to clear, and of how many shapes the pieces are. */
const levels = [
  { rows: 3, shapes: 4 },
  { rows: 6, shapes: 4 },
  { rows: 12, shapes: 9 },
  { rows: 24, shapes: 9 },
  { rows: 40, shapes: 9 },
]

/** Points for one row, and for two, three and four that vanish together. */
const points = [300, 700, 1000, 1300]

/** Side of a square of the well, in design pixels. */
const SQUARE = 32
/** Design pixels between the edge of a square and the block in it. */
const GAP = 1

export interface Look {
  picture: Frame
  eye?: Eye
}

interface Piece {
  shape: number
  look: Look
}

class Block extends Sprite implements Square {
  column = 0
  row = 0
}

/** Blocks fall into a well, where they are to fill rows. The look of a piece also decides which eye sees it. */
export abstract class FallingBlocks extends LMVGame {
  /** By precision: the milliseconds in which a piece sinks by a row. */
  protected abstract readonly pace: readonly number[]
  /** How many rows at the top lose the round when a whole piece comes to rest in them. */
  protected abstract readonly topRows: number
  /** Middle of the next piece, in design pixels from the middle line and the top. With `eye` only that eye sees it. */
  protected abstract readonly preview: { across: number; down: number; eye?: Eye }

  private well!: Well<Block>
  private blocks!: Group
  /** The piece that comes next. A new round begins with its shape. */
  private next?: Piece
  private nextPiece!: Group

  protected abstract firstLook(): Look
  protected abstract lookAfter(look: Look): Look

  private get level() {
    return this.byPrecision(levels)
  }

  /** Side of a square, in layer pixels. */
  protected get square() {
    return this.hScale(SQUARE)
  }

  protected get corner() {
    const { width, height, square } = this
    return { x: Math.round((width - COLUMNS * square) / 2), y: Math.round((height - ROWS * square) / 2) }
  }

  override create() {
    this.next = undefined
    onDirection(this, direction => this.steer(direction), { order: ['up', 'left', 'down', 'right'] })
    super.create()
  }

  start() {
    const round = this.openRound({ target: this.level.rows })
    this.well = new Well()
    this.blocks = round.add(new Group(this.corner))
    this.nextPiece = round.add(new Group())
    this.next = { shape: this.next?.shape ?? this.anyShape(), look: this.firstLook() }
    this.enter(this.next)

    this.play.every(this.byPrecision(this.pace), () => this.fall())
    const music = this.layer.sounds.play(`${this.id}_bg`, { loop: true })
    this.play.onEnd(() => music.stop())
  }

  private anyShape() {
    return LMVHelper.rnd(0, this.level.shapes - 1)
  }

  private enter(piece: Piece) {
    this.well.enter(piece.shape, this.addPiece(piece, this.blocks))
    this.arrange()
    this.next = { shape: this.anyShape(), look: this.lookAfter(piece.look) }
    this.showNext(this.next)
  }

  private addPiece({ shape, look }: Piece, into: Group) {
    const size = this.square - 2 * this.hScale(GAP)
    return shapes[shape][0].map(square => {
      const block = into.add(new Block(look.picture, { width: size, height: size, eye: look.eye }))
      this.put(block, square)
      return block
    })
  }

  /** A block's place is counted from the corner of its group. */
  private put(block: Block, { column, row }: Square) {
    Object.assign(block, { x: column * this.square + this.hScale(GAP), y: row * this.square + this.hScale(GAP) })
  }

  private showNext({ shape, look }: Piece) {
    const { across, down, eye = look.eye } = this.preview
    const middle = (of: keyof Square) => {
      const places = shapes[shape][0].map(square => square[of])
      return ((Math.min(...places) + Math.max(...places) + 1) / 2) * this.square
    }
    this.nextPiece.clear()
    this.nextPiece.x = this.width / 2 + this.hScale(across) - middle('column')
    this.nextPiece.y = this.hScale(down) - middle('row')
    this.addPiece({ shape, look: { ...look, eye } }, this.nextPiece)
  }

  /** Puts all blocks in their places, and hides those above the rim. */
  private arrange() {
    for (const block of [...this.well.landed, ...this.well.piece]) {
      this.put(block, block)
      block.visible = block.row >= 0
    }
  }

  private steer(direction: Direction) {
    const { well } = this
    const moved = {
      up: () => well.turn(),
      left: () => well.shift(-1, 0),
      right: () => well.shift(1, 0),
      down: () => well.shift(0, 2),
    }[direction]()
    if (!moved) return
    this.sound(`${this.id}_${direction === 'up' ? 'rotate' : 'direct'}`)
    this.arrange()
  }

  private fall() {
    if (this.well.shift(0, 1)) this.arrange()
    else this.land()
  }

  private land() {
    const { well, round } = this
    const lowest = Math.max(...well.piece.map(({ row }) => row))
    const full = well.land()
    this.sound(`${this.id}_dropdown`)
    if (full.length) this.clear(full)
    if (round.details.right >= round.details.target) round.win()
    else if (lowest < this.topRows) round.lose()
    else this.enter(this.next!)
  }

  private clear(full: Block[][]) {
    for (const block of full.flat()) block.remove()
    this.arrange()
    this.sound(`${this.id}_disBlock`)
    this.round.details.right += full.length
    this.scoreUp(points[full.length - 1])
  }
}
