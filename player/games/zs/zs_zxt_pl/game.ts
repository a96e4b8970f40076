import { Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { LetterHunt } from '../../shared/letter-hunt/letter-hunt.ts'
import { cutOut, noiseTexture } from '../../shared/textures.ts'

export default class LettersInClouds extends LetterHunt {
  protected readonly grain = 20 / 256
  /** Noise out of which the letters on coloured discs are cut. It's larger than any of them. */
  private greyClouds!: Frame

  override start() {
    this.mixClouds()
    this.greyClouds = noiseTexture(this.hScale(60), {
      colour: 0xffffff,
      grain: this.hScale(9),
      octaves: 3,
      contrast: 0.5,
    })
    super.start()
  }

  protected write(picture: Frame) {
    return new Sprite(cutOut(this.greyClouds, picture), { alpha: 0.8 })
  }

  /** Each trial is worth the same, however many letters it has. */
  protected override solve() {
    this.scoreUp(185)
    super.solve()
  }
}
