import { StagePictureGame } from '../shared/stage-picture.ts'

export abstract class JigsawGame extends StagePictureGame {
  /** The middle of a dragged piece stays in this area, since a piece outside the layer could never be taken again. */
  protected get within() {
    return { left: 0, top: 0, right: this.width, bottom: this.height }
  }

  /** In layer pixels, how far from its place a piece may be dropped: 10 or more by a finger, which hides the place. */
  protected get near() {
    return this.layer.input.pointer.by === 'finger' ? Math.max(this.hScale(5), 10) : this.hScale(5)
  }
}
