import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Sprite } from '../../../stage/actor.ts'
import { silhouette } from '../../shared/textures.ts'
import { DotQuestions } from '../dots/dot-questions.ts'
import { type DotRules, darkKeys } from '../dots/field.ts'

const digits = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9]
/** Columns of the digits' buttons. */
const COLUMNS = 5
/** From one button to the next, in design pixels. */
const CELL = 94
/** Room beneath the buttons, in design pixels. */
const BELOW = 60

/** The patient clicks the digit that the dots hide. Each button is for one eye. */
export default class HiddenDigit extends DotQuestions {
  protected override readonly onDarkPage = true
  protected readonly rules = { points: 34, pointsLost: 17, seconds: 180 }
  protected readonly dots: DotRules = {
    shapes: 10,
    keys: darkKeys,
    pitch: 5,
    empty: 0.3,
    shifts: [[4, 2, 1, 2]],
    elsewhere: 'both',
  }
  private buttons: Sprite[] = []

  override create() {
    this.buttons = digits.map(digit => this.addButton(digit))
    super.create()
  }

  protected override pictureOf(shape: number) {
    return this.layer.files.atlas('rh_zsz_bgs')[`Picture Bg1000${shape - 1}`]
  }

  protected override offset() {
    return { x: 0, y: -this.hScale(75) }
  }

  /** Whenever the dots are renewed, buttons may change to the other eye. */
  protected override renewDots() {
    super.renewDots()
    for (const [digit, button] of this.buttons.entries()) {
      button.eye = LMVHelper.pick(['left', 'right'] as const)
      button.frame = this.faceOf(digit, button.eye)
    }
  }

  private addButton(digit: number) {
    const cell = this.hScale(CELL)
    const left = (this.width - COLUMNS * cell) / 2
    const top = this.height - this.hScale(BELOW) - (digits.length / COLUMNS) * cell
    const face = this.faceOf(digit, 'left')
    const button = this.sprite(face, {
      ...this.sizeOf(face),
      x: left + ((digit % COLUMNS) + 0.5) * cell,
      y: top + (Math.floor(digit / COLUMNS) + 0.5) * cell,
      anchor: 0.5,
    })
    // The buttons stay when a round is over, and take no answer until the next.
    this.visit.press(button, () => this.round.live && this.judge(digit === this.shape - 1))
    return this.visit.add(button)
  }

  private faceOf(digit: number, eye: Eye) {
    const { files, halves } = this.layer
    const face = (colour: string) => files.atlas('rh_zsz_nums')[`ChooseBtn${colour} instance 1000${digit}`]
    if (halves) return silhouette(face('Red'), '#ff0000')
    return face(eye === 'left' ? 'Red' : 'Blue')
  }
}
