import { Feedback, type FeedbackPlace } from '../../../core/feedback.ts'
import { LMVGame } from '../../../core/game.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Scope } from '../../../stage/scope.ts'

const TRIALS = 3

/** A round is three trials with something to find in each. The first wrong answer loses it. */
export abstract class TrialGame extends LMVGame {
  /** Where the tick or the cross appears. */
  protected abstract readonly feedbackAt: FeedbackPlace
  /** It ends when the next one begins. */
  protected trial!: Scope
  protected solved = 0
  private feedback!: Feedback
  /** The last round at the highest level was won, and not lost since. */
  private master = false

  /** Puts something to find on the stage. */
  protected abstract layOut(): void

  init() {
    this.master = false
  }

  override create() {
    this.feedback = new Feedback(this, this.feedbackAt)
    super.create()
  }

  start() {
    this.openRound({ remain: TRIALS })
    this.solved = 0
    this.nextTrial()
  }

  /** What a table by precision has for this round. A sixth entry is for masters; a shorter table goes on with its last. */
  protected byPrecision<T>(table: readonly T[]) {
    return table[this.master ? 5 : LMV.game_precision - 1] ?? table[table.length - 1]
  }

  private nextTrial() {
    this.trial = this.round.part()
    this.layOut()
  }

  protected right() {
    this.answer('right')
  }

  protected wrong() {
    this.answer('wrong')
    this.round.lose()
  }

  private answer(answer: 'right' | 'wrong') {
    this.feedback.show(answer)
    this.sound(`${this.id}_${answer}`)
    this.round.details[answer]++
    this.round.details.remain--
  }

  /** Goes on to the next trial after a pause in milliseconds; the last one wins the round, and the prize with it. */
  protected solve({ pause = 0, prize = 0 }) {
    this.solved++
    if (this.solved === TRIALS) {
      this.scoreUp(prize)
      return this.round.win()
    }
    this.trial.end()
    if (pause) this.round.after(pause, () => this.nextTrial())
    else this.nextTrial()
  }

  override gradeUp() {
    if (LMV.game_precision === 5) this.master = true
    super.gradeUp()
  }

  override gradeDown() {
    this.master = false
    super.gradeDown()
  }
}
