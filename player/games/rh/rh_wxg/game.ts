import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { FusionGame, type Picture } from '../fusion.ts'
import { findPlaces } from './places.ts'

const FOODS = 6
const PAIRS = 4
/** Right answers in a row that win the round. */
const WINS = 3
/** Wrong answers that lose the round, in a row or not. */
const LOSES = 5
/** Points by precision; a wrong answer costs none. */
const POINTS = [42, 42, 56, 56, 70]
/** Side of the smallest food, in design pixels. */
const SMALLEST = 44
/** Side of the largest food, in design pixels. */
const LARGEST = 124

/** A dog wants the food that is as near as the piece above its head. */
export default class FeedTheDog extends FusionGame {
  protected override readonly lightOutlastsRound = true
  private inARow = 0
  private food = -1
  private dog!: Sprite
  private wanted!: DepthPair

  private get playWidth() {
    return Math.min(this.hScale(1024), this.width)
  }

  /** The separation of the level's widest pair. */
  private get widest() {
    return this.fcfkArray(WINS, PAIRS).at(-1)!.at(-1)!
  }

  /** On square screens two of the widest pairs have room beside each other only if the food is smaller. */
  private get foodSize() {
    const room = Math.round(this.playWidth / 2) - this.widest
    const side = Math.min(Math.max(room, this.hScale(SMALLEST)), this.hScale(LARGEST))
    return { width: side, height: side }
  }

  /** The dog's part of the play area, at the right end: wide enough for the widest pair of images. */
  private get yard() {
    const right = (this.width + this.playWidth) / 2
    const left = right - this.widest - this.foodSize.width - this.hScale(20)
    return { left, middle: (left + right) / 2 }
  }

  override create() {
    if (this.layer.halves) this.ground('rh_wxg_bg1')
    super.create()
  }

  start() {
    const round = this.openRound()
    this.inARow = 0
    this.layOut()
    const size = { width: this.hScale(146), height: this.hScale(129) }
    const place = { x: this.yard.middle, y: this.hScale(400) + size.height / 2, anchor: 0.5 }
    this.dog = round.add(this.sprite('rh_wxg_dog', { ...size, ...place }))
  }

  private layOut() {
    this.openSet()
    const food = this.chooseFood()
    const separations = LMVHelper.shuffle(this.fcfkArray(WINS, PAIRS)[this.inARow])
    const area = {
      left: (this.width - this.playWidth) / 2,
      // On square screens food may lie over the yard, so that both images of the widest pair are in view.
      right: Math.max(this.yard.left, Math.max(...separations) + this.foodSize.width),
      top: this.hScale(22),
      bottom: this.height - this.hScale(22),
    }
    const gap = { across: this.hScale(10) * this.layer.across, down: this.hScale(10) }
    const places = findPlaces(separations, this.foodSize, area, gap)
    for (const [i, separation] of separations.entries()) {
      const pair = this.set.add(this.fused(food, places[i], separation, this.foodSize))
      this.createRhMask(pair.leftEye, pair.rightEye, () => this.click(pair))
    }
    const above = { x: this.yard.middle, y: this.hScale(235) + this.foodSize.height / 2 }
    this.wanted = this.set.add(this.fused(food, above, LMVHelper.pick(separations), this.foodSize))
  }

  /** Never the same twice in a row. */
  private chooseFood(): Picture {
    const next = LMVHelper.rnd(0, FOODS - 1)
    this.food = next === this.food ? FOODS - 1 - next : next
    // If each eye has a half of the screen, the images needn't differ in colour.
    const frames = this.frames(this.layer.halves ? 'rh_wxg_food' : 'rh_wxg_food_hl')
    return [frames[this.food], frames[this.food + FOODS]]
  }

  private click(pair: DepthPair) {
    if (pair.spread === this.wanted.spread) this.feed()
    else this.refuse()
  }

  private feed() {
    const frames = this.frames('rh_wxg_dog')
    this.round.animate(this.dog, [...frames, frames[0]], 24)
    this.answer('right', this.byPrecision(POINTS))
    if (++this.inARow === WINS) this.end('win')
    else this.layOut()
  }

  private refuse() {
    this.inARow = 0
    this.answer('wrong', 0)
    if (this.round.details.wrong === LOSES) this.end('lose')
    else this.layOut()
  }
}
