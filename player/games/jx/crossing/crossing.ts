import { LMVGame } from '../../../core/game.ts'
import { Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { boxFrame } from '../../shared/box-frame.ts'
import type { Box } from '../../shared/contact.ts'

/** Width and height, in design pixels. */
const BOX = 550

/** Things enter a box at one edge, one by one, and are pressed away before any reaches the opposite edge. */
export abstract class Crossing extends LMVGame {
  protected abstract readonly points: number
  protected box!: Box
  /** Things that cross the box or burst. */
  private things!: Group

  /** Makes a thing that moves in the steps of `life`. If it gets through, the round must be lost. */
  protected abstract enter(life: Scope): Sprite

  /** Milliseconds until the next thing. */
  protected abstract pause(): number

  protected abstract burst(thing: Sprite): { key: string; fps: number; pose: Pose }

  /** Layer pixels a second. */
  protected get speed() {
    return this.hScale(10) + 4 * (this.precision - 1)
  }

  override create() {
    const side = this.hScale(BOX)
    const [left, top] = [(this.width - side) / 2, (this.height - side) / 2]
    this.box = { left, top, right: left + side, bottom: top + side }
    this.visit.add(boxFrame(this.box, { line: 2, colour: '#00ccff', rim: '#3b2a52' }))
    super.create()
  }

  start() {
    const count = 5 + 5 * this.precision
    // Added to the round, not to `this.play`: the last thing still bursts while the grade shows.
    this.things = this.openRound({ remain: count }).add(new Group())
    this.send(count)
  }

  private send(count: number) {
    const life = this.play.part()
    const thing = life.add(this.enter(life), this.things)
    const hit = () => {
      life.end()
      this.hit(thing)
    }
    life.press(thing, hit, { wanted: () => true })
    if (count > 1) this.play.after(this.pause(), () => this.send(count - 1))
  }

  private hit(thing: Sprite) {
    const { details } = this.round
    this.scoreUp(this.points)
    details.right++
    details.remain--
    this.sound(`${this.id}_boomMp3`)
    const { key, fps, pose } = this.burst(thing)
    const burst = this.things.add(this.sprite(key, pose))
    this.visit.animate(burst, this.frames(key), fps, { done: () => burst.remove() })
    if (!details.remain) this.round.win()
  }
}
