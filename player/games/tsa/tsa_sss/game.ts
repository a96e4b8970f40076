import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import {
  type Actor,
  type Context,
  Drawing,
  type Eye,
  Group,
  Label,
  type Pose,
  type Sprite,
} from '../../../stage/actor.ts'
import { Numbers } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { burst } from '../../shared/burst.ts'
import { overlap } from '../../shared/contact.ts'
import { type Direction, onArrowKey } from '../../shared/directions.ts'
import { eyeShareByRound } from '../../shared/eye-share.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { parted, partedByColour, seenBy } from '../eyes.ts'
import { panelLines } from './measures.ts'

/** By precision: viruses of a round, and the milliseconds in which one falls and after which the next one comes. */
const levels = [
  { viruses: 15, fall: 7000, pause: 3000 },
  { viruses: 20, fall: 6500, pause: 2200 },
  { viruses: 25, fall: 6000, pause: 2100 },
  { viruses: 30, fall: 5500, pause: 2000 },
  { viruses: 35, fall: 5000, pause: 1900 },
]

const LIVES = 5
const POINTS = 30

/** How far the shooter's sides may go, in design pixels from the middle line. */
const FIELD = { left: -410, right: 420 }
/** Between these a virus has its left edge, in design pixels from the middle line. */
const VIRUSES = { left: -410, right: 160 }
/** The panel's corner, in design pixels from the middle of the layer. */
const PANEL = { left: 373, top: -198 }
/** How fast the arrow keys move the shooter, in design pixels a second. */
const SPEED = 500

const BULLET_TIME = 4000
/** A press on the shooter is a shot if it's shorter than this, and moves the shooter by fewer pixels of the layer. */
const TAP = { ms: 1000, pixels: 5 }

/** Viruses fall, each for one eye unless the pattern is shown, and are shot before they arrive. */
export default class VirusShooter extends LMVGame {
  private numbers!: Numbers<keyof typeof panelLines>
  /** All art has one scale; the background gives it. */
  private artScale!: number
  private readonly shareOut = eyeShareByRound()
  private shooter!: Sprite
  private viruses!: Group
  private bullets!: Group
  /** Where the arrow keys send the shooter: −1 is left, 1 right, 0 nowhere. */
  private course = 0
  private shooting = false
  /** Shows above the shooter that a heart is lost. */
  private loss!: Sprite
  private fading?: Run

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    const { width, height } = this.layer.files.frame('tsa_sss_bg')
    this.artScale = this.height / height
    if (parted()) this.backdrop('tsa_sss_bg', width * this.artScale, this.height)
    else this.addGround()
    this.addPanel()
    const order: Direction[] = ['up', 'left', 'down', 'right']
    onArrowKey(this, key => this.steer(key), { order, letGo: key => this.letGo(key) })
    super.create()
  }

  private addGround() {
    const [width, height] = [this.width, this.hScale(1)]
    const draw = (g: Context) => {
      g.strokeStyle = '#96b7e3'
      g.lineWidth = 2
      g.strokeRect(0, 0, width, height)
    }
    this.visit.add(new Drawing(width, height, draw, { y: this.height - this.hScale(100) }))
  }

  private addPanel() {
    const corner = { x: this.width / 2 + this.hScale(PANEL.left), y: this.height / 2 + this.hScale(PANEL.top) }
    const panel = this.visit.add(this.art('panel', corner))
    // Square screens are too narrow for the panel's usual place.
    panel.x = Math.min(panel.x, this.width - panel.width - this.hScale(4))
    this.numbers = this.visit.add(new Numbers())
    const type = { size: this.hScale(20), colour: '#fff', leading: this.hScale(10) }
    for (const [name, share] of Object.entries(panelLines) as [keyof typeof panelLines, number][]) {
      const place = { x: panel.left + this.hScale(16), y: panel.top + share * panel.height }
      this.numbers.place(name, new Label('', type, place))
    }
  }

  private art(name: string, pose: Pose = {}) {
    return this.sprite(`tsa_sss_${name}`, { ...pose, scale: this.artScale })
  }

  /** Red for the left eye and blue for the right one, where colour parts the eyes. */
  private artFor(eye: Eye, name: 'monster' | 'bullet') {
    const look = partedByColour() ? `_1${eye === 'left' ? 1 : 0}` : ''
    return this.art(`${name}${look}`, seenBy(eye))
  }

  start() {
    const { viruses, pause } = this.level
    this.openRound({ target: viruses - LIVES + 1 })
    this.viruses = this.play.add(new Group())
    this.bullets = this.play.add(new Group())
    this.addShooter()
    this.tell()

    const nextEye = this.shareOut()
    this.play.every(pause, () => this.addVirus(nextEye()), viruses)
    this.play.step(() => this.move())
    this.play.step(() => this.touchShooter())
    this.play.step(() => this.touchBullets())
  }

  private tell() {
    const { right, wrong } = this.round.details
    const rest = this.level.viruses - right - wrong - this.viruses.actors.length
    this.numbers.write({ level: this.precision, lives: LIVES - wrong, rest, score: this.earned })
  }

  private addShooter() {
    const { play } = this
    const shooter = play.add(this.art('standing', { x: this.width / 2, y: this.height, anchorX: 0.5, anchorY: 1 }))
    this.shooter = shooter
    this.course = 0
    this.stand()
    this.loss = play.add(this.art(`deduct_${LMV.game_color_mode}`, { anchorX: 0.5, anchorY: 1, alpha: 0 }))

    followFinger(play, shooter, { anyButton: true, move: ({ x }) => (shooter.x = x) })
    let pressed = { x: 0, at: 0 }
    play.press(shooter, () => (pressed = { x: shooter.x, at: play.now }), { each: true })
    const letGo = () => {
      const moved = Math.abs(shooter.x - pressed.x) / this.layer.across
      if (moved < TAP.pixels && play.now - pressed.at < TAP.ms) this.shoot()
    }
    play.release(shooter, letGo, { each: true })
  }

  private stand() {
    this.shooting = false
    this.play.animate(this.shooter, this.frames('tsa_sss_standing'), 25, { loop: true })
  }

  private steer(key: Direction) {
    if (key === 'up') this.shoot()
    if (key === 'left') this.course = -1
    if (key === 'right') this.course = 1
  }

  /** If the other arrow key is still held, the shooter goes that way again. */
  private letGo(key: Direction) {
    if (key === 'up' || key === 'down') return
    const { keys } = this.layer.input
    this.course = keys.has('ArrowLeft') ? -1 : keys.has('ArrowRight') ? 1 : 0
  }

  private move() {
    const { shooter, loss } = this
    const [middle, reach] = [this.width / 2, shooter.width / 2]
    const x = shooter.x + (this.course * this.hScale(SPEED)) / 60
    const [first, last] = [middle + this.hScale(FIELD.left) + reach, middle + this.hScale(FIELD.right) - reach]
    shooter.x = Math.min(Math.max(x, first), last)
    loss.x = shooter.x - this.hScale(5)
    loss.y = shooter.top + this.hScale(10)
  }

  private addVirus(eye: Eye) {
    const virus = this.viruses.add(this.artFor(eye, 'monster'))
    virus.x = this.width / 2 + LMVHelper.rnd(this.hScale(VIRUSES.left), this.hScale(VIRUSES.right))
    this.play.tween(virus, { y: this.shooter.top }, this.level.fall, { done: () => virus.onStage && this.miss(virus) })
    this.tell()
    return virus
  }

  private shoot() {
    if (this.shooting) return
    this.shooting = true
    this.layer.sounds.play('tsa_sss_shoot', { volume: 0.3 })
    this.play.animate(this.shooter, this.frames('tsa_sss_shooting'), 15, { done: () => this.stand() })

    const bullet = this.bullets.add(this.artFor(LMVHelper.pick(['left', 'right']), 'bullet'))
    bullet.x = this.shooter.x - this.hScale(5)
    bullet.y = this.shooter.top
    this.play.tween(bullet, { y: 0 }, BULLET_TIME, { done: () => bullet.remove() })
  }

  private touchShooter() {
    const virus = this.viruses.actors.find(one => overlap(one, this.shooter))
    if (virus) this.miss(virus)
  }

  private touchBullets() {
    for (const bullet of [...this.bullets.actors]) {
      const virus = this.viruses.actors.find(one => overlap(one, bullet))
      if (!virus) continue
      bullet.remove()
      this.hit(virus)
    }
  }

  private hit(virus: Actor) {
    virus.remove()
    const key = `tsa_tzclb_boom_${LMV.game_color_mode}`
    const place = { x: virus.centerX, y: virus.centerY, scale: this.artScale, anchor: 0.5 }
    burst(this, this.sprite(key, place), this.frames(key), 25)
    this.sound('tsa_sss_boom')
    this.round.details.right++
    this.scoreUp(POINTS)
    this.tell()
    this.judge()
  }

  /** Called when a virus has come down, or has touched the shooter. */
  private miss(virus: Actor) {
    virus.remove()
    this.sound('tsa_sss_hurt')
    this.round.details.wrong++
    this.tell()
    const { loss } = this
    this.fading?.stop()
    loss.alpha = 0
    this.fading = this.play.tween(loss, { alpha: 1 }, 1000, { done: () => (loss.alpha = 0) })
    this.judge()
  }

  private judge() {
    const { right, wrong } = this.round.details
    if (wrong === LIVES) this.round.lose()
    else if (right + wrong === this.level.viruses) this.round.win()
  }
}
