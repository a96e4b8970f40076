import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { keepInside } from '../../shared/contact.ts'
import { addPen } from '../../shared/pen.ts'
import { Crossing } from '../crossing/crossing.ts'

/** Flies cross the box from left to right. */
export default class CatchTheFlies extends Crossing {
  protected readonly points = 9

  override create() {
    const pen = addPen(this.layer, 'jx_dcy_pointer', { point: [0, 0], showsPress: false, anchor: 0.5 })
    this.visit.animate(pen, this.frames('jx_dcy_pointer'), 50, { loop: true })
    super.create()
  }

  protected pause() {
    return LMVHelper.rnd(0, 1200)
  }

  protected enter(life: Scope) {
    const { left, right, top, bottom } = this.box
    const size = this.hScale(60)
    const place = { x: left, y: LMVHelper.rnd(top, bottom - size) }
    const fly = this.sprite('jx_dcy_fly', { ...place, width: size, height: size })
    life.animate(fly, this.frames('jx_dcy_fly'), 30, { loop: true })

    const speed = { x: 0, y: 0 }
    let turned = Number.NEGATIVE_INFINITY
    life.step(() => {
      // Chance decides anew on each step, so most turns come little more than a second after the last one.
      if (life.now - turned > LMVHelper.rnd(1000, 5000)) {
        turned = life.now
        speed.x = LMVHelper.rnd(this.speed, 4 * this.speed)
        speed.y = LMVHelper.rnd(-50, 50)
      }
      keepInside(speed, fly, { top, bottom })
      fly.x += speed.x / 60
      fly.y += speed.y / 60
      if (fly.right >= right) this.round.lose()
    })
    return fly
  }

  protected burst({ x, y, width }: Sprite) {
    const wide = 1.4 * width
    return { key: 'jx_dcy_flydrop', fps: 30, pose: { x, y, width: wide, height: (120 / 68) * wide } }
  }
}
