import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Eye, Label } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { tell } from '../../shared/notice.ts'
import { levels, NumberTable, type TableNumber } from '../../shared/number-table/number-table.ts'
import { countdown } from '../../shared/time.ts'
import { lookFor } from '../eyes.ts'

const ATTEMPTS = 3
const POINTS = 30

/** All numbers of a table are pressed in their order before time runs out. */
export default class NumbersInOrder extends LMVGame {
  /** After a round won at precision 5 the next ones are harder still, until one is lost. */
  private harder = false
  private clock!: Label
  /** The scope of the present table and its clock. */
  private attempt!: Scope
  private table!: NumberTable

  init() {
    this.harder = false
  }

  override create() {
    const type = { size: this.hScale(20), colour: '#ffffff', weight: 'normal', rim: '#3b2a52' } as const
    // Square screens are too narrow for the clock's usual place.
    const x = Math.min(this.width / 2 + this.hScale(438), this.width - this.hScale(60))
    const place = { x, y: this.hScale(745), anchor: 0.5 }
    this.clock = this.visit.add(new Label('', type, place))
    super.create()
  }

  private get level() {
    return levels[this.harder ? levels.length - 1 : this.precision - 1]
  }

  start() {
    this.openRound({ target: this.level.side ** 2 })
    this.lay()
  }

  private lay() {
    this.attempt = this.round.part()
    this.round.details.chance++
    LMV.game_grade_score = 0
    this.addTable()
    const label = LMV.lang[LMV.game_lang].time
    countdown(
      this.attempt,
      this.level.seconds,
      left => (this.clock.text = `${label}: ${LMVHelper.clock(left)}`),
      () => this.timeIsUp(),
    )
  }

  /** The higher the precision, the closer the numbers stand. */
  private addTable() {
    const { level, attempt } = this
    const precision = this.precision
    const size = Math.round(1.3 * this.hScale(44 - 3 * precision))
    const across = size + this.hScale(96 - 9 * precision)
    const down = size + this.hScale(82 - 6 * precision)
    const fromMiddle = (place: number) => place - (level.side - 1) / 2
    this.table = new NumberTable(attempt, level, {
      size,
      unit: this.height / 768,
      at: (column, row) => ({
        x: this.width / 2 + fromMiddle(column) * across,
        y: this.height / 2 + fromMiddle(row) * down + this.hScale(2),
      }),
      dress: () => lookFor(LMVHelper.pick<Eye>(['left', 'right'])),
      heldColour: '#00ff00',
      circle: this.frames('tsa_setb_circle'),
    })
    // The circle around a number takes the presses: a finger could miss the narrow digits.
    for (const number of this.table.numbers) {
      attempt.press(number.circle, () => this.press(number), { wanted: () => this.table.isNext(number) })
      attempt.release(number.circle, () => (number.isHeld = false), { always: true })
    }
  }

  private press(number: TableNumber) {
    const { details } = this.round
    if (!this.table.isNext(number)) {
      details.wrong++
      this.sound('tsa_setb_wrong')
      return
    }
    number.isHeld = true
    this.table.find(number)
    details.right = Math.max(details.right, this.table.found)
    this.sound('tsa_setb_right')
    this.scoreUp(POINTS)
    if (this.table.left) return
    if (this.precision === 5) this.harder = true
    this.round.win()
  }

  private timeIsUp() {
    this.attempt.close()
    const board = this.sprite('tsa_setb_tip', { width: this.hScale(300), height: this.hScale(100) })
    tell(this.round, board, this.table.notice, {
      size: this.hScale(20),
      colour: '#1d10d2',
      aside: this.width + board.width / 2,
      gone: () => this.goOn(),
    })
  }

  private goOn() {
    if (!this.harder && this.round.details.chance < ATTEMPTS) {
      this.attempt.end()
      return this.lay()
    }
    if (this.precision === 5) this.harder = false
    this.round.lose()
  }
}
