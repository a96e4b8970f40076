import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Actor, Group, type Point, type Pose, type Sprite } from '../../../stage/actor.ts'
import { patchColours } from '../../shared/patches.ts'
import { PatchField, SIZE } from '../patch-field.ts'
import type { Contour } from './contours.ts'

/** By precision: the patches among which the contour hides. */
const grids = [
  { columns: 11, rows: 7 },
  { columns: 12, rows: 8 },
  { columns: 13, rows: 9 },
  { columns: 14, rows: 10 },
  { columns: 15, rows: 11 },
]

/** Among many patches a few lie along a closed line. The patient clicks inside it. */
export abstract class ContourSearch extends PatchField {
  protected readonly feedbackAt = 'top'
  protected readonly fieldAt = { left: -442, top: 80, width: 892, height: 675 }
  /** Above the field: on the right, unless a touch device has the menu's button there, or a square screen the clock. */
  protected readonly boardAt = { kind: 'wide', left: LMV.touchDevice || this.isSquare ? -442 : 85, top: 9 } as const
  protected abstract readonly shape: Contour
  protected readonly coloured: boolean = false

  /** The patches around the contour, row by row. They keep their looks for a round, and move between trials. */
  private crowd: Sprite[] = []
  private contour = new Group()

  override start() {
    const { columns, rows } = this.byPrecision(grids)
    this.crowd = Array.from({ length: columns * rows }, () => this.anyPatch({ angle: LMVHelper.rnd(0, 359) }))
    this.contour = new Group()
    for (const [x, y, angle] of this.shape.patches) {
      this.contour.add(this.anyPatch({ x: this.hScale(x), y: this.hScale(y), angle }))
    }
    super.start()
  }

  private anyPatch(pose: Pose) {
    const amplitude = this.precision === 1 ? 1 : LMVHelper.pick([1, 0.5])
    return this.patch(this.coloured ? LMVHelper.pick(patchColours) : 0, pose, { amplitude })
  }

  protected layOut() {
    this.placeContour()
    this.scatterCrowd()
    const patches = new Group()
    patches.add<Actor>(...this.crowd, this.contour)
    this.show(patches)
    // From precision 3 on the patches show only every other second. Presses in between don't count.
    if (this.precision >= 3) this.blink()
    this.trial.press(this.picture, press => this.judge(press), { wanted: at => this.isInside(at) })
  }

  private placeContour() {
    const { width, height } = this.field
    const margin = this.hScale(this.shape.margin)
    this.contour.x = LMVHelper.rnd(margin, width - margin)
    this.contour.y = LMVHelper.rnd(margin, height - margin)
    this.contour.angle = 360 * Math.random()
  }

  /** Lays the patches around the contour in an irregular grid, and hides those that are too near to it. */
  private scatterCrowd() {
    const { width, height } = this.field
    const { columns, rows } = this.byPrecision(grids)
    const [size, edge] = [this.hScale(SIZE), this.hScale(10)]
    const across = (width - (columns + 2) * size) / (columns - 1)
    const down = (height - 2 * edge - (rows + 2) * size) / (rows - 1)
    for (const [i, patch] of this.crowd.entries()) {
      const [column, row] = [i % columns, Math.floor(i / columns)]
      patch.x = 1.5 * size + column * (size + across) + (Math.random() - 0.5) * across
      patch.y = edge + 1.5 * size + row * (size + down) + (Math.random() - 0.5) * down
      const { x, y } = this.contour.toOwn(patch)
      patch.visible = this.contour.actors.every(other => Math.hypot(other.x - x, other.y - y) >= 1.2 * size)
    }
  }

  private isInside(point: Point) {
    const { x, y } = this.contour.toOwn(this.picture.toOwn(point))
    const { across, down } = this.shape.inside
    return Math.hypot(x / this.hScale(across), y / this.hScale(down)) < 1
  }

  private judge(press: Point) {
    if (!this.isInside(press)) return this.wrong()
    this.right()
    this.solve()
  }
}
