import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { dragToPlace } from '../../shared/drag-to-place.ts'
import { addPen } from '../../shared/pen.ts'
import { markers } from './measures.ts'

/** Columns and rows of the holes. Each row begins half a column further left than the row above. */
const places = [1, 2, 3, 4, 5].flatMap(row =>
  Array.from({ length: row }, (_, i) => ({ column: 3 - (row - 1) / 2 + i, row })),
)
/** From one hole to the next, in design pixels. */
const PITCH = { across: 100, down: 86.5 }
/** How far above a finger a peg is carried, in design pixels. */
const LIFT = 70
const TIME_LIMIT = 240_000
const POINTS = 53
const POINTS_LOST = 2

interface Hole extends Point {
  column: number
  row: number
  /** Invisible while the hole is empty. */
  peg: Sprite
}

/** A peg jumps over its neighbour into an empty hole, and the neighbour goes, until no jump is left. */
export default class PegTriangle extends LMVGame {
  private pen!: Sprite
  private holes: Hole[] = []

  override create() {
    this.pen = addPen(this.layer, 'jx_zlq_pointer')
    super.create()
  }

  start() {
    this.openRound()
    this.play.after(TIME_LIMIT, () => this.round.lose())
    const holes = places.map(({ column, row }) => {
      const x = this.width / 2 + (column - 3) * this.hScale(PITCH.across)
      const y = this.height / 2 + (row - 3) * this.hScale(PITCH.down)
      this.put('jx_zlq_gb', 58, { x, y })
      this.put('jx_zlq_blue', this.byPrecision(markers), { x, y })
      return { x, y, column, row }
    })
    // Pegs are added after all holes, so that a peg that is carried lies over them.
    this.holes = holes.map(hole => ({ ...hole, peg: this.put(this.look(0), 50, hole) }))
    LMVHelper.pick(this.holes).peg.visible = false
    for (const hole of this.holes) this.makeMovable(hole)
    this.pen.visible = true
  }

  private put(picture: string | Frame, size: number, { x, y }: Point) {
    const side = this.hScale(size)
    return this.play.add(this.sprite(picture, { x, y, width: side, height: side, anchor: 0.5 }))
  }

  /** A peg's picture: whole if `level` is 0, else with a hole, as large as the level's markers, to aim through. */
  private look(level: number) {
    return this.layer.files.atlas('jx_zlq_redBall')[`circle000${level}`]
  }

  private makeMovable(hole: Hole) {
    const { peg } = hole
    dragToPlace(this.play, peg, {
      start: () => {
        peg.toFront()
        this.pen.visible = false
      },
      move: to => {
        Object.assign(peg, to)
        peg.frame = this.look(this.precision)
      },
      places: () => this.holes.filter(one => !one.peg.visible),
      // A peg with its middle on the marker's edge still counts.
      near: this.hScale(this.byPrecision(markers)) / 2 + 0.001,
      lift: this.hScale(LIFT),
      landed: to => this.drop(hole, to),
      back: () => this.putBack(hole),
      missed: () => this.refuse(),
    })
  }

  private putBack({ peg, x, y }: Hole) {
    this.pen.visible = true
    Object.assign(peg, { x, y, frame: this.look(0) })
  }

  private drop(from: Hole, to: Hole) {
    this.putBack(from)
    const over = this.between(from, to)
    if (over) this.jump(from, over, to)
    else this.refuse()
  }

  /** The hole whose peg a jump takes; none if the move is no jump. */
  private between(from: Hole, to: Hole) {
    const [column, row] = [(from.column + to.column) / 2, (from.row + to.row) / 2]
    const isNear = Math.abs(from.column - to.column) <= 2 && Math.abs(from.row - to.row) <= 2
    return this.holes.find(hole => isNear && hole.peg.visible && hole.column === column && hole.row === row)
  }

  private jump(from: Hole, over: Hole, to: Hole) {
    from.peg.visible = over.peg.visible = false
    to.peg.visible = true
    this.sound('jx_zlq_right')
    this.scoreUp(POINTS)
    this.round.details.right++
    if (this.canGoOn()) return
    this.round.details.success++
    this.round.win()
  }

  private refuse() {
    this.sound('jx_zlq_wrong')
    this.scoreDown(POINTS_LOST)
    this.round.details.wrong++
  }

  private canGoOn() {
    const [pegs, free] = [true, false].map(isFull => this.holes.filter(({ peg }) => peg.visible === isFull))
    return pegs.some(from => free.some(to => this.between(from, to)))
  }
}
