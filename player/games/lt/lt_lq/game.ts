import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Group, Label, type Point } from '../../../stage/actor.ts'
import { Easing } from '../../../stage/scope.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'
import { findWay, inLine, SIDE } from './board.ts'
import { sizes } from './measures.ts'

/** How many depths there are, by precision. */
const depths = [2, 3, 3, 3, 3]

const BALLS_AT_FIRST = 6
const BALLS_PER_MOVE = 2
const TARGET = 2500
/** Points for each ball of a line. */
const POINTS = 50
/** Milliseconds for a step, and for vanishing. */
const PACE = 300

/** Balls roll over free places to stand in lines of one depth, before the board is full. */
export default class FiveInDepth extends StereoGame {
  private score!: Label
  private tiles!: Group
  private field!: Group
  /** The ball in each place, row by row. */
  private balls: (Choice | undefined)[] = []
  private chosen?: Choice
  /** A ball rolls, or some vanish. */
  private busy = false

  start() {
    const round = this.openRound({ target: TARGET })
    this.layOut()
    this.balls = Array(SIDE * SIDE).fill(undefined)
    this.chosen = undefined
    this.busy = false
    this.addBalls(BALLS_AT_FIRST)
    round.press(this.field, ({ actor }) => this.busy || this.choose(actor!.parent as Choice))
    round.press(this.tiles, ({ actor }) => this.busy || this.send(this.tiles.actors.indexOf(actor!)), { each: true })
  }

  /** Pixels between the farthest depth and the nearest. */
  private get range() {
    return (this.byPrecision(depths) - 1) * this.depthStep
  }

  private layOut() {
    const { width, height, round, range } = this
    const ground = this.layer.files.frame('lt_lq_bg')
    this.deepBackdrop('lt_lq_bg', (height * ground.width) / ground.height, height, range / 2, round)

    const type = { size: this.hScale(36), colour: '#532808', weight: 'normal' } as const
    const place = { x: width / 2, y: this.hScale(sizes.score), anchor: 0.5 }
    this.score = this.atDepth(round.add(new Label(0, type, place)), range, round)

    this.tiles = round.add(new Group())
    const size = this.hScale(sizes.tile)
    for (let k = 0; k < SIDE * SIDE; k++) {
      this.tiles.add(this.sprite('lt_lq_alpView', { ...this.placeOf(k), width: size, height: size, anchor: 0.5 }))
    }
    this.field = round.add(new Group())
  }

  private placeOf(k: number): Point {
    const { top, side } = sizes.board
    const cell = this.hScale(side) / SIDE
    return {
      x: this.width / 2 + ((k % SIDE) + 0.5 - SIDE / 2) * cell,
      y: this.hScale(top) + (Math.floor(k / SIDE) + 0.5) * cell,
    }
  }

  private get free() {
    return [...this.balls.keys()].filter(place => !this.balls[place])
  }

  private addBalls(count: number) {
    for (const place of LMVHelper.shuffle(this.free).slice(0, count)) this.balls[place] = this.ball(place)
  }

  private ball(place: number): Choice {
    const level = LMVHelper.rnd(0, this.byPrecision(depths) - 1)
    const size = this.hScale(sizes.ball)
    const image = (eye: Eye) => {
      const look = this.look(eye, { red: 'ballRed', blue: 'ballBlue', both: 'ball_normal' })
      return this.sprite(`lt_lq_${look}`, { width: size, height: size, anchor: 0.5 })
    }
    // With halves the middle between the nearest and the farthest depth lies on the screen.
    const apart = this.shifted(level * this.depthStep - (this.layer.halves ? this.range / 2 : 0))
    return this.round.add(Object.assign(this.deep(image, this.placeOf(place), apart), { level }), this.field)
  }

  private choose(ball: Choice) {
    const before = this.chosen
    this.letGo()
    if (ball === before) return
    this.chosen = ball
    ball.alpha = 0.5
  }

  private letGo() {
    if (this.chosen) this.chosen.alpha = 1
    this.chosen = undefined
  }

  private send(to: number) {
    const { balls, chosen } = this
    if (!chosen || balls[to]) return
    this.letGo()
    const from = balls.indexOf(chosen)
    const way = findWay(from, to, place => !balls[place])
    if (!way) return
    this.busy = true
    balls[from] = undefined
    balls[to] = chosen
    this.roll(chosen, way)
  }

  private roll(ball: Choice, [next, ...further]: number[]) {
    const done = () => (further.length ? this.roll(ball, further) : this.settle())
    this.round.tween(ball, this.placeOf(next), PACE, { ease: Easing.Cubic.Out, done })
  }

  /** After each move without a line, and after each line, more balls come. They may make a line, too. */
  private settle() {
    if (this.clear()) return
    if (this.free.length < BALLS_PER_MOVE) return this.round.lose()
    this.addBalls(BALLS_PER_MOVE)
    if (this.clear()) return
    this.busy = false
    if (!this.free.length) this.round.lose()
  }

  private clear() {
    const { round, balls } = this
    const places = inLine(balls.map(ball => ball?.level))
    if (!places.size) return false
    this.busy = true
    this.sound('lt_lq_right')
    round.details.right += places.size
    this.scoreUp(POINTS * places.size)
    this.score.text = this.earned

    for (const place of places) {
      const ball = balls[place]!
      balls[place] = undefined
      round.tween(ball, { scaleX: 1.5, scaleY: 1.5, alpha: 0 }, PACE, { done: () => ball.remove() })
    }
    round.after(PACE, () => (this.earned >= TARGET ? round.win() : this.settle()))
    return true
  }
}
