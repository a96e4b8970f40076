import type { Actor } from '../../../stage/actor.ts'
import { StripedDiscs } from '../striped-discs.ts'

/** All discs come and go together. The patient clicks them while they are there. */
export default class AllBlink extends StripedDiscs {
  protected readonly amplitude = [0.8, 0.6, 0.5, 0.25, 0.15]

  override start() {
    super.start()
    this.round.every(2200 - 200 * this.precision, () => {
      for (const disc of this.rest) disc.visible = !disc.visible
    })
  }

  protected isWanted() {
    return true
  }

  protected choose(disc: Actor) {
    this.found(disc, 14)
  }
}
