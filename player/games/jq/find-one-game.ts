import type { Actor } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'
import { StagePictureGame } from '../shared/stage-picture.ts'

const LIMIT = 500_000
const BLINK = 450
const BLINKS = 7

/** One thing is looked for, and one press decides: the right thing blinks, then the round ends. */
export abstract class FindOneGame extends StagePictureGame {
  /** Points for the first, the second and every further round won in a row. */
  protected abstract readonly scoreAdd: number[]
  /** Rounds won in a row; more than two count as two. */
  private finish = 0
  /** Lasts until the patient has chosen. */
  protected search!: Scope

  override create() {
    this.finish = 0
    super.create()
  }

  protected begin() {
    this.search = this.openRound({ target: 1 }).part()
    this.search.after(LIMIT, () => this.end(false))
  }

  protected choose(isRight: boolean, answer: Actor) {
    this.search.end()
    this.round.details[isRight ? 'right' : 'wrong']++
    if (isRight) this.scoreUp(this.scoreAdd[this.finish])
    this.sound(`${this.id}_${isRight ? 'correct' : 'wrong'}`)
    this.round.tween(answer, { alpha: [0, 0, 1] }, BLINK, { repeat: BLINKS - 1, done: () => this.end(isRight) })
  }

  private end(won: boolean) {
    this.finish = won ? Math.min(this.finish + 1, this.scoreAdd.length - 1) : 0
    this.round[won ? 'win' : 'lose']()
  }
}
