import { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import type { Point, Pose, Sprite } from '../../stage/actor.ts'
import { DepthPair } from '../../stage/depth-pair.ts'
import type { Frame } from '../../stage/frame.ts'

/** The widest separation of all, and the widest picture, in their own units. */
const WIDEST = Math.max(...LMV.range_fcfk.flat(2))
const WIDEST_PICTURE = 140

/** Things that the patient sees as one by turning the eyes inwards, or outwards if that is the exercise. */
export abstract class FusionGame extends LMVGame {
  private light?: Sprite

  protected get outwards() {
    return LMV.game_fcfk === 1
  }

  /** Devices that report their screen upright would part the images by more than the layer is wide: all shrink in proportion. */
  override mScale(value: number) {
    // Pairs stand up to a third of their separation beside the middle of their place.
    const room = 0.6 * (this.width - this.hScale(WIDEST_PICTURE))
    return super.mScale(value * Math.min(1, room / super.mScale(WIDEST)))
  }

  /** How far the right eye's image stands to the right: turned inwards, the eyes need it on the left. */
  protected apart(separation: number) {
    return this.outwards ? separation : -separation
  }

  /** A pair around (x, y). Pictures are twice their design size. To catch its presses, add a mask with `createRhMask`. */
  protected fused(red: Frame, blue: Frame, place: Point, separation: number) {
    const size = { width: this.hScale(red.width / 2), height: this.hScale(red.height / 2) }
    const image = (frame: Frame, pose: Pose = {}) => this.sprite(frame, { ...pose, ...size, anchor: 0.5 })
    // Where they meet they show as one dark picture.
    const pair = new DepthPair(image(red), image(blue, { blend: 'darken' }))
    return Object.assign(pair, { x: place.x, y: place.y, spread: this.apart(separation) })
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
