import { type Eye, Group, Label, type Point, type Sprite } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { BubbleShooter } from '../../shared/bubble-shooter.ts'
import { type Direction, onArrowKey, onKey, swipe } from '../../shared/directions.ts'
import { StereoGame } from '../stereo.ts'
import { sizes } from './measures.ts'

/** How many depths there are, by precision. */
const depths = [2, 3, 3, 4, 5]

/** Points for a shot that bursts apples, however many. */
const POINTS = 180
/** How far the launcher turns to each side, in degrees. */
const WIDEST = 66
/** Milliseconds between two shots by key or by a flick. */
const PAUSE = 1000
const DOTS = 100

type Apple = DepthPair & { kind: number }

/** Apples are shot at others that lie at their own depth. */
export default class ApplesInDepth extends StereoGame {
  private score!: Label
  private launcher!: Sprite
  /** Shows the way of the next shot. */
  private dots: DepthPair[] = []
  /** All apples, also the one that is shot next. */
  private field!: Group
  private shooter!: BubbleShooter<Apple>
  private lastShot = 0
  /** Where the finger on the glass was last. */
  private finger?: Point

  override create() {
    const { width, height } = this.layer.files.frame('lt_ppl_bg')
    const behind = this.byPrecision(depths) * this.depthStep
    this.deepBackdrop('lt_ppl_bg', (this.height * width) / height, this.height, behind)
    this.atDepth(this.visit.add(this.board()), behind / 2)
    onKey(this, { up: 'ArrowUp' }, () => this.shootAgain(), { held: ['up'] })
    onArrowKey(this, side => this.turn(side), { order: ['left', 'right'], held: ['left', 'right'] })
    super.create()
  }

  private board() {
    const { panel, score } = sizes
    const board = new Group()
    const size = { width: this.hScale(panel.width), height: this.hScale(panel.height) }
    board.add(this.sprite('lt_ppl_panel', { ...this.at(panel.x, panel.y), ...size, anchor: 0.5 }))
    // Through a red lens only the rim is bright, through a blue one only the digits are.
    const type = { size: this.hScale(29), colour: '#51c1db', rim: '#ff9a2e', weight: 'normal' } as const
    this.score = board.add(new Label(0, type, { ...this.at(score.x, score.top), anchorX: 0.5 }))
    return board
  }

  private at(across: number, down: number): Point {
    return { x: this.width / 2 + this.hScale(across), y: this.hScale(down) }
  }

  start() {
    const round = this.openRound()
    this.score.text = 0
    this.lastShot = Number.NEGATIVE_INFINITY
    this.finger = undefined

    this.field = new Group()
    this.shooter = new BubbleShooter<Apple>(round, {
      ...this.layOut(),
      kinds: this.byPrecision(depths),
      rows: 5,
      tooLow: sizes.rows.count,
      make: (kind, place) => this.apple(kind, place),
      settled: (burst, fallen) => this.settle(burst, fallen),
    })
    round.details.remain = this.shooter.comb.balls.length
    this.addLauncher()
    this.dots = Array.from({ length: DOTS }, () => round.add(this.dot()))
    round.add(this.field)

    round.press(this.field, ({ actor }) => actor!.parent === this.shooter.ball && this.shoot(), {
      anyButton: true,
      each: true,
    })
    round.press(null, ({ x, y }) => (this.finger = { x, y }), { by: 'finger', each: true })
    round.release(null, () => (this.finger = undefined), { always: true })
    round.step(() => this.followFinger())
    round.step(() => this.showWay())
  }

  private layOut() {
    const { box, rows, muzzle } = sizes
    const { x: left, y: top } = this.at(box.left, box.top)
    const [width, size] = [this.hScale(box.width), this.hScale(sizes.apple)]
    const pitch = { x: width / rows.count, y: this.hScale(rows.height) / rows.count }
    const margin = this.hScale(this.layer.halves ? 12.5 : 25)
    return {
      columns: rows.count,
      first: { x: left + pitch.x / 2, y: this.hScale(rows.top) + pitch.y / 2 },
      pitch,
      muzzle: this.at(muzzle.x, muzzle.y),
      speed: this.hScale(500),
      walls: { left: left + margin, right: left + width + margin - size, top: top + this.hScale(25) },
      reach: size + this.hScale(5),
    }
  }

  private apple(kind: number, place: Point) {
    // With halves the nearest apples lie in front of the screen, not on it.
    const middle = this.layer.halves ? this.byPrecision(depths) / 2 : 0
    const size = this.hScale(sizes.apple)
    const image = (eye: Eye) =>
      this.sprite(`lt_ppl_apple_${this.look(eye)}`, { width: size, height: size, anchor: 0.5 })
    const apple = this.deep(image, place, this.shifted((kind - middle) * this.depthStep))
    return this.round.add(Object.assign(apple, { kind }), this.field)
  }

  /** With halves the launcher lies at the depth of the first apple that it shoots. */
  private addLauncher() {
    const { launcher, base, muzzle } = sizes
    const [height, baseHeight] = [this.hScale(launcher.height), this.hScale(base.height)]
    const whole = this.round.add(new Group())
    const foot = { x: this.at(base.left, 0).x, y: this.height - baseHeight }
    whole.add(this.sprite('lt_ppl_send_bottom', { ...foot, width: this.hScale(base.width), height: baseHeight }))
    const { x, y } = this.at(muzzle.x, launcher.y)
    // The launcher turns about a point below its middle.
    const pose = { x, y: y + 0.15 * height, anchorX: 0.5, anchorY: 0.65 }
    this.launcher = whole.add(this.sprite('lt_ppl_send_top', { ...pose, width: this.hScale(launcher.width), height }))
    this.atDepth(whole, this.shooter.ball.apart, this.round)
  }

  private dot() {
    const size = this.hScale(sizes.dots.size)
    const image = (eye: Eye) =>
      this.sprite(`lt_ppl_${this.look(eye)}_point`, { width: size, height: size, anchor: 0.5 })
    return this.deep(image, { x: 0, y: 0 })
  }

  private turn(side: Direction) {
    const { launcher } = this
    launcher.angle = Math.min(Math.max(launcher.angle + (side === 'left' ? -1 : 1), -WIDEST), WIDEST)
  }

  private shoot() {
    if (!this.shooter.loaded) return
    this.lastShot = this.round.now
    this.sound('lt_ppl_shoot')
    this.shooter.shoot(this.launcher.angle)
  }

  private shootAgain() {
    if (this.round.now >= this.lastShot + PAUSE) this.shoot()
  }

  /** Each move of a finger to the side turns the launcher by a degree, and a flick straight up shoots. */
  private followFinger() {
    const before = this.finger
    if (!before) return
    const { x, y } = this.layer.input.pointer
    this.finger = { x, y }
    const direction = swipe((x - before.x) / this.layer.across, y - before.y, this.hScale(5), 10)
    if (direction) this.layer.input.keep()
    if (direction === 'left' || direction === 'right') this.turn(direction)
    if (direction === 'up' && before.y - y > this.hScale(28)) this.shootAgain()
  }

  /** The dots lie at the next apple's depth, and end where they reach other apples or the top. */
  private showWay() {
    const { apart, from } = sizes.dots
    const { ball } = this.shooter
    const muzzle = this.at(sizes.muzzle.x, sizes.muzzle.y)
    const turn = (this.launcher.angle * Math.PI) / 180
    let free = true
    for (const [k, dot] of this.dots.entries()) {
      const far = this.hScale(from) + this.hScale(apart) * (k + 1)
      dot.x = this.betweenSides(muzzle.x + far * Math.sin(turn))
      dot.y = muzzle.y - far * Math.cos(turn)
      dot.apart = ball.apart
      free &&= this.isFree(dot)
      dot.visible = free
    }
  }

  /** Folds a shot's way back where it would leave the box. */
  private betweenSides(x: number) {
    const [size, dot] = [this.hScale(sizes.apple), this.hScale(sizes.dots.size)]
    const left = this.at(sizes.box.left, 0).x + size / 2
    const width = this.hScale(sizes.box.width) - size
    const back = (over: number) => {
      const rest = over % width
      return Math.floor(over / width) % 2 ? width - rest : rest
    }
    const fromLeft = x - dot <= left ? left + back(left - x + dot) : x
    const over = fromLeft + dot - left - width
    return over >= 0 ? left + width - back(over) : fromLeft
  }

  private isFree({ x, y }: Point) {
    const size = this.hScale(sizes.apple)
    const half = this.hScale(sizes.dots.size) / 2
    if (y < this.hScale(sizes.box.top + 15)) return false
    return !this.shooter.comb.balls.some(apple => Math.abs(apple.x - x) <= size + half && y - half < apple.y + size / 2)
  }

  private settle(burst: Apple[], fallen: Apple[]) {
    const { details } = this.round
    const { balls } = this.shooter.comb
    details.remain = balls.length
    if (!burst.length) return
    details.right += burst.length + fallen.length
    this.scoreUp(POINTS)
    this.score.text = this.earned
    this.sound('lt_ppl_bomb')
    for (const apple of burst) this.burst(apple)
    if (!balls.length) this.round.win()
  }

  /** The burst plays on after the round that it may have decided. */
  private burst(apple: Apple) {
    for (const image of [apple.leftEye, apple.rightEye]) {
      const frames = this.frames(`lt_ppl_apple_${this.look(image.eye!)}`)
      this.visit.animate(image, frames, 10, { done: () => apple.remove() })
    }
  }
}
