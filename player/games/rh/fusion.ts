import { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import type { Point, Pose, Sprite } from '../../stage/actor.ts'
import { DepthPair } from '../../stage/depth-pair.ts'
import type { Frame } from '../../stage/frame.ts'

/** Things that the patient sees as one by turning the eyes inwards, or outwards if that is the exercise. */
export abstract class FusionGame extends LMVGame {
  private light?: Sprite

  protected get outwards() {
    return LMV.game_fcfk === 1
  }

  /**
   * A thing at (x, y) whose images stand so far apart. To turn the eyes inwards the left eye's image stands on the right.
   * Pictures are twice their design size.
   */
  protected fused(red: Frame, blue: Frame, { x, y }: Point, separation: number) {
    const apart = this.outwards ? separation : -separation
    const size = { width: this.hScale(red.width / 2), height: this.hScale(red.height / 2) }
    const image = (frame: Frame, side: number, pose: Pose = {}) =>
      this.sprite(frame, { ...pose, ...size, anchor: 0.5, x: x + (side * apart) / 2, y })
    // Where they meet they show as one dark picture.
    return new DepthPair(image(red, -1), image(blue, 1, { blend: 'darken' }))
  }

  /** A light in the corner says whether the answer was right. With a half for each eye it would be in the way. */
  protected addClickAnim(key: string, { lasts = 500 } = {}) {
    this.light?.remove()
    if (this.layer.halves) return
    const [size, corner] = [this.hScale(36), { x: this.width - this.hScale(36), y: this.height - this.hScale(36) }]
    const light = this.visit.add(this.sprite(key, { ...corner, width: size, height: size, anchor: 0.5 }))
    this.light = light
    this.visit.after(lasts, () => light.remove())
  }
}
