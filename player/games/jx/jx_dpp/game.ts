import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { Easing, type Scope } from '../../../stage/scope.ts'
import { addPen } from '../../shared/pen.ts'
import { Crossing } from '../crossing/crossing.ts'

/** How much faster bubbles get each second, in layer pixels a second; in the upper half several times as much. */
const GAIN = 5

/** Bubbles rise through the box. */
export default class PopTheBubbles extends Crossing {
  protected readonly points = 10

  override create() {
    addPen(this.layer, 'jx_dpp_pointer')
    super.create()
  }

  protected pause() {
    return LMVHelper.rnd(400, 800)
  }

  protected enter(life: Scope) {
    const { left, right, top, bottom } = this.box
    const size = this.hScale(40) + LMVHelper.rnd(-5, 5)
    const place = { x: LMVHelper.rnd(left + 7, right - size - 7), y: bottom - size + 2 }
    const bubble = this.sprite('jx_dpp_ball', { ...place, width: size, height: size })
    const ease = Easing.Quadratic.InOut
    life.tween(bubble, { x: place.x - 10 }, 400, { ease, yoyo: true, repeat: Number.POSITIVE_INFINITY })

    let { speed } = this
    let gain = GAIN
    life.step(() => {
      if (gain === GAIN && bubble.top <= this.height / 2) gain *= LMVHelper.rnd(2, 5)
      speed += gain / 60
      bubble.y -= speed / 60
      if (bubble.top <= top) this.round.lose()
    })
    return bubble
  }

  protected burst({ x, y, width, height }: Sprite) {
    return { key: 'jx_dpp_boom', fps: 40, pose: { x, y, width, height } }
  }
}
