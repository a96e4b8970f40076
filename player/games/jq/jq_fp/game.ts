import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { air, cards, scores, timeBar, title, view } from './measures.ts'

/** By precision. */
const seconds = [120, 100, 80, 70, 60]

const animals = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10]
const COLUMNS = 5
const POINTS = 56

interface Card {
  animal: number
  cover: Sprite
}

/** Ten pairs of animals lie under covers, of which two at a time are taken off. */
export default class AnimalPairs extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private cards: Card[] = []
  /** Cards uncovered in this attempt. */
  private open: Card[] = []

  override create() {
    this.stagePicture('jq_fp_stage')
    this.background('jq_fp_background')
    this.visit.add(this.art('jq_fp_right', this.at(...view.corner)))
    this.visit.add(this.art('jq_fp_top', this.at(...title)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    this.openRound({ target: animals.length })
    this.panel.write({ level: this.precision, score: 0 })
    this.open = []
    this.cards = this.lay()
    this.animate()
    const bar = this.play.add(this.art('jq_fp_countDown', this.at(...timeBar.corner)))
    drain(this.play, bar, this.byPrecision(seconds) * 1000, () => this.round.lose())
  }

  /** Each animal lies once among the even places and once among the odd ones. */
  private lay() {
    const [even, odd] = [LMVHelper.shuffle(animals), LMVHelper.shuffle(animals)]
    return even.flatMap((animal, k) => [this.addCard(animal, 2 * k), this.addCard(odd[k], 2 * k + 1)])
  }

  private addCard(animal: number, place: number) {
    const [left, top] = cards.corner
    const [column, row] = [place % COLUMNS, Math.floor(place / COLUMNS)]
    const corner = this.at(left + cards.across * column, top + cards.down * row)
    this.play.add(this.art(`jq_fp_animal${animal}`, corner))
    const cover = this.play.add(this.art('jq_fp_cover', corner))
    const card = { animal, cover }
    this.play.press(cover, () => this.uncover(card), { wanted: () => this.open.length < 2 })
    return card
  }

  private uncover(card: Card) {
    if (this.open.length === 2) return
    card.cover.visible = false
    this.open.push(card)
    const [first, second] = this.open
    if (!second) return
    this.sound('jq_fp_change')
    if (first.animal === second.animal) this.hit()
    else this.miss()
  }

  private hit() {
    this.open = []
    this.round.details.right++
    this.scoreUp(POINTS)
    this.sound('jq_fp_correct')
    this.panel.write({ score: this.earned })
    if (this.cards.every(({ cover }) => !cover.visible)) this.round.win()
  }

  private miss() {
    this.round.details.wrong++
    this.play.after(500, () => {
      for (const { cover } of this.open) cover.visible = true
      this.open = []
    })
  }

  /** Beside the cards clouds pass, and a car pulls a kite. */
  private animate() {
    const { play } = this
    const clip = new Path2D()
    clip.rect(0, 0, this.hScale(air.width), this.hScale(air.height))
    const sky = play.add(new Group({ ...this.at(...air.corner), clip }))
    play.every(8000, () => {
      const cloud = sky.add(this.art('jq_fp_cloud', { x: this.width - sky.x, y: this.hScale(LMVHelper.rnd(10, 180)) }))
      play.tween(cloud, { x: this.at(8, 0).x - sky.x }, 7000, { done: () => cloud.remove() })
    })
    const kite = play.add(this.art('jq_fp_kite', { ...this.at(288, 610), anchorY: 1 }))
    play.tween(kite, { angle: -17 }, 2500, { delay: 5000, repeat: Number.POSITIVE_INFINITY, yoyo: true })
    const car = play.add(this.art('jq_fp_car', this.at(163, 577)))
    play.animate(car, this.frames('jq_fp_car'), 36, { loop: true })
  }
}
