import type { Actor } from '../../../stage/actor.ts'
import type { Run } from '../../../stage/scope.ts'
import { StripedDiscs } from '../striped-discs.ts'

/** By precision: seconds for all discs, seconds from fading to coming back, and points for each disc. */
const levels = [
  { limit: 80, period: 2, points: 50 },
  { limit: 140, period: 1.8, points: 55 },
  { limit: 200, period: 1.6, points: 60 },
  { limit: 240, period: 1.4, points: 65 },
  { limit: 300, period: 1, points: 70 },
]

/** One disc fades and comes back. When the patient has clicked it, it's the next one's turn. */
export default class OneBlinks extends StripedDiscs {
  protected readonly amplitude = [0.8, 0.7, 0.5, 0.3, 0.2]
  private blinking!: Run

  override start() {
    super.start()
    // The disc in front blinks first, so that no other disc's square covers the one that blinks.
    this.rest.reverse()
    for (const disc of this.rest) disc.alpha = this.byPrecision(this.amplitude)
    this.round.after(1000 * this.byPrecision(levels).limit, () => this.round.lose())
    this.blink(this.rest[0])
  }

  private blink(disc: Actor) {
    const { alpha } = disc
    this.blinking = this.round.every(1000 * this.byPrecision(levels).period, () =>
      this.round.tween(disc, { alpha: disc.alpha ? 0 : alpha }, 100),
    )
  }

  protected isWanted(disc: Actor) {
    return disc === this.rest[0] && disc.alpha > 0
  }

  protected choose(disc: Actor) {
    if (disc !== this.rest[0]) {
      this.answer('wrong')
      return this.scoreDown(5)
    }
    this.blinking.stop()
    this.found(disc, this.byPrecision(levels).points)
    if (this.rest.length) this.blink(this.rest[0])
  }
}
