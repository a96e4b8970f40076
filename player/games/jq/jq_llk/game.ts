import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { SwapMatch } from '../../shared/swap-match.ts'
import { countdown } from '../../shared/time.ts'
import { KINDS } from './info.ts'
import { board, corner, scores } from './panel.ts'

const POINTS = 15
/** For each level. */
const TARGET = 300
const SECONDS = 30

type Fruit = Sprite & { kind: number }

/** Neighbours swap places to make lines of three or more alike, which vanish, before time is up. */
export default class FruitMatch extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** What stands on the board; above its edge nothing is seen. */
  private field!: Group
  private fruits!: SwapMatch<Fruit>

  override create() {
    this.stagePicture('jq_llk_stage')
    this.background('jq_llk_bg')
    this.visit.add(this.art('jq_llk_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 26, weight: 'bold' })

    const length = this.hScale(board.length)
    const edges = new Path2D()
    edges.rect(0, 0, length, length)
    this.field = this.visit.add(new Group({ ...this.at(...board.corner), clip: edges }))
    super.create()
  }

  start() {
    const level = LMV.game_precision
    const round = this.openRound({ target: TARGET * level })
    this.panel.write({ level })
    this.showScore()

    const cell = this.hScale(board.length) / board.side
    this.fruits = new SwapMatch<Fruit>(round, {
      columns: board.side,
      rows: board.side,
      placeOf: (column, row) => ({ x: (column + 0.5) * cell, y: (row + 0.5) * cell }),
      make: place => this.fruit(place),
      alike: (a, b) => a.kind === b.kind,
      vanishing: 200,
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
    round.press(this.field, ({ actor }) => this.fruits.press(actor))

    // The first second isn't counted, and one more passes at zero.
    const seconds = SECONDS * level
    const tell = (left: number) => this.panel.write({ time: Math.min(Math.max(left - 1, 0), seconds) })
    countdown(round, seconds + 2, tell, () => round.lose())
  }

  /** Points that are still to be won. */
  private get rest() {
    return Math.max(this.round.details.target - LMV.game_grade_score, 0)
  }

  private showScore() {
    this.panel.write({ score: LMV.game_grade_score, rest: this.rest })
  }

  private fruit(place: Point): Fruit {
    const kind = LMVHelper.rnd(1, KINDS)
    const size = this.hScale(65)
    const sprite = this.sprite(`jq_llk_ballBlue${kind}`, { ...place, width: size, height: size, anchor: 0.5 })
    return this.round.add(Object.assign(sprite, { kind }), this.field)
  }
}
