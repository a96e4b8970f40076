import { LMVHelper } from '../../../core/helper.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { FusionGame, type Picture } from '../fusion.ts'

const PICTURES = 127
const SETS = 3
/** Matches in each set. */
const MATCHES = 2
const SECONDS = 180
/** Points by precision. */
const POINTS = [34, 42, 51, 60, 68]
const POINTS_LOST = 17

/** Two of four pictures stand at one distance and two at another; the patient finds those that belong together. */
export default class SameDistance extends FusionGame {
  protected override readonly lightOutlastsRound = true
  private selected?: DepthPair
  private blinking = new Set<DepthPair>()

  /** If each eye has a half of the screen, the images stand half as far apart. */
  protected override apart(separation: number) {
    return super.apart(separation) / this.layer.across
  }

  start() {
    const round = this.openRound({ target: SETS * MATCHES })
    this.layOut()
    round.after(SECONDS * 1000, () => this.end('lose'))
  }

  private layOut() {
    this.openSet()
    this.selected = undefined
    this.blinking.clear()
    const [near, far] = this.fcfkArray(SETS, 2)[this.round.details.right / MATCHES]
    const separations = LMVHelper.shuffle([near, far, near, far])
    const pictures = separations.map(() => this.choosePicture())
    this.scatter(pictures, separations, pair => this.click(pair))
  }

  private choosePicture(): Picture {
    const frames = this.frames('rh_ztysd_photos')
    const picture = LMVHelper.rnd(0, PICTURES - 1)
    return [frames[2 * picture], frames[2 * picture + 1]]
  }

  private click(pair: DepthPair) {
    const { selected } = this
    if (this.blinking.has(pair)) return
    if (!selected || pair === selected) return this.select(pair)
    this.selected = undefined
    if (pair.spread !== selected.spread) return this.answer('wrong', -POINTS_LOST)
    for (const one of [selected, pair]) one.remove()
    this.answer('right', this.byPrecision(POINTS))
    const { right } = this.round.details
    if (right === SETS * MATCHES) this.end('win')
    else if (right % MATCHES === 0) this.layOut()
  }

  private select(pair: DepthPair) {
    this.selected = pair
    this.blinking.add(pair)
    this.set.tween(pair, { alpha: 0 }, 100, { repeat: 5, yoyo: true, done: () => this.blinking.delete(pair) })
  }
}
