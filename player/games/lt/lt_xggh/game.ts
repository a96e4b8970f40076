import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import {
  type Actor,
  Drawing,
  type Eye,
  Group,
  Label,
  type Point,
  type Pose,
  type Sprite,
} from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { eyeRed, onBlack } from '../../../stage/glasses.ts'
import type { Run } from '../../../stage/scope.ts'
import { crop } from '../../shared/time.ts'
import { StereoGame } from '../stereo.ts'
import { depthsOfColumn } from './depths.ts'
import { farBank, firstPlace, landing, nearBank } from './measures.ts'

/** By precision: depths that a log can have, how fast it floats, and points for a step ahead. */
const levels = [
  { depths: 2, speed: 40, points: 90 },
  { depths: 3, speed: 60, points: 120 },
  { depths: 4, speed: 70, points: 150 },
  { depths: 4, speed: 80, points: 180 },
  { depths: 4, speed: 90, points: 200 },
]

const TARGET = 6
const SECONDS = 240
const POINTS_LOST = 5

// Lengths are design pixels: across from the layer's middle line, down from its top. Speeds are per second.

const SCREEN = 768

/** Logs float by in three columns, in each of them a fifth of the screen's height apart. */
const columns = [
  { x: -212, way: 'Down' },
  { x: -12, way: 'Up' },
  { x: 188, way: 'Down' },
] as const
const LOG = { width: 46, height: 100 }
/** Where the middle of a log is when all of it is beyond an edge. */
const ABOVE = -LOG.height / 2
const BELOW = SCREEN + LOG.height / 2

/** Between the columns lie lotus leaves. */
const leaves = [
  { gap: 0, x: -112, y: SCREEN / 5 },
  { gap: 1, x: 88, y: (2 * SCREEN) / 5 },
  { gap: 0, x: -112, y: (3 * SCREEN) / 5 },
  { gap: 1, x: 88, y: (4 * SCREEN) / 5 },
]
const LEAF = { width: 106, height: 56 }

const DOG = { width: 85, height: 85 }
/** The dog's feet reach from `from` to `to` below its middle. */
const FEET = { from: 15, to: 20 }
const WALK = 60
const JUMP = 240
/** Milliseconds that a jump takes at least, even if the key was only touched. */
const SHORTEST_JUMP = 50

/** Of several keys that are held, the first in this list counts. */
const ways = [
  { way: 'Up', x: 0, y: -1, button: 'Top' },
  { way: 'Left', x: -1, y: 0, button: 'Left' },
  { way: 'Down', x: 0, y: 1, button: 'Bottom' },
  { way: 'Right', x: 1, y: 0, button: 'Right' },
] as const
type Way = (typeof ways)[number]

const wayTo = (right: number, down: number) =>
  ways.find(({ x, y }) => x * right + y * down === Math.max(Math.abs(right), Math.abs(down)))

/** The power bar, which fills in `FILL` milliseconds, then empties again. */
const BAR = { x: 0, y: 697, width: 132, height: 17 }
const FILL = 2000
/** The farthest jump. Jumps are 1.5 times as long as the full part of the power bar. */
const FARTHEST = 1.5 * BAR.width

interface Size {
  width: number
  height: number
}

/** Something to stand on, placed by its middle. */
interface Perch extends Point {
  /** A jump counts as a step ahead only if it leads to a perch of another name. */
  name: string
  level: number
  size: Size
}

type Log = DepthPair & Perch

/** Names the pictures that an eye sees of a thing. */
type Sheet = (eye: Eye) => string

/** A dog crosses a river on logs, of which only those at its own depth carry it. */
export default class RiverCrossing extends StereoGame {
  private river!: Group
  private display!: Group
  private score!: Label
  /** Covers the part of the power bar that isn't full. */
  private empty!: Sprite
  private readonly power = { share: 0 }
  private charging?: Run
  /** The buttons on which fingers lie. */
  private held: { jump?: boolean; way?: Way } = {}

  /** The level of banks, leaves and dog. Each log has its own. */
  private ownLevel = 0
  private nearBank!: Perch
  private farBank!: Perch
  private leaves: Perch[] = []
  private logs: Log[] = []
  private floating!: Group

  private dog!: DepthPair
  private state: 'free' | 'crouches' | 'jumps' | 'falls' = 'free'
  private facing: 'Left' | 'Right' = 'Right'
  private shown = ''
  /** The perch that the dog stands on or has jumped off. */
  private perch!: Perch
  /** How far the dog's middle lies below the middle of its perch. */
  private lower = 0
  /** Jumps that brought the dog ahead since its last miss. */
  private series = 0

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    const inDesignPixels = { x: this.width / 2, scale: this.height / SCREEN }
    this.river = this.visit.add(new Group(inDesignPixels))
    this.display = this.visit.add(new Group(inDesignPixels))
    this.addDisplay()
    super.create()

    // The background gets the depth of the first round's banks, and keeps it in later rounds.
    const { width, height } = this.layer.files.frame('lt_xggh_bg')
    this.deepBackdrop('lt_xggh_bg', (this.height * width) / height, this.height, this.ownLevel * this.depthStep)
    this.river.toFront()
    this.display.toFront()
  }

  private addDisplay() {
    const type = { size: 33, colour: '#fff', weight: 'normal' } as const
    this.score = this.display.add(new Label('', type, { x: -400, y: 47, anchor: 0.5 }))
    const [, , empty] = ['Bg', 'Down', 'Up'].map(part =>
      this.display.add(this.sprite(`lt_xggh_progress${part}`, { ...BAR, anchor: 0.5 })),
    )
    this.empty = empty
    if (LMV.touchDevice) this.addButtons()
  }

  /** The left button is for jumping, the right one for walking. With halves each half has one of them. */
  private addButtons() {
    const { visit, files, across, input } = this.layer
    const edge = this.width / 2 / this.display.scaleX - 100 * across
    const button = (name: string, pose: Pose) => {
      const frame = files.frame(`lt_xggh_opera${name}`)
      return this.sprite(frame, { width: frame.width / 2, height: frame.height / 2, anchor: 0.5, ...pose })
    }
    const jump = button('Jump', { x: -edge, y: BAR.y, anchorX: 0, eye: 'left', ownHalfOnly: true })
    // The button is flat, so a larger area around it takes presses, too.
    const around = { x: jump.centerX, y: jump.y, anchor: 0.5, eye: 'left', ownHalfOnly: true } as const
    const jumpArea = new Drawing(jump.width + 60, jump.height + 80, () => {}, around)
    const plate = button('', {})
    const pad = new Group({ x: edge - plate.width / 2, y: BAR.y, eye: 'right', ownHalfOnly: true })
    const far = plate.width / 2 - 16
    const arrows = ways.map(({ button: name, x, y }) => button(name, { x: far * x, y: far * y, width: 25, height: 25 }))
    this.display.add<Actor>(jump, jumpArea)
    this.display.add(pad).add(plate, ...arrows)

    visit.step(() => {
      const [finger] = input.touching(pad)
      const { x, y } = finger ? this.display.toOwn(finger) : pad
      this.held = { jump: input.touching(jumpArea).length > 0, way: finger && wayTo(x - pad.x, y - pad.y) }
      jump.frame = this.frames('lt_xggh_operaJump')[Number(this.held.jump)]
      for (const [k, way] of ways.entries()) {
        arrows[k].frame = this.frames(`lt_xggh_opera${way.button}`)[Number(way === this.held.way)]
      }
    })
  }

  start() {
    const { depths, speed } = this.level
    const round = this.openRound({ target: TARGET })
    this.ownLevel = LMVHelper.rnd(0, depths - 1)
    this.series = 0
    this.layOut()
    this.tell()

    const nextDepth = columns.map(() => depthsOfColumn(depths))
    const addLogs = () => {
      for (const column of columns.keys()) this.addLog(column, nextDepth[column]())
    }
    round.after(0, addLogs)
    round.every((SCREEN / 5 / speed) * 1000, addLogs)
    round.step(() => this.control())
    round.after(SECONDS * 1000, () => this.end(() => round.lose()))
  }

  private tell() {
    this.score.text = this.earned
  }

  private layOut() {
    const level = this.ownLevel
    const bank = this.addInOwnColours('bankRegularAni', farBank)
    this.animate(bank, () => 'bankRegularAni', 10, { loop: true })
    this.nearBank = { ...nearBank, name: 'near bank', level, size: nearBank }
    this.farBank = { ...landing, name: 'far bank', level, size: landing }
    this.leaves = leaves.map(({ gap, x, y }) => {
      const leaf = this.add(eye => `flower${this.colourFor(eye)}`, { x, y, ...LEAF })
      return Object.assign(leaf, { name: `gap ${gap}`, level, size: LEAF })
    })
    this.logs = []
    this.floating = this.round.add(new Group(), this.river)
    this.dog = this.add(eye => dogSheet('walkRight', eye), { ...firstPlace, ...DOG })
    this.facing = 'Right'
    this.shown = ''
    this.standOn(this.nearBank)
    this.getReady()
  }

  /** Adds a thing with a picture for each eye. */
  private add(sheet: Sheet, { x, y, width, height }: Point & Size, { level = this.ownLevel, into = this.river } = {}) {
    const image = (eye: Eye) => this.sprite(`lt_xggh_${sheet(eye)}`, { width, height, anchor: 0.5 })
    return this.round.add(this.deep(image, { x, y }, this.shifted(level * this.depthStep) / this.river.scaleX), into)
  }

  /** Adds a thing that isn't coloured for one eye. Through red/blue glasses it lies on the screen. */
  private addInOwnColours(sheet: string, place: Point & Size) {
    return this.add(() => sheet, place, { level: this.layer.halves ? this.ownLevel : 0 })
  }

  private colourFor(eye: Eye) {
    return this.look(eye, { red: 'Red', blue: 'Blue', both: 'Regular' })
  }

  private animate({ leftEye, rightEye }: DepthPair, sheet: Sheet, fps: number, { loop = false, done = () => {} }) {
    this.round.animate(leftEye, this.frames(`lt_xggh_${sheet('left')}`), fps, { loop })
    this.round.animate(rightEye, this.frames(`lt_xggh_${sheet('right')}`), fps, { loop, done })
  }

  private addLog(column: number, drawnLevel: number) {
    const { x, way } = columns[column]
    const [start, end] = way === 'Down' ? [ABOVE, BELOW] : [BELOW, ABOVE]
    const name = `column ${column}`
    // If the dog's log has left the screen, the new one takes its place.
    const { perch } = this
    const isGone = way === 'Down' ? perch.y >= BELOW : perch.y <= ABOVE
    const lost = perch.name === name && isGone && this.stands ? perch : undefined
    const level = lost?.level ?? drawnLevel

    const sheet: Sheet = eye => `wood${this.colourFor(eye)}${way}`
    const place = { x: lost?.x ?? x + LMVHelper.rnd(-15, 15), y: start, ...LOG }
    const pair = this.add(sheet, place, { level, into: this.floating })
    const log = Object.assign(pair, { name, level, size: LOG })
    this.animate(log, sheet, 9, { loop: true })
    this.logs.push(log)
    if (lost) this.perch = log

    // The log floats on beyond `end` for its own length: by then the next log is there.
    const beyond = end + Math.sign(end - start) * LOG.height
    this.round.tween(log, { y: beyond }, (Math.abs(beyond - start) / this.level.speed) * 1000, {
      each: () => this.carry(log),
      done: () => this.remove(log),
    })
  }

  private get stands() {
    return this.state === 'free' || this.state === 'crouches'
  }

  private carry(log: Log) {
    if (this.perch === log && this.stands) this.dog.y = log.y + this.lower
  }

  private remove(log: Log) {
    log.remove()
    this.logs = this.logs.filter(other => other !== log)
    if (this.perch === log && this.stands) this.fall()
  }

  private control() {
    if (!this.stands) return
    const { keys } = this.layer.input
    if (keys.has('Space') || this.held.jump) this.crouch()
    else if (this.state === 'crouches') this.jump()
    else this.walk(ways.find(way => keys.has(`Arrow${way.way}`) || way === this.held.way))
  }

  private walk(to?: Way) {
    if (!to) return this.show(`walk${this.facing}`, 0)
    const { way, x, y } = to
    if (way === 'Left' || way === 'Right') this.facing = way
    this.show(`walk${way}`, 20)
    this.dog.x += (x * WALK * this.layer.across) / 60
    this.dog.y += (y * WALK) / 60
    if (this.isOn(this.perch)) this.standOn(this.perch)
    else this.fall()
  }

  /** Shows a motion of the dog, or with an `fps` of 0 only its first picture. */
  private show(motion: string, fps: number) {
    const shown = `${motion} ${fps}`
    if (shown === this.shown) return
    this.shown = shown
    this.animate(this.dog, eye => dogSheet(motion, eye), fps, { loop: true })
  }

  private isOn({ x, y, size }: Perch) {
    const { dog } = this
    const [top, bottom] = [y - size.height / 2, y + size.height / 2]
    return Math.abs(dog.x - x) <= size.width / 2 && dog.y + FEET.from >= top && dog.y + FEET.to <= bottom
  }

  private standOn(perch: Perch) {
    this.perch = perch
    this.lower = this.dog.y - perch.y
  }

  /** The fuller the power bar is when the key is let go, the farther the dog jumps. */
  private crouch() {
    if (this.state === 'crouches') return
    this.state = 'crouches'
    this.show(`squat${this.facing}`, 10)
    const rules = { yoyo: true, repeat: Number.POSITIVE_INFINITY, each: () => this.showPower() }
    this.charging = this.round.tween(this.power, { share: 1 }, FILL, rules)
  }

  private showPower() {
    crop(this.empty, 'left', 1 - this.power.share)
  }

  /** After a pause the dog has to crouch anew. */
  paused() {
    if (this.state !== 'crouches') return
    this.charging?.stop()
    this.getReady()
  }

  private jump() {
    this.state = 'jumps'
    this.charging?.stop()
    const far = this.power.share * FARTHEST
    const ms = Math.max((far / (JUMP * this.layer.across)) * 1000, SHORTEST_JUMP)
    this.show(`jump${this.facing}`, 7000 / ms)
    const x = this.dog.x + (this.facing === 'Right' ? far : -far)
    this.round.tween(this.dog, { x }, ms, { done: () => this.land() })
  }

  private land() {
    const { round, nearBank, farBank } = this
    const perch = [...this.logs, ...this.leaves, nearBank, farBank].find(perch => this.isOn(perch))
    if (perch?.level !== this.ownLevel) return this.miss()
    if (perch.name !== this.perch.name) this.countStep()
    this.standOn(perch)
    this.getReady()
    this.sound('lt_xggh_right')
    if (perch === farBank) this.end(() => round.win())
  }

  private countStep() {
    const { details } = this.round
    details.right++
    this.series++
    details.c_right = Math.max(details.c_right, this.series)
    this.scoreUp(this.level.points)
    this.tell()
  }

  private miss() {
    this.round.details.wrong++
    this.series = 0
    this.fall()
  }

  private fall() {
    this.state = 'falls'
    this.charging?.stop()
    this.sound('lt_xggh_wrong')
    this.scoreDown(POINTS_LOST)
    this.tell()
    const { dog } = this
    const isOverWater = dog.x > nearBank.x + nearBank.width / 2 && dog.x < farBank.x - farBank.width / 2
    if (isOverWater) this.splash()
    const sunk = { x: dog.x + 5, y: dog.y + 5, alpha: 0 }
    this.round.tween(dog, sunk, 200, { done: () => isOverWater || this.goBack() })
  }

  private splash() {
    const { x, y } = this.dog
    const splash = this.addInOwnColours('fallWater', { x, y, width: 175, height: 70 })
    const done = () => {
      splash.remove()
      this.goBack()
    }
    this.animate(splash, () => 'fallWater', 15, { done })
  }

  private goBack() {
    Object.assign(this.dog, { x: nearBank.x, y: nearBank.y - FEET.from, alpha: 1 })
    this.standOn(this.nearBank)
    this.getReady()
  }

  private getReady() {
    this.state = 'free'
    this.power.share = 0
    this.showPower()
  }

  private end(grade: () => void) {
    this.charging?.stop()
    this.show(`walk${this.facing}`, 0)
    grade()
  }
}

const dogSheet = (motion: string, eye: Eye) => `${motion}lt_xggh_${onBlack[eye] === eyeRed ? 'red' : 'blue'}`
