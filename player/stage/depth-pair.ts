import { Group, type Sprite } from './actor.ts'

/** One thing at a depth: an image for each eye, side by side. It turns its images, not itself, so that they stay level. */
export class DepthPair extends Group {
  constructor(
    readonly leftEye: Sprite,
    readonly rightEye: Sprite,
  ) {
    super()
    leftEye.eye = 'left'
    rightEye.eye = 'right'
    this.add(leftEye, rightEye)
  }

  /** How far the right eye's image stands to the right of the left eye's. */
  get apart() {
    return this.rightEye.x - this.leftEye.x
  }

  set apart(distance: number) {
    this.rightEye.x = this.leftEye.x + distance
  }

  get turn() {
    return this.leftEye.angle
  }

  set turn(degrees: number) {
    this.leftEye.angle = this.rightEye.angle = degrees
  }
}
