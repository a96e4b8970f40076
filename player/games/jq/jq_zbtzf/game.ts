import { LMVHelper } from '../../../core/helper.ts'
import { type Point, Sprite } from '../../../stage/actor.ts'
import { type Frame, resized } from '../../../stage/frame.ts'
import { FindOneGame } from '../find-one-game.ts'
import { area, common, panel, wanted } from './measures.ts'

/** How many characters there are, by precision. */
const count = [30, 40, 50, 70, 130]
/** The characters' size by precision, as a share of the largest. */
const size = [1, 0.8, 0.6, 0.4, 0.2]
/** With fewer pixels across, both characters look the same. */
const NARROWEST = 10

/** Among many equal characters one looks a little different. */
export default class OtherCharacter extends FindOneGame {
  protected readonly scoreAdd = [75, 150, 300]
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
    // In the sheet the two characters of a pair follow each other.
    const pair = [wordFrame, wordFrame % 2 ? wordFrame - 1 : wordFrame + 1].map(k => this.frames('jq_zbtzf_word')[k])
    this.addWords(pair)
    const [titleWord, targetWord] = pair.map(word => resized(word, this.hScale(30), this.hScale(45)))
    this.addWord(titleWord, this.at(...common))
    this.addWord(targetWord, this.at(...wanted))
  }

  private addWord(word: Frame, place: Point) {
    return this.round.add(new Sprite(word, { ...place, anchor: 0.5 }))
  }

  private addWords(pair: Frame[]) {
    const scale = Math.max(this.byPrecision(size), NARROWEST / this.hScale(50))
    const [width, height] = [this.hScale(50 * scale), this.hScale(70 * scale)]
    const [many, one] = pair.map(word => resized(word, width, height))
    this.words = []
    for (let left = this.byPrecision(count); left > 0; left--) {
      this.words.push(this.addWord(left > 1 ? many : one, this.getLocation(width, height)))
    }
    const target = this.words.at(-1)!
    for (const word of this.words) {
      const isRight = word === target
      this.search.press(word, () => this.choose(isRight, target), { wanted: () => isRight })
    }
  }

  /** A random place at which all of a character lies within the area, and over no other. */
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
}
