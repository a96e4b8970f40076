import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Group, Label, type Point } from '../../../stage/actor.ts'
import { Numbers } from '../../../stage/panel.ts'
import { SwapMatch } from '../../shared/swap-match.ts'
import { countdown } from '../../shared/time.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'
import { GROUNDS } from './info.ts'
import { sizes } from './measures.ts'

/** By precision: how many signs and how many depths there are. */
const levels = [
  { kinds: 3, depths: 2 },
  { kinds: 3, depths: 3 },
  { kinds: 4, depths: 4 },
  { kinds: 5, depths: 4 },
  { kinds: 6, depths: 4 },
]

const SIDE = 8
const SECONDS = 360
const TARGET = 1400
/** Points for each row and column in which a swap makes a line. */
const POINTS = 140

type Ball = Choice & { kind: number }

/** Neighbours swap places to make lines of balls that have one sign and one depth. */
export default class MatchInDepth extends StereoGame {
  private panel!: Numbers<'time' | 'score'>
  /** Balls are seen only below the board's upper edge. */
  private field!: Group
  private balls!: SwapMatch<Ball>

  start() {
    const round = this.openRound({ target: TARGET })
    this.layOut()
    this.balls = new SwapMatch<Ball>(round, {
      columns: SIDE,
      rows: SIDE,
      placeOf: (column, row) => this.placeOf(column, row),
      make: place => this.ball(place),
      alike: (a, b) => a.kind === b.kind && a.level === b.level,
      vanishing: 400,
      missed: () => {
        round.details.wrong++
        this.sound('lt_llk_wrong')
      },
      clears: (lines, bySwap) => bySwap && this.score(lines.length),
      landed: () => this.earned >= TARGET && round.win(),
    })
    round.press(this.field, ({ actor }) => this.balls.press(actor))

    // The clock starts a second late, and the round goes on for a second after it has reached zero.
    const tell = (left: number) => this.panel.write({ time: Math.min(Math.max(left - 1, 0), SECONDS) })
    countdown(round, SECONDS + 2, tell, () => round.lose())
  }

  private layOut() {
    const { width, height, round } = this
    const { picture, board, numbers } = sizes
    const behind = this.byPrecision(levels).depths * this.depthStep
    const ground = `lt_llk_bg${LMVHelper.rnd(1, GROUNDS)}`
    this.deepBackdrop(ground, width, (width * 3160) / 3840, behind, round)

    this.panel = round.add(new Numbers())
    this.panel.add(this.backdrop('lt_llk_bg', this.hScale(picture), height, round))
    for (const slot of ['time', 'score'] as const) {
      const place = { x: width / 2 + this.hScale(numbers[slot]), y: this.hScale(numbers.y), anchor: 0.5 }
      this.panel.place(slot, new Label(0, { size: this.hScale(30), colour: '#fff3f1', weight: 'normal' }, place))
    }
    this.atDepth(this.panel, behind, round)

    const clip = new Path2D()
    clip.rect(0, this.hScale(board.top), width, this.hScale(board.bottom - board.top))
    this.field = round.add(new Group({ clip }))
  }

  private placeOf(column: number, row: number): Point {
    const { width, top, bottom } = sizes.board
    const [across, down] = [this.hScale(width - 20) / SIDE, this.hScale(bottom - top - 20) / SIDE]
    return { x: this.width / 2 + (column - (SIDE - 1) / 2) * across, y: this.hScale(top) + (row + 0.5) * down }
  }

  private ball(place: Point): Ball {
    const { kinds, depths } = this.byPrecision(levels)
    const kind = LMVHelper.rnd(1, kinds)
    const level = LMVHelper.rnd(0, depths - 1)
    const size = this.hScale(65)
    const image = (eye: Eye) => {
      const look = this.look(eye, { red: 'ballRed', blue: 'ballBlue', both: 'ball' })
      return this.sprite(`lt_llk_${look}${kind}`, { width: size, height: size, anchor: 0.5 })
    }
    // With halves the middle between the nearest and the farthest depth lies on the screen.
    const middle = this.layer.halves ? (depths - 1) / 2 : 0
    const ball = this.deep(image, place, this.shifted((level - middle) * this.depthStep))
    return this.round.add(Object.assign(ball, { kind, level }), this.field)
  }

  private score(lines: number) {
    this.round.details.right++
    this.sound('lt_llk_right')
    this.scoreUp(POINTS * lines)
    this.panel.write({ score: this.earned })
  }
}
