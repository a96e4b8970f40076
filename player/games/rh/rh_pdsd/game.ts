import { LMVHelper } from '../../../core/helper.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { FusionGame } from '../fusion.ts'

/** How many figures there are, and how many frames to put around them. */
const PICTURES = 7
/** Points for a right answer, by precision. */
const POINTS = [20, 25, 30, 35, 40]
const POINTS_LOST = 10
const WINS = 10
const LOSES = 5
/** Time for each question. */
const SECONDS = 180

/** A figure and the frame around it stand at two distances; the patient says which is nearer. */
export default class FigureOrFrame extends FusionGame {
  protected override readonly onDarkPage = true
  private figure!: DepthPair
  private frame!: DepthPair

  override create() {
    onDirection(this, way => this.judge(way), { order: ['up', 'left', 'down', 'right'], answers: true })
    super.create()
  }

  start() {
    this.openRound({ target: WINS })
    this.ask()
  }

  /** Shows a new figure and frame. Each right answer raises their separations to the next tenth of the range. */
  private ask() {
    this.openSet(SECONDS)
    const ends = this.fcfkArray(WINS, 2)[this.round.details.right]
    // If each eye has a half of the screen, the images part half as far.
    const [figure, frame] = LMVHelper.shuffle(ends).map(separation => separation / this.layer.across)
    this.figure = this.show('Picture', figure)
    this.frame = this.show('PictureBg', frame)
  }

  private show(kind: string, separation: number) {
    const { files } = this.layer
    const name = `${kind} instance 1000${LMVHelper.rnd(0, PICTURES - 1)}`
    const middle = { x: this.width / 2, y: this.height / 2 }
    const picture = [files.atlas('rh_pdsd_photos_red')[name], files.atlas('rh_pdsd_photos_blue')[name]] as const
    return this.set.add(this.fused(picture, middle, separation))
  }

  private judge(way: Direction) {
    if (way === 'up' || way === 'down') return
    // Whichever way the eyes turn, the pair with the smaller `spread` is nearer.
    const nearer = this.figure.spread < this.frame.spread ? 'left' : 'right'
    if (way === nearer) this.answer('right', this.byPrecision(POINTS))
    else this.answer('wrong', -POINTS_LOST)
    const { right, wrong } = this.round.details
    if (wrong === LOSES) this.end('lose')
    else if (right === WINS) this.end('win')
    else this.ask()
  }
}
