import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Run } from '../../../stage/scope.ts'
import { type Acuity, type Dot, Dots } from '../dots/dots.ts'

/** Only the one flashing dot counts; when it's gone another begins to flash. */
export default class FlashingDot extends Dots {
  protected readonly rows = 6
  protected readonly pointsPerHit = 18
  protected readonly moreEachLevel = LMV.touchDevice ? 3 : 6
  protected readonly acuities: [Acuity, Acuity, Acuity, Acuity] = [
    { cell: 58, dot: 54, step: 6, count: 12 },
    { cell: 55, dot: 45, step: 5, count: 15 },
    { cell: 46, dot: 36, step: 4, count: 18 },
    { cell: 36, dot: 27, step: 3, count: 21 },
  ]

  private flashing?: { dot: Dot; run: Run }

  override start() {
    super.start()
    this.flash()
  }

  private flash() {
    if (!this.dots.length) return
    const dot = LMVHelper.pick(this.dots)
    this.flashing = { dot, run: this.play.animate(dot.sprite, this.frames('jx_md_dot'), 12, { loop: true }) }
  }

  protected isWanted(dot: Dot) {
    return dot === this.flashing?.dot
  }

  protected tapped(dot: Dot) {
    if (!this.isWanted(dot)) return this.miss()
    this.flashing?.run.stop()
    this.flashing = undefined
    this.hit(dot)
  }

  protected override gone(sprite: Sprite) {
    super.gone(sprite)
    this.flash()
  }
}
