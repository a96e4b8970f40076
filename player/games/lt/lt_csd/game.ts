import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { Panel } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { StereoGame } from '../stereo.ts'
import { crate as crateArt, machine as plan } from './measures.ts'

/** By precision: boxes in all, seconds between two of them, seconds that each rides. */
const levels = [
  { total: 12, every: 2.2, ride: 9 },
  { total: 16, every: 2, ride: 8 },
  { total: 20, every: 1.8, ride: 7 },
  { total: 24, every: 1.6, ride: 6 },
  { total: 28, every: 1.6, ride: 6 },
]

const LIVES = 2
const POINTS = 25
const POINTS_LOST = 10
/** Of this many boxes, one lies at another depth than the rest. */
const BLOCK = 4

interface Box {
  pair: DepthPair
  inLine: boolean
}

/** Boxes ride on a belt, all but a few at one depth. The patient puts these few in line before they fall. */
export default class Conveyor extends StereoGame {
  private panel!: Panel<'level' | 'rest' | 'lives' | 'score'>
  private machine!: Sprite
  private crate!: Sprite
  private light!: Sprite
  private chute!: Sprite
  private sampleFrame!: Sprite
  private points!: Sprite
  private success!: Sprite
  private fail!: Sprite
  private wheels: Run[] = []
  private boxes!: Group
  private sample!: DepthPair

  private lives = LIVES
  private made = 0
  private oddIsDue = false
  /** Boxes on the belt, or falling. */
  private onItsWay: Box[] = []
  private shaking = false
  /** How far apart the images of a box in line and of an odd one are. */
  private depths = { inLine: 0, odd: 0 }

  private get level() {
    return this.byPrecision(levels)
  }

  /** All art has one scale; the background gives it. */
  private get scale() {
    return this.height / this.layer.files.frame('lt_csd_bg').height
  }

  override create() {
    const { width, height } = this
    const add = (name: string, pose: Pose) => this.visit.add(this.art(name, pose))
    this.backdrop('lt_csd_bg', this.layer.files.frame('lt_csd_bg').width * this.scale, height)
    this.boxes = this.visit.add(new Group())

    this.machine = add('machine', { x: width / 2 - this.hScale(512) - this.hScale(172), y: height, anchorY: 1 })
    this.wheels = plan.wheels.x.map(x => {
      const wheel = add('wheel', this.onMachine(x, plan.wheels.y))
      return this.visit.animate(wheel, this.frames('lt_csd_wheel'), 25, { loop: true })
    })
    this.light = add('green_light', { ...this.onMachine(plan.light.x, plan.light.y), alpha: 0 })
    this.chute = add('machine_belt', this.onMachine(plan.belt.x, plan.belt.y))

    const crateX = this.machine.right + this.hScale(5)
    const crate = this.art('big_box', { x: crateX, y: height, anchorY: 1 })
    const above = { x: crate.centerX, y: height - this.hScale(72), anchorX: 0.5, anchorY: 1 }
    this.success = add('success', above)
    this.fail = add('fail', above)
    this.points = add('-10', { x: crate.centerX, y: crate.centerY, anchor: 0.5, alpha: 0 })
    this.crate = this.visit.add(crate)

    // A falling box vanishes behind the crate's planks.
    const planks = crate.top + (crate.height * crateArt.planks) / crateArt.height
    const { left, top } = this.machine
    const clip = new Path2D()
    clip.rect(left, top, crate.right - left, planks - top)
    this.boxes.clip = clip

    const [level, rest, lives, score] = numberEnds
    this.panel = new Panel(
      this.layer.files.frame('lt_csd_panel'),
      { x: width / 2, scale: this.scale },
      { level, rest, lives, score },
      { size: this.hScale(20), leading: this.hScale(10) },
    )
    this.visit.add(this.panel)
    super.create()
  }

  private art(name: string, pose: Pose) {
    return this.sprite(`lt_csd_${name}`, { ...pose, scale: this.scale })
  }

  private onMachine(x: number, y: number) {
    return {
      x: this.machine.left + (this.machine.width * x) / plan.width,
      y: this.machine.top + (this.machine.height * y) / plan.height,
    }
  }

  start() {
    const { total, every } = this.level
    this.openRound({ target: total - LIVES + 1 })
    // Points that are still rising would stay into the next round.
    this.play.onEnd(() => (this.points.alpha = 0))
    this.lives = LIVES
    this.made = 0
    this.onItsWay = []
    this.shaking = false
    this.panel.write({ level: this.precision, rest: total, lives: LIVES, score: 0 })

    const common = this.hScale(LMVHelper.rnd(1, 10))
    const odd = common + this.depthStep
    this.depths = { inLine: this.nearer(common), odd: this.nearer(odd) }
    this.sampleFrame = this.play.add(this.art('small_bg', { x: this.width / 2, y: this.hScale(199), anchorX: 0.5 }))
    this.sample = this.play.add(this.box({ x: this.sampleFrame.centerX, y: this.sampleFrame.centerY, anchor: 0.5 }))
    // If each eye has a half of the screen, the sample lies at the screen's own depth, not at that of the boxes.
    this.sample.apart = this.layer.halves ? 0 : this.depths.inLine

    this.play.every(every * 1000, () => this.makeBox(), total)
  }

  private box({ x = 0, y = 0, ...pose }: Pose) {
    const looks = { red: 'small_box0', blue: 'small_box1', both: 'small_box' }
    return this.deep(eye => this.art(this.look(eye, looks), pose), { x, y })
  }

  /** One box of each four is odd; the last of them if none was before. */
  private nextIsOdd() {
    if (this.made % BLOCK === 0) this.oddIsDue = true
    this.made++
    if (!this.oddIsDue || (LMVHelper.rnd(0, 1) && this.made % BLOCK !== 0)) return false
    this.oddIsDue = false
    return true
  }

  private makeBox() {
    const { total, every, ride } = this.level
    const box: Box = { inLine: !this.nextIsOdd(), pair: this.box({ x: this.chute.x, y: this.chute.bottom, anchor: 1 }) }
    const { pair } = box
    this.onItsWay.push(box)
    this.panel.write({ rest: total - this.made })
    this.light.alpha = 1
    const frames = this.frames('lt_csd_machine_belt')
    this.visit.animate(this.chute, frames, 25 / every, { done: () => (this.light.alpha = 0) })

    pair.apart = box.inLine ? this.depths.inLine : this.depths.odd
    this.play.add(pair, this.boxes)
    const onBelt = this.play.part()
    onBelt.press(pair, () => this.click(box))
    const beyond = (pair.leftEye.width / 3 - this.hScale(5)) * this.layer.across
    const end = this.machine.right + beyond - this.shifted(this.depths.inLine)
    onBelt.tween(pair, { x: end }, ride * 1000, {
      done: () => {
        onBelt.end()
        this.round.tween(pair, { turn: 225, y: this.height }, 1000, { done: () => this.land(box) })
      },
    })
  }

  private click(box: Box) {
    if (this.shaking) return
    if (box.inLine) return this.shake(box.pair)
    this.sound('lt_csd_click')
    box.inLine = true
    box.pair.apart = this.depths.inLine
  }

  private shake(pair: DepthPair) {
    this.shaking = true
    this.round.details.wrong++
    this.sound('lt_csd_wrong')
    this.play.hold()
    for (const wheel of this.wheels) wheel.hold()
    const resume = () => {
      this.shaking = false
      this.play.go()
      for (const wheel of this.wheels) wheel.go()
      this.scoreDown(POINTS_LOST)
      this.loseLife()
      if (this.lives <= 0) this.round.lose()
    }
    this.round.tween(pair, { x: pair.x - this.hScale(3) }, 100, { repeat: 3, yoyo: true, done: resume })
  }

  private loseLife() {
    this.lives--
    this.panel.write({ lives: Math.max(this.lives, 0), score: this.earned })
  }

  private land(box: Box) {
    const { pair, inLine } = box
    pair.remove()
    this.onItsWay = this.onItsWay.filter(other => other !== box)
    if (inLine) {
      this.scoreUp(POINTS)
      this.round.details.right++
      this.panel.write({ score: this.earned })
    } else {
      this.scoreDown(POINTS_LOST)
      this.round.details.wrong++
      this.loseLife()
    }
    this.sound(inLine ? 'lt_csd_right' : 'lt_csd_wrong')
    this.showPoints(inLine ? 'lt_csd_+50' : 'lt_csd_-10')
    this.visit.animate(this.crate, this.frames('lt_csd_big_box'), 25)
    const [figure, key] = inLine ? [this.success, 'lt_csd_success'] : [this.fail, 'lt_csd_fail']
    figure.alpha = 1
    this.visit.animate(figure, this.frames(key), 25, { done: () => (figure.alpha = 0) })
  }

  private showPoints(key: string) {
    const { points, crate } = this
    points.frame = this.layer.files.frame(key)
    Object.assign(points, { alpha: 0, y: crate.centerY })
    const risen = { alpha: 1, y: crate.top - 1.5 * points.height }
    const done = () => {
      points.alpha = 0
      this.judge()
    }
    this.play.tween(points, risen, 200, { done: () => this.play.after(600, done) })
  }

  private judge() {
    if (this.lives <= 0) this.round.lose()
    else if (this.made === this.level.total && !this.onItsWay.length) this.round.win()
  }
}
