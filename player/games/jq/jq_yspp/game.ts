import { LMVHelper } from '../../../core/helper.ts'
import { Label, type Point } from '../../../stage/actor.ts'
import { countdown } from '../../shared/time.ts'
import { YesNoGame } from '../yes-no-game.ts'
import { colourWords } from './colour-words.ts'

/** Points that win the round, by precision. */
const score = [35, 135, 235, 235, 235]
const SECONDS = 60

/** The middles of the words, in design pixels from the middle line and the top. */
const places = [
  [-88, 374],
  [106, 374],
] as const
/** How far the words may jitter from their places, across and down, in design pixels. */
const border = 10
/** How far a jittering word moves on each step, in layer pixels. */
const shakeRange = 2

/** Does the left word name the colour in which the right one is written? */
export default class WordAndColour extends YesNoGame {
  protected readonly worth = { scoreAdd: [9, 18, 36], scoreSub: 25, blood: 3 }
  private clock!: Label
  private readonly points = new Map<number, Label>()
  /** The left word comes first. */
  private words: Label[] = []
  private isSame = false
  private shaking: Label[] = []

  override create() {
    this.backdrop('jq_yspp_bg', this.width, this.height)
    const put = (key: string, across: number, down: number) =>
      this.visit.add(this.art(`jq_yspp_${key}`, { ...this.at(across - 512, down), anchor: 0.5 }))
    put('board', 520, 320)
    put('time', 530, 727)
    for (const across of [436, 604]) put('dot', across, 508)
    this.addAnswer('no', false, [434, 478], [146, 44])
    this.addAnswer('yes', true, [604, 478], [146, 44])
    this.addAnswer('ArrowLeft', false, [436, 532], [28, 28])
    this.addAnswer('ArrowRight', true, [604, 532], [28, 28])
    this.clock = this.visit.add(new Label('', { size: this.hScale(20), colour: '#fff' }, this.at(20, 728)))
    for (const points of [...this.worth.scoreAdd, -this.worth.scoreSub]) {
      const red = { size: this.hScale(40), colour: '#f00' }
      const label = new Label(points > 0 ? `+${points}` : points, red, { ...this.at(6, 272), alpha: 0 })
      this.points.set(points, this.visit.add(this.stretch(label, 100, 60)))
    }
    super.create()
  }

  private addAnswer(key: string, yes: boolean, [across, down]: [number, number], [width, height]: [number, number]) {
    const size = { width: this.hScale(width), height: this.hScale(height) }
    this.addButton(`jq_yspp_${key}`, yes, { ...this.at(across - 512, down), ...size })
  }

  private stretch(line: Label, width: number, height: number) {
    return Object.assign(line, { width: this.hScale(width), height: this.hScale(height), anchor: 0.5 })
  }

  start() {
    const round = this.openRound({ target: this.byPrecision(score) })
    const tell = (left: number) => {
      this.clock.text = LMVHelper.clock(left)
      this.stretch(this.clock, 60, 30)
    }
    countdown(round, SECONDS, tell, () => this.end('lose'))
    this.ask(places.map(([across, down]) => this.at(across, down)))
    round.step(() => this.shake())
  }

  private ask(at: Point[]) {
    const [meant, seen, written] = [1, 2, 3].map(() => LMVHelper.pick(colourWords))
    this.isSame = meant === seen
    this.words = [this.addWord(meant.word, '#000', at[0]), this.addWord(written.word, seen.ink, at[1])]
    this.shaking = this.precision < 4 ? [] : this.precision === 4 ? [LMVHelper.pick(this.words)] : this.words
  }

  private addWord(word: string, colour: string, at: Point) {
    const label = new Label(word, { size: this.hScale(60), colour, font: '黑体' }, { x: at.x, y: at.y })
    return this.round.add(this.stretch(label, 100, 60))
  }

  private shake() {
    const far = this.hScale(border)
    for (const word of this.shaking) {
      const [across, down] = places[this.words.indexOf(word)]
      const home = this.at(across, down)
      const angle = 2 * Math.PI * Math.random()
      const clamp = (value: number, middle: number) => Math.min(Math.max(value, middle - far), middle + far)
      word.x = clamp(word.x + shakeRange * Math.cos(angle), home.x)
      word.y = clamp(word.y + shakeRange * Math.sin(angle), home.y)
    }
  }

  protected answer(yes: boolean) {
    if (!this.round.live) return
    this.flash(this.points.get(this.judge(yes === this.isSame))!)
    if (this.result) return this.end(this.result)
    const old = this.words
    for (const word of old) word.remove()
    this.ask(old)
  }

  private end(how: 'win' | 'lose') {
    for (const word of this.words) word.remove()
    this.round[how]()
  }
}
