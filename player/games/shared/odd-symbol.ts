import { type Point, Sprite } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'
import { type Look, SymbolDiscs } from './discs.ts'
import { OddDisc } from './odd-disc.ts'

/** A picture on a disc. `angle` is in degrees. */
export interface OnDisc {
  picture: Frame
  angle?: number
}

/** Discs of noise, each with a symbol on it. */
export abstract class OddSymbol extends OddDisc {
  protected readonly discs = [
    { count: 5, diameter: 100 },
    { count: 10, diameter: 85 },
    { count: 15, diameter: 70 },
    { count: 20, diameter: 60 },
    { count: 26, diameter: 50 },
  ]
  protected abstract readonly look: Look
  /** Made once a visit: the noise of a level stays the same. */
  private noisy!: SymbolDiscs

  /** The symbols of a trial: the odd one, and that of all others. */
  protected abstract deal(): [OnDisc, OnDisc]

  override init() {
    super.init()
    this.noisy = new SymbolDiscs(this, this.look)
  }

  protected lay(middles: readonly Point[], diameter: number) {
    const alpha = this.byPrecision(this.look.symbol)
    const [odd, other] = this.deal().map(({ picture, angle = 0 }) => {
      const frame = this.noisy.symbol(picture, diameter)
      return () => new Sprite(frame, { angle, alpha })
    })
    return middles.map((middle, i) => this.noisy.disc(middle, diameter, i === 0 ? odd() : other()))
  }
}
