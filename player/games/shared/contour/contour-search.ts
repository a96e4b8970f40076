import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Actor, Group, type Point, type Sprite } from '../../../stage/actor.ts'
import { painted } from '../../../stage/frame.ts'
import { patch, patchColours } from '../patches.ts'
import { remembered, round } from '../textures.ts'
import { FieldGame } from '../trials/field-game.ts'
import type { Contour } from './contours.ts'

/** Of patches that lie any way, by precision. */
const grids = [
  { columns: 11, rows: 7 },
  { columns: 12, rows: 8 },
  { columns: 13, rows: 9 },
  { columns: 14, rows: 10 },
  { columns: 15, rows: 11 },
]

/** Of a patch, in design pixels. */
const SIZE = 30

/** Among many patches a few lie along a closed line. The patient clicks inside it. */
export abstract class ContourSearch extends FieldGame {
  protected readonly feedbackAt = 'top'
  protected readonly fieldAt = { left: -442, top: 80, width: 892, height: 675 }
  protected readonly boardAt = { kind: 'wide', left: 85, top: 9 } as const
  protected abstract readonly shape: Contour
  protected readonly coloured: boolean = false

  /** Row by row. All patches keep their looks for a round, and only move from trial to trial. */
  private crowd: Sprite[] = []
  private contour = new Group()
  private picture!: Sprite

  override start() {
    const { columns, rows } = grids[LMV.game_precision - 1]
    const paint = this.painter()
    this.crowd = Array.from({ length: columns * rows }, () =>
      this.sprite(paint(), { anchor: 0.5, angle: LMVHelper.rnd(0, 359) }),
    )
    this.contour = new Group()
    for (const [x, y, angle] of this.shape.patches) {
      this.contour.add(this.sprite(paint(), { x: this.hScale(x), y: this.hScale(y), anchor: 0.5, angle }))
    }
    super.start()
  }

  /** Gives a patch of a strength and a colour of its own each time it's asked. */
  private painter() {
    const size = this.hScale(SIZE)
    const paint = remembered((amplitude: number, colour: number) =>
      round(patch({ size, wavelength: this.hScale(12), phase: 70, amplitude }, colour)),
    )
    const strengths = LMV.game_precision === 1 ? [1] : [1, 0.5]
    return () => paint(LMVHelper.pick(strengths), this.coloured ? LMVHelper.pick(patchColours) : 0)
  }

  protected layOut() {
    this.placeContour()
    this.scatterCrowd()
    const { left: x, top: y, width, height } = this.field
    const patches = new Group()
    patches.add<Actor>(...this.crowd, this.contour)
    // A pixel more, since presses on the edges count.
    const frame = painted(width + 1, height + 1, g => patches.draw(g), { smooth: true })
    // One for the whole round: a new one would cover the last answer's tick.
    if (!this.solved) this.picture = this.round.add(this.sprite(frame, { x, y }))
    Object.assign(this.picture, { frame, visible: true })
    // While it's hidden it takes no presses.
    if (LMV.game_precision >= 3) this.trial.every(1000, () => (this.picture.visible = !this.picture.visible))
    this.trial.press(this.picture, press => this.judge(press))
  }

  private placeContour() {
    const { width, height } = this.field
    const margin = this.hScale(this.shape.margin)
    this.contour.x = LMVHelper.rnd(margin, width - margin)
    this.contour.y = LMVHelper.rnd(margin, height - margin)
    this.contour.angle = 360 * Math.random()
  }

  /** In a shaken grid, and none on the contour. */
  private scatterCrowd() {
    const { width, height } = this.field
    const { columns, rows } = grids[LMV.game_precision - 1]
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

  private judge(press: Point) {
    const { x, y } = this.contour.toOwn(this.picture.toOwn(press))
    const { across, down } = this.shape.inside
    if (Math.hypot(x / this.hScale(across), y / this.hScale(down)) >= 1) return this.wrong()
    this.right()
    this.solve()
  }
}
