import { LMVGame } from '../../../core/game.ts'
import { type Eye, Group, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Outlines } from '../../../stage/files.ts'
import { painted } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { eyeShare } from '../../shared/eye-share.ts'
import { disc, outlineOf, touch } from '../../shared/outlines.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { parted, partedByColour, seenBy } from '../eyes.ts'
import { type Load, loader } from './load.ts'
import { pictures, way } from './measures.ts'

/** By precision: apples to collect, how fast the runner is, and what lies on the ramp. */
const levels = [
  { apples: 10, pace: 1.4, load: { bombEvery: [2], mostApples: 2 } },
  { apples: 20, pace: 1.5, load: { bombEvery: [2], mostApples: 2 } },
  { apples: 30, pace: 1.6, load: { bombEvery: [1, 2], mostApples: 2 } },
  { apples: 40, pace: 1.7, load: { bombEvery: [1], mostApples: 5 } },
  { apples: 50, pace: 1.8, load: { bombEvery: [1], mostApples: 5 } },
]

const LIVES = 3
const POINTS = 50

// Lengths are pixels of the art where nothing else is said, speeds are per step.

/** How far the runner comes in a step at pace 1. */
const SPEED = way.length / 450
/** In degrees. */
const SLOPE = (Math.atan2(way.drop, way.length) * 180) / Math.PI
const TILT_TIME = 200

/** How far down the screen the way begins. */
const TOP = 482
/** After this many stretches the ramp rises under the runner, who gets no lower on the screen. */
const FOLLOWED = 2

/** Where the runner waits: a little in front of a stretch's beginning. */
const START = -38
/** Takes the runner half its width further in the 12 steps in which it leans forward. */
const FIRST_SPEED = pictures.runner.width / 2 / 12

/** The bomb's radius. */
const BOMB = pictures.bomb.body * pictures.bomb.scale
/** `up`: how far the runner runs while a jump rises, first on stretches before `FOLLOWED`, then on all others. */
const JUMP = { speed: BOMB / 7, climb: 1.2, up: [5 * BOMB, 6 * BOMB] }

/** How far apples and bombs stand above the road's middle line: on the road itself both eyes would see them. */
const BACK = 28

/** How many stretches of the way lie ahead of the runner. */
const AHEAD = 5
/** How many stretches are kept behind the runner, at most. */
const BEHIND = 5

/** A sign stands to the left of every fourth stretch of the ramp. */
const SIGNS = { every: 4, x: -1063, y: 18 }
/** Design pixels from the middle to the walls. */
const WALLS = 464

interface Stretch {
  scope: Scope
  apples: Sprite[]
  bomb?: Sprite
}

/** A runner on a zigzag ramp takes apples and jumps over bombs. Without the pattern each of these is for one eye. */
export default class RampRun extends LMVGame {
  private panel!: Panel<'level' | 'lives' | 'rest' | 'score'>
  /** Measures in pixels of the art: across from the middle of the screen, down from the beginning of the way. */
  private ramp!: Group
  private roads!: Group
  private things!: Group
  private stretches: Stretch[] = []
  private nextLoad!: () => Load
  private nextEye!: () => Eye

  private runner!: Sprite
  private state: 'stands' | 'runs' | 'lies' = 'stands'
  /** Lasts from a start until the runner hits a bomb, or the round ends. */
  private run!: Scope
  /** The number of the stretch on which the runner is. */
  private stretch = 0
  /** How far along the stretch the runner is. */
  private along = 0
  /** How high above the ramp the runner is. */
  private up = 0
  /** How far the runner still goes until a jump stops rising. */
  private rising = 0

  private get level() {
    return this.byPrecision(levels)
  }

  /** Where no pattern shows and colours needn't part the eyes, the ramp lies on a hill. */
  private get onHill() {
    return parted() && this.layer.halves
  }

  private get lives() {
    return LIVES - this.round.details.wrong
  }

  private get rest() {
    const { target, right } = this.round.details
    return Math.max(target - right, 0)
  }

  private get inTheAir() {
    return this.rising > 0 || this.up > 0
  }

  /** All art but the bombs and the walls has this scale; the scoreboard gives it. */
  private get artScale() {
    return this.panel.board.scaleY
  }

  override create() {
    const [level, lives, rest, score] = numberEnds
    this.panel = this.scoreboard('tsa_pk_scoreboard', { level, lives, rest, score })
    this.ramp = this.visit.add(new Group({ x: this.width / 2, scale: this.artScale }))
    this.roads = this.ramp.add(new Group())
    this.addSides()
    this.visit.add(this.panel)
    super.create()
  }

  private addSides() {
    const middle = this.width / 2
    if (parted()) {
      const far = this.hScale(WALLS)
      // The art's scale is rounded: by it the walls could end a little above the lower edge.
      const size = { scale: this.artScale, height: this.height }
      this.visit.add(this.sprite('tsa_pk_wall_left', { x: middle - far, anchorX: 1, ...size }))
      this.visit.add(this.sprite('tsa_pk_wall_right', { x: middle + far, ...size }))
      return
    }
    const line = painted(this.hScale(4), this.height, g => {
      g.fillStyle = '#96b7e3'
      g.fillRect(0, 0, this.width, this.height)
    })
    const far = (pictures.road.width / 2) * this.artScale
    for (const x of [middle - far, middle + far]) this.visit.add(this.sprite(line, { x }))
  }

  start() {
    const { apples, load } = this.level
    this.openRound({ target: apples })
    this.things = this.play.add(new Group(), this.ramp)
    this.nextLoad = loader(load)
    this.nextEye = eyeShare('left')
    for (const above of [-3, -2, -1]) this.addRoad(above, this.ground)
    this.stretches = []
    for (let n = 0; n <= AHEAD; n++) this.addStretch()

    const { soles, height } = pictures.runner
    const pose = { anchorX: 0.5, anchorY: soles / height }
    this.runner = this.play.add(this.sprite('tsa_pk_walk', pose), this.ramp)
    this.stretch = this.up = this.rising = 0
    this.lineUp()
    this.tell()
    this.play.press(null, () => this.press(), { each: true })
  }

  private tell() {
    const { lives, rest } = this
    this.panel.write({ level: this.precision, lives, rest, score: this.earned })
  }

  /** The scope of the ramp's pictures: on a hill they stay in sight while the round is graded. */
  private get ground() {
    return this.onHill ? this.round : this.play
  }

  /** Even stretches lead to the right, odd ones back to the left. */
  private sideOf(stretch: number) {
    return stretch % 2 ? -1 : 1
  }

  /** Where `along` is below 0, in front of a stretch's beginning, the way is level. */
  private pointOn(stretch: number, along: number): Point {
    return {
      x: this.sideOf(stretch) * (along - way.length / 2),
      y: (stretch + Math.max(along, 0) / way.length) * way.drop,
    }
  }

  private addStretch() {
    const number = this.stretches.length
    const scope = this.ground.part()
    this.addRoad(number, scope)
    if (number % SIGNS.every === 0) this.addSign(number, scope)
    const { apples, bomb } = this.nextLoad()
    const put = (thing: 'apple' | 'bomb', along: number, scale = 1) => {
      const { x, y } = this.pointOn(number, along)
      const sprite = this.picture(thing, this.nextEye())
      Object.assign(sprite, { x, y: y - BACK, scaleX: this.sideOf(number) * scale, scaleY: scale })
      return scope.add(sprite, this.things)
    }
    this.stretches.push({
      scope,
      apples: apples.map(along => put('apple', along)),
      bomb: bomb ? put('bomb', bomb, pictures.bomb.scale) : undefined,
    })
  }

  private addRoad(stretch: number, scope: Scope) {
    const isEven = stretch % 2 === 0
    const { top } = this.onHill ? pictures.hill : pictures.road
    const key = this.onHill ? (isEven ? 'road3' : 'road2') : isEven ? 'road1' : 'road'
    const y = stretch * way.drop - top
    scope.add(this.sprite(`tsa_pk_${key}`, { y, anchorX: 0.5 }), this.roads)
  }

  private addSign(stretch: number, scope: Scope) {
    const key = stretch % (2 * SIGNS.every) ? 'tsa_pk_board1' : 'tsa_pk_board'
    const place = { x: SIGNS.x, y: stretch * way.drop + SIGNS.y, anchorX: 1, anchorY: 1 }
    scope.add(this.sprite(key, place), this.things)
  }

  /** Red for the left eye and blue for the right one, where colour parts the eyes. */
  private picture(thing: 'apple' | 'bomb', eye: Eye) {
    const colour = partedByColour() ? (eye === 'left' ? 3 : 1) : ''
    return this.sprite(`tsa_pk_${thing}${colour}`, { anchorX: 0.5, anchorY: 1, ...seenBy(eye) })
  }

  private lineUp() {
    this.state = 'stands'
    this.along = START
    this.runner.angle = 0
    this.show('walk', 20, { loop: true })
    this.place()
  }

  /** Shows one of the runner's movements, facing its way. */
  private show(movement: 'walk' | 'jump' | 'fall', fps: number, rules?: { loop: boolean }) {
    const frames = this.frames(`tsa_pk_${movement}${this.sideOf(this.stretch) < 0 ? 1 : ''}`)
    this.play.animate(this.runner, frames, fps, rules)
  }

  private place() {
    const { x, y } = this.pointOn(this.stretch, this.along)
    Object.assign(this.runner, { x, y: y - this.up })
    this.ramp.y = (TOP - Math.max(y - FOLLOWED * way.drop, 0)) * this.artScale
  }

  private press() {
    if (this.state === 'stands') this.setOff()
    else if (this.state === 'runs' && this.rest && !this.inTheAir) this.jump()
  }

  private setOff() {
    this.state = 'runs'
    this.run = this.play.part()
    this.lean()
    this.run.step(() => this.move())
  }

  private lean(done?: () => void) {
    this.run.tween(this.runner, { angle: this.sideOf(this.stretch) * SLOPE }, TILT_TIME, { done })
  }

  private jump() {
    this.sound('tsa_pk_jump')
    this.rising = JUMP.up[this.stretch < FOLLOWED ? 0 : 1]
    this.show('jump', 20)
  }

  private move() {
    const speed = this.speed
    this.along += speed
    if (this.rising > 0) {
      this.rising -= speed
      this.up += speed * JUMP.climb
    } else if (this.up > 0) {
      this.up -= speed
      if (this.up <= 0) this.land()
    }
    if (this.along >= way.length) this.turn()
    this.place()
    this.touchThings()
  }

  private get speed() {
    if (this.inTheAir) return JUMP.speed
    return this.run.now <= TILT_TIME ? FIRST_SPEED : SPEED * this.level.pace
  }

  private land() {
    this.up = 0
    this.show('walk', 25, { loop: true })
  }

  /** Leads the runner onto the next stretch. A runner in the air turns as well, and begins to come down. */
  private turn() {
    this.along -= way.length
    this.stretch++
    this.rising = 0
    this.addStretch()
    this.stretches[this.stretch - BEHIND - 1]?.scope.end()
    this.lean(() => {
      const hasJumpedSince = this.rising > 0
      if (!hasJumpedSince) this.show('walk', 25, { loop: true })
    })
  }

  private touchThings() {
    const { apples, bomb } = this.stretches[this.stretch]
    const { tsa_pk_walk } = this.layer.files.data<Outlines>('tsa_pk_player')
    const body = outlineOf(tsa_pk_walk, this.runner)
    for (const apple of apples) {
      const { x, centerY: y, width } = apple
      if (apple.onStage && touch(body, disc({ x, y }, width / 2))) this.take(apple)
    }
    if (!bomb?.onStage || !this.rest) return
    const ball = { x: bomb.x - this.sideOf(this.stretch) * (bomb.width / 2 - BOMB), y: bomb.bottom - BOMB }
    if (touch(body, disc(ball, BOMB))) this.fall(bomb)
  }

  private take(apple: Sprite) {
    this.sound('tsa_pk_right')
    this.round.details.right++
    this.scoreUp(POINTS)
    this.tell()
    this.replace(apple, 'light', () => this.rest || this.round.win())
  }

  private fall(bomb: Sprite) {
    this.run.end()
    this.state = 'lies'
    this.rising = this.up = 0
    this.place()
    this.show('fall', 50)
    this.sound('tsa_pk_wrong')
    this.round.details.wrong++
    this.tell()
    this.replace(bomb, 'boom', () => (this.lives ? this.lineUp() : this.round.lose()))
  }

  /** Puts a flash in a thing's place. If each eye has a half of the screen, only the thing's eye sees the flash. */
  private replace(thing: Sprite, name: 'light' | 'boom', done: () => void) {
    const { x, centerY: y, eye } = thing
    thing.remove()
    const flash = this.play.add(this.sprite(`tsa_pk_${name}`, { x, y, eye, anchor: 0.5 }), this.things)
    const gone = () => {
      flash.remove()
      done()
    }
    this.play.animate(flash, this.frames(`tsa_pk_${name}`), 25, { done: gone })
  }
}
