import { sharpness } from '../../../core/assets.ts'
import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Outlines } from '../../../stage/files.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Run, Scope } from '../../../stage/scope.ts'
import { disc, type Figure, outlineOf, touch } from '../../shared/outlines.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { countdown, crop } from '../../shared/time.ts'
import { levels, WATER } from './bottles.ts'
import { fall, type State, type Surroundings } from './stone.ts'

const SECONDS = 120
const POINTS = 60
const MISSES = 3
/** Milliseconds after which a stone that lies outside the water counts as missed. */
const STUCK = 2000

/** From the layer's top to the top of the bottle, in design pixels. */
const NECK = 442
/** From the layer's top to the top of the bird, in design pixels. */
const BIRD = 118
/** From the layer's middle to the outer end of the bird when it turns, in design pixels. */
const REACH = 512

interface Bird {
  sprite: Sprite
  stone: Sprite
  /** Ends when the bird lets go of the stone. */
  flight: Scope
}

/** A bird drops stones into a bottle until the water is high enough to drink. */
export default class ThirstyBird extends LMVGame {
  private panel!: Panel<'level' | 'rest' | 'time' | 'score'>
  private clock!: Run
  private bottle!: Sprite
  private water!: Sprite
  private front!: Sprite
  private bubble!: Sprite
  private glass!: Figure
  /** What is seen through the water and the glass. */
  private behind!: Group
  /** Where the water's surface is, and how wide, in the unit of `WATER`. */
  private surface = { y: 0, width: 0 }
  private bird?: Bird
  /** The stones in the water. */
  private sunk: Sprite[] = []

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    const [level, rest, time, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('jx_wyhs_panel', { level, rest, time, score }))
    super.create()
  }

  private art(key: string, pose: Pose) {
    return this.sprite(`jx_wyhs_${key}`, { scale: this.panel.board.scaleX, ...pose })
  }

  start() {
    this.openRound({ target: this.level.widths.length })
    this.sunk = []
    this.addBottle()
    this.write()
    const tell = (left: number) => this.panel.write({ time: LMVHelper.clock(left) })
    this.clock = countdown(this.play, SECONDS, tell, () => this.lose())
    this.play.press(null, () => this.drop(), { wanted: () => !!this.bird })
    this.sendBird()
  }

  private write() {
    const { right, target } = this.round.details
    this.panel.write({ level: this.precision, rest: target - right, score: this.earned })
  }

  private addBottle() {
    const x = this.width / 2
    const y = this.hScale(NECK)
    const add = (key: string, pose: Pose) => this.play.add(this.art(key, { x, anchorX: 0.5, ...pose }))
    add(`bottleneck${this.precision}`, { y })
    this.behind = this.play.add(new Group())
    this.water = add(`water${this.precision}`, { y: y + this.hScale(18) })
    this.bubble = add('bubble', { visible: false })
    this.front = add('water', { anchorY: 0.5 })
    this.bottle = add(`bottle${this.precision}`, { y: y - 1 })
    this.glass = this.outlineOfBottle()
    this.surface = { y: WATER.atFirst, width: this.level.widths[0] }
    this.showWater()
  }

  /**
   * On touch devices a clinic's picture of the bottle is smaller. If it comes without an outline of its own, ours is
   * too large, and is scaled down to it.
   */
  private outlineOfBottle() {
    const { bottle } = this
    const outlines = this.layer.files.data<Outlines>('jx_wyhs_bottle')
    const outline = outlines[`jx_wyhs_bottle${this.precision}${sharpness(LMV).suffix}`]
    const lowest = Math.max(...outline.flatMap(({ shape }) => shape.filter((_, k) => k % 2)))
    return outlineOf(outline, bottle, bottle.height / Math.max(bottle.naturalHeight, lowest))
  }

  private showWater() {
    const { water, front, bubble, surface } = this
    const share = surface.y / WATER.height
    crop(water, 'top', 1 - share)
    front.width = (surface.width / WATER.width) * water.width
    front.y = bubble.y = water.top + share * water.height
  }

  /** The bird comes from the right with a stone in its beak. */
  private sendBird() {
    const { play, width } = this
    const sprite = play.add(this.art('fly_open', { y: this.hScale(BIRD), anchorX: 0.5 }), this.behind)
    const stone = play.add(this.art('stone', { anchor: 0.5 }), this.behind)
    sprite.x = width / 2 + this.hScale(REACH) - sprite.width / 2
    const flight = play.part()
    play.animate(sprite, this.frames('jx_wyhs_fly_open'), 25, { loop: true })
    const cross = () => {
      const turn = () => {
        sprite.scaleX = -sprite.scaleX
        cross()
      }
      flight.tween(sprite, { x: width - sprite.x }, 1000 * this.level.flight, { each: hold, done: turn })
    }
    const hold = () => {
      stone.x = sprite.x - (Math.sign(sprite.scaleX) * sprite.width) / 2.3
      stone.y = sprite.centerY + this.hScale(5)
    }
    hold()
    cross()
    this.bird = { sprite, stone, flight }
  }

  /** The bird flies on without the stone, until it's gone. */
  private drop() {
    if (!this.bird) return
    const { sprite, stone, flight } = this.bird
    this.bird = undefined
    flight.end()
    this.play.animate(sprite, this.frames('jx_wyhs_fly_close'), 25, { loop: true })
    const half = sprite.width / 2
    const x = sprite.scaleX > 0 ? -half : this.width + half
    this.play.tween(sprite, { x }, 1000, { done: () => sprite.remove() })
    this.letFall(stone)
  }

  private letFall(stone: Sprite) {
    const life = this.play.part()
    const design = this.height / 768
    let state: State = 'falling'
    let movedAt = 0
    let clinkedAt = Number.NEGATIVE_INFINITY
    life.step(() => {
      const { x, y } = stone
      const now = fall(stone, state, stone.width, design, this.around(stone))
      if (now !== state) {
        state = now
        if (state === 'sinking') this.splash(stone)
        else this.miss()
      }
      if (Math.hypot(stone.x - x, stone.y - y) > design / 4) movedAt = life.now

      const touchesGlass = state === 'falling' && touch(disc(stone, stone.width / 2), this.glass)
      if (touchesGlass && stone.y > clinkedAt + this.hScale(50)) {
        this.sound('jx_wyhs_glasses')
        clinkedAt = stone.y
      }
      if (life.now - movedAt < STUCK) return
      life.end()
      if (state !== 'falling') return
      stone.remove()
      this.miss()
    })
  }

  private around(stone: Sprite): Surroundings {
    const { glass, bottle, water, front, sunk } = this
    const { left, right } = water
    const others = sunk.filter(other => other !== stone)
    return { glass, bottom: bottle.bottom, water: { left, right, surface: front.y }, others }
  }

  private miss() {
    const { details } = this.round
    details.wrong++
    this.sound('jx_wyhs_ground')
    if (details.wrong === MISSES) this.lose()
    else this.play.after(500, () => this.sendBird())
  }

  private splash(stone: Sprite) {
    const { play, bubble, front } = this
    this.sunk.push(stone)
    this.round.details.right++
    this.sound('jx_wyhs_water')
    Object.assign(bubble, { x: stone.x, visible: true })
    play.animate(bubble, this.frames('jx_wyhs_bubble'), 25, { done: () => (bubble.visible = false) })
    play.animate(front, this.frames('jx_wyhs_water'), 25)
    this.raiseWater()
  }

  private raiseWater() {
    const { play, surface, level } = this
    const { right, target } = this.round.details
    if (right === target) this.clock.stop()
    const points = play.add(this.art('score_60', { x: this.width / 2, anchor: 0.5 }))
    const each = () => {
      this.showWater()
      points.y = this.front.y - points.height
    }
    const done = () => {
      points.remove()
      this.scoreUp(POINTS)
      this.write()
      if (right === target) this.drink()
      else this.sendBird()
    }
    each()
    play.tween(surface, { y: surface.y - level.rise, width: level.widths[right - 1] }, 500, { each, done })
  }

  private drink() {
    const place = { x: this.front.right, y: this.hScale(331), anchorX: 0.5, alpha: 0 }
    const bird = this.play.add(this.art('drink', place), this.behind)
    const drink = () => {
      this.sound('jx_wyhs_drink')
      this.play.animate(bird, this.frames('jx_wyhs_drink'), 25, { done: () => this.round.win() })
    }
    this.play.tween(bird, { alpha: 1 }, 500, { done: drink })
  }

  private lose() {
    this.panel.write({ time: LMVHelper.clock(0) })
    this.round.lose()
  }
}
