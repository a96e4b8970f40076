import { LMVHelper } from '../../../core/helper.ts'
import { Drawing, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { keepInside, overlap } from '../../shared/contact.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { fans, field, panel, scores } from './measures.ts'

const POINTS = 500

/** The patient keeps a square away from obstacles that bounce off the walls. */
export default class OutOfTheWay extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private player!: Sprite
  private fans: { sprite: Sprite; speed: Point }[] = []
  private begun = false

  override create() {
    const { width, height } = this
    const night = new Drawing(width, height, g => {
      g.fillStyle = '#000'
      g.fillRect(0, 0, width, height)
    })
    this.visit.add(night)
    this.background('jq_syxt_bg')
    this.visit.add(this.art('jq_syxt_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  /** Seconds of a round, and the report's target. */
  private get target() {
    return 20 + 5 * (this.precision - 1)
  }

  start() {
    this.openRound({ target: this.target })
    this.panel.write({ level: this.precision, time: this.target, score: 0 })
    this.begun = false
    this.fans = fans.map(({ at: [across, down] }, k) => {
      const sprite = this.play.add(this.art(`jq_syxt_fan${k + 1}`, { ...this.at(across, down), anchor: 0.5 }))
      return { sprite, speed: { x: 0, y: 0 } }
    })
    const middle = { x: this.width / 2, y: this.height / 2 }
    this.player = this.play.add(this.art('jq_syxt_player', { ...middle, anchor: 0.5 }))
    // A press on the square begins the game. From then on a finger leads the square from anywhere.
    this.play.press(this.player, () => this.startMove(), { room: true, each: true })
    this.play.drag(this.player, { by: 'mouse' })
    followFinger(this.play, this.player, { move: to => this.begun && Object.assign(this.player, to) })
  }

  private startMove() {
    if (this.begun) return
    this.begun = true
    const pace = (this.hScale(125) + (this.precision - 1) * this.hScale(25)) / 60
    for (const { speed } of this.fans) speed.x = speed.y = LMVHelper.pick([-pace, pace])
    this.play.step(() => this.move())
    countdown(
      this.play,
      this.target,
      time => {
        this.panel.write({ time })
        this.round.details.u_time = this.target - time
      },
      () => this.timeIsUp(),
    )
  }

  private move() {
    const aside = this.hScale(field.aside)
    const walls = {
      left: this.width / 2 - aside,
      right: this.width / 2 + aside,
      top: this.hScale(field.top),
      bottom: this.height - this.hScale(field.bottom),
    }
    for (const { sprite, speed } of this.fans) {
      sprite.x += speed.x
      sprite.y += speed.y
      keepInside(speed, sprite, walls)
    }
    const { player } = this
    const atSide = player.left <= walls.left || player.right >= walls.right || player.bottom >= walls.bottom
    // At the top the square may reach a little into the wall.
    const isHigh = player.y <= this.hScale(105) + player.height / 4
    if (atSide || isHigh || this.fans.some(({ sprite }) => overlap(sprite, player))) this.round.lose()
  }

  private timeIsUp() {
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.round.win()
  }
}
