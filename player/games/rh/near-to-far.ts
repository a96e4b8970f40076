import type { DepthPair } from '../../stage/depth-pair.ts'
import { FusionGame, type Picture } from './fusion.ts'

const SETS = 3
const PAIRS = 4

interface Rules {
  /** Points for a right click, by precision. */
  points: number[]
  /** The target that the report names, by precision. */
  targets: number[]
  pointsLost: number
  /** Seconds for the whole round, or for each set. */
  time: { round: number } | { set: number }
}

/** Four things alike stand at four distances; the patient clicks them from the nearest to the farthest. */
export abstract class NearToFar extends FusionGame {
  protected abstract readonly rules: Rules
  /** Pairs still to click, the nearest first. */
  private left: DepthPair[] = []

  /** The picture that the next four pairs show. */
  protected abstract choosePicture(): Picture

  start() {
    const { targets, time } = this.rules
    const round = this.openRound({ target: this.byPrecision(targets) })
    this.layOut()
    if ('round' in time) round.after(time.round * 1000, () => this.end('lose'))
  }

  private layOut() {
    const { time } = this.rules
    this.openSet('set' in time ? time.set : undefined)
    const separations = this.fcfkArray(SETS, PAIRS)[this.round.details.right / PAIRS]
    const pairs = this.scatter(Array(PAIRS).fill(this.choosePicture()), separations, pair => this.click(pair))
    // Turned inwards, the eyes see the widest pair nearest; turned outwards, the narrowest.
    this.left = this.outwards ? pairs : pairs.reverse()
  }

  private click(pair: DepthPair) {
    const { points, pointsLost } = this.rules
    if (pair !== this.left[0]) return this.answer('wrong', -pointsLost)
    this.left.shift()!.remove()
    this.answer('right', this.byPrecision(points))
    if (this.left.length) return
    if (this.round.details.right < SETS * PAIRS) this.layOut()
    else this.end('win')
  }
}
