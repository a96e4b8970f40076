import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Point, Sprite } from '../../../stage/actor.ts'
import { type Frame, resized } from '../../../stage/frame.ts'
import { FindOneGame } from '../find-one-game.ts'
import { area, common, panel, wanted } from './panel.ts'

/** By precision: characters on the stage, and how large they are. */
const count = [30, 40, 50, 70, 130]
const size = [1, 0.8, 0.6, 0.4, 0.2]

/** So far from a character's middle a finger may land, in pixels of the screen: the smallest ones are smaller than that. */
const FINGER = 20

/** Among many equal characters one looks a little different. */
export default class OtherCharacter extends FindOneGame {
  protected readonly scoreAdd = [75, 150, 300]
  /** The one that is looked for comes last. */
  private words: Sprite[] = []

  override create() {
    this.backdrop('jq_zbtzf_stage', this.width, this.height)
    this.background('jq_zbtzf_bg')
    this.visit.add(this.art('jq_zbtzf_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    super.create()
  }

  start() {
    this.begin()
    const wordFrame = LMVHelper.rnd(0, 19)
    // The two of a pair follow each other.
    const pair = [wordFrame, wordFrame % 2 ? wordFrame - 1 : wordFrame + 1].map(k => this.frames('jq_zbtzf_word')[k])
    this.addWords(pair)
    for (const [k, [across, down]] of [common, wanted].entries()) {
      this.round.add(this.word(pair[k], this.at(across, down), 30, 45))
    }
  }

  private word(of: Frame, place: Point, width: number, height: number) {
    return new Sprite(resized(of, this.hScale(width), this.hScale(height)), { ...place, anchor: 0.5 })
  }

  private addWords([many, one]: Frame[]) {
    const scale = size[LMV.game_precision - 1]
    const [width, height] = [50 * scale, 70 * scale]
    this.words = []
    for (let left = count[LMV.game_precision - 1]; left > 0; left--) {
      const place = this.getLocation(this.hScale(width), this.hScale(height))
      const word = this.round.add(this.word(left > 1 ? many : one, place, width, height))
      this.words.push(word)
    }
    this.search.press(null, press => this.checkWord(press))
  }

  /** All of a character lies within the area, and none over another. */
  private getLocation(width: number, height: number) {
    const middle = { x: Math.round(this.width / 2), y: Math.round(this.height / 2) }
    const across = this.hScale(area.aside) - Math.ceil(width / 2)
    const [top, bottom] = [this.hScale(area.top), this.height - this.hScale(area.bottom)]
    const half = Math.ceil(height / 2)
    for (;;) {
      const place = {
        x: LMVHelper.rnd(middle.x - across, middle.x + across),
        y: LMVHelper.rnd(top + half, bottom - half),
      }
      const covers = ({ x, y }: Point) => Math.abs(x - place.x) < width && Math.abs(y - place.y) < height
      if (!this.words.some(covers)) return place
    }
  }

  private checkWord({ x, y }: Point) {
    const far = (word: Sprite) => Math.max(Math.abs(word.x - x) / word.width, Math.abs(word.y - y) / word.height)
    const nearest = this.words.reduce((one, other) => (far(other) < far(one) ? other : one))
    const reach = LMV.touchDevice ? Math.max(FINGER / nearest.width, 0.5) : 0.5
    const target = this.words.at(-1)!
    if (far(nearest) <= reach) this.choose(nearest === target, target)
  }
}
