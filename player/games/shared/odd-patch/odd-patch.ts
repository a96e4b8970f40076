import { type Point, Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { disc } from '../discs.ts'
import { OddDisc } from '../odd-disc.ts'
import { patch } from '../patches.ts'
import { stripedDiscs } from '../search.ts'
import { round } from '../textures.ts'

export interface Look {
  /** In degrees, from the direction that is drawn by lot for each trial. */
  turn?: number
  phase?: number
  amplitude?: number
}

/** Striped discs that look alike, but for one. */
export abstract class OddPatch extends OddDisc {
  protected readonly discs = stripedDiscs
  /** Number of stripes on a disc. */
  protected readonly stripes: number = 5

  /** How the discs of a trial look: the odd one, and all others. */
  protected abstract deal(): [Look, Look]

  protected lay(middles: readonly Point[], diameter: number) {
    const way = 180 * Math.random()
    const [odd, other] = this.deal().map(({ turn = 0, phase = 1, amplitude }) => {
      const look = { wavelength: diameter / this.stripes, orientation: way + turn, phase, amplitude }
      return round(patch({ size: diameter, ...look }))
    })
    return middles.map((middle, i) => this.disc(middle, i === 0 ? odd : other))
  }

  protected disc(middle: Point, stripes: Frame) {
    return disc(middle, new Sprite(stripes))
  }
}
