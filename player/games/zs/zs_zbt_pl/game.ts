import { PatchOnNoise } from '../../shared/odd-patch/patch-on-noise.ts'

export default class StripesInClouds extends PatchOnNoise {
  protected readonly points = 250
  protected readonly amplitudes = [0.8, 0.6, 0.5, 0.25, 0.2, 0.15]
  protected readonly opacity = 0.8
  /** Kept low: with more contrast the noise would hide the faintest stripes. */
  protected readonly noise = { colour: 0xffffff, grain: 6, contrast: 0.5 }
}
