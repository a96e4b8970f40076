import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { card, cardPlace, scores, timeBar, title } from './measures.ts'

/** By precision. `seconds` is the time to look at the cards, and again the time to click them. */
const levels = [
  { cards: 4, seconds: 12 },
  { cards: 6, seconds: 16 },
  { cards: 8, seconds: 20 },
  { cards: 10, seconds: 24 },
  { cards: 12, seconds: 28 },
]

const LARGEST = 21
/** The frame that a card shows in place of its number. */
const HIDDEN = 0
const POINTS = 54
const POINTS_LOST = 20

interface Card {
  number: number
  back: Sprite
  face: Sprite
}

/** Cards show their numbers for a while; then the patient clicks them from memory, from the smallest to the largest. */
export default class SmallToLarge extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private bar!: Sprite
  private cards: Card[] = []
  /** Cards still to be clicked, the smallest number first. */
  private missing: Card[] = []

  override create() {
    this.stagePicture('jq_cxsdd_stage', (this.height * 1920) / 1080, this.height)
    this.background('jq_cxsdd_bg')
    this.visit.add(this.art('jq_cxsdd_top', { ...this.at(...title.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 32, colour: '#fff' })
    this.bar = this.visit.add(this.art('jq_cxsdd_timeBar', this.at(...timeBar.corner)))
    super.create()
  }

  start() {
    const { cards, seconds } = this.byPrecision(levels)
    const round = this.openRound({ target: cards })
    this.panel.write({ level: this.precision, right: 0, score: 0 })

    const all = Array.from({ length: LARGEST }, (_, i) => i + 1)
    const numbers = LMVHelper.shuffle(all).slice(0, cards)
    this.cards = numbers.map((number, i) => this.addCard(number, i))
    this.missing = [...this.cards].sort((a, b) => a.number - b.number)

    this.bar.width = this.hScale(timeBar.width)
    this.play.tween(this.bar, { width: 0 }, seconds * 1000, { repeat: 1 })
    round.after(seconds * 1000, () => this.ask())
    round.after(2 * seconds * 1000, () => {
      this.showAll()
      round.lose()
    })
  }

  private addCard(number: number, i: number): Card {
    const place = this.at(...cardPlace(i))
    const size = { width: this.hScale(card.width), height: this.hScale(card.height) }
    const back = this.round.add(this.art('jq_cxsdd_back', { ...place, ...size, anchor: 0.5 }))
    const pose = { ...place, width: this.hScale(196), height: this.hScale(130), anchorX: 0.55, anchorY: 0.54 }
    const face = this.round.add(this.art(this.frames('jq_cxsdd_front')[number], pose))
    return { number, back, face }
  }

  private ask() {
    for (const card of this.cards) {
      this.show(card, HIDDEN)
      this.round.press(card.back, () => this.click(card))
    }
  }

  private show({ face }: Card, number: number) {
    face.frame = this.frames('jq_cxsdd_front')[number]
  }

  private showAll() {
    for (const card of this.cards) this.show(card, card.number)
  }

  private click(card: Card) {
    if (!this.missing.includes(card)) return
    if (card === this.missing[0]) this.find(card)
    else this.miss()
  }

  private find(card: Card) {
    this.show(card, card.number)
    this.missing.shift()
    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ right: this.round.details.right, score: this.earned })
    if (!this.missing.length) this.round.win()
  }

  private miss() {
    this.showAll()
    this.round.details.wrong++
    this.scoreDown(POINTS_LOST)
    this.panel.write({ score: this.earned })
    this.round.lose()
  }
}
