import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { oddRow } from '../../shared/odd-row.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'

/** By precision: balls in a row, goals to score, and how many more pixels part the images of the nearest ball. */
const levels = [
  { balls: 3, goals: 3, nearer: 6 },
  { balls: 3, goals: 4, nearer: 5 },
  { balls: 4, goals: 5, nearer: 4 },
  { balls: 4, goals: 6, nearer: 3 },
  { balls: 5, goals: 7, nearer: 2 },
]

const LIVES = 3
const POINTS = 60
/** Milliseconds each way. */
const SWING = 3000

/** A row of balls swings away and back. The patient kicks the nearest one into the goal. */
export default class PenaltyKick extends StereoGame {
  private panel!: Panel<'level' | 'rest' | 'lives' | 'score'>
  private fireworks: Sprite[] = []
  /** The balls of a row and their clock, which stands still while a kick is resolved. */
  private row!: Scope
  private kicking = false

  private get level() {
    return this.byPrecision(levels)
  }

  private get goalLine() {
    return this.height / 2 - this.hScale(124)
  }

  override create() {
    const { width, height, layer } = this
    const ground = layer.files.frame('lt_tq_bg')
    const behind = 2 * this.hScale(3 * LMVHelper.rnd(1, 3))
    this.deepBackdrop('lt_tq_bg', (height * ground.width) / ground.height, height, behind)

    const [level, rest, lives, score] = numberEnds
    this.panel = this.scoreboard('lt_tq_scoreboard', { level, rest, lives, score })
    // If each eye has a half of the screen, the goal stands at the depth of the background.
    const views: Pose[] = layer.halves ? [{ eye: 'left' }, { eye: 'right', x: behind }] : [{}]
    this.fireworks = views.flatMap(view => {
      const onGround = { y: this.goalLine, anchorX: 0.5, anchorY: 1 }
      const scenery = this.visit.add(new Group(view))
      const goal = scenery.add(this.art('goal', { ...onGround, x: width / 2 }))
      return [goal.left, goal.right].map(x => scenery.add(this.art('firework', { ...onGround, x })))
    })
    this.visit.add(this.panel)
    super.create()
  }

  /** All art in front of the background has the scoreboard's scale. */
  private art(name: string, pose: Pose) {
    return this.sprite(`lt_tq_${name}`, { ...pose, scale: this.panel.board.scaleY })
  }

  start() {
    const { goals } = this.level
    this.openRound({ target: goals })
    this.panel.write({ level: this.precision, rest: goals, lives: LIVES, score: 0 })
    this.layOut()
  }

  private layOut() {
    const { width, height, level } = this
    this.row = this.round.part()
    this.kicking = false
    // The picture's lower part is room for the ball to fall.
    const image = (eye: Eye) => this.art(this.ballFor(eye), { anchorX: 0.5, anchorY: 0.25 })
    const size = image('left').width
    for (const { x, apart, isOdd } of oddRow(this, { count: level.balls, width: size, further: level.nearer })) {
      const near = { x, y: height / 2 + this.hScale(135) }
      const far = { x: (x + width / 2) / 2, y: height / 2 + size / 4, scaleX: 0.5, scaleY: 0.5 }
      const ball = Object.assign(this.deep(image, near, this.nearer(apart)), { level: isOdd ? 1 : 0 })
      this.row.add(ball)
      this.row.tween(ball, far, SWING, { repeat: Number.POSITIVE_INFINITY, yoyo: true })
      const isOnBall = (y: number) => y < ball.y + (size / 2) * ball.scaleY
      this.row.press(ball, ({ y }) => isOnBall(y) && !this.kicking && this.kick(ball), { wanted: () => isOdd })
    }
  }

  private ballFor(eye: Eye) {
    return this.look(eye, { red: 'ball_r', blue: 'ball_b', both: 'ball' })
  }

  private kick(ball: Choice) {
    this.kicking = true
    this.row.hold()
    if (ball.level) this.shoot(ball)
    else this.miss(ball)
  }

  private shoot(ball: Choice) {
    this.sound('lt_tq_shoot')
    this.round.details.right++
    const into = {
      x: this.width / 2,
      y: this.goalLine - 0.225 * ball.leftEye.height,
      scaleX: 0.3,
      scaleY: 0.3,
      // With halves the ball flies far behind the screen.
      apart: ball.apart * (this.layer.halves ? -4 : 1),
    }
    this.round.tween(ball, into, 400, { done: () => this.celebrate(ball) })
  }

  private celebrate(ball: Choice) {
    const { round } = this
    const rest = this.level.goals - round.details.right
    this.scoreUp(POINTS)
    this.panel.write({ rest, score: this.earned })
    for (const firework of this.fireworks) {
      firework.visible = true
      this.visit.animate(firework, this.frames('lt_tq_firework'), 25, { done: () => (firework.visible = false) })
    }
    const done = () => {
      this.row.end()
      if (rest) this.layOut()
      else round.win()
    }
    round.animate(ball.leftEye, this.frames(`lt_tq_${this.ballFor('left')}`), 25)
    round.animate(ball.rightEye, this.frames(`lt_tq_${this.ballFor('right')}`), 25, { done })
  }

  private miss(ball: Choice) {
    const { round } = this
    this.sound('lt_tq_wrong')
    round.details.wrong++
    const done = () => {
      const lives = LIVES - round.details.wrong
      this.panel.write({ lives })
      if (!lives) return round.lose()
      this.kicking = false
      this.row.go()
    }
    round.tween(ball, { x: ball.x - this.hScale(5) }, 100, { repeat: 3, yoyo: true, done })
  }
}
