import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import { QuestionGame } from '../question-game.ts'
import { band, corner, edges, keys, scores } from './keys.ts'

/** Right melodies in a row that win the round. */
const requireNum = 3
/** Wrong melodies in a row that lose the round. */
const requireDemotionNum = 2

/** Milliseconds before a key lights up. */
const PAUSE = 700
/** Milliseconds for which a key stays lit. */
const LIT = 500

/** Seven keys play a melody, and the patient repeats it. */
export default class RememberTheTune extends QuestionGame {
  private keys: Sprite[] = []
  private melody: number[] = []
  /** The keys pressed so far. */
  private clickArr: number[] = []
  private canPlay = false
  /** Right and wrong melodies of the round. */
  private melodies = { right: 0, wrong: 0 }
  /** Right melodies in a row. */
  private stillCorrectNum = 0
  /** Wrong melodies in a row. */
  private stillErrorNum = 0

  override create() {
    this.stagePicture('jq_yfgd_background', 1.88 * this.designWidth)
    this.visit.add(this.art('jq_yfgd_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    this.keys = keys.map((_, key) =>
      this.visit.add(this.art(`jq_yfgd_music${key + 1}`, { ...this.placeOf(key), onlyWhereOpaque: true })),
    )
    super.create()
  }

  private placeOf(key: number) {
    const [across, down] = keys[key].at
    return this.at(across - 512, down)
  }

  private get length() {
    return this.precision + 2
  }

  start() {
    this.melodies = { right: 0, wrong: 0 }
    this.stillCorrectNum = this.stillErrorNum = 0
    this.begin(this.length * requireNum)
    this.round.press(null, press => this.clickKey(press))
  }

  protected ask() {
    this.melody = LMVHelper.shuffle([...keys.keys()]).slice(0, this.length)
    this.clickArr = []
    this.canPlay = false
    this.playNext(0)
  }

  private playNext(note: number) {
    const view = this.nextView()
    if (note === this.melody.length) {
      this.canPlay = true
      return
    }
    view.after(PAUSE, () => this.light(this.melody[note]))
    view.after(PAUSE + LIT, () => this.playNext(note + 1))
  }

  private light(key: number) {
    this.view!.add(this.art(`jq_yfgd_music_play${key + 1}`, this.placeOf(key)))
    this.sound(`jq_yfgd_audio${key + 1}`)
  }

  private clickKey(press: Point) {
    const key = this.canPlay ? this.keyAt(press) : -1
    if (key < 0) return
    this.light(key)
    this.count(key === this.melody[this.clickArr.length])
    this.clickArr.push(key)
    if (this.clickArr.length === this.melody.length) this.checkAnswer()
  }

  /** The key whose face was pressed, or in `band` the key whose edges lie on both sides of the press. */
  private keyAt(press: Point) {
    const face = this.keys.findIndex(key => key.at(press, () => true))
    if (face >= 0 || press.y <= this.hScale(band.top) || press.y >= this.hScale(band.bottom)) return face
    const places = edges.map(edge => this.at(edge - 512, 0).x)
    return keys.findIndex((_, key) => press.x > places[key] && press.x < places[key + 1])
  }

  private checkAnswer() {
    this.canPlay = false
    if (this.clickArr.every((key, note) => key === this.melody[note])) this.playedRight()
    else this.playedWrong()
  }

  private playedRight() {
    this.melodies.right++
    this.stillCorrectNum++
    this.stillErrorNum = 0
    this.scoreUp(80 + 40 * (this.precision - 1))
    this.panel.write({ right: this.melodies.right, score: this.earned })
    this.sound('jq_yfgd_correct')
    this.view!.after(3000, () => this.goOn(this.stillCorrectNum === requireNum ? 'win' : undefined))
  }

  /** Shows the right melody until the patient goes on. */
  private playedWrong() {
    this.run = 0
    this.melodies.wrong++
    this.stillErrorNum++
    this.stillCorrectNum = 0
    this.panel.write({ wrong: this.melodies.wrong })
    this.sound('jq_yfgd_error')
    const view = this.nextView()
    view.add(this.art('jq_yfgd_showAnswer', this.at(-482, 165)))
    const size = { width: this.hScale(100), height: this.hScale(254 / 3) }
    for (const [note, key] of this.melody.entries()) {
      view.add(this.art(this.frames('jq_yfgd_keys')[key], { ...this.at(-442 + 130 * note, 350), ...size }))
    }
    this.addNext(this.at(-57, 520), () => this.goOn(this.stillErrorNum === requireDemotionNum ? 'lose' : undefined))
  }

  private goOn(result?: 'win' | 'lose') {
    this.view!.end()
    if (result) this.round[result]()
    else this.ask()
  }
}
