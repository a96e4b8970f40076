import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Point } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { patch, patchColours } from '../../shared/patches.ts'
import { remembered } from '../../shared/textures.ts'
import { FieldGame } from '../../shared/trials/field-game.ts'

/** By precision: how many patches, and how far they stay from the sides of the field, in design pixels. */
const grids = [
  { columns: 7, rows: 7, margin: 165 },
  { columns: 10, rows: 8, margin: 65 },
  { columns: 13, rows: 9, margin: 15 },
  { columns: 14, rows: 10, margin: 14 },
  { columns: 15, rows: 11, margin: 13 },
]

/** The stripes of the three trials; lengths in design pixels. */
const looks = [
  { wavelength: 12, orientation: 0, phase: 70, amplitude: 1 },
  { wavelength: 12, orientation: 45, phase: 70, amplitude: 1 },
  { wavelength: 24, orientation: 90, phase: 80, amplitude: 0.8 },
]

const NUMBERS = [1, 2, 3, 4, 5]
/** Side of a number's button, in design pixels. */
const BUTTON = 65

/** After three large patches a grid of small ones blinks. The patient tells how many are missing in it. */
export default class MissingPatches extends FieldGame {
  protected readonly feedbackAt = 'top'
  protected readonly points = 200
  protected readonly fieldAt = { left: -467, top: 105, width: 853, height: 614 }
  /** Above the field: on the right, unless a touch device has the menu's button there. */
  protected readonly boardAt = { kind: 'wide', left: LMV.touchDevice ? -467 : 21, top: 21.5 } as const

  private missing = 0
  private grid = new Group()

  protected layOut() {
    const view = this.trial.part()
    blink(view, view.add(this.largePatches()))
    this.trial.after(6000, () => {
      view.end()
      this.showGrid()
    })
  }

  /** Three patches in a row. The middle one differs from the others in its colour and in the way its stripes lie. */
  private largePatches() {
    const { left, top, width, height } = this.field
    const size = this.hScale(100)
    const apart = (width - 3 * size) / 4 + size
    const [colour, other] = LMVHelper.shuffle(patchColours.slice(0, 4))
    const way = LMVHelper.pick([0, 90])
    const paint = (orientation: number, colour: number) =>
      patch({ size, wavelength: this.hScale(15), orientation }, colour)

    const patches = new Group({ x: left + apart - size, y: top + (height - size) / 2 })
    for (const k of [0, 1, 2]) {
      patches.add(this.sprite(k === 1 ? paint(way + 45, other) : paint(way, colour), { x: k * apart }))
    }
    return patches
  }

  private showGrid() {
    const { columns, rows } = this.byPrecision(grids)
    this.grid = this.trial.add(this.smallPatches())
    this.missing = LMVHelper.pick(NUMBERS)
    const gaps = scatterGaps(this.missing, columns, rows).map(({ x, y }) => this.grid.actors[y * columns + x])
    for (const gap of gaps) gap.visible = false

    const blinking = this.trial.part()
    blink(blinking, this.grid)
    this.trial.after(8000, () => {
      blinking.end()
      for (const shown of [this.grid, ...gaps]) shown.visible = true
      this.ask()
    })
  }

  /** The patches of the grid, row by row. */
  private smallPatches() {
    const { left, top, width, height } = this.field
    const { columns, rows, margin } = this.byPrecision(grids)
    const [size, side, edge] = [this.hScale(40), this.hScale(margin), this.hScale(10)]
    const across = (width - 2 * side - size) / (columns - 1)
    const down = (height - 2 * edge - size) / (rows - 1)

    const { wavelength, ...look } = looks[this.solved]
    const colour = this.precision < 4 ? 0 : LMVHelper.pick(patchColours)
    const paint = remembered((amplitude: number) =>
      patch({ ...look, size, wavelength: this.hScale(wavelength), amplitude }, colour),
    )
    // From precision 3 on one patch in ten is faint, so that it could be taken for a gap.
    const amplitude = () => (this.precision < 3 ? look.amplitude : LMVHelper.rnd(0, 359) > 36 ? 1 : 0.2)

    const grid = new Group({ x: left + side, y: top + edge })
    for (let row = 0; row < rows; row++) {
      for (let column = 0; column < columns; column++) {
        grid.add(this.sprite(paint(amplitude()), { x: column * across, y: row * down }))
      }
    }
    return grid
  }

  private ask() {
    const { left, top, width } = this.field
    // On square screens the buttons stand closer to the field.
    const x = Math.min(left + width + this.hScale(37), this.width - this.hScale(BUTTON + 4))
    for (const [k, number] of NUMBERS.entries()) {
      const place = { x, y: top + this.hScale(50 + 115 * k) }
      this.addButton('number', k, BUTTON, place, () => this.choose(number))
    }
  }

  private choose(number: number) {
    if (number !== this.missing) return this.wrong()
    this.right()
    this.solve()
  }
}

const blink = (scope: Scope, patches: Group) =>
  scope.every(1000, () => {
    patches.visible = !patches.visible
  })

/** No gap lies at the rim of the grid, and no two are side by side or one above the other. */
function scatterGaps(count: number, columns: number, rows: number) {
  const gaps: Point[] = []
  while (gaps.length < count) {
    const gap = { x: LMVHelper.rnd(1, columns - 2), y: LMVHelper.rnd(1, rows - 2) }
    if (gaps.every(({ x, y }) => Math.abs(x - gap.x) + Math.abs(y - gap.y) > 1)) gaps.push(gap)
  }
  return gaps
}
