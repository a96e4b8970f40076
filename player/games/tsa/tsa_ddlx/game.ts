import { LMV } from '../../../core/lmv.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { CopyDrawing } from '../copy-drawing/copy-drawing.ts'
import { parted } from '../eyes.ts'

/** In design pixels: a dot's diameter at precision 1, and by how much it shrinks with each higher precision. */
const DOT = LMV.touchDevice ? { size: 30, step: 3 } : { size: 18, step: 1 }

/** Without the pattern red/blue glasses show the left eye the grids, the right one the lines. */
export default class CopyInBlue extends CopyDrawing {
  protected readonly gridColour = 'left'
  protected readonly seenBy = { grid: 'left', model: 'right', pulled: 'left', joined: 'right' } as const
  protected readonly joinedDot = 14
  protected readonly points = [30, 32, 34, 36, 38]

  protected dotPictures() {
    const size = DOT.size - (this.precision - 1) * DOT.step
    if (!parted() || !this.layer.halves) return [this.dotPicture(3, size)]
    return [this.dotPicture(3, size, { eye: 'left' }), this.dotPicture(3, size, { eye: 'right' })]
  }

  /** If a dot has two pictures, only the right eye's changes. */
  protected mark(pictures: Sprite[]) {
    const { frame, width, height } = this.dotPicture(2, this.joinedDot)
    Object.assign(pictures.at(-1)!, { frame, width, height })
  }
}
