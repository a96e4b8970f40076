import type { SpritePose } from '../../stage/actor.ts'
import type { Numbers } from '../../stage/panel.ts'
import type { Scope } from '../../stage/scope.ts'
import { StagePictureGame } from '../shared/stage-picture.ts'

type Slot = 'level' | 'right' | 'wrong' | 'score'

/** One question after the other; the report also tells of the longest run of right answers. */
export abstract class QuestionGame extends StagePictureGame {
  protected panel!: Numbers<Slot>
  /** The things on the board now, such as a question or its answer. */
  protected view?: Scope
  /** Right answers in a row. */
  protected run = 0

  protected abstract ask(): void

  protected begin(target: number) {
    this.openRound({ target })
    this.panel.write({ level: this.precision, right: 0, wrong: 0, score: 0 })
    this.run = 0
    this.ask()
  }

  /** Clears the board for what comes next. */
  protected nextView() {
    this.view?.end()
    this.view = this.round.part()
    return this.view
  }

  /** Adds a button that calls `goOn`. Without `goOn` the button asks the next question. */
  protected addNext(place: SpritePose, goOn = () => this.ask()) {
    const view = this.view!
    const next = view.add(this.art(`${this.id}_next`, place))
    view.press(next, goOn, { anyButton: true, room: true })
  }

  protected count(isRight: boolean) {
    const { details } = this.round
    details[isRight ? 'right' : 'wrong']++
    this.run = isRight ? this.run + 1 : 0
    details.c_right = Math.max(details.c_right, this.run)
  }
}
