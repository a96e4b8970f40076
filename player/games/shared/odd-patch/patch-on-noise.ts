import { type Point, Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { disc } from '../discs.ts'
import type { Noise } from '../noise.ts'
import { noiseFor, noiseTexture, remembered, round } from '../textures.ts'
import { type Look, OddPatch } from './odd-patch.ts'

/** Faint stripes on discs of noise. On the odd disc they lie across. */
export abstract class PatchOnNoise extends OddPatch {
  /** Contrast of the stripes by precision, and a sixth for patients who have won at level 5. */
  protected abstract readonly amplitudes: readonly number[]
  /** Opacity of the stripes. */
  protected abstract readonly opacity: number
  protected abstract readonly noise: Noise
  /** Painted once a visit: the noise of a level stays the same. */
  private ground!: (diameter: number) => Frame

  override init() {
    super.init()
    this.ground = remembered(diameter => round(noiseTexture(diameter, noiseFor(this, this.noise))))
  }

  protected deal(): [Look, Look] {
    const amplitude = this.byPrecision(this.amplitudes)
    return [{ turn: 90, amplitude }, { amplitude }]
  }

  protected override disc(middle: Point, stripes: Frame) {
    const { width } = stripes
    return disc(middle, new Sprite(this.ground(width)), new Sprite(stripes, { alpha: this.opacity }))
  }
}
