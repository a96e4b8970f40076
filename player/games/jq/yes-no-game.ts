import type { Actor, Sprite, SpritePose } from '../../stage/actor.ts'
import { button } from '../shared/button.ts'
import { type Direction, onArrowKey, onSwipe } from '../shared/directions.ts'
import { StagePictureGame } from '../shared/stage-picture.ts'

interface Worth {
  /** Points for the first, the second and every further right answer in a row. */
  scoreAdd: number[]
  scoreSub: number
  /** The number of wrong answers that loses the round. */
  blood: number
}

/** Questions that are answered with yes or no: by buttons, with the arrow keys, or by swipes to the side. */
export abstract class YesNoGame extends StagePictureGame {
  private inARow = 0
  /** The last press was on a button: if it turns into a swipe, that is no second answer. */
  private onButton = false
  private marks!: { right: Sprite; wrong: Sprite }

  protected abstract readonly worth: Worth

  /** Takes the patient's answer. An arrow key or a swipe to the right means yes, to the left no. */
  protected abstract answer(yes: boolean): void

  override create() {
    const mark = (name: string) =>
      this.visit.add(this.art(`${this.id}_${name}`, { ...this.at(4, 366), anchor: 0.5, alpha: 0 }))
    this.marks = { right: mark('tick'), wrong: mark('cross') }
    this.listen()
    super.create()
  }

  private listen() {
    const answer = (direction: Direction) => {
      if (direction === 'left' || direction === 'right') this.answer(direction === 'right')
    }
    onArrowKey(this, answer, { answers: true })
    this.visit.press(null, ({ actor }) => (this.onButton = !!actor), { each: true })
    onSwipe(this, direction => this.onButton || answer(direction))
  }

  protected override openRound(counters = {}) {
    this.inARow = 0
    return super.openRound(counters)
  }

  /** The sheet `key` may have a second frame, for the pressed button. */
  protected addButton(key: string, yes: boolean, pose: SpritePose) {
    const [up, down = up] = this.frames(key)
    const sprite = this.visit.add(this.art(up, { ...pose, anchor: 0.5 }))
    button(this.visit, sprite, [up, up, down], () => this.answer(yes))
    return sprite
  }

  /** Counts an answer, and says how many points it was worth. */
  protected judge(isRight: boolean) {
    const { scoreAdd, scoreSub } = this.worth
    const points = isRight ? scoreAdd[this.inARow] : -scoreSub
    this.round.details[isRight ? 'right' : 'wrong']++
    this.inARow = isRight ? Math.min(this.inARow + 1, scoreAdd.length - 1) : 0
    this.scoreUp(points)
    this.sound(`${this.id}_${isRight ? 'correct' : 'wrong'}`)
    this.flash(this.marks[isRight ? 'right' : 'wrong'])
    return points
  }

  /** How the last answer ends the round, if it does. */
  protected get result() {
    const { wrong, target } = this.round.details
    if (wrong >= this.worth.blood) return 'lose'
    return this.earned >= target ? 'win' : undefined
  }

  protected flash(mark: Actor) {
    this.visit.tween(mark, { alpha: [1, 1, 0] }, 600)
  }
}
