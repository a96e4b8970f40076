import type { Actor, Point } from '../../stage/actor.ts'
import { scatter } from './scatter.ts'
import { SEARCH_TIME, searchSquare } from './search.ts'
import { TrialGame } from './trials/trial-game.ts'

/** Round things lie scattered in a square in the middle. The patient clicks the one that isn't like the others. */
export abstract class OddDisc extends TrialGame {
  protected readonly feedbackAt = 'left'
  /** Points for a won round. */
  protected abstract readonly points: number
  /** By precision: how many discs there are, and their diameter in design pixels. */
  protected abstract readonly discs: readonly { count: number; diameter: number }[]

  /** The discs of this trial, the odd one first. */
  private lying: Actor[] = []

  /** Makes a disc for each of these places, the odd one first. */
  protected abstract lay(middles: readonly Point[], diameter: number): Actor[]

  protected layOut() {
    const { count, diameter } = this.byPrecision(this.discs)
    const size = this.hScale(diameter)
    this.lying = this.lay(scatter(Array(count).fill(size), searchSquare(this, size)), size)
    for (const disc of this.lying) {
      this.trial.add(disc)
      this.trial.press(disc, () => this.choose(disc), { wanted: () => disc === this.lying[0] })
    }
    this.trial.after(SEARCH_TIME, () => this.round.lose())
  }

  private choose(disc: Actor) {
    if (disc !== this.lying[0]) return this.wrong()
    this.right()
    this.solve({ prize: this.points })
  }
}
