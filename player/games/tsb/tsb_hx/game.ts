import { LMVHelper } from '../../../core/helper.ts'
import { Group, Label, type Sprite, type SpritePose } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Run, Scope } from '../../../stage/scope.ts'
import { overlap } from '../../shared/contact.ts'
import { type Direction, onArrowKey, onSwipe } from '../../shared/directions.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { numberEnds } from './measures.ts'

/** By precision: milliseconds between two things on the run, and cakes to collect. */
const levels = [
  { pause: 2400, cakes: 5 },
  { pause: 2250, cakes: 8 },
  { pause: 2100, cakes: 11 },
  { pause: 1800, cakes: 14 },
  { pause: 1650, cakes: 18 },
]

/** From slow to fast: pictures of the scenery a second, and design pixels a second by which things come nearer. */
const speeds = [
  { fps: 24, fall: 50 },
  { fps: 28, fall: 60 },
  { fps: 30, fall: 70 },
  { fps: 34, fall: 80 },
  { fps: 36, fall: 85 },
]

const CHANCES = 3
const POINTS = 60
/** Kinds 5 and 6 are cakes. Kinds 1 to 4 stand in the way. */
const FIRST_CAKE = 5

/** In design pixels: how far the skier goes to the side in a step. */
const STEP = 6
/** How far from the middle the skier can go, in design pixels. */
const REACH = { left: 462, right: 462 }
/** How far from the middle a finger can lead the skier, in design pixels: less far to the right than the keys. */
const FINGER_REACH = { left: 462, right: 338 }
/** Degrees within which a swipe counts as up: a finger that steers mustn't make the skier faster. */
const UP = 30

interface Thing {
  sprite: Sprite
  isCake: boolean
}

/** A skier collects cakes and keeps clear of obstacles. Each thing is for one eye only. */
export default class SkiRun extends StagePictureGame {
  private panel!: Panel<keyof typeof numberEnds>
  private chances!: Sprite
  private gauge!: Sprite
  private arrow!: Sprite
  private skier!: Sprite
  /** The shadow under the skis. The skier collects, or runs into, what touches it. */
  private hit!: Sprite
  private scenery: { sprite: Sprite; frames: readonly Frame[] }[] = []
  /** How many pictures of the scenery have gone by, at whatever speed. */
  private way = 0

  private slope!: Group
  private things: Thing[] = []
  /** From the start to a crash, or to the end of the round. */
  private run?: Scope
  /** The part of the run with cakes still to collect. */
  private traffic!: Scope
  private speed = 0
  private gliding?: Run

  private get level() {
    return this.byPrecision(levels)
  }

  private get rest() {
    const { target, right } = this.round.details
    return target - right
  }

  private get waiting() {
    return this.arrow.visible
  }

  private get moving() {
    return !!this.run?.live
  }

  override create() {
    const { halves } = this.layer
    this.backdrop('tsb_hx_bg', 2.5 * this.height, this.height)
    this.scenery = []
    if (halves) {
      const spray = { x: this.width / 2, y: this.height, anchorX: 0.5, anchorY: 1 }
      this.addScenery('snow', { ...spray, width: 2.5 * this.height, height: this.hScale(391) })
    }
    this.slope = this.visit.add(new Group())
    this.panel = this.visit.add(this.scoreboard('tsb_hx_panel', numberEnds))
    this.chances = this.visit.add(this.art('tsb_hx_chance', this.at(-267, 14)))
    this.gauge = this.visit.add(this.art('tsb_hx_rate', { ...this.at(0, 60), anchorX: 0.5 }))
    this.addScenery('car', { x: this.width, anchorX: 0.65 })
    const middle = { x: this.width / 2, y: this.height / 2 - this.hScale(70), anchorX: 1 }
    this.addScenery('tree', middle)
    this.addScenery('tree', { ...middle, scaleX: -1 })

    this.arrow = this.visit.add(this.art('tsb_hx_arrow', { ...this.at(0, 400), anchorX: 0.5 }))
    this.visit.animate(this.arrow, this.frames('tsb_hx_arrow'), 24, { loop: true })
    this.hit = this.visit.add(this.art('tsb_hx_hit', { ...this.at(0, 589 + 105), anchorX: 0.5 }))
    this.skier = this.visit.add(this.art('tsb_hx_ski', { ...this.at(0, 589), anchorX: 0.5 }))

    onArrowKey(this, key => this.command(key), {
      order: ['up', 'down', 'right', 'left'],
      held: ['left', 'right'],
      letGo: key => this.letGo(key),
    })
    onSwipe(this, direction => this.command(direction), { up: UP })
    super.create()
  }

  private addScenery(name: string, pose: SpritePose) {
    const frames = this.frames(`tsb_hx_${name}`)
    this.scenery.push({ sprite: this.visit.add(this.art(frames[0], pose)), frames })
  }

  start() {
    this.openRound({ target: this.level.cakes })
    this.speed = 0
    this.lineUp()
    this.tell()
  }

  private tell() {
    const { wrong } = this.round.details
    this.panel.write({ level: this.precision, rest: this.rest, score: this.earned })
    this.chances.frame = this.frames('tsb_hx_chance')[Math.max(CHANCES - wrong, 0)]
    this.gauge.frame = this.frames('tsb_hx_rate')[this.speed]
  }

  private lineUp() {
    this.clearSlope()
    this.moveTo(this.width / 2)
    this.skier.frame = this.frames('tsb_hx_ski')[0]
    this.arrow.visible = true
  }

  private clearSlope() {
    this.slope.clear()
    this.things = []
  }

  private command(direction: Direction) {
    if (this.waiting && direction === 'up') return this.setOff()
    if (!this.moving) return
    if (direction === 'up') this.changeSpeed(this.speed + 1)
    else if (direction === 'down') this.changeSpeed(this.speed - 1)
    else this.steer(direction)
  }

  private setOff() {
    this.arrow.visible = false
    this.speed = Math.max(this.speed, 1)
    this.tell()
    this.glide(24)
    const run = this.round.part()
    this.run = run
    const music = this.layer.sounds.play('tsb_hx_ski_bgm', { loop: true })
    run.onEnd(() => music.stop())
    followFinger(run, this.skier, { move: ({ x }) => this.moveTo(x, FINGER_REACH) })
    this.traffic = run.part()
    this.traffic.every(this.level.pause, () => this.addThing())
    this.traffic.step(() => this.move())
    this.traffic.step(() => this.touch())
  }

  private changeSpeed(speed: number) {
    if (!speeds[speed]) return
    if (speed > this.speed) this.sound('tsb_hx_addRate')
    this.speed = speed
    this.tell()
  }

  private glide(fps: number) {
    this.gliding = this.round.animate(this.skier, this.frames('tsb_hx_ski'), fps, { loop: true })
  }

  /** Only a single arrow key steers. A swipe aside doesn't: a finger drags the skier. */
  private steer(side: 'left' | 'right') {
    const { keys } = this.layer.input
    if (keys.has('ArrowLeft') === keys.has('ArrowRight')) return
    this.moveTo(this.skier.x + (side === 'left' ? -1 : 1) * this.hStep(STEP))
    const lean = this.frames(`tsb_hx_ski_${side}`)
    if (!lean.includes(this.skier.frame)) this.round.animate(this.skier, lean, 24)
  }

  private letGo(key: Direction) {
    if (this.moving && (key === 'left' || key === 'right')) this.glide(12)
  }

  private moveTo(x: number, { left, right } = REACH) {
    const middle = this.width / 2
    this.skier.x = Math.min(Math.max(x, middle - this.hScale(left)), middle + this.hScale(right))
    this.hit.x = this.skier.x
  }

  private addThing() {
    const kind = LMVHelper.rnd(1, 6)
    const sprite = this.slope.add(this.art(this.pictureOf(kind), this.at(LMVHelper.rnd(390, 690) - 512, 380)))
    // Through red/blue glasses each kind has the colour of one eye.
    sprite.eye = this.layer.halves ? LMVHelper.pick(['left', 'right']) : kind % 2 ? 'left' : 'right'
    this.things.push({ sprite, isCake: kind >= FIRST_CAKE })
    return sprite
  }

  /** If each eye has a half of the screen, there are fewer pictures than kinds. */
  private pictureOf(kind: number) {
    if (!this.layer.halves) return `tsb_hx_balk${kind}`
    if (kind >= FIRST_CAKE) return 'tsb_hx_balk4'
    return `tsb_hx_balk${kind === 4 ? LMVHelper.rnd(1, 3) : kind}`
  }

  private move() {
    const { fps, fall } = speeds[this.speed]
    this.way += fps / 60
    for (const { sprite, frames } of this.scenery) sprite.frame = frames[Math.floor(this.way) % frames.length]
    for (const { sprite } of this.things) sprite.y += this.hStep(fall) / 60
  }

  private touch() {
    const touched = this.things.filter(({ sprite }) => overlap(sprite, this.hit))
    this.things = this.things.filter(thing => !touched.includes(thing))
    for (const { sprite } of touched) sprite.remove()
    const cakes = touched.filter(({ isCake }) => isCake).length
    for (let k = 0; k < cakes && this.rest; k++) this.collect()
    if (touched.length > cakes && this.rest) this.crash(touched.length - cakes)
  }

  private collect() {
    const { run, round } = this
    this.sound('tsb_hx_cake')
    round.details.right++
    this.scoreUp(POINTS)
    this.tell()
    const isLast = !this.rest
    if (isLast) {
      this.traffic.end()
      this.clearSlope()
      this.gliding?.stop()
    }

    const type = { size: this.hScale(30), colour: '#000' }
    const points = new Label(`+${POINTS}`, type, { x: this.hit.centerX, y: this.hit.centerY, anchor: 0.5 })
    const done = () => {
      points.remove()
      if (!isLast) return
      run?.end()
      round.win()
    }
    round.tween(round.add(points), { y: points.y - this.hScale(100) }, 1000, { done })
  }

  private crash(obstacles: number) {
    this.run?.end()
    this.sound('tsb_hx_monkey')
    this.round.details.wrong += obstacles
    this.tell()
    const fall = this.frames('tsb_hx_tumble')
    // The skier lies in the snow for a while.
    const frames = [...fall, ...Array.from({ length: 14 }, () => fall[fall.length - 1])]
    const done = () => (this.round.details.wrong < CHANCES ? this.lineUp() : this.round.lose())
    this.round.animate(this.skier, frames, 24, { done })
  }
}
