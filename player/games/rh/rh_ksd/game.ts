import { paintDisc } from '../disc.ts'
import { NearToFar } from '../near-to-far.ts'

/** The patient clicks four discs, from the nearest to the farthest. */
export default class DiscsNearToFar extends NearToFar {
  protected readonly rules = {
    points: [10, 12, 15, 17, 20],
    targets: [8, 12, 12, 18, 24],
    pointsLost: 5,
    time: { set: 180 },
  }
  private readonly disc = paintDisc()

  protected choosePicture() {
    return this.disc
  }
}
