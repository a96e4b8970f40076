import type { Numbers } from '../../../stage/panel.ts'
import { countdown } from '../../shared/time.ts'
import { PictureMatch } from '../picture-match.ts'
import { board, corner, scores } from './measures.ts'

const POINTS = 15
/** Points that win at level 1. A higher level multiplies them by its number. */
const TARGET = 300
const SECONDS = 30

/** Lines of fruits have to be cleared before time is up. */
export default class FruitMatch extends PictureMatch {
  protected readonly board = board
  private panel!: Numbers<keyof typeof scores>

  override create() {
    this.stagePicture('jq_llk_stage')
    this.background('jq_llk_bg')
    this.visit.add(this.art('jq_llk_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 26, weight: 'bold' })
    this.addField()
    super.create()
  }

  start() {
    const level = this.precision
    const round = this.openRound({ target: TARGET * level })
    this.panel.write({ level })
    this.showScore()
    this.layOut({
      missed: () => round.details.wrong++,
      clears: () => {
        round.details.right++
        this.sound('jq_llk_right')
      },
      gone: () => {
        this.scoreUp(POINTS)
        this.showScore()
      },
      landed: () => this.rest === 0 && round.win(),
    })
    round.press(this.field, ({ actor }) => this.match.press(actor))

    // The clock shows its first number for two seconds, and the round ends a second after it has reached zero.
    const seconds = SECONDS * level
    const tell = (left: number) => this.panel.write({ time: Math.min(Math.max(left - 1, 0), seconds) })
    countdown(round, seconds + 2, tell, () => round.lose())
  }

  /** Points that are still to be won. */
  private get rest() {
    return Math.max(this.round.details.target - this.earned, 0)
  }

  private showScore() {
    this.panel.write({ score: this.earned, rest: this.rest })
  }
}
