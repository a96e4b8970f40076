import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import { patch, patchColours } from '../patches.ts'
import { remembered } from '../textures.ts'
import { FieldGame } from '../trials/field-game.ts'

/** By precision. `contrast` is that of faint patches. */
const levels = [
  { lines: 3, contrast: 0.6, blinks: false },
  { lines: 3, contrast: 0.4, blinks: false },
  { lines: 4, contrast: 0.6, blinks: true },
  { lines: 4, contrast: 0.4, blinks: true },
  { lines: 4, contrast: 0.25, blinks: true },
]

/** How much contrast faint patches lose with each trial of a round. */
const FADING = 0.1
/** Diameter of a patch, in design pixels. */
const SIZE = 50
/** The gap at both ends of a line, in design pixels. */
const EDGE = 5
/** Side of a number's button, in design pixels. */
const NUMBER = 65

/** Lines of striped patches. In one of them the two halves aren't in line: the patient clicks its number. */
export abstract class Lines extends FieldGame {
  protected readonly coloured: boolean = false
  protected readonly faint: boolean = false
  protected abstract readonly upright: boolean
  /** Number of patches in each half of a line. */
  protected abstract readonly patches: number
  /** By precision, how many design pixels the odd line's second half stands aside. */
  protected abstract readonly shifts: readonly number[]
  /** Design pixels from a side of the field to the nearest line; by default as many as between two lines. */
  protected readonly margin?: number
  /** From the number to the field, in design pixels. */
  protected abstract readonly numberGap: number

  private odd = 0
  private numbers: Sprite[] = []

  protected layOut() {
    const { left, top, width, height } = this.field
    const { lines, blinks } = this.byPrecision(levels)
    const [length, breadth] = this.upright ? [height, width] : [width, height]
    const [size, edge] = [this.hScale(SIZE), this.hScale(EDGE)]
    const margin = this.margin ? this.hScale(this.margin) : (breadth - lines * size) / (lines + 1)
    const apart = (breadth - 2 * margin - size) / (lines - 1)
    const aside = this.hScale(this.byPrecision(this.shifts)) * LMVHelper.pick([-1, 1])
    const place = (along: number, across: number) =>
      this.upright ? { x: left + across, y: top + along } : { x: left + along, y: top + across }
    const anchor = this.upright ? { anchorX: 0.5, anchorY: 1 } : { anchorX: 1, anchorY: 0.5 }
    const paint = this.painter(size)

    this.odd = LMVHelper.rnd(0, lines - 1)
    this.numbers = []
    const field = this.trial.add(new Group())
    for (let line = 0; line < lines; line++) {
      const across = margin + line * apart
      const second = line === this.odd ? across + aside : across
      for (let i = 0; i < this.patches; i++) {
        field.add(this.sprite(paint(), place(edge + size * i, across)))
        field.add(this.sprite(paint(), place(length - edge - size * (i + 1), second)))
      }
      const head = { ...place(-this.hScale(this.numberGap), across + size / 2), ...anchor }
      // On square screens the number stands closer to the field.
      head.x = Math.max(head.x, this.upright ? 0 : this.hScale(NUMBER + 4))
      this.numbers.push(this.addButton('number', line, NUMBER, head, () => this.choose(line)))
    }
    if (blinks) this.trial.every(1000, () => (field.visible = !field.visible))
  }

  /** Gives a painter of patches. If the game is `coloured`, each patch has a random colour. */
  private painter(size: number) {
    const { contrast } = this.byPrecision(levels)
    const look = {
      size,
      wavelength: this.hScale(15),
      orientation: this.upright ? 0 : 90,
      amplitude: this.faint ? contrast - FADING * this.solved : 1,
    }
    const paint = remembered((colour: number) => patch(look, colour))
    return () => paint(this.coloured ? LMVHelper.pick(patchColours) : 0)
  }

  private choose(line: number) {
    if (line !== this.odd) return this.wrong()
    this.right()
    this.solve({ pause: 500 })
  }
}
