import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, type Eye, Group, type Point, type Sprite } from '../../../stage/actor.ts'
import { eyeBlue, eyeRed, onBlack, onMagenta } from '../../../stage/glasses.ts'
import type { Panel } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { overlap } from '../../shared/contact.ts'
import { onArrowKey, onKey } from '../../shared/directions.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { livesThenRest } from '../measures.ts'

/** By precision: balloons of a round, milliseconds between two of them, and milliseconds for the way up. */
const levels = [
  { balloons: 30, pause: 1600, rise: 11_000 },
  { balloons: 40, pause: 1500, rise: 10_000 },
  { balloons: 50, pause: 1400, rise: 9400 },
  { balloons: 60, pause: 1200, rise: 8600 },
  { balloons: 70, pause: 1100, rise: 7700 },
]

/** Size, in design pixels, and colour of each kind of balloon. */
const kinds = [
  { width: 58, height: 88, colour: eyeBlue },
  { width: 58, height: 88, colour: eyeRed },
  { width: 91, height: 90, colour: eyeRed },
  { width: 91, height: 90, colour: eyeBlue },
]

const LIVES = 5
const POINTS = 16
const DARTS = 4
const FLIGHT_TIME = 4000

/** Design pixels from the top: where balloons set off, begin to blink, and escape. */
const WAY = { from: 580, blink: 250, to: 85 }
/** In design pixels: where the lift's upper edge may go, and how far the lift goes in a step. */
const LIFT = { top: 30, bottom: 495, step: 10 }
/** A finger that moves up or down no further than this, in design pixels, shoots. */
const TAP = 8

/** A mouse in a lift pops rising balloons with darts. Each balloon and each dart is for one eye only. */
export default class BalloonShooter extends StagePictureGame {
  private panel!: Panel<keyof typeof livesThenRest>
  private lift!: Group
  private shooter!: Sprite
  private magazine!: Sprite
  private wheels!: { top: Sprite; bottom: Sprite }
  /** Steps that the wheels have turned. Each step of the lift up counts 1, each step down −1. */
  private turned = 0
  private balloons!: Group
  private darts!: Group
  private sent = 0
  private escaped = 0

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.backdrop('tsb_dqq_bg')
    // If each eye has a half of the screen, the balloons needn't stand on black.
    if (!this.layer.halves) this.visit.add(this.sized('panel', 744, 673, this.at(-442, 62)))
    this.panel = this.visit.add(this.scoreboard('tsb_dqq_score', livesThenRest, { height: 70 }))
    this.wheels = {
      top: this.visit.add(this.sized('scroll_top', 42, 42, this.at(311, 86))),
      bottom: this.visit.add(this.sized('scroll_bottom', 64, 31, this.at(297, 678))),
    }
    this.lift = this.visit.add(new Group({ x: this.at(211, 0).x, y: this.height / 2 }))
    this.shooter = this.lift.add(this.sized('mouse_no_shoot', 189, 189))
    this.magazine = this.lift.add(this.sized('bullet', 36, 19, { x: this.hScale(140), y: this.hScale(127) }))
    this.rest()

    onArrowKey(this, key => this.moveLift(this.lift.y + (key === 'up' ? -1 : 1) * this.hStep(LIFT.step)), {
      order: ['up', 'down'],
      held: ['up', 'down'],
    })
    onKey(this, { shoot: 'Space' }, () => this.shoot())
    super.create()
  }

  start() {
    const { balloons, pause } = this.level
    this.openRound({ target: balloons - LIVES + 1 })
    this.balloons = this.play.add(new Group())
    this.darts = this.play.add(new Group())
    this.sent = 0
    this.escaped = 0
    this.tell()
    this.play.every(pause, () => this.sent < balloons && this.addBalloon())
    this.play.step(() => this.touch())
    this.hearFinger()
  }

  private tell() {
    this.panel.write({
      level: this.precision,
      lives: LIVES - this.escaped,
      rest: this.level.balloons - this.sent,
      score: this.earned,
    })
    const left = DARTS - this.darts.actors.length
    this.magazine.visible = left > 0
    if (left) this.magazine.frame = this.frames('tsb_dqq_bullet')[left - 1]
  }

  private hearFinger() {
    followFinger(this.play, this.lift, { move: ({ y }) => this.moveLift(y) })
    let pressedAt = 0
    this.play.press(null, ({ y }) => (pressedAt = y), { each: true })
    const lift = ({ y }: Point) => Math.abs(y - pressedAt) <= this.hScale(TAP) && this.shoot()
    this.play.release(null, lift, { by: 'finger', each: true })
  }

  private moveLift(y: number) {
    const [top, bottom] = [this.hScale(LIFT.top), this.hScale(LIFT.bottom)]
    if (y >= top && y <= bottom) this.turnWheels(Math.sign(this.lift.y - y))
    this.lift.y = Math.min(Math.max(y, top), bottom)
  }

  private turnWheels(up: number) {
    this.turned += up
    const { top, bottom } = this.wheels
    const [topFrames, bottomFrames] = [this.frames('tsb_dqq_scroll_top'), this.frames('tsb_dqq_scroll_bottom')]
    top.frame = topFrames.at(this.turned % topFrames.length)!
    bottom.frame = bottomFrames.at(-this.turned % bottomFrames.length)!
  }

  /** Colours of the things for each eye. If each eye has a half of the screen, the left half has the red things. */
  private get colours() {
    return this.layer.halves ? onMagenta : onBlack
  }

  private addBalloon(kind = LMVHelper.rnd(0, 3)) {
    const { width, height, colour } = kinds[kind]
    const { rise, balloons } = this.level
    const balloon = this.balloons.add(
      this.sized(`Ball${kind}`, width, height, this.at(LMVHelper.rnd(150, 620) - 512, WAY.from)),
    )
    balloon.eye = this.colours.left === colour ? 'left' : 'right'
    const isLast = ++this.sent === balloons
    this.tell()
    this.play.tween(balloon, { y: this.hScale(WAY.to) }, rise, { done: () => this.arrive(balloon, isLast) })
    const delay = (rise * (WAY.from - WAY.blink)) / (WAY.from - WAY.to)
    this.play.tween(balloon, { alpha: 0 }, 200, { delay, repeat: Number.POSITIVE_INFINITY, yoyo: true })
    return balloon
  }

  /** Called when a balloon's way up is over, even if a dart has popped it before. */
  private arrive(balloon: Actor, isLast: boolean) {
    if (balloon.onStage) {
      balloon.remove()
      this.escaped++
      this.tell()
    }
    if (this.escaped === LIVES) this.round.lose()
    else if (isLast) this.round.win()
  }

  private rest() {
    this.visit.animate(this.shooter, this.frames('tsb_dqq_mouse_no_shoot'), 24, { loop: true })
  }

  private shoot() {
    if (this.darts.actors.length === DARTS) return
    this.sound('tsb_dqq_shoot')
    this.visit.animate(this.shooter, this.frames('tsb_dqq_mouse_shoot'), 24, { done: () => this.rest() })

    const eye = LMVHelper.pick<Eye>(['left', 'right'])
    const place = { x: this.lift.x, y: this.lift.y + this.shooter.height / 2 }
    const dart = this.darts.add(this.sized(`bullet_${this.colours[eye] === eyeRed ? 1 : 0}`, 31, 14, place))
    dart.anchorY = 0.5
    dart.eye = eye
    this.tell()
    this.play.tween(dart, { x: this.at(-380, 0).x }, FLIGHT_TIME, { done: () => dart.onStage && this.miss(dart) })
  }

  private miss(dart: Actor) {
    this.round.details.wrong++
    const done = () => {
      dart.remove()
      this.tell()
    }
    this.play.tween(dart, { alpha: 0 }, 100, { done })
  }

  private touch() {
    // Leaves out darts that are fading: they have missed.
    for (const dart of this.darts.actors.filter(({ alpha }) => alpha === 1)) {
      const balloon = this.balloons.actors.find(one => overlap(one, dart))
      if (balloon) this.pop(balloon, dart)
    }
  }

  private pop(balloon: Actor, dart: Actor) {
    dart.remove()
    balloon.remove()
    const key = `${this.colours[balloon.eye!] === eyeRed ? 'red' : 'blue'}_boom`
    const boom = this.sized(key, 249, 249, { x: balloon.centerX, y: balloon.centerY })
    boom.anchor = 0.5
    boom.eye = balloon.eye
    burst(this, boom, this.frames(`tsb_dqq_${key}`), 24)
    this.sound('tsb_dqq_explode')
    this.round.details.right++
    this.scoreUp(POINTS)
    this.tell()
    if (this.sent === this.level.balloons && !this.balloons.actors.length) this.round.win()
  }
}
