import { LMV } from '../../../core/lmv.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { tell } from '../../shared/notice.ts'
import { levels, NumberTable, type TableNumber } from '../../shared/number-table/number-table.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { corner, scores } from './measures.ts'

/** By level, in design pixels: from one number to the next, and the height of the type. */
const sizes = [
  { pitch: 100, type: 60 },
  { pitch: 90, type: 55 },
  { pitch: 85, type: 50 },
  { pitch: 83, type: 45 },
  { pitch: 73, type: 40 },
  { pitch: 65, type: 35 },
]

const ATTEMPTS = 3
const POINTS = 30

/** All numbers of a table are clicked in their order before time runs out. */
export default class NumbersInOrder extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** Whether a round was won at the highest precision and none has been lost since. */
  private harder = false
  private attempts = ATTEMPTS
  /** The part of the round for one table: it ends when the table's time is up. */
  private attempt!: Scope
  private table!: NumberTable
  private misses = 0
  /** Most numbers were found on this table, so the report tells of it. */
  private isBest = false

  init() {
    this.harder = false
  }

  override create() {
    this.stagePicture('jq_setb_background', this.designWidth * 1.87)
    this.visit.add(this.art('jq_setb_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  private get level() {
    return this.harder ? levels.length - 1 : this.precision - 1
  }

  start() {
    this.openRound({ target: levels[this.level].side ** 2 })
    this.attempts = this.harder ? 1 : ATTEMPTS
    this.panel.write({ level: this.precision })
    this.lay()
  }

  private lay() {
    this.attempt = this.play.part()
    this.round.details.chance++
    LMV.game_grade_score = 0
    this.misses = 0
    this.isBest = false
    this.addTable()

    this.panel.write({ chances: this.attempts, score: 0 })
    const show = (time: number) => this.panel.write({ time })
    countdown(this.attempt, levels[this.level].seconds, show, () => this.timeIsUp())
  }

  private addTable() {
    const { pitch, type } = sizes[this.level]
    const half = Math.floor(levels[this.level].side / 2)
    this.table = new NumberTable(this.attempt, levels[this.level], {
      size: this.hScale(type),
      unit: this.height / 768,
      at: (column, row) => this.at(-32 + (column - 1 - half) * pitch, 395 + (row - half) * pitch),
      dress: () => ({ colour: '#000' }),
      heldColour: '#f00',
      circle: this.frames('jq_setb_circle'),
    })
    for (const number of this.table.numbers) {
      this.fitCircle(number)
      const isNext = () => this.table.isNext(number)
      this.attempt.press(number, () => (number.isHeld = isNext()), { wanted: isNext })
      this.attempt.release(number, () => this.click(number), { wanted: isNext })
      this.attempt.release(number, () => (number.isHeld = false), { always: true })
    }
  }

  private fitCircle({ circle }: TableNumber) {
    circle.x -= this.hScale(2)
    circle.y -= this.hScale(3)
    // Polarising and 3-D screens stretch the circle to its full width again.
    if (LMV.game_3d === 1) circle.width /= 2
  }

  private click(number: TableNumber) {
    if (this.table.isNext(number)) this.find(number)
    else this.miss()
  }

  private find(number: TableNumber) {
    const { details } = this.round
    this.table.find(number)
    if (this.table.found > details.right) {
      this.isBest = true
      details.right = this.table.found
      details.wrong = this.misses
    }
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_setb_correct')
    if (this.table.left) return
    if (this.precision === 5) this.harder = true
    this.round.win()
  }

  private miss() {
    this.misses++
    if (this.isBest) this.round.details.wrong = this.misses
    this.sound('jq_setb_error')
  }

  private timeIsUp() {
    this.attempt.end()
    if (this.attempts > 1) {
      this.panel.write({ chances: --this.attempts })
      tell(this.round, this.art('jq_setb_board'), this.table.notice, { size: this.hScale(20) })
      this.round.after(LMV.game_grade_time, () => this.lay())
      return
    }
    if (this.precision === 5) this.harder = false
    this.round.lose()
  }
}
