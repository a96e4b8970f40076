import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Outlines } from '../../../stage/files.ts'
import type { Run, Scope } from '../../../stage/scope.ts'
import { boxFigure, outlineOf, touch } from '../../shared/outlines.ts'

/**
 * By precision: pairs of towers in the round, pairs that fit the layer's width, and how many steps a gap lies above or
 * below the last one, at least and at most.
 */
const levels = [
  { pairs: 5, onLayer: 2, least: 2, most: 9 },
  { pairs: 6, onLayer: 2, least: 3, most: 12 },
  { pairs: 7, onLayer: 3, least: 4, most: 15 },
  { pairs: 8, onLayer: 3, least: 5, most: 18 },
  { pairs: 9, onLayer: 3, least: 6, most: 24 },
]

/** For each coin, and for each pair of towers when the cup is reached. */
const POINTS = 35
/** Layer pixels a second by which all comes towards the flyer: fewer on low layers, so that it can sink in time. */
const SPEED = 200

/** Height of a gap, in design pixels. */
const GAP = 300
/** Gaps lie higher or lower by steps of this many design pixels. */
const STEP = 10
/** Design pixels by which a beat of the wings lifts the flyer. */
const BEAT = 30
/** Design pixels by which the flyer sinks in a second. */
const SINK = 100

/** How many steps a gap can be above or below the middle of the sky. */
const HIGHEST = 15

/** How far the picture of the standing flyer reaches into the ground, in pixels of the art. */
const STANDING = 100
/** How far the picture of the fallen flyer reaches into the ground, in pixels of the art. */
const LYING = 216

/** A flyer is kept in the air, through the gaps between towers, until it reaches the cup. */
export default class FlightToTheCup extends LMVGame {
  /** All that comes towards the flyer. */
  private scenery!: Group
  private ground!: Sprite
  private flyer!: Sprite
  private cup!: Sprite
  private towers: Sprite[] = []
  /** The upper towers, to count the pairs that have been passed. */
  private pairs: Sprite[] = []
  private coins: Sprite[] = []

  /** The part of the round that ends with a crash or at the cup. */
  private flight!: Scope
  private flying = false
  private beats = 0
  private flapping?: Run
  private flash?: Sprite

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.scenery = this.visit.add(new Group())
    const place = { x: this.width / 2, y: this.height, anchorX: 0.5, anchorY: 1 }
    this.ground = this.visit.add(this.art('jx_fxddd_land', place))
    super.create()
  }

  /** All art is made for a screen 2160 pixels high. */
  private art(key: string, pose: Pose) {
    return this.sprite(key, { scale: this.height / 2160, ...pose })
  }

  start() {
    const round = this.openRound({ target: this.level.pairs })
    this.flight = round.part()
    this.flying = false
    this.beats = 0
    this.flapping = undefined
    this.flash = undefined
    this.placeTowers()
    this.flyer = round.add(this.art('jx_fxddd_fly', { x: this.width / 4, y: this.ground.top / 2, anchor: 0.5 }))
    this.flight.press(null, () => this.beat(), { each: true })
  }

  /** Each gap lies higher or lower than the last one, and has a coin in its middle. */
  private placeTowers() {
    const { pairs, onLayer, least, most } = this.level
    const middle = this.ground.top / 2
    const { width } = this.art('jx_fxddd_pipe_down', {})
    const apart = Math.floor((this.width + width) / onLayer)
    const heights = Array.from({ length: 2 * HIGHEST + 1 }, (_, i) => i - HIGHEST)
    const add = (key: string, pose: Pose) => this.round.add(this.art(`jx_fxddd_${key}`, pose), this.scenery)

    this.cup = add('award', { anchorY: 0.5 })
    let height = 0
    const places = Array.from({ length: pairs }, (_, i) => {
      const last = height
      height = LMVHelper.pick(heights.filter(one => Math.abs(one - last) >= least && Math.abs(one - last) <= most))
      return { x: (3 * this.width) / 4 + i * apart, y: middle + this.hScale(STEP * height) }
    })
    const half = this.hScale(GAP / 2)
    const lower = places.map(({ x, y }) => add('pipe_down', { x, y: y + half, anchorX: 0.5 }))
    this.pairs = places.map(({ x, y }) => add('pipe_up', { x, y: y - half, anchorX: 0.5, anchorY: 1 }))
    this.towers = [...lower, ...this.pairs]
    this.coins = places.map(place => add('coin', { ...place, anchor: 0.5 }))
    for (const coin of this.coins) this.round.animate(coin, this.frames('jx_fxddd_coin'), 20, { loop: true })
    Object.assign(this.cup, { x: lower.at(-1)!.right + this.hScale(40), y: places.at(-1)!.y })
  }

  /** The first beat begins the flight. */
  private beat() {
    if (!this.flying) this.flight.step(() => this.fly())
    this.flying = true
    this.beats++
    this.sound('jx_fxddd_fly')
    const frames = this.frames('jx_fxddd_fly')
    const done = () => {
      this.flyer.frame = frames[0]
      this.flapping = undefined
    }
    this.flapping ??= this.round.animate(this.flyer, frames, 25, { done })
  }

  private fly() {
    const { flyer, scenery, cup, pairs } = this
    const { details } = this.round
    const top = Math.min(...this.figure.parts.flat().map(({ y }) => y))
    const sink = this.hScale(SINK) / 60 - this.beats * this.hScale(BEAT)
    // The layer's top edge holds the flyer back: it can't fly over the towers.
    const way = { x: Math.min(SPEED, this.hScale(SPEED)) / 60, y: Math.max(sink, -top) }
    this.beats = 0
    flyer.y += way.y
    for (const thing of scenery.actors) thing.x -= way.x
    if (pairs[details.right]?.right < flyer.left) details.right++

    const { figure } = this
    const touches = (thing: Sprite) => touch(figure, boxFigure(thing), way)
    if (this.isInGround(STANDING) || this.towers.some(touches)) return this.crash()
    const coin = this.coins.find(touches)
    if (coin) this.take(coin)
    if (flyer.right > cup.left + this.hScale(60)) this.arrive()
  }

  private get figure() {
    const outlines = this.layer.files.data<Outlines>('jx_fxddd_physicsData')
    return outlineOf(outlines[`jx_fxddd_fly${LMV.ratioRoot}`], this.flyer)
  }

  private isInGround(depth: number) {
    return this.flyer.bottom > this.ground.top + depth * this.flyer.scaleY
  }

  /** Takes a coin, but none while the flash of the last one still shows. */
  private take(coin: Sprite) {
    if (this.flash?.onStage) return
    coin.remove()
    this.coins = this.coins.filter(one => one !== coin)
    this.sound('jx_fxddd_right')
    this.scoreUp(POINTS)
    const { x, y } = coin
    const flash = this.round.add(this.art('jx_fxddd_light', { x, y, anchor: 0.5 }), this.scenery)
    this.round.animate(flash, this.frames('jx_fxddd_light'), 10, { done: () => flash.remove() })
    this.flash = flash
  }

  /** The round is lost when the flyer lies on the ground. */
  private crash() {
    this.flight.end()
    this.round.details.wrong++
    this.sound('jx_fxddd_wrong')
    this.round.animate(this.flyer, this.frames('jx_fxddd_fall'), 25)
    this.round.step(() => {
      this.flyer.y += this.hStep(3)
      if (this.isInGround(LYING)) this.round.lose()
    })
  }

  private arrive() {
    const { pairs } = this.level
    this.flight.end()
    this.round.details.right = pairs
    this.sound('jx_fxddd_success')
    const done = () => {
      this.scoreUp(POINTS * pairs)
      this.round.win()
    }
    this.round.animate(this.cup, this.frames('jx_fxddd_award'), 25, { done })
  }
}
