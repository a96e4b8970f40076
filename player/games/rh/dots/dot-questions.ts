import { DotGame } from './dot-game.ts'

/** Design pixels by which an answer moves each image; half as many if each eye has a half of the screen. */
const STEP = 12
/** Seconds after which other dots hide the same shape. */
const RENEWAL = 3.5

/** The patient says what the dots hide. A right answer pulls the images apart, a wrong one lets them come back. */
export abstract class DotQuestions extends DotGame {
  protected abstract readonly rules: { points: number; pointsLost: number; seconds: number }
  protected override readonly lightOutlastsRound: boolean = true

  start() {
    this.openRound().after(this.rules.seconds * 1000, () => this.end('lose'))
    this.relieve()
  }

  protected relieve() {
    this.margin = 0
    this.ask()
  }

  private ask() {
    this.showShape()
    this.set.every(RENEWAL * 1000, () => this.renewDots())
  }

  protected judge(isRight: boolean) {
    const { points, pointsLost } = this.rules
    const { across } = this.layer
    const step = this.mScale(STEP / across)
    this.margin = isRight ? this.margin + step : Math.max(0, this.margin - step)
    if (isRight) this.answer('right', points)
    else this.answer('wrong', -pointsLost)
    // The level's largest separation wins the round, or half of it if each eye has a half of the screen.
    const [widest] = this.fcfkArray(1, 1)[0]
    if (this.margin >= widest / 2 / across) this.end('win')
    else this.ask()
  }
}
