import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Context, Drawing, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { foods } from './info.ts'
import { cards, clock, corner, dog, scores, seconds, wanted } from './measures.ts'

const COLUMNS = 4
const CARDS = 16
/** Seconds for looking at the food, and as many for finding it. */
const SECONDS = 10
const POINTS = 70
/** Milliseconds for which the last answer is seen before the round ends. */
const ANSWER_SHOWN = 1000

/** Food is remembered by its place: once all of it is covered, one kind has to be found. */
export default class WhereWasTheFood extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private timer!: Numbers<'seconds'>
  private clock!: Sprite
  /** The part of the round in which the clock runs. */
  private timing!: Scope
  /** The part of the round in which cards can be uncovered. */
  private search!: Scope
  /** The number of the food on each card. */
  private cards: number[] = []
  /** The number of the food to find. */
  private wanted = 0

  override create() {
    const ground = (g: Context) => {
      g.fillStyle = '#000032'
      g.fillRect(0, 0, this.width, this.height)
    }
    this.visit.add(new Drawing(this.width, this.height, ground))
    this.background('jq_scl_background')
    this.visit.add(this.art('jq_scl_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, colour: '#fff' })
    this.clock = this.visit.add(this.art('jq_scl_time', this.at(...clock)))
    this.timer = this.numbers({ seconds }, { size: 50, colour: '#fff' })
    const guest = this.visit.add(this.art('jq_scl_dog', this.at(...dog)))
    this.visit.animate(guest, this.frames('jq_scl_dog'), 24, { loop: true })
    super.create()
  }

  start() {
    const { game_precision: level } = LMV
    this.openRound({ target: level })
    this.panel.write({ level, score: 0 })
    this.deal(level)
    for (const [place, food] of this.cards.entries()) this.lay(`jq_scl_food${food}`, place)
    this.timing = this.play.part()
    this.timing.animate(this.clock, this.frames('jq_scl_time'), 50, { loop: true })
    const tell = (left: number) => {
      this.timer.write({ seconds: left })
      if (left === 1) this.play.add(this.art(`jq_scl_guess${this.wanted}`, this.at(...wanted)))
    }
    countdown(this.timing, SECONDS, tell, () => this.cover())
  }

  /** Each food lies on `copies` cards. If one card is left over, it doesn't hold the wanted food. */
  private deal(copies: number) {
    const [wanted, ...others] = LMVHelper.shuffle(foods).slice(0, Math.floor(CARDS / copies))
    const cards = [wanted, ...others].flatMap(food => Array<number>(copies).fill(food))
    if (cards.length < CARDS) cards.push(LMVHelper.pick(others))
    this.wanted = wanted
    this.cards = LMVHelper.shuffle(cards)
  }

  private lay(key: string, place: number) {
    const [left, top] = cards.corner
    const [column, row] = [place % COLUMNS, Math.floor(place / COLUMNS)]
    return this.play.add(this.art(key, this.at(left + column * cards.across, top + row * cards.down)))
  }

  private cover() {
    const tell = (left: number) => this.timer.write({ seconds: left })
    countdown(this.timing, SECONDS, tell, () => this.round.lose())
    this.search = this.timing.part()
    for (const [place, food] of this.cards.entries()) {
      const cover = this.lay('jq_scl_rec', place)
      this.search.press(cover, () => {
        cover.remove()
        if (food === this.wanted) this.hit(cover)
        else this.miss(cover)
      })
    }
  }

  private hit(cover: Sprite) {
    const { details } = this.round
    this.mark('correct', cover)
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    if (details.right < details.target) return
    this.timing.end()
    this.play.after(ANSWER_SHOWN, () => this.round.win())
  }

  /** Time runs on, and may end the round before the answer has been shown. */
  private miss(cover: Sprite) {
    this.mark('error', cover)
    this.search.end()
    this.play.after(ANSWER_SHOWN, () => this.round.lose())
  }

  private mark(name: 'correct' | 'error', { centerX: x, centerY: y }: Sprite) {
    this.sound(`jq_scl_${name}Voice`)
    this.play.add(this.art(`jq_scl_${name}`, { x, y }))
  }
}
