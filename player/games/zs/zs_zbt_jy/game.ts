import { PatchOnNoise } from '../../shared/odd-patch/patch-on-noise.ts'

export default class StripesInSpeckles extends PatchOnNoise {
  protected readonly points = 160
  protected readonly amplitudes = [0.8, 0.6, 0.5, 0.25, 0.15]
  protected readonly opacity = 0.6
  protected readonly noise = { colour: 0x9b9b9b }
}
