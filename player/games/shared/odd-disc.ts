import { LMV } from '../../core/lmv.ts'
import type { Actor, Point } from '../../stage/actor.ts'
import { scatter } from './scatter.ts'
import { TrialGame } from './trials/trial-game.ts'

const TIME_LIMIT = 240_000

/** Round things lie scattered in a square in the middle. The patient clicks the one that isn't like the others. */
export abstract class OddDisc extends TrialGame {
  protected readonly feedbackAt = 'left'
  /** For a won round. */
  protected abstract readonly points: number
  /** By precision: how many there are, and their diameter in design pixels. */
  protected abstract readonly discs: readonly { count: number; diameter: number }[]

  /** What takes the presses; the first is the odd one. */
  private lying: Actor[] = []

  /** Puts a disc around each of these points for the trial, the odd one first, and gives what takes their presses. */
  protected abstract lay(middles: readonly Point[], diameter: number): Actor[]

  protected layOut() {
    const { count, diameter } = this.discs[LMV.game_precision - 1]
    const size = this.hScale(diameter)
    const reach = (this.hScale(400) + LMV.game_precision * this.hScale(40) - size) / 2
    const [x, y] = [this.width / 2, this.height / 2]
    const square = { left: x - reach, right: x + reach, top: y - reach, bottom: y + reach }

    this.lying = this.lay(scatter(Array(count).fill(size), square), size)
    for (const disc of this.lying) this.trial.press(disc, () => this.choose(disc))
    this.trial.after(TIME_LIMIT, () => this.round.lose())
  }

  private choose(disc: Actor) {
    if (disc !== this.lying[0]) return this.wrong()
    this.right()
    this.solve({ prize: this.points })
  }
}
