import { Dodge } from '../../shared/dodge/dodge.ts'
import { parted } from '../eyes.ts'

/** Design pixels that a ball flies along each axis in 60 ms, by `speedLevel`. The last two need wins at level 5. */
const strengths = [8, 10, 12, 14, 16, 18, 20]

/** Without the pattern the left eye sees the ball that is dragged, the right eye the balls that it mustn't touch. */
export default class DodgeWithBothEyes extends Dodge {
  protected readonly frame = { colour: '#00ffff', rim: '#3b2a52' }
  protected readonly seconds = 31
  protected readonly points = [14, 16, 20, 22, 28]
  protected readonly heldByMiddle = true
  /** From 1. A lost round sets it to the new precision; a won round raises it only if the new precision is 5. */
  private speedLevel = 1

  override create() {
    this.speedLevel = this.precision
    super.create()
  }

  protected look(ball: 'mine' | 'other') {
    const key = ball === 'mine' ? 'tsa_dq_redBall' : 'tsa_dq_blueBall'
    if (!parted()) return { key }
    return { key: `${key}_1`, eye: ball === 'mine' ? 'left' : 'right' } as const
  }

  protected push() {
    return strengths[this.speedLevel - 1]
  }

  protected override tick() {
    this.award()
    super.tick()
  }

  override gradeUp() {
    super.gradeUp()
    if (this.precision === 5) this.speedLevel = Math.min(this.speedLevel + 1, strengths.length)
  }

  override gradeDown() {
    super.gradeDown()
    this.speedLevel = this.precision
  }
}
