import type { Scope } from '../../../stage/scope.ts'
import { AnswerGame } from '../answer-game.ts'

export const TRIALS = 3

/** A round is three trials with something to find in each. The first wrong answer loses it. */
export abstract class TrialGame extends AnswerGame {
  /** Whether the layer is clearly narrower than 4:3. */
  protected get isSquare() {
    return this.width < this.hScale(1000)
  }

  /** The tick's place beside the field. On narrow screens it's between other things, `height` design pixels down. */
  protected feedbackBeside(height: number) {
    if (this.width > this.hScale(1100)) return 'beside'
    return { x: this.width - this.hScale(140), y: this.hScale(height), anchor: 0.5 }
  }

  /** Timers and things that last until the next trial. */
  protected trial!: Scope
  protected solved = 0

  /** Puts something to find on the stage. */
  protected abstract layOut(): void

  /** How many right answers win the round. A trial may need more than one. */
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
