import { LMVHelper } from '../../core/helper.ts'
import { Group, type Point, type Sprite } from '../../stage/actor.ts'
import { StagePictureGame } from '../shared/stage-picture.ts'
import { type Rules, SwapMatch } from '../shared/swap-match.ts'

/** Lengths are design pixels. */
export interface Board {
  /** The board's left upper corner: across from the layer's middle line, down from its top. */
  corner: readonly [across: number, down: number]
  length: number
  /** Cells in a row and in a column. */
  side: number
  /** How many different pictures there are. */
  kinds: number
  /** Width and height of a picture. */
  size: number
}

type Picture = Sprite & { kind: number }

/** Neighbours on a square board swap places to make lines of three or more equal pictures, which vanish. */
export abstract class PictureMatch extends StagePictureGame {
  protected abstract readonly board: Board
  /** The board's pictures. New ones fall in from behind its upper edge. */
  protected field!: Group
  protected match!: SwapMatch<Picture>

  protected addField() {
    const length = this.hScale(this.board.length)
    const edges = new Path2D()
    edges.rect(0, 0, length, length)
    this.field = this.visit.add(new Group({ ...this.at(...this.board.corner), clip: edges }))
  }

  /** Fills the board for a round. */
  protected layOut(rules: Pick<Rules<Picture>, 'swaps' | 'missed' | 'clears' | 'gone' | 'landed'>) {
    const { length, side } = this.board
    const cell = this.hScale(length) / side
    this.match = new SwapMatch<Picture>(this.round, {
      ...rules,
      columns: side,
      rows: side,
      placeOf: (column, row) => ({ x: (column + 0.5) * cell, y: (row + 0.5) * cell }),
      make: place => this.picture(place),
      alike: (a, b) => a.kind === b.kind,
      vanishing: 200,
    })
  }

  private picture(place: Point): Picture {
    const kind = LMVHelper.rnd(1, this.board.kinds)
    const size = this.hScale(this.board.size)
    const sprite = this.sprite(`${this.id}_ballBlue${kind}`, { ...place, width: size, height: size, anchor: 0.5 })
    return this.round.add(Object.assign(sprite, { kind }), this.field)
  }
}
