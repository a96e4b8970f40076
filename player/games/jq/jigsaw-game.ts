import { StagePictureGame } from '../shared/stage-picture.ts'

export abstract class JigsawGame extends StagePictureGame {
  /** The middle of a dragged piece stays in this area, since a piece outside the layer could never be taken again. */
  protected get within() {
    return { left: 0, top: 0, right: this.width, bottom: this.height }
  }

  /** Pixels, across and down, by which a dropped piece may miss its place: at least 10 if a finger hides the place. */
  protected get near() {
    return this.layer.input.pointer.by === 'finger' ? Math.max(this.hScale(5), 10) : this.hScale(5)
  }
}
