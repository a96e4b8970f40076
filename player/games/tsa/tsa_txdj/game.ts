import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Eye, Sprite } from '../../../stage/actor.ts'
import { resized } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { type Direction, onArrowKey, onSlide } from '../../shared/directions.ts'
import { parted } from '../eyes.ts'
import { numberEnds } from './measures.ts'

/** By precision: halves that are nearer than this, in pixels of a layer 1024 wide, fit. */
const tolerances = [20, 15, 10, 5, 2]

const FIGURES = 3
const POINTS = 130
/** How far each half of a figure moves on a step, in pixels of the layer. */
const STEP = 1

/** Two halves of a figure are laid on each other. Without the pattern each is for one eye only. */
export default class HalfFigures extends LMVGame {
  private panel!: Panel<keyof typeof numberEnds>
  private box!: Sprite
  /** The number of the figure, so that none comes twice in a row. */
  private figure = 0
  /** Holds a figure's two halves until the next figure comes. Closed once they're judged, so that they stand still. */
  private trial!: Scope
  private left!: Sprite
  private right!: Sprite
  private whole!: Sprite

  /** The scale of all art but the scoreboard; the background gives it. */
  private get artScale() {
    return this.height / this.layer.files.frame('tsa_txdj_background').height
  }

  /** `STEP` in pixels of the scene: twice as many if each eye has a half of the layer. */
  private get step() {
    return STEP * this.layer.across
  }

  /** From one place in the box to the next: a multiple of two steps, since both halves move, and must meet exactly. */
  private get gap() {
    const steps = 2 * this.step
    return steps * Math.round(this.box.width / 3 / steps)
  }

  override create() {
    if (parted()) this.backdrop('tsa_txdj_background')
    const middle = { x: this.width / 2, y: this.height / 2, scale: this.artScale, anchor: 0.5 }
    this.box = this.sprite('tsa_txdj_box', middle)
    const { width: boxWidth, height: boxHeight } = this.box
    this.visit.add(
      parted() ? this.box : this.sprite('tsa_txdj_rect', { ...middle, width: boxWidth, height: boxHeight }),
    )
    this.panel = this.visit.add(this.scoreboard('tsa_txdj_panel', numberEnds, { type: 18 }))
    this.figure = 0
    onArrowKey(this, direction => this.steer(direction), {
      order: ['up', 'left', 'down', 'right'],
      held: ['left', 'right'],
      answers: true,
    })
    onSlide(this, direction => this.steer(direction))
    super.create()
  }

  start() {
    this.openRound({ target: FIGURES })
    this.tell()
    this.showFigure()
  }

  /** Writes the numbers on the panel. With the last figure of a round the number found goes back to 0. */
  private tell() {
    const found = `${this.round.details.right % FIGURES} / ${FIGURES}`
    this.panel.write({ level: this.precision, found, score: this.earned })
  }

  private showFigure() {
    this.trial?.end()
    this.trial = this.round.part()
    const drawn = LMVHelper.rnd(0, 4)
    this.figure = drawn === this.figure ? (drawn + 1) % 5 : drawn
    this.left = this.addPart(0, 'left')
    this.right = this.addPart(1, 'right')
    this.whole = this.addPart(2)
    this.left.x -= this.gap
    this.whole.x += this.gap
  }

  /** The halves are red for the left eye and blue for the right one, where colour parts the eyes. */
  private addPart(part: number, eye?: Eye) {
    const look = this.layer.halves ? '' : LMV.game_color_mode
    const picture = this.layer.files.frame(`tsa_txdj_level${this.precision}${look}_${this.figure}${part}`)
    return this.trial.add(
      this.sprite(resized(picture, picture.width, picture.height), {
        x: this.width / 2,
        y: this.height / 2,
        scale: this.artScale,
        anchor: 0.5,
        eye: parted() ? eye : undefined,
      }),
    )
  }

  private steer(direction: Direction) {
    if (!this.trial.live) return
    if (direction === 'left') this.move(this.step)
    if (direction === 'right') this.move(-this.step)
    if (direction === 'up') this.judge()
  }

  /** Moves both halves, at most until they have changed places, or back to where they began. */
  private move(way: number) {
    const middle = this.width / 2
    this.right.x = Math.min(Math.max(this.right.x - way, middle - this.gap), middle)
    this.left.x = 2 * middle - this.gap - this.right.x
  }

  private judge() {
    this.trial.close()
    const fits = Math.abs(this.left.x - this.right.x) < this.wScale(this.byPrecision(tolerances)) * this.layer.across
    const { round } = this
    if (fits) {
      round.details.right++
      this.scoreUp(POINTS)
      this.layer.sounds.play('tsa_txdj_right', { volume: 0.6 })
      const won = round.details.right === FIGURES
      round.after(1000, () => (won ? round.win() : this.showFigure()))
    } else {
      round.details.wrong++
      this.sound('tsa_txdj_wrong')
      round.after(1000, () => round.lose())
    }
    this.playCheckSpirte('top', fits ? 'right' : 'wrong')
    this.tell()
  }
}
