import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Scope } from '../../../stage/scope.ts'
import { Puppet, type Skeleton } from './puppet.ts'
import { askForTilt, onTilt, type Side, toldTilt } from './tilt.ts'

/** By precision: how fast the chick moves. */
const paces = [0.8, 0.9, 1, 1.1, 1.2]
/** Time for which the chick must stay on the rope. */
const SECONDS = 30
/** For each second. */
const POINTS = 15

/** The frame of `Stand` and `Walk` in which the chick is upright. In `Walk` it leans from far left to far right. */
const UPRIGHT = 62

type Animation = 'Stand' | 'Walk' | 'RightFall' | 'LeftFall'

/** A chick on a tightrope leans ever further, and is steered back to the other side. */
export default class TightropeChick extends LMVGame {
  private chick!: Puppet
  private direction: Side = 'right'
  /** The animation, at which of its seconds it began, and the time since then. */
  private motion!: { animation: Animation; from: number; time: Scope }

  private get pace() {
    return this.byPrecision(paces)
  }

  override create() {
    const { files } = this.layer
    const place = { x: this.width / 2, y: this.height / 2 + this.hScale(190), scale: this.height / 768 }
    this.chick = this.visit.add(new Puppet(files.data<Skeleton>('jx_xnxz_ske'), files.atlas('jx_xnxz_img'), place))
    super.create()
  }

  start() {
    const round = this.openRound({ target: SECONDS })
    this.direction = 'right'
    this.act('Stand', this.chick.secondsAt('Stand', UPRIGHT))
    const waiting = round.part()
    const walk = () => {
      if (!waiting.live) return
      waiting.end()
      this.walk()
    }
    waiting.step(() => this.layer.input.keys.has('Space') && walk())
    waiting.release(this.chick, () => askForTilt().then(walk, walk), { by: 'finger' })
  }

  private walk() {
    LMVHelper.log('starGame')
    this.act('Walk', this.chick.secondsAt('Walk', UPRIGHT))
    this.round.every(1000, () => this.countSecond())
    this.round.step(() => this.hear())
    onTilt(this.round, side => this.steer(side))
  }

  /** Seconds count while the chick falls, too: the round may still be won. */
  private countSecond() {
    const { details } = this.round
    details.u_time++
    this.scoreUp(POINTS)
    if (details.u_time === SECONDS) this.round.win()
  }

  private hear() {
    const { keys } = this.layer.input
    const tilt = toldTilt()
    if (keys.has('ArrowLeft') || tilt === 'left') this.steer('left')
    else if (keys.has('ArrowRight') || tilt === 'right') this.steer('right')
  }

  /** Turns the chick's walk round. At a pace of 1 the chick keeps its pose, at any other it jumps a little. */
  private steer(direction: Side) {
    const { animation, from, time } = this.motion
    if (direction === this.direction || animation !== 'Walk') return
    this.direction = direction
    const passed = time.now / 1000
    const at = Math.abs(direction === 'right' ? from - passed : from + passed)
    this.act('Walk', Math.min(at, this.chick.secondsOf('Walk')), direction === 'right' ? this.pace : -this.pace)
  }

  private act(animation: Animation, from = 0, pace = this.pace) {
    this.motion?.time.end()
    const time = this.round.part()
    this.motion = { animation, from, time }
    this.chick.show(animation, from)
    const end = pace > 0 ? this.chick.secondsOf(animation) : 0
    time.step(() => {
      const second = from + (pace * time.now) / 1000
      this.chick.show(animation, second)
      if (pace > 0 ? second < end : second > end) return
      time.end()
      this.played(animation)
    })
  }

  private played(animation: Animation) {
    if (animation === 'Walk') this.act(this.direction === 'right' ? 'RightFall' : 'LeftFall')
    else if (animation !== 'Stand') this.round.lose()
  }
}
