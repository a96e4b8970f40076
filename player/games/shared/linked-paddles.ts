import type { LMVGame, Round } from '../../core/game.ts'
import { LMVHelper } from '../../core/helper.ts'
import { Sprite } from '../../stage/actor.ts'
import type { Scope } from '../../stage/scope.ts'
import { keepInside, meets } from './contact.ts'

/** By precision: hits that win the round, and how many design pixels the ball flies across in a second. */
const levels = [
  { hits: 5, speed: 400 },
  { hits: 6, speed: 550 },
  { hits: 8, speed: 700 },
  { hits: 10, speed: 850 },
  { hits: 11, speed: 1000 },
]

const POINTS = 18

/** In design pixels. */
export const paddleSize = { width: 27, height: 164 }
/** Diameter of the ball at precision 1, in design pixels. */
const BALL = 40
/** How far behind a paddle the ball is lost, in design pixels. */
const LOST = 100

export const hitsToWin = (game: LMVGame) => game.byPrecision(levels).hits

/** Places in layer pixels. */
interface Court {
  /** Where the upper bar ends and the ball turns back. */
  top: number
  /** Where the lower bar begins. */
  bottom: number
  /** The left edges of the two paddles. */
  paddles: [left: number, right: number]
  /** Where the paddles' upper edges may go. */
  reach: [highest: number, lowest: number]
  /** Where the paddles' upper edges may be when the round begins. */
  start: [highest: number, lowest: number]
}

interface Rules {
  court: Court
  /** Keys of the pictures. */
  paddle: string
  ball: string
  /** Called after each hit, and after the miss that ends the round. */
  counted: () => void
}

/** Two paddles follow the pointer up and down together, and send a ball to and fro between two bars. */
export class LinkedPaddles {
  private readonly play: Scope
  private readonly paddles: Sprite[]
  private readonly ball: Sprite
  /** Layer pixels a second. The ball rests until the first press. */
  private speed = { x: 0, y: 0 }
  /** How far down the pointer went in the last tenth of a second. */
  private drift = 0

  constructor(
    private readonly game: LMVGame,
    private readonly round: Round,
    private readonly rules: Rules,
  ) {
    const { court, paddle, ball } = rules
    const { files } = game.layer
    this.play = round.part()
    const y = LMVHelper.rnd(...court.start)
    const [width, height] = [game.hScale(paddleSize.width), game.hScale(paddleSize.height)]
    this.paddles = court.paddles.map(x => this.play.add(new Sprite(files.frame(paddle), { x, y, width, height })))

    const size = game.hScale(BALL) - 2 * (game.precision - 1)
    const place = { x: this.paddles[0].right, y: y + LMVHelper.rnd(0, height - size / 2) }
    this.ball = this.play.add(new Sprite(files.frame(ball), { ...place, width: size, height: size }))
    this.play.press(null, () => this.launch(), { each: true, leads: true })
  }

  private launch() {
    if (this.speed.x) return
    const x = this.game.hScale(this.game.byPrecision(levels).speed)
    this.speed = { x, y: LMVHelper.rnd((2 * x) / 5, (3 * x) / 5) }
    const { pointer } = this.game.layer.input
    let last = pointer.y
    this.play.every(100, () => {
      this.drift = pointer.y - last
      last = pointer.y
    })
    this.play.step(() => this.move())
  }

  private move() {
    const { ball, speed, paddles, rules, round } = this
    const { top, bottom, reach } = rules.court
    ball.x += speed.x / 60
    ball.y += speed.y / 60
    for (const paddle of paddles) {
      paddle.y = Math.min(Math.max(this.game.layer.input.pointer.y - paddle.height / 2, reach[0]), reach[1])
    }
    const [left, right] = paddles
    const far = this.game.hScale(LOST)
    if (ball.right < left.left - far || ball.left > right.right + far) return this.miss()
    // The paddles take turns, so the ball can't stick to the one that it has just left.
    if (meets(ball, round.details.right % 2 ? left : right)) this.hit()
    keepInside(speed, ball, { top, bottom })
  }

  /** Sends the ball back, and up or down if the paddles are moving that way. */
  private hit() {
    const { speed, drift, round } = this
    speed.x = -speed.x
    if (drift) speed.y = Math.sign(drift) * Math.abs(speed.y)
    round.details.right++
    this.game.scoreUp(POINTS)
    this.rules.counted()
    if (round.details.right === hitsToWin(this.game)) this.end(() => round.win())
  }

  private miss() {
    this.round.details.wrong++
    this.rules.counted()
    this.end(() => this.round.lose())
  }

  private end(grade: () => void) {
    this.play.end()
    grade()
  }
}
