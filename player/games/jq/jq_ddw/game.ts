import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, Group, Label, type Point, Sprite } from '../../../stage/actor.ts'
import { painted } from '../../../stage/frame.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { keepInside } from '../../shared/contact.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { corner, scores, targets } from './measures.ts'

/** How many targets, by precision. */
const counts = [5, 6, 8, 10, 11]

const SECONDS = 60
const POINTS = 19
/** Design pixels in a second, across and down. */
const SPEED = 150

/** How far the walls are from the middle line, and from top and bottom, in design pixels. */
const walls = { across: 479, down: 27 }

/** The size of a target's number, in pixels of its picture; on phones at least `SMALLEST_TYPE` pixels of the layer. */
const TYPE = 32
const SMALLEST_TYPE = 11

/** Frames of a burst. The sheet has four bursts. */
const BURST = 17

interface Target {
  sprite: Sprite
  speed: Point
}

/** Numbered targets fly about and turn round at the walls; they are hit in the order of their numbers. */
export default class SpaceTargets extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** Targets that are left, the next one first. */
  private targets: Target[] = []

  override create() {
    this.stagePicture('jq_ddw_stage', (this.height * 3840) / 2160, this.height)
    this.background('jq_ddw_background')
    this.visit.add(this.art('jq_ddw_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const count = this.byPrecision(counts)
    this.openRound({ target: count })
    this.panel.write({ level: this.precision, score: 0, right: 0 })
    this.targets = Array.from({ length: count }, (_, i) => this.addTarget(i + 1, count))
    this.play.step(() => this.fly())
    const tell = (time: number) => this.panel.write({ time })
    countdown(this.play, SECONDS, tell, () => this.round.lose())
  }

  /** Spreads the targets from left to right. The last one begins beyond the right wall, and comes in from there. */
  private addTarget(number: number, count: number): Target {
    const place = this.at((number * 1000) / count - walls.across, LMVHelper.rnd(100, 500))
    const sprite = this.play.add(new Sprite(this.numbered(number), { ...place, onlyWhereOpaque: true }))
    const target = { sprite, speed: { x: this.anyWay(), y: this.anyWay() } }
    this.play.press(sprite, () => this.click(target), { wanted: () => target === this.targets[0] })
    return target
  }

  private numbered(number: number) {
    const kind = LMVHelper.rnd(1, targets.length)
    const [x, y] = targets[kind - 1].number
    const picture = this.sprite(`jq_ddw_type${kind}`)
    const scale = this.height / 768 / 2
    const size = Math.max(TYPE, SMALLEST_TYPE / scale)
    const label = new Label(number, { size, colour: '#f00', weight: 'normal' }, { x, y, anchor: 0.5 })
    const whole = new Group({ scale })
    whole.add<Actor>(picture, label)
    return painted(scale * picture.width, scale * picture.height, g => whole.draw(g), { smooth: true })
  }

  private anyWay() {
    return (LMVHelper.pick([-1, 1]) * this.hScale(SPEED)) / 60
  }

  private fly() {
    const [across, down] = [this.hScale(walls.across), this.hScale(walls.down)]
    const space = {
      left: this.width / 2 - across,
      right: this.width / 2 + across,
      top: down,
      bottom: this.height - down,
    }
    for (const { sprite, speed } of this.targets) {
      sprite.x += speed.x
      sprite.y += speed.y
      keepInside(speed, sprite, space)
    }
  }

  private click(target: Target) {
    const { details } = this.round
    if (target !== this.targets[0]) {
      details.wrong++
      return
    }
    this.targets.shift()
    target.sprite.remove()
    this.explode(target.sprite)
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned, right: details.right })
    this.sound('jq_ddw_noise')
    if (!this.targets.length) this.round.win()
  }

  private explode({ x, y }: Point) {
    const first = BURST * LMVHelper.rnd(0, 3)
    const frames = this.frames('jq_ddw_explode').slice(first, first + BURST)
    burst(this, this.art(frames[0], { x, y }), frames, 40)
  }
}
