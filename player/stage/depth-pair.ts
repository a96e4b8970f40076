import { type Actor, type Eye, Group, type Sprite } from './actor.ts'

/** A thing at a depth: two images side by side, one for each eye. Set `turn` to turn each image in place. */
export class DepthPair<Image extends Actor = Sprite> extends Group {
  constructor(
    readonly leftEye: Image,
    readonly rightEye: Image,
    /** The eye whose image stays in place when `apart` changes. */
    private readonly steady: Eye = 'left',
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
    if (this.steady === 'left') this.rightEye.x = this.leftEye.x + distance
    else this.leftEye.x = this.rightEye.x - distance
  }

  /** The distance between the images. Setting it moves both, so that the pair's own place is midway between them. */
  get spread() {
    return this.apart
  }

  set spread(distance: number) {
    this.leftEye.x = -distance / 2
    this.rightEye.x = distance / 2
  }

  get turn() {
    return this.leftEye.angle
  }

  set turn(degrees: number) {
    this.leftEye.angle = this.rightEye.angle = degrees
  }
}
