import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, Group, type Point, type Pose, type Sprite } from '../../../stage/actor.ts'
import { DepthPair } from '../../../stage/depth-pair.ts'
import { painted, resized } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { oddRow } from '../../shared/odd-row.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { countdown } from '../../shared/time.ts'
import { FusionGame } from '../fusion.ts'

/** By precision: the time, rocks to reach, rocks in a row, and by how many layer pixels the odd rock stands out. */
const levels = [
  { seconds: 120, climbs: 3, rocks: 3, further: 16 },
  { seconds: 120, climbs: 6, rocks: 3, further: 13 },
  { seconds: 180, climbs: 9, rocks: 4, further: 10 },
  { seconds: 180, climbs: 12, rocks: 4, further: 8 },
  { seconds: 180, climbs: 15, rocks: 4, further: 6 },
]
const POINTS = 32
/** Milliseconds of a leap, and of all that moves with it. */
const LEAP = 800
const FPS = 25
/** Frames at which the ram has ducked, falls if the rock crumbles, and has landed. */
const jump = { ducked: 6, falling: 15, landed: 30 }
/** How far apart the cliff's images are, in pixels of the art, once the scene is squeezed into a half for each eye. */
const BEHIND = 40
/** In layer pixels: further than the images of any rock are apart. */
const BEHIND_ROCKS = 40
/** How many frames show the cup flashing up. In all later frames it shines. */
const FLASH = 5

/** The ram jumps onto each row's rock that stands out, up to the summit. As it climbs, the cliff moves, not the ram. */
export default class RockClimbing extends FusionGame {
  private board!: Panel<'level' | 'rest' | 'time' | 'score'>
  private clock!: Run
  private cliff!: DepthPair
  /** The wall, and the ram in front of it. */
  private scene!: Group
  /** Things that move with the cliff. */
  private wall!: Group
  private rocks!: Group
  private platform!: Sprite
  private ram!: Sprite
  private cup!: Sprite
  private isLeaping = false

  private get level() {
    return this.byPrecision(levels)
  }

  /** All art has one scale; the scoreboard gives it. */
  private get artScale() {
    return this.hScale(71) / this.layer.files.frame('rh_py_scoreboard').height
  }

  /** Where the platform stands, beneath the ram. */
  private get foot() {
    return { x: this.width / 2, y: this.height - this.hScale(17) }
  }

  /** How far above the platform the next rocks are. */
  private get rise() {
    return this.foot.y - this.height / 2 + this.hScale(25)
  }

  override create() {
    this.cliff = this.visit.add(this.paintCliff())
    this.scene = this.visit.add(new Group())
    this.wall = this.scene.add(new Group())
    this.scroll()
    const [level, rest, time, score] = numberEnds
    this.board = this.visit.add(this.scoreboard('rh_py_scoreboard', { level, rest, time, score }))
    super.create()
  }

  start() {
    const { seconds, climbs } = this.level
    const round = this.openRound({ target: climbs })
    this.board.write({ level: this.precision, rest: climbs, score: 0 })
    const tell = (left: number) => this.board.write({ time: LMVHelper.clock(left) })
    this.clock = countdown(round, seconds, tell, () => this.fail())
    this.openSet()
    this.rocks = this.set.add(new Group(), this.wall)
    this.platform = this.addPlatform(this.foot)
    const place = { x: this.foot.x, y: this.height - this.hScale(62) }
    this.ram = this.set.add(this.art('rh_py_standing', place), this.scene)
    this.layRow(this.wall)
    this.stand()
  }

  private art(key: string, pose: Pose = {}) {
    return this.sprite(key, { scale: this.artScale, anchorX: 0.5, anchorY: 1, ...pose })
  }

  private addPlatform({ x, y }: Point) {
    return this.set.add(this.art('rh_py_platform', { x: x - this.wall.x, y: y - this.wall.y }), this.wall)
  }

  /** Adds the row of rocks that is above the ram once the wall stands at `wall`. */
  private layRow(wall: Point) {
    const row = this.rocks.add(new Group({ x: -wall.x, y: -wall.y }))
    const { rocks: count, further } = this.level
    const { width } = this.rock().leftEye
    for (const { x, apart, isOdd } of oddRow(this, { count, width, further })) {
      const rock = row.add(this.rock())
      // Through red/blue glasses the odd rock is nearer, whichever way the eyes turn.
      Object.assign(rock, { x, y: this.foot.y - this.rise, apart: this.layer.halves ? this.apart(apart) : -apart })
      this.set.press(rock, () => this.isLeaping || this.leap(rock, isOdd), { wanted: () => isOdd })
    }
    return row
  }

  private rock() {
    if (this.layer.halves) return new DepthPair(this.art('rh_py_rock'), this.art('rh_py_rock'))
    // On the dark cliff the colours of the two eyes' images add up.
    const look = { blend: 'lighten' } as const
    return new DepthPair(this.art('rh_py_rock_blue', look), this.art('rh_py_rock_red', look), 'right')
  }

  private stand() {
    this.isLeaping = false
    this.set.animate(this.ram, this.frames('rh_py_standing'), FPS, { loop: true })
  }

  /** The rock that stands out comes down under the ram and turns into its platform. Any other crumbles. */
  private leap(rock: DepthPair, isOdd: boolean) {
    this.isLeaping = true
    const isLast = isOdd && this.round.details.right + 1 === this.level.climbs
    if (isLast || !isOdd) this.clock.stop()
    const wall = { x: this.wall.x + this.foot.x - rock.x, y: this.wall.y + this.rise }
    this.takeOff(isOdd ? jump.landed : jump.falling, () => {
      this.vanish(rock.parent!)
      this.vanish(this.platform)
      if (isOdd) this.platform = this.appear(this.addPlatform(rock))
      if (isLast) this.addSummit(wall)
      else this.appear(this.layRow(wall))
      this.moveWall(wall, () => (isOdd ? this.land(isLast) : this.fall()))
    })
  }

  private takeOff(until: number, then: () => void) {
    const frames = this.frames('rh_py_jump')
    const done = () => {
      this.sound('rh_py_jump')
      this.set.animate(this.ram, frames.slice(jump.ducked, until), FPS)
      then()
    }
    this.set.animate(this.ram, frames.slice(0, jump.ducked), FPS, { done })
  }

  private appear<Thing extends Actor>(thing: Thing) {
    thing.alpha = 0
    this.set.tween<Actor>(thing, { alpha: 1 }, LEAP)
    return thing
  }

  private vanish(thing: Actor) {
    this.set.tween(thing, { alpha: 0 }, LEAP, { done: () => thing.remove() })
  }

  private moveWall(to: Point, done: () => void) {
    this.set.tween(this.wall, to, LEAP, { each: () => this.scroll(), done })
  }

  private land(isLast: boolean) {
    const { details } = this.round
    details.right++
    this.scoreUp(POINTS)
    this.board.write({ rest: this.level.climbs - details.right, score: this.earned })
    if (isLast) this.reachSummit()
    else this.stand()
  }

  private fall() {
    this.sound('rh_py_fail')
    this.round.details.wrong++
    this.set.tween(this.ram, { y: this.ram.y + this.height / 2 + this.hScale(8) }, LEAP)
    this.fail()
  }

  private fail() {
    this.rocks.remove()
    this.end('lose')
  }

  /** Adds the summit, which is a leap above the ram once the wall stands at `wall`. */
  private addSummit(wall: Point) {
    const [x, y] = [this.foot.x - wall.x, -this.rise - wall.y]
    this.set.add(this.art('rh_py_peak', { x, y, anchorY: 0 }), this.wall)
    this.cup = this.set.add(this.art('rh_py_award', { x, y: y + this.height - 1 }), this.wall)
  }

  private reachSummit() {
    const wall = { x: this.wall.x, y: this.wall.y + this.rise }
    this.takeOff(jump.landed, () => {
      this.vanish(this.platform)
      this.moveWall(wall, () => this.set.animate(this.ram, this.frames('rh_py_happy'), FPS, { loop: true }))
      this.set.after(0.75 * LEAP, () => this.raiseCup(this.height / 2 + this.hScale(70) - wall.y))
    })
  }

  private raiseCup(y: number) {
    this.sound('rh_py_success')
    const frames = this.frames('rh_py_award')
    const shine = () => {
      this.set.animate(this.cup, frames.slice(FLASH), 12, { loop: true })
      this.set.after(1000, () => this.succeed())
    }
    const flash = () => this.set.animate(this.cup, frames.slice(0, FLASH), FPS, { done: shine })
    this.set.tween(this.cup, { y }, LEAP, { done: flash })
  }

  /** Wins the round. Only the cliff and the scoreboard stay in sight. */
  private succeed() {
    this.set.end()
    this.end('win')
  }

  /** Pixels after which the cliff repeats itself. */
  private get tile() {
    return Math.round(this.layer.files.frame('rh_py_surface').height * this.artScale)
  }

  /** Paints a cliff at least a tile larger than the layer: it jumps back after each tile, unseen, and seems endless. */
  private paintCliff() {
    const side = this.tile
    const { image } = resized(this.layer.files.frame('rh_py_surface'), side, side)
    const [columns, rows] = [this.width, this.height].map(length => Math.ceil(length / side) + 1)
    const stones = painted(columns * side, rows * side, g => {
      for (let column = 0; column < columns; column++) {
        for (let row = 0; row < rows; row++) g.drawImage(image, column * side, row * side)
      }
    })
    const cliff = new DepthPair(this.sprite(stones), this.sprite(stones))
    // Through red/blue glasses both eyes see the same cliff.
    cliff.rightEye.visible = this.layer.halves
    return cliff
  }

  /** The cliff moves with the wall. If each eye has a half of the screen, it lies farther away than the rocks. */
  private scroll() {
    const { tile, wall, cliff } = this
    const wrapped = (at: number) => (((Math.round(at) % tile) + tile) % tile) - tile
    // If eyes turn outwards on a low screen, the cliff would else look nearer than some rocks.
    const behind = Math.max(2 * BEHIND * this.artScale, this.outwards ? BEHIND_ROCKS : 0)
    cliff.leftEye.x = wrapped(wall.x)
    cliff.rightEye.x = wrapped(wall.x + behind)
    cliff.y = wrapped(wall.y)
  }
}
