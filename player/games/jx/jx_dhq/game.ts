import { LMVHelper } from '../../../core/helper.ts'
import { Dodge } from '../../shared/dodge/dodge.ts'

/** By precision: how far a ball flies along each axis in 60 ms, in design pixels, give or take 2. */
const strengths = [8, 10, 12, 16, 18]

/** Some balls are faster than others. Each second gives its points when it begins. */
export default class DodgeTheRedBalls extends Dodge {
  protected readonly frame = { colour: '#006600', rim: '#ffffff' }
  protected readonly seconds = 30
  protected readonly points = [14, 16, 18, 20, 24]
  protected readonly heldByMiddle = false

  protected look(ball: 'mine' | 'other') {
    return { key: ball === 'mine' ? 'jx_dhq_blueBall' : 'jx_dhq_redBall' }
  }

  protected push() {
    const strength = this.byPrecision(strengths)
    return LMVHelper.rnd(strength - 2, strength + 2)
  }

  protected override begin() {
    super.begin()
    this.award()
  }

  protected override tick() {
    super.tick()
    if (this.round.live) this.award()
  }
}
