import { LMVHelper } from '../../../core/helper.ts'
import { circle } from '../../shared/circle.ts'
import { SamePictureGame } from '../same-picture.ts'

/** The track of the pictures' upper left corners, in design pixels from the middle line and the top. */
const track = { left: -384, top: 0, right: 283, bottom: 668 }
/** How far along the track each picture begins, in design pixels. */
const starts = [72, 244, 419, 596, 786, 942, 1109, 1277, 1452, 1626, 1803, 1973, 2114, 2272, 2432, 2593]

/** Design pixels a second: at the first precision, and how many more at each further one. */
const SPEED = { first: 120, more: 20 }

export default class CatchItInTheRing extends SamePictureGame {
  protected readonly feedbackAt = 'left'
  protected readonly wanted = [5, 10, 15, 20, 25]
  protected readonly seconds = 60
  protected readonly points = [50]
  protected readonly pointsLost = 2

  protected layOut() {
    const photos = this.layer.files.series('tsa_zxt_photos')
    const pictures = LMVHelper.shuffle([...photos.keys()]).slice(0, starts.length)
    const wanted = LMVHelper.pick(pictures)
    this.addMiddle(photos[wanted], { x: this.width / 2, y: this.height / 2, anchor: 0.5 })

    const middle = this.width / 2
    const edges = {
      left: middle + this.hScale(track.left),
      top: track.top,
      right: middle + this.hScale(track.right),
      bottom: this.hScale(track.bottom),
    }
    const speed = this.hScale(SPEED.first + SPEED.more * (this.precision - 1))
    // Two pictures count as right: the wanted one, and the one before it in the file, though it looks different.
    const same = pictures.filter(picture => picture === wanted || picture === wanted - 1)
    // Neighbours overlap in the corners. Right ones lie on top, so that a press on them never counts for a neighbour.
    for (const picture of [...pictures.filter(picture => !same.includes(picture)), ...same]) {
      const start = this.hScale(starts[pictures.indexOf(picture)])
      circle(this.set, this.addChoice(photos[picture], same.includes(picture), {}), edges, start, speed)
    }
  }
}
