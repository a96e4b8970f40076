import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { overlap } from '../../shared/contact.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { animals, corner, lanes, scores } from './measures.ts'

/** Waves of a round, by precision: each brings something for every animal. */
const rangeTime = [5, 6, 8, 10, 11]

const POINTS = 36
/** Wrong meals that end the round. */
const ERRORS = 3
const FALL = 12_000
const SWAP = 400

interface Food {
  picture: Sprite
  name: string
  lane: number
}

/** Food falls down three lanes, and is swapped until each animal gets what it likes. */
export default class FeedTheAnimals extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private guests: { picture: Sprite; likes: readonly string[] }[] = []
  private wave?: Scope
  /** The foods of the wave. Those that have been eaten keep their lanes. */
  private foods: Food[] = []
  private swapping = false

  override create() {
    this.stagePicture('jq_ydw_stage')
    this.background('jq_ydw_background')
    const bottom = (up: number) => this.height - this.hScale(up)
    const tail = this.visit.add(this.art('jq_ydw_tail', { x: this.at(-37, 0).x, y: bottom(110) }))
    this.visit.animate(tail, this.frames('jq_ydw_tail'), 40, { loop: true })
    this.guests = animals.map(({ name, up, food }, lane) => {
      const place = { x: this.at(lanes[lane], 0).x, y: bottom(up), anchor: 0.5 }
      const picture = this.visit.add(this.art(`jq_ydw_${name}`, place))
      this.visit.animate(picture, this.frames(`jq_ydw_${name}`), 12, { loop: true })
      return { picture, likes: food }
    })
    this.visit.add(this.art('jq_ydw_left', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const round = this.openRound({ target: 3 * this.byPrecision(rangeTime) })
    this.panel.write({ level: this.precision, right: 0, wrong: 0, score: 0 })
    this.addWave()
    round.step(() => this.eat())
  }

  private addWave() {
    this.wave?.end()
    this.wave = this.play.part()
    this.swapping = false
    this.foods = LMVHelper.shuffle(animals).map(({ food }, lane) => this.addFood(LMVHelper.pick<string>(food), lane))
  }

  private addFood(name: string, lane: number): Food {
    const wave = this.wave!
    const picture = wave.add(this.art(`jq_ydw_${name}`, { ...this.at(lanes[lane], 0), anchor: 0.5 }))
    const food = { picture, name, lane }
    wave.tween(picture, { y: this.height }, FALL)
    wave.press(picture, () => this.swap(food), { room: true })
    return food
  }

  /** Swaps a food with the one in the next lane. From the middle lane it goes to either side, by chance. */
  private swap(food: Food) {
    if (this.swapping) return
    this.swapping = true
    const to = food.lane === 1 ? LMVHelper.pick([0, 2]) : 1
    const other = this.foods.find(({ lane }) => lane === to)!
    other.lane = food.lane
    food.lane = to
    this.sound('jq_ydw_change')
    for (const { picture, lane } of [food, other]) {
      this.wave!.tween(picture, { x: this.at(lanes[lane], 0).x }, SWAP)
    }
    this.wave!.after(SWAP, () => {
      this.swapping = false
    })
  }

  private eat() {
    for (const food of this.foods) {
      const guest = this.guests.find(({ picture }) => food.picture.onStage && overlap(food.picture, picture))
      if (guest && this.round.live) this.judge(food, guest)
    }
  }

  private judge({ picture, name }: Food, guest: { picture: Sprite; likes: readonly string[] }) {
    const { details } = this.round
    picture.remove()
    const isRight = guest.likes.includes(name)
    if (isRight) {
      details.right++
      this.scoreUp(POINTS)
    } else details.wrong++
    this.panel.write({ right: details.right, wrong: details.wrong, score: this.earned })
    this.mark(isRight ? 'jq_ydw_correct' : 'jq_ydw_error', picture, guest.picture)
    if (details.wrong === ERRORS) return this.round.lose()
    const judged = details.right + details.wrong
    if (judged === details.target) this.round.win()
    else if (judged % animals.length === 0) this.addWave()
  }

  private mark(key: string, food: Sprite, animal: Sprite) {
    this.sound(key)
    const place = { x: food.centerX - animal.width / 4, y: food.centerY + animal.height / 2 }
    const mark = this.visit.add(this.art(key, place))
    this.visit.after(500, () => mark.remove())
  }
}
