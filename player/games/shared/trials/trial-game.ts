import type { Scope } from '../../../stage/scope.ts'
import { AnswerGame } from '../answer-game.ts'

export const TRIALS = 3

/** A round is three trials with something to find in each. The first wrong answer loses it. */
export abstract class TrialGame extends AnswerGame {
  /** Narrower than 4:3. */
  protected get isSquare() {
    return this.width < this.hScale(1000)
  }

  /** Beside the field. On narrow screens there is only room for it between other things, at this height in design pixels. */
  protected feedbackBeside(height: number) {
    if (this.width > this.hScale(1100)) return 'beside'
    return { x: this.width - this.hScale(140), y: this.hScale(height), anchor: 0.5 }
  }

  /** It ends when the next one begins. */
  protected trial!: Scope
  protected solved = 0

  /** Puts something to find on the stage. */
  protected abstract layOut(): void

  /** As many right answers as win the round; more than one may solve a trial. */
  protected get answers() {
    return TRIALS
  }

  start() {
    this.openRound({ remain: this.answers })
    this.solved = 0
    this.nextTrial()
  }

  private nextTrial() {
    this.trial = this.round.part()
    this.layOut()
  }

  /** Goes on to the next trial after a pause in milliseconds; the last one wins the round, and the prize with it. */
  protected solve({ pause = 0, prize = 0 } = {}) {
    this.solved++
    if (this.solved === TRIALS) {
      this.scoreUp(prize)
      return this.round.win()
    }
    this.trial.end()
    if (pause) this.round.after(pause, () => this.nextTrial())
    else this.nextTrial()
  }
}
