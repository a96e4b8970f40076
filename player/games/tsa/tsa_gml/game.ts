import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Drawing, type Eye, Group, type Point, type Sprite } from '../../../stage/actor.ts'
import { resized } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { overlap } from '../../shared/contact.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { eyeShare } from '../../shared/eye-share.ts'
import { parted, seenBy } from '../eyes.ts'
import { LANE, LAST_LANE, layCourse, VERGE } from './course.ts'
import { DASH, numberEnds } from './measures.ts'

/** By precision: strips to the goal, the cars' mean speed in heights of a strip a second, points for a strip. */
const levels = [
  { goal: 15, speed: 1, points: 5 },
  { goal: 20, speed: 1.15, points: 10 },
  { goal: 25, speed: 1.3, points: 15 },
  { goal: 30, speed: 1.45, points: 20 },
  { goal: 35, speed: 1.6, points: 25 },
]

const LIVES = 3
const POINTS_LOST = 5
/** Milliseconds that a step of the walker takes. */
const STEP = 320
/** Milliseconds for which the walker lies on the road after a hit. */
const LIE = 1000
/** From this strip on the walker gets no higher on the screen: the course moves down instead. */
const FOLLOWED = 4

const ART_HEIGHT = 2160
/**
 * How near the walker may come to bushes, in pixels of the art. A step aside that would end less than `reach` before a
 * bush is shortened: the walker's middle stays `stop` away from the bush. On a step forward the `shoulders` may reach
 * into bushes. Fingers steer less well, so touch devices are less strict, and `bush` makes their bushes narrower.
 */
const room = LMV.touchDevice
  ? { reach: 20, stop: { left: 40, right: 40 }, shoulders: { left: 20, right: 20, far: 16 }, bush: 0.8 }
  : { reach: 40, stop: { left: 78, right: 70 }, shoulders: { left: 24, right: 0, far: 0 }, bush: 1 }

interface Lane {
  /** Counted from the start, which is 0. */
  strip: number
  /** In pixels of the scene a second. Below 0 the cars drive to the left. */
  speed: number
  cars: Sprite[]
}

/** A walker crosses roads. Without the pattern each eye sees only its own cars. */
export default class RoadCrossing extends LMVGame {
  private panel!: Panel<'level' | 'lives' | 'steps' | 'score'>
  /** Holds everything but the scoreboard. From the strip `FOLLOWED` on it moves down as the walker advances. */
  private course!: Group
  /** Everything on the course but the roads. It vanishes when the round is over, while the roads stay. */
  private things!: Group
  private walker!: Sprite
  /** The places of the bushes on each strip. */
  private bushes: { left: number; right: number }[][] = []
  private lanes: Lane[] = []
  /** The strip on which the walker stands. */
  private strip = 0
  private state: 'stands' | 'goes aside' | 'advances' | 'lies' = 'stands'
  private move?: Scope

  private get level() {
    return this.byPrecision(levels)
  }

  private get stripHeight() {
    return this.height / 10
  }

  private get artScale() {
    return this.height / ART_HEIGHT
  }

  private get livesLeft() {
    return LIVES - this.round.details.wrong
  }

  override create() {
    this.panel = this.visit.add(this.scoreboard('tsa_gml_scoreboard', numberEnds, { height: 63 }))
    onDirection(this, direction => this.go(direction), {
      order: ['left', 'right', 'up', 'down'],
      busy: () => this.state !== 'stands',
    })
    super.create()
  }

  start() {
    const { goal } = this.level
    this.openRound({ target: goal })
    const strips = layCourse(goal)
    this.course = this.round.add(new Group())
    if (parted()) this.addRoads(strips)
    this.things = this.play.add(new Group(), this.course)
    if (!parted()) this.things.add(this.lines(strips))
    this.walker = this.things.add(this.sprite('tsa_gml_advance', { anchorX: 0.5, anchorY: 1 }))
    this.walker.scale = this.stripHeight / this.walker.naturalHeight
    this.addBushes(strips)
    const share = eyeShare('left')
    this.lanes = strips.flatMap((kind, strip) => (kind === VERGE ? [] : this.addLane(strip, share)))
    // Nearer cars hide those behind them.
    for (const { cars } of [...this.lanes].reverse()) this.things.add(...cars)
    this.panel.toFront()
    this.goToStart()
    this.play.step(() => this.drive())
  }

  private goToStart() {
    const raised = parted() && this.layer.halves ? this.hScale(5) : 0
    Object.assign(this.walker, { x: this.width / 2, y: this.height - raised })
    this.course.y = 0
    this.strip = 0
    this.stand()
    this.write()
  }

  private stand() {
    this.state = 'stands'
    this.walker.frame = this.frames('tsa_gml_advance')[0]
  }

  private write() {
    const steps = this.level.goal - this.strip
    this.panel.write({ level: this.precision, lives: this.livesLeft, steps, score: this.earned })
  }

  private bottomOf(strip: number) {
    return this.height - strip * this.stripHeight
  }

  private addRoads(strips: number[]) {
    const { files, across } = this.layer
    // Each strip covers a pixel of the strip below it, so that no gap opens while they move.
    const height = this.stripHeight + 1
    const roads = [VERGE, LAST_LANE, LANE].map(kind =>
      resized(files.frame(`tsa_gml_road_${kind}`), this.width / across, height),
    )
    for (const [strip, kind] of strips.entries()) {
      this.course.add(this.sprite(roads[kind], { y: this.bottomOf(strip + 1), scaleX: across }))
    }
  }

  /** Over the pattern there are no roads, only lines between the strips. */
  private lines(strips: number[]) {
    const line = this.hScale(2)
    const dash = this.width * DASH
    return new Drawing(this.width, this.height, g => {
      g.lineDashOffset = dash
      for (const [width, colour] of [
        [2 * line, '#3b2a52'],
        [line, '#00ffff'],
      ] as const) {
        g.lineWidth = width
        g.strokeStyle = colour
        for (const [strip, kind] of strips.entries()) {
          const y = this.bottomOf(strip + 1) + line / 2
          g.setLineDash(kind === LANE ? [dash, dash] : [])
          g.beginPath()
          g.moveTo(0, y)
          g.lineTo(this.width, y)
          g.stroke()
        }
      }
    })
  }

  /** Each verge has four or three bushes, by turns; at the first level two, but none at the start. */
  private addBushes(strips: number[]) {
    const { width, height } = this
    const two = [1, 2].map(k => (k * width) / 3)
    const three = [1, 2, 3].map(k => (k * width) / 4)
    const four = [0, 1, 2, 3].map(k => height / 5 + (k * (width - (2 * height) / 5)) / 3)
    let verges = 0
    const placesOn = (strip: number) => {
      if (this.precision === 1) return strip ? two : []
      return verges++ % 2 ? three : four
    }
    const add = (x: number, y: number) => {
      const bush = this.things.add(
        this.sprite(`tsa_gml_grass${this.look}`, { x, y, anchor: 0.5, scale: this.artScale }),
      )
      const { left, right } = bush
      bush.scaleX *= room.bush
      return { left, right }
    }
    this.bushes = strips.map((kind, strip) =>
      kind === VERGE ? placesOn(strip).map(x => add(x, this.bottomOf(strip + 0.5))) : [],
    )
  }

  /** Ending of the pictures' names. Without the pattern red/blue glasses need pure colours, which part the eyes. */
  private get look() {
    if (this.layer.halves) return LMV.touchDevice ? '' : '_pzg'
    return parted() ? '_hl' : ''
  }

  /** Two cars follow each other round and round. */
  private addLane(strip: number, share: () => Eye): Lane {
    const way = LMVHelper.pick([-1, 1])
    const speed = Math.trunc((way * this.height * this.level.speed) / 10 + LMVHelper.rnd(-30, 30))
    const x = LMVHelper.rnd(150, this.width - 150)
    const cars = [x, x - way * this.gap].map(x => this.addCar(share(), way, { x, y: this.bottomOf(strip) }))
    return { strip, speed, cars }
  }

  private get gap() {
    return Math.floor((4 * this.width) / 7)
  }

  /** `place` is where the car's front is. */
  private addCar(eye: Eye, way: number, place: Point) {
    const key = `tsa_gml_car_${eye === 'left' ? 'yellow' : 'green'}${this.look}_${way > 0 ? 'l' : 'r'}`
    const pose = { ...place, anchorX: way > 0 ? 1 : 0, anchorY: 1, scale: this.artScale, ...seenBy(eye) }
    return this.things.add(this.sprite(key, pose))
  }

  private drive() {
    if (this.state === 'lies') return
    for (const { speed, cars } of this.lanes) {
      for (const car of cars) car.x += speed / 60
      for (const [i, car] of cars.entries()) {
        const isGone = speed > 0 ? car.left > this.width : car.right < 0
        if (isGone) car.x = cars[1 - i].x - Math.sign(speed) * this.gap
      }
    }
    this.checkHit()
  }

  private go(direction: Direction) {
    if (this.state !== 'stands' || direction === 'down') return
    if (direction === 'up') this.advance()
    else this.goAside(direction)
  }

  private goAside(side: 'left' | 'right') {
    this.state = 'goes aside'
    const way = this.wayTo(side)
    this.take(side, { x: this.walker.x + (side === 'left' ? -way : way) })
  }

  /** How far the walker goes to this side: a whole step, or up to a bush or the edge of the screen if that is near. */
  private wayTo(side: 'left' | 'right') {
    const { walker, stripHeight } = this
    const half = walker.width / 2
    const ahead = (x: number) => (side === 'left' ? walker.x - x : x - walker.x)
    const edge = ahead(side === 'left' ? 0 : this.width) - this.hScale(10)
    if (half + stripHeight > edge) return edge - half
    for (const bush of this.bushes[this.strip]) {
      const near = ahead(side === 'left' ? bush.right : bush.left)
      if (near <= -half) continue
      if (near <= half) return 0
      if (near < half + stripHeight + this.art(room.reach)) return near - this.art(room.stop[side])
    }
    return stripHeight
  }

  /** If a bush is in the way, the walker walks on the spot. */
  private advance() {
    this.state = 'advances'
    const { walker, course, stripHeight } = this
    if (this.isBlocked()) return this.take('advance', {})
    const scroll = this.strip < FOLLOWED ? 0 : stripHeight
    this.take('advance', { y: walker.y - stripHeight }, { y: course.y + scroll }, () => this.arrive())
  }

  private isBlocked() {
    const { walker } = this
    const { left, right, far } = room.shoulders
    const [first, last, end] = [
      walker.left + this.art(left),
      walker.right - this.art(right),
      walker.right - this.art(far),
    ]
    return this.bushes[this.strip + 1].some(
      bush => (first > bush.left && first < bush.right) || (last > bush.left && end < bush.right),
    )
  }

  /** A length of the art, in whole pixels of the layer. */
  private art(length: number) {
    return Math.trunc(length * this.artScale)
  }

  private take(sheet: 'left' | 'right' | 'advance', to: Partial<Point>, scroll: Partial<Point> = {}, then = () => {}) {
    this.sound('tsa_gml_walk')
    const move = this.play.part()
    this.move = move
    move.animate(this.walker, this.frames(`tsa_gml_${sheet}`), 12, { loop: true })
    move.tween(this.course, scroll, STEP)
    const done = () => {
      move.end()
      this.stand()
      then()
    }
    move.tween(this.walker, to, STEP, { done })
  }

  private arrive() {
    this.strip++
    this.round.details.right++
    this.scoreUp(this.level.points)
    this.write()
    if (this.strip === this.level.goal) this.round.win()
  }

  /** Cars count only on the strip on which the walker is, or to which it's on its way. */
  private checkHit() {
    const { strip, state, walker } = this
    for (const lane of this.lanes) {
      if (lane.strip !== strip && !(state === 'advances' && lane.strip === strip + 1)) continue
      const car = lane.cars.find(car => overlap(car, walker))
      if (car) return this.hit(car, lane)
    }
  }

  private hit(car: Sprite, { strip, speed }: Lane) {
    const { walker } = this
    this.move?.end()
    this.state = 'lies'
    this.round.details.wrong++
    this.sound('tsa_gml_fail')
    this.scoreDown(POINTS_LOST)
    this.write()
    if (!this.livesLeft) return this.round.lose()

    // The car pushes the walker along, unless its rear end has already passed the walker's middle.
    const isBehind = speed > 0 ? car.left < walker.x : car.right > walker.x
    const toRight = isBehind === speed > 0
    walker.x += ((toRight ? 1 : -1) * walker.width) / 4
    walker.frame = this.layer.files.frame(`tsa_gml_tumble_${toRight ? 'r' : 'l'}`)
    const isHalfWayOn = strip === this.strip && car.bottom - walker.bottom > this.stripHeight / 2
    if (isHalfWayOn) walker.y += Math.trunc(this.height / (this.layer.halves ? 30 : 40))
    this.play.after(LIE, () => this.goToStart())
  }
}
