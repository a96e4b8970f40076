import { StagePictureGame } from '../shared/stage-picture.ts'

export abstract class JigsawGame extends StagePictureGame {
  /** Pieces stay where they can be taken again. */
  protected get within() {
    return { left: 0, top: 0, right: this.width, bottom: this.height }
  }

  /** So near to its place, across and down, a piece must be dropped. A finger covers that place. */
  protected get near() {
    return this.layer.input.pointer.by === 'finger' ? Math.max(this.hScale(5), 10) : this.hScale(5)
  }
}
