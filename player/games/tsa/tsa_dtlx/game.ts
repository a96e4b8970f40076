import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Sprite } from '../../../stage/actor.ts'
import { CopyDrawing } from '../copy-drawing/copy-drawing.ts'
import { parted, seenBy } from '../eyes.ts'

/** Dots come in two colours: frame 0 has the right eye's, frame 1 the left eye's. */
export default class CopyInRed extends CopyDrawing {
  protected readonly gridColour = 'right'
  protected readonly seenBy = { grid: 'right', model: 'right', pulled: 'right', joined: 'left' } as const
  protected readonly joinedDot = 16
  protected readonly points = [20, 20, 20, 20, 20]

  protected dotPictures() {
    if (!parted() || !this.layer.halves) {
      const eye = LMVHelper.pick<Eye>(['right', 'left'])
      return [this.dotPicture(eye === 'right' ? 0 : 1, this.joinedDot, seenBy(eye))]
    }
    const right = this.dotPicture(0, this.joinedDot, { eye: 'right' })
    return [right, this.dotPicture(1, this.joinedDot, { eye: 'left', alpha: 0 })]
  }

  /** With halves and without the pattern, the left eye doesn't see a dot until it's joined. */
  protected mark(pictures: Sprite[]) {
    for (const picture of pictures) picture.alpha = 1
  }
}
