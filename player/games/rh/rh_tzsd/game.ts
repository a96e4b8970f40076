import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Context, Drawing } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { type Direction, onArrowKey, onSlide } from '../../shared/directions.ts'
import { FusionGame, type Picture } from '../fusion.ts'

const PICTURES = 20
/** By precision: pairs to match, points for each, and how close a match must be, in design pixels. */
const levels = [
  { matches: 4, points: 100, within: 6 },
  { matches: 5, points: 125, within: 5 },
  { matches: 6, points: 150, within: 4 },
  { matches: 7, points: 175, within: 3 },
  { matches: 8, points: 200, within: 2 },
]
const POINTS_LOST = 10
/** Time for each answer. */
const SECONDS = 120
/** By how much the movable pair's separation is wrong at first, in design pixels; but it's never below 0. */
const AWAY = { least: 40, most: 60 }

const tips = {
  cn: '参照左图调整右图，按“←”可移近，按“→”可移远，按“↑”确认调整',
  tw: '參照左圖調整右圖，按「←」可移近，按「→」可移遠，按「↑」確認',
  en: 'Match the right picture to the left: ← nearer, → farther, ↑ done',
}

/** The right pair is moved until it stands as far away as the left one. */
export default class MatchTheDistance extends FusionGame {
  private model!: DepthPair
  private movable!: DepthPair
  private tip?: Drawing

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    const order: Direction[] = ['up', 'left', 'down', 'right']
    onArrowKey(this, way => this.act(way), { order, held: ['left', 'right'], answers: true })
    onSlide(this, way => this.act(way))
    super.create()
    this.tip = this.visit.add(this.writeTip())
  }

  start() {
    this.openRound({ target: this.level.matches })
    this.layOut()
  }

  private layOut() {
    this.openSet(SECONDS)
    const { across } = this.layer
    const picture = this.choosePicture()
    const { width, height } = this.sizeOf(picture[0])
    const [separation] = this.fcfkArray(this.level.matches, 1)[this.round.details.right]
    const away = this.mScale(LMVHelper.rnd(AWAY.least, AWAY.most)) * across
    const start = Math.max(0, separation + LMVHelper.pick([away, -away]))
    const room = (width + Math.max(separation, start)) / across
    // The widest pairs have no room beside each other.
    const beside = 2 * room + this.wScale(100) <= this.width
    const aside = beside ? room / 2 + this.wScale(50) : this.width / 8
    const down = beside ? 0 : 0.75 * height
    const [x, y] = [this.width / 2, this.height / 2]
    this.model = this.set.add(this.fused(picture, { x: x - aside, y: y - down }, separation))
    this.movable = this.set.add(this.fused(picture, { x: x + aside, y: y + down }, start))
  }

  private choosePicture(): Picture {
    const frames = this.layer.files.atlas('rh_tzsd_photos')
    const picture = `Graphic${LMVHelper.rnd(1, PICTURES)} instance 1000`
    return [frames[`${picture}0`], frames[`${picture}1`]]
  }

  private act(way: Direction) {
    if (way === 'down') return
    this.fadeTip()
    if (way === 'up') return this.judge()
    // Left brings the pair nearer and right takes it away, whichever way the eyes turn.
    const step = Math.max(1, this.hScale(1))
    this.movable.spread += way === 'left' ? -step : step
  }

  private judge() {
    const { matches, points, within } = this.level
    // On phones, too, a match may be a pixel off.
    const isRight = Math.abs(this.model.spread - this.movable.spread) < Math.max(this.hScale(within), 2)
    if (isRight) this.answer('right', points)
    else this.answer('wrong', -POINTS_LOST)
    if (this.round.details.right === matches) this.end('win')
    else this.layOut()
  }

  private writeTip() {
    const { width } = this
    const tip = tips[LMV.game_lang]
    const size = this.wScale(30)
    const place = { x: width / 2, y: this.model.y - 2 * this.model.leftEye.height, anchor: 0.5 }
    const write = (g: Context) => {
      g.font = `${size}px Arial, "Noto Sans SC", sans-serif`
      g.textAlign = 'center'
      g.textBaseline = 'middle'
      g.lineWidth = size / 5
      g.lineJoin = 'round'
      // White letters need a dark rim: through red/blue glasses they are as bright as the page.
      g.strokeText(tip, width / 2, size)
      g.fillStyle = '#fff'
      g.fillText(tip, width / 2, size)
    }
    return new Drawing(width, 2 * size, write, place)
  }

  /** Fades the tip out: a patient who does something has read it. */
  private fadeTip() {
    const { tip } = this
    this.tip = undefined
    if (tip) this.visit.tween(tip, { alpha: 0 }, 1000, { done: () => tip.remove() })
  }
}
