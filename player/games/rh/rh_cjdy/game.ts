import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { FusionGame } from '../fusion.ts'

const SETS = 3
const PAIRS = 4
const PICTURES = 6
const SECONDS = 120
/** Points by precision. */
const POINTS = [14, 17, 20, 24, 27]
const POINTS_LOST = 7

/** Four pictures alike stand at four distances; the patient clicks them from the nearest to the farthest. */
export default class NearToFar extends FusionGame {
  /** Those still to click, the nearest first. */
  private left: DepthPair[] = []
  private sets = 0
  private picture = -1

  start() {
    const round = this.openRound({ target: PAIRS })
    this.sets = 0
    this.layOut()
    round.after(SECONDS * 1000, () => this.end(() => round.lose()))
  }

  private layOut() {
    const next = LMVHelper.rnd(0, PICTURES - 1)
    this.picture = next === this.picture ? PICTURES - 1 - next : next
    const frames = this.layer.files.atlas('rh_cjdy_photos')
    const red = frames[`PictureRed instance 1000${this.picture}`]
    const blue = this.layer.halves ? red : frames[`PictureBlue instance 1000${this.picture}`]

    const separations = this.fcfkArray(SETS, PAIRS)[this.sets++]
    const size = { width: this.hScale(red.width / 2), height: this.hScale(red.height / 2) }
    const places = this.getXY(this.width, this.height, PAIRS, separations[PAIRS - 1], size)!
    const fused = separations.map((separation, i) => {
      const pair = this.round.add(this.fused(red, blue, { x: places[i].centerX, y: places[i].centerY }, separation))
      this.createRhMask(pair.leftEye, pair.rightEye, () => this.click(pair))
      return pair
    })
    // Turned inwards, the eyes see the widest pair nearest; turned outwards, the narrowest.
    this.left = this.outwards ? fused : fused.reverse()
  }

  private click(pair: DepthPair) {
    if (pair !== this.left[0]) {
      this.round.details.wrong++
      this.scoreDown(POINTS_LOST)
      return this.answer('wrong')
    }
    this.left.shift()!.remove()
    this.round.details.right++
    this.scoreUp(POINTS[LMV.game_precision - 1])
    this.answer('right')
    if (this.left.length) return
    if (this.sets < SETS) this.layOut()
    else this.end(() => this.round.win())
  }

  private answer(kind: 'right' | 'wrong') {
    this.addClickAnim(`rh_cjdy_${kind}_anim`)
    this.sound(`rh_cjdy_${kind}`)
  }

  private end(grade: () => void) {
    for (const pair of this.left) pair.remove()
    grade()
  }
}
