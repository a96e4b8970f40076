import { LMVHelper } from '../../../core/helper.ts'
import { Group, Label, type Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { animals } from './info.ts'

/** By precision. Animals fall `velocity` design pixels a step; at `next` they are low enough for another to follow. */
const levels = [
  { score: 130, velocity: 0.5, next: 644 },
  { score: 260, velocity: 1, next: 544 },
  { score: 390, velocity: 1.5, next: 444 },
  { score: 520, velocity: 2, next: 344 },
  { score: 650, velocity: 2.5, next: 244 },
]

/** Points for the first, the second and every further right answer in a row. */
const scoreAdd = [11, 22, 44]
const scoreSub = 11
/** The number of mistakes that loses the round. */
const blood = 3
const DIGITS = 3
const GROUND = 644

/** Where the left upper corners of the keys are, in design pixels from the middle line and the top. */
const pad = {
  columns: [257, 308, 359],
  rows: [437, 383, 329],
  zero: { at: [257, 491], size: [100, 52] },
  back: { at: [359, 491], size: [49, 52] },
  clear: { at: [410, 329], size: [49, 106] },
  submit: { at: [410, 438], size: [49, 106] },
} as const

interface Falling {
  kind: (typeof animals)[number]
  whole: Group
  picture: Sprite
  /** Plus sign and numbers. */
  sum: Group
  result: number
}

/** Animals fall with sums; whoever enters the sum in time saves them. */
export default class SumsFromTheSky extends StagePictureGame {
  private answer!: Label
  private flash!: Label
  /** Animals still in the air, in the order in which they were released. */
  private open: Falling[] = []
  /** The animal that was released last. */
  private latest?: Falling
  private inARow = 0

  override create() {
    this.backdrop('jq_jffb_bg')
    this.visit.add(this.art('jq_jffb_calculator', { ...this.at(357, 408), anchor: 0.5 }))
    this.visit.add(this.art('jq_jffb_answer', { ...this.at(362, 292), anchor: 0.5 }))
    const type = { size: this.hScale(51), colour: '#fff' }
    this.answer = this.visit.add(new Label('', type, { ...this.at(362, 292), anchor: 0.5 }))
    this.addKeys()
    const red = { size: this.hScale(40), colour: '#f00', weight: 'normal' } as const
    const place = { ...this.at(-4, 124), width: this.hScale(80), height: this.hScale(60), anchor: 0.5 }
    this.flash = this.visit.add(new Label(`-${scoreSub}`, red, { ...place, alpha: 0 }))
    super.create()
  }

  private addKeys() {
    const { columns, rows, zero, back, clear, submit } = pad
    const numbers = this.frames('jq_jffb_number')
    for (const [k, up] of numbers.slice(0, 9).entries()) {
      const at = [columns[k % 3], rows[Math.floor(k / 3)]] as const
      this.addKey({ at, size: [49, 52] }, [up, numbers[k + 10]], () => this.type(k + 1))
    }
    this.addKey(back, [numbers[9], numbers[19]], () => this.write(this.answer.text.toString().slice(0, -1)))
    this.addKey(zero, this.frames('jq_jffb_0'), () => this.type(0))
    this.addKey(clear, this.frames('jq_jffb_clear'), () => this.write(''))
    this.addKey(submit, this.frames('jq_jffb_submit'), () => this.checkAnswer())
  }

  private addKey(
    { at, size }: { at: readonly [number, number]; size: readonly [number, number] },
    [up, down]: readonly Frame[],
    press: () => void,
  ) {
    const [width, height] = size.map(length => this.hScale(length))
    const key = this.visit.add(this.sprite(up, { ...this.at(...at), width, height }))
    const type = () => {
      this.visit.animate(key, [up, down, down, down, up], 24)
      press()
    }
    this.visit.press(key, type, { each: true })
  }

  start() {
    const round = this.openRound({ target: this.byPrecision(levels).score })
    this.open = []
    this.latest = undefined
    this.inARow = 0
    this.write('')
    round.step(() => this.fall())
  }

  private fall() {
    const { velocity, next } = this.byPrecision(levels)
    const { latest } = this
    const isGone = !latest || !this.open.includes(latest)
    if (isGone || latest.whole.y >= this.hScale(next)) this.release()
    for (const animal of [...this.open]) {
      animal.whole.y += this.hStep(velocity)
      if (animal.whole.y >= this.hScale(GROUND)) this.land(animal)
    }
    if (this.mistakes >= blood) this.round.lose()
  }

  private get mistakes() {
    return this.round.details.wrong + this.round.details.to_ground
  }

  private release() {
    const kind = LMVHelper.pick(animals)
    const [left, right] = [-412, 98].map(across => Math.round(this.at(across, 0).x))
    const whole = this.round.add(new Group({ x: LMVHelper.rnd(left, right) }))
    const picture = whole.add(this.sized(kind, 156, 137))
    const sum = whole.add(new Group())
    sum.add(this.art('jq_jffb_plus', { x: this.hScale(49), y: this.hScale(68) }))
    const numbers = [LMVHelper.rnd(1, 20), LMVHelper.rnd(1, 20)]
    const longest = Math.max(...numbers.map(number => `${number}`.length))
    for (const [k, number] of numbers.entries()) {
      // Two blanks are as wide as a digit, so that the numbers stand as in a written sum.
      const text = `${number}`.length < longest ? `  ${number}` : number
      const type = { size: this.hScale(21), colour: '#4a2413' }
      sum.add(new Label(text, type, { x: this.hScale(70), y: this.hScale(55 + 24 * k) }))
    }
    this.latest = { kind, whole, picture, sum, result: numbers[0] + numbers[1] }
    this.open.push(this.latest)
  }

  private land({ kind, whole }: Falling) {
    this.open = this.open.filter(animal => animal.whole !== whole)
    whole.remove()
    this.round.details.to_ground++
    const fallen = this.round.add(this.art(`jq_jffb_${kind}_die`, { x: whole.x, y: whole.y + this.hScale(10) }))
    this.round.animate(fallen, this.frames(`jq_jffb_${kind}_die`), 24)
    this.sound('jq_jffb_drop')
  }

  private type(digit: number) {
    if (`${this.answer.text}`.length < DIGITS) this.write(`${this.answer.text}${digit}`)
  }

  private write(answer: string) {
    this.answer.text = answer
  }

  private checkAnswer() {
    if (!this.answer.text) return
    const animal = this.open.find(({ result }) => result === Number(this.answer.text))
    this.write('')
    if (animal) this.right(animal)
    else this.wrong()
  }

  private right({ whole, picture, sum, kind }: Falling) {
    this.open = this.open.filter(animal => animal.whole !== whole)
    sum.remove()
    this.round.animate(picture, this.frames(`jq_jffb_${kind}`), 20, { done: () => whole.remove() })
    this.sound('jq_jffb_correct')
    this.round.details.right++
    this.scoreUp(scoreAdd[this.inARow])
    this.inARow = Math.min(this.inARow + 1, scoreAdd.length - 1)
    if (this.earned >= this.round.details.target) this.round.win()
  }

  private wrong() {
    this.round.details.wrong++
    this.scoreDown(scoreSub)
    this.inARow = 0
    this.flash.toFront()
    const goOut = () => this.visit.tween(this.flash, { alpha: 0 }, 200, { delay: 200 })
    this.visit.tween(this.flash, { alpha: 1 }, 200, { done: goOut })
  }
}
