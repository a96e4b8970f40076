import { StagePictureGame } from '../shared/stage-picture.ts'

export abstract class JigsawGame extends StagePictureGame {
  /** The area that pieces can't be dragged out of: beyond it nobody could take them again. */
  protected get within() {
    return { left: 0, top: 0, right: this.width, bottom: this.height }
  }

  /** How far from its place a piece may be dropped, across and down: further by a finger, which hides the place. */
  protected get near() {
    return this.layer.input.pointer.by === 'finger' ? Math.max(this.hScale(5), 10) : this.hScale(5)
  }
}
