import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, type Eye, Group, type Sprite } from '../../../stage/actor.ts'
import { meets } from '../../shared/contact.ts'
import { parted, seenBy } from '../eyes.ts'
import { FRAME, HOOP } from './measures.ts'

/** By precision: butterflies of a round, the milliseconds between two of them, and points for a catch. */
const levels = [
  { butterflies: 25, pause: 1300, points: 10 },
  { butterflies: 30, pause: 1100, points: 12 },
  { butterflies: 40, pause: 1000, points: 15 },
  { butterflies: 45, pause: 900, points: 17 },
  { butterflies: 50, pause: 700, points: 20 },
]

/** How many butterflies may escape. */
const SPARED = 4

/** By `speedLevel`: mean speeds, in units of 25 design pixels a second. The last two need wins at precision 5. */
const speeds = [4, 6, 10, 12, 13, 15, 17]

/** In design pixels. */
const BUTTERFLY = { width: 77, height: 68 }
/** How far to the left of the pointer, and how far above it, the hoop's square begins, in design pixels. */
const HELD = { left: 10, top: 70 }

/** The eye for each kind of butterfly. `pattern` is for red/blue glasses over the pattern, where both eyes see all. */
const kinds: Record<string, Record<string, Eye>> = {
  halves: { bf1: 'right', bf2: 'right', bf3: 'left', bf4: 'left' },
  glasses: { hl1: 'right', hl2: 'left' },
  pattern: { hl3: 'right', hl4: 'left' },
}

/** Butterflies cross the screen, each for one eye unless the pattern is shown, and are caught with a net. */
export default class ButterflyNet extends LMVGame {
  /** From 1. A lost round sets it to the new precision; a won round raises it only if the new precision is 5. */
  private speedLevel = 1
  private butterflies!: Group
  private net!: Sprite
  private swinging = false

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.speedLevel = this.precision
    if (parted() && this.layer.halves) this.backdrop('tsa_phd_bg')
    super.create()
  }

  start() {
    const { butterflies, pause } = this.level
    this.openRound({ target: butterflies - SPARED })
    const { play } = this
    this.butterflies = play.add(new Group())
    const size = { width: this.hScale(FRAME.width / 2), height: this.hScale(FRAME.height / 2) }
    this.net = play.add(this.sprite('tsa_phd_net', size))
    this.swinging = false
    this.holdNet()

    play.step(() => this.holdNet())
    play.press(null, () => this.swing(), { by: 'mouse', each: true })
    play.release(null, () => this.swing(), { by: 'finger', each: true })
    // The round ends when `butterflies` were caught or have escaped, but one more may come.
    play.every(pause, () => this.addButterfly(), butterflies + 1)
  }

  private holdNet() {
    const { x, y } = this.layer.input.pointer
    const { net } = this
    net.x = x - this.hScale(HELD.left) - HOOP.left * net.scaleX
    net.y = y - this.hScale(HELD.top) - HOOP.top * net.scaleY
  }

  private get kinds() {
    if (this.layer.halves) return kinds.halves
    return parted() ? kinds.glasses : kinds.pattern
  }

  private addButterfly(kind = LMVHelper.pick(Object.keys(this.kinds))) {
    const [width, height] = [this.hScale(BUTTERFLY.width), this.hScale(BUTTERFLY.height)]
    const frames = this.frames(`tsa_phd_bf_${kind}`)
    const y = LMVHelper.rnd(3 * height, this.height - 4 * height)
    const butterfly = this.butterflies.add(this.sprite(frames[0], { y, width, height, ...seenBy(this.kinds[kind]) }))
    this.play.animate(butterfly, frames, 15, { loop: true })

    const toRight = LMVHelper.pick([true, false])
    // A mirrored picture lies to the left of its `x`.
    if (toRight) butterfly.scaleX = -butterfly.scaleX
    const [from, to] = toRight ? [-width, this.width + width] : [this.width, -width]
    const speed = this.hScale(25 * speeds[this.speedLevel - 1] * (0.5 + Math.random()))
    butterfly.x = from
    const done = () => butterfly.onStage && this.escape(butterfly)
    this.play.tween(butterfly, { x: to }, (1000 * Math.abs(to - from)) / speed, { done })
    return butterfly
  }

  private escape(butterfly: Actor) {
    butterfly.remove()
    this.round.details.wrong++
    this.judge()
  }

  /** Catches what is in the hoop when the swing ends. */
  private swing() {
    if (this.swinging) return
    this.swinging = true
    const frames = this.frames('tsa_phd_net')
    const done = () => {
      this.swinging = false
      this.net.frame = frames[0]
      this.catch()
    }
    this.play.animate(this.net, frames, 15, { done })
  }

  /** Of several butterflies in the hoop only the first that came is caught. */
  private catch() {
    const { left, top, scaleX, scaleY } = this.net
    const hoop = {
      left: left + HOOP.left * scaleX,
      right: left + (HOOP.left + HOOP.size) * scaleX,
      top: top + HOOP.top * scaleY,
      bottom: top + (HOOP.top + HOOP.size) * scaleY,
    }
    const butterfly = this.butterflies.actors.find(one => meets(hoop, one))
    if (!butterfly) return
    butterfly.remove()
    this.round.details.right++
    this.scoreUp(this.level.points)
    this.sound('tsa_phd_right')
    this.judge()
  }

  private judge() {
    const { right, wrong } = this.round.details
    if (right + wrong < this.level.butterflies) return
    if (wrong > SPARED) this.round.lose()
    else this.round.win()
  }

  override gradeUp() {
    super.gradeUp()
    if (this.precision === 5) this.speedLevel = Math.min(this.speedLevel + 1, speeds.length)
  }

  override gradeDown() {
    super.gradeDown()
    this.speedLevel = this.precision
  }
}
