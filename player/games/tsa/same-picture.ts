import { LMVHelper } from '../../core/helper.ts'
import { type Eye, Sprite, type SpritePose } from '../../stage/actor.ts'
import type { Frame } from '../../stage/frame.ts'
import type { Scope } from '../../stage/scope.ts'
import { AnswerGame } from '../shared/answer-game.ts'
import { printed } from './eye-prints.ts'
import { parted, seenBy } from './eyes.ts'

/** One of the pictures to click. */
class Choice extends Sprite {
  constructor(
    frame: Frame,
    pose: SpritePose,
    readonly isSame: boolean,
  ) {
    super(frame, pose)
  }
}

/**
 * A picture stands in the middle, and the patient clicks the same picture among others. Each has the colour of a random
 * eye: without the pattern only that eye sees it.
 */
export abstract class SamePictureGame extends AnswerGame {
  /** By precision: right answers that win. */
  protected abstract readonly wanted: number[]
  /** After this time the round is lost. */
  protected abstract readonly seconds: number
  /** By precision, for a right answer. */
  protected abstract readonly points: number[]
  /** For a wrong answer. */
  protected abstract readonly pointsLost: number
  /** Timers and pictures that last until the next pictures come. */
  protected set!: Scope

  protected abstract layOut(): void

  start() {
    const round = this.openRound({ target: this.byPrecision(this.wanted) })
    round.after(1000 * this.seconds, () => round.lose())
    this.nextSet()
  }

  private nextSet() {
    this.set?.end()
    this.set = this.round.part()
    this.layOut()
  }

  protected addMiddle(picture: Frame, pose: SpritePose) {
    return this.set.add(new Sprite(...this.dress(picture, pose)))
  }

  protected addChoice(picture: Frame, isSame: boolean, pose: SpritePose) {
    const choice = this.set.add(new Choice(...this.dress(picture, pose), isSame))
    this.set.press(choice, () => this.click(choice), { wanted: () => isSame })
    return choice
  }

  /** `picture` is twice as large as its design size. */
  private dress(picture: Frame, pose: SpritePose): [Frame, SpritePose] {
    const eye = LMVHelper.pick<Eye>(['left', 'right'])
    const print = printed(this, picture, eye, this.hScale(picture.width / 2), this.hScale(picture.height / 2))
    return [print, { ...pose, ...seenBy(eye), ownHalfOnly: parted() }]
  }

  private click({ isSame }: Choice) {
    this.answer(isSame ? 'right' : 'wrong')
    if (!isSame) return this.scoreDown(this.pointsLost)
    this.scoreUp(this.byPrecision(this.points))
    const { right, target } = this.round.details
    if (right < target) this.nextSet()
    else this.round.win()
  }
}
