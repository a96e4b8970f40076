import { type Point, Sprite } from '../../stage/actor.ts'
import { type Frame, resized } from '../../stage/frame.ts'
import type { Noise } from './noise.ts'
import { OddDisc } from './odd-disc.ts'
import { cutOut, noiseTexture, remembered, round } from './textures.ts'

export interface Look {
  /** Size of the noise's blots in design pixels; without it each pixel is on its own. */
  grain?: number
  /** Opacity of the discs, and of the symbols by precision, with a sixth value for masters. */
  disc: number
  symbol: readonly number[]
  /** The symbols are of noise as well. */
  hidden?: boolean
}

/** A picture on a disc, turned by so many degrees. */
export interface OnDisc {
  frame: Frame
  angle: number
}

const MAGENTA = 0xff00ff
/** Side of the symbols' own noise where each pixel is on its own, before it's reduced to their size. */
const FINE = 400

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
  /** All discs have the same noise, as long as the patient stays in the game. */
  private noise!: typeof noiseTexture

  /** The symbols of a trial, in so many pixels: the odd one, and that of all others. */
  protected abstract deal(size: number): [OnDisc, OnDisc]

  override init() {
    super.init()
    this.noise = remembered(noiseTexture)
  }

  protected lay(middles: readonly Point[], diameter: number) {
    const { disc, symbol } = this.look
    const texture = round(this.noise(diameter, this.rules))
    const [odd, other] = this.deal(Math.round(0.55 * diameter))
    return middles.map(({ x, y }, i) => {
      // On whole pixels, so that the noise stays sharp.
      const corner = { x: Math.round(x - diameter / 2), y: Math.round(y - diameter / 2) }
      const base = this.trial.add(new Sprite(texture, { ...corner, alpha: disc }))
      const { frame, angle } = i === 0 ? odd : other
      const middle = { x: base.centerX, y: base.centerY, anchor: 0.5 }
      this.trial.add(new Sprite(frame, { ...middle, angle, alpha: this.byPrecision(symbol) }))
      return base
    })
  }

  /** Hidden symbols could hardly be read on full clouds, nor over dark patterns if the shades of pixels were all as frequent. */
  private get rules(): Noise {
    const { grain, hidden } = this.look
    return { colour: MAGENTA, grain: grain && this.hScale(grain), contrast: hidden ? (grain ? 0.5 : 4) : 1 }
  }

  /** Fine noise is averaged while it's reduced: it gets smooth, and so stands out from that of the disc. */
  protected symbol(picture: Frame, size: number) {
    const shape = resized(picture, size, size)
    if (!this.look.hidden) return shape
    const noise = this.noise(this.look.grain ? size : FINE, this.rules)
    return cutOut(resized(noise, size, size), shape)
  }
}
