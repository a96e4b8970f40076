import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { Easing, type Scope } from '../../../stage/scope.ts'
import { addPen } from '../../shared/pen.ts'

/** The grid for one range of acuity. `cell` and `dot` are design pixels in `acuities`, layer pixels in `sizes`. */
export interface Acuity {
  cell: number
  dot: number
  /** Layer pixels by which the dots get smaller with each level. */
  step: number
  count: number
}

export interface Dot {
  sprite: Sprite
  /** The dot takes presses as long as this lives. */
  play: Scope
}

const COLUMNS = 10
const TIME_LIMIT = 120_000
const POINTS_LOST = 2
/** In layer pixels: without this limit nothing would be left of the smallest dots on a low screen. */
const SMALLEST = 3

/** Dots fall onto a grid; the patient taps them away. Except on touch devices, a better eye gets smaller ones. */
export abstract class Dots extends LMVGame {
  /** For an acuity below 0.12, below 0.3, below 0.6, and from 0.6 on. */
  protected abstract readonly acuities: [Acuity, Acuity, Acuity, Acuity]
  protected abstract readonly rows: number
  protected abstract readonly pointsPerHit: number
  protected abstract readonly moreEachLevel: number

  protected dots: Dot[] = []
  private sizes!: Acuity

  protected abstract isWanted(dot: Dot): boolean

  protected abstract tapped(dot: Dot): void

  init() {
    const code = LMVHelper.eyesight()
    const band = code < 2 ? 0 : code < 6 ? 1 : code < 9 ? 2 : 3
    const sizes = this.acuities[band]
    this.sizes = LMV.touchDevice
      ? { ...sizes, cell: 1.6 * this.hScale(sizes.cell), dot: 1.6 * this.hScale(40) }
      : { ...sizes, cell: this.hScale(sizes.cell), dot: this.hScale(sizes.dot) }
  }

  override create() {
    addPen(this.layer, 'jx_md_pointer')
    super.create()
  }

  start() {
    const harder = this.precision - 1
    const count = this.sizes.count + harder * this.moreEachLevel
    this.openRound({ remain: count })
    this.place(count, Math.max(Math.ceil(this.sizes.dot - harder * this.sizes.step), SMALLEST))

    this.play.press(null, press => press.actor || this.tappedNone(), { anyButton: true })

    // Time with the menu open counts as well, but not a long sleep of the computer.
    const begun = LMV.train_elapsed
    this.play.step(() => {
      if (LMV.train_elapsed - begun >= TIME_LIMIT) this.round.lose()
    })
  }

  private place(count: number, diameter: number) {
    const { cell } = this.sizes
    const left = (this.width - cell * COLUMNS) / 2
    const top = (this.height - cell * this.rows) / 2
    const cells = LMVHelper.shuffle(Array.from({ length: COLUMNS * this.rows }, (_, i) => i))
    this.dots = cells.slice(0, count).map(i => {
      const x = left + cell * (i % COLUMNS) + diameter / 2
      const y = top + cell * Math.floor(i / COLUMNS) + diameter / 2
      return this.drop(x, y, diameter)
    })
  }

  private drop(x: number, y: number, diameter: number): Dot {
    const above = LMVHelper.rnd(-600, -200)
    const sprite = this.sprite('jx_md_dot', { x, y: above, width: diameter, height: diameter, anchor: 0.5 })
    const dot = { sprite, play: this.play.part() }
    this.play.add(sprite)
    dot.play.press(sprite, () => this.tapped(dot), { wanted: () => this.isWanted(dot) })
    this.play.tween(sprite, { y }, LMVHelper.rnd(500, 2000), {
      ease: Easing.Bounce.Out,
      done: () => this.landed(dot),
    })
    return dot
  }

  protected tappedNone() {}

  protected landed(_: Dot) {}

  protected hit({ sprite, play }: Dot) {
    play.close()
    this.scoreUp(this.pointsPerHit)
    this.round.details.right++
    this.round.details.remain--
    this.sound('jx_md_audio_right')
    const grown = { scaleX: 3 * sprite.scaleX, scaleY: 3 * sprite.scaleY, alpha: 0 }
    this.play.tween(sprite, grown, 200, { done: () => this.gone(sprite) })
  }

  protected gone(sprite: Sprite) {
    sprite.remove()
    this.dots = this.dots.filter(dot => dot.sprite !== sprite)
    if (!this.dots.length) this.round.win()
  }

  protected miss() {
    this.scoreDown(POINTS_LOST)
    this.round.details.wrong++
    this.sound('jx_md_audio_wrong')
  }
}
