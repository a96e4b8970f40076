import { LMVHelper } from '../../../core/helper.ts'
import type { Picture } from '../fusion.ts'
import { NearToFar } from '../near-to-far.ts'

const PICTURES = 6

/** The patient clicks four pictures alike, from the nearest to the farthest. */
export default class PicturesNearToFar extends NearToFar {
  protected override readonly lightOutlastsRound = true
  protected readonly rules = {
    points: [14, 17, 20, 24, 27],
    targets: [4, 4, 4, 4, 4],
    pointsLost: 7,
    time: { round: 120 },
  }
  private picture = -1

  /** Never the same twice in a row. */
  protected choosePicture(): Picture {
    const next = LMVHelper.rnd(0, PICTURES - 1)
    this.picture = next === this.picture ? PICTURES - 1 - next : next
    const frames = this.layer.files.atlas('rh_cjdy_photos')
    return [frames[`PictureRed instance 1000${this.picture}`], frames[`PictureBlue instance 1000${this.picture}`]]
  }

  /** Pairs that haven't been clicked vanish at once. */
  protected override end(grade: 'win' | 'lose') {
    this.set.end()
    super.end(grade)
  }
}
