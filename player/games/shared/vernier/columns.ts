import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import { resized } from '../../../stage/frame.ts'
import { button } from '../button.ts'
import { gaborTexture, remembered } from '../textures.ts'
import { LevelBoard } from '../trials/level-board.ts'
import { TrialGame } from '../trials/trial-game.ts'

/** By precision. `shift` is how many design pixels the odd column's lower half stands aside, `contrast` that of faint patches. */
const levels = [
  { columns: 3, shift: 13, contrast: 0.6, blinks: false },
  { columns: 3, shift: 10, contrast: 0.4, blinks: false },
  { columns: 4, shift: 12, contrast: 0.6, blinks: true },
  { columns: 4, shift: 9, contrast: 0.4, blinks: true },
  { columns: 4, shift: 5, contrast: 0.25, blinks: true },
]

/** Each is shaded to its complement, so black makes a grey patch. */
const COLOURS = [0x000000, 0xff0000, 0x00ff00, 0x0000ff, 0xff00ff, 0x00ffff, 0xffff00]
const WHITE = 0xffffff

/** Patches in each half of a column. */
const PATCHES = 5
/** What faint patches lose with each trial of a round. */
const FADING = 0.1

/** Columns of striped patches, their upper and lower halves in line but for one. The patient clicks its number. */
export abstract class Columns extends TrialGame {
  protected readonly feedbackAt = 'beside'
  protected abstract readonly points: number
  protected readonly coloured: boolean = false
  protected readonly faint: boolean = false

  private board!: LevelBoard
  private odd = 0
  private numbers: Sprite[] = []

  private get field() {
    return {
      left: this.width / 2 - this.hScale(470),
      top: this.hScale(133),
      width: this.hScale(702),
      height: this.hScale(583),
    }
  }

  override create() {
    const { left, top, width } = this.field
    this.backdrop(`${this.id}_bg`, this.width, this.width)
    const frame = this.layer.files.frame(`${this.id}_gaborBg`)
    const framed = resized(frame, this.hScale(frame.width / 2), this.hScale(frame.height / 2))
    this.visit.add(this.sprite(framed, { x: left - this.hScale(6), y: top - this.hScale(6) }))
    this.board = this.visit.add(new LevelBoard(this, { x: left + width + this.hScale(52), y: top }))
    super.create()
  }

  override start() {
    super.start()
    this.board.write(LMV.game_precision, 0)
  }

  protected layOut() {
    const { left, top, width, height } = this.field
    const { columns, shift, blinks } = levels[LMV.game_precision - 1]
    const [size, side, edge] = [this.hScale(50), this.hScale(85), this.hScale(5)]
    const apart = (width - 2 * side - size) / (columns - 1)
    const aside = this.hScale(shift) * LMVHelper.pick([-1, 1])
    const patch = this.patches(size)

    this.odd = LMVHelper.rnd(0, columns - 1)
    this.numbers = []
    const field = this.trial.add(new Group())
    for (let column = 0; column < columns; column++) {
      const x = left + side + column * apart
      const lowerX = column === this.odd ? x + aside : x
      for (let i = 0; i < PATCHES; i++) {
        field.add(this.sprite(patch(), { x, y: top + edge + size * i }))
        field.add(this.sprite(patch(), { x: lowerX, y: top + height - edge - size * (i + 1) }))
      }
      this.addNumber(column, x + size / 2)
    }
    if (blinks) this.trial.every(1000, () => (field.visible = !field.visible))
  }

  /** Gives a patch in a colour of its own each time it's asked. */
  private patches(size: number) {
    const { contrast } = levels[LMV.game_precision - 1]
    const look = {
      width: size,
      height: size,
      wavelength: this.hScale(15),
      orientation: 0,
      phase: 0,
      amplitude: this.faint ? contrast - FADING * this.solved : 1,
    }
    const patch = remembered((colour: number) => gaborTexture(look, colour, WHITE - colour))
    return () => patch(this.coloured ? LMVHelper.pick(COLOURS) : 0)
  }

  private addNumber(column: number, x: number) {
    const frames = this.frames(`${this.id}_number`).slice(3 * column)
    const size = this.hScale(65)
    const pose = { x, y: this.field.top - this.hScale(30), width: size, height: size, anchorX: 0.5, anchorY: 1 }
    const number = this.trial.add(this.sprite(frames[0], pose))
    button(this.trial, number, frames, () => this.choose(column))
    this.numbers.push(number)
  }

  private choose(column: number) {
    if (column !== this.odd) return this.wrong()
    this.scoreUp(this.points)
    this.board.write(LMV.game_precision, LMV.game_grade_score)
    this.right()
    this.solve({ pause: 500 })
  }
}
