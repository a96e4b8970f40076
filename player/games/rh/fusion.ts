import type { Answer } from '../../core/feedback.ts'
import { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import type { Point, Sprite } from '../../stage/actor.ts'
import { DepthPair } from '../../stage/depth-pair.ts'
import type { Frame } from '../../stage/frame.ts'
import type { Scope } from '../../stage/scope.ts'

/**
 * One thing, in red for the left eye and in blue for the right one. If each eye has a half of the screen, most games
 * show the red frame to both eyes.
 */
export type Picture = readonly [red: Frame, blue: Frame]

/** Things have two images, which the patient sees as one by turning the eyes inwards, or outwards in some sessions. */
export abstract class FusionGame extends LMVGame {
  /** Timers and things that last until the next task of the round. */
  protected set!: Scope
  /** Whether the light that judges the last answer may still shine when the round has ended. */
  protected readonly lightOutlastsRound: boolean = false
  /** With red/blue glasses the page is #660066, and the images on it are darker, too. */
  protected readonly onDarkPage: boolean = false
  private light?: Sprite

  protected get outwards() {
    return LMV.game_fcfk === 1
  }

  /** How far the right eye's image is to the right of the left eye's. It's below 0 if the eyes turn inwards. */
  protected apart(separation: number) {
    return this.outwards ? separation : -separation
  }

  /** Adds a picture behind the game, as high as the layer. */
  protected ground(key: string) {
    const { width, height } = this.layer.files.frame(key)
    this.backdrop(key, (width * this.height) / height, this.height)
  }

  /** Ends the last set and begins the next. After `seconds` the round is lost. */
  protected openSet(seconds?: number) {
    this.set?.end()
    this.set = this.round.part()
    if (seconds) this.set.after(seconds * 1000, () => this.end('lose'))
    return this.set
  }

  /** An image for each eye, both in one place and in the size of their art. */
  protected pair([red, blue]: Picture) {
    return this.images(red, this.layer.halves ? red : blue)
  }

  /** A pair of exactly these images. `pair` uses the left one for both eyes if each has a half of the screen. */
  protected images(left: Frame, right: Frame) {
    // Where images overlap, also those of two pairs, they show as one dark picture.
    const look = { anchor: 0.5, blend: this.layer.halves ? undefined : ('darken' as const) }
    return new DepthPair(this.sprite(left, look), this.sprite(right, look))
  }

  /** A pair around (x, y). To catch its presses, add a mask with `createRhMask`. */
  protected fused(picture: Picture, { x, y }: Point, separation: number, size = this.sizeOf(picture[0])) {
    const pair = this.pair(picture)
    for (const image of [pair.leftEye, pair.rightEye]) Object.assign(image, size)
    return Object.assign(pair, { x, y, spread: this.apart(separation) })
  }

  /** A pair to click for each of these separations, scattered over the layer. */
  protected scatter(pictures: Picture[], separations: number[], click: (pair: DepthPair) => void) {
    const size = this.sizeOf(pictures[0][0])
    const places = this.getXY(this.width, this.height, separations.length, Math.max(...separations), size)!
    return separations.map((separation, i) => {
      const pair = this.set.add(this.fused(pictures[i], { x: places[i].centerX, y: places[i].centerY }, separation))
      this.createRhMask(pair.leftEye, pair.rightEye, () => click(pair))
      return pair
    })
  }

  /** A frame's size on the layer, if its file has two pixels for each design pixel. */
  protected sizeOf({ width, height }: Frame) {
    return { width: this.hScale(width / 2), height: this.hScale(height / 2) }
  }

  /** Counts an answer and its points, and tells the patient whether it was right. */
  protected answer(kind: Answer, points: number) {
    this.round.details[kind]++
    this.scoreUp(points)
    this.addClickAnim(`${this.onDarkPage ? 'rh' : 'rh_cjdy'}_${kind}_anim`)
    this.sound(`${this.id}_${kind}`)
  }

  /** A light in the corner says whether the answer was right. There is none if each eye has a half of the screen. */
  protected addClickAnim(key: string) {
    this.light?.remove()
    if (this.layer.halves) return
    const [size, corner] = [this.hScale(36), { x: this.width - this.hScale(36), y: this.height - this.hScale(36) }]
    const light = this.visit.add(this.sprite(key, { ...corner, width: size, height: size, anchor: 0.5 }))
    this.light = light
    this.visit.after(500, () => light.remove())
  }

  protected end(grade: 'win' | 'lose') {
    if (!this.lightOutlastsRound) this.light?.remove()
    this.round[grade]()
  }
}
