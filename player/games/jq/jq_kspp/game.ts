import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, Label, type Sprite } from '../../../stage/actor.ts'
import { button } from '../../shared/button.ts'
import { YesNoGame } from '../yes-no-game.ts'
import { buttons, opening, text } from './measures.ts'

/** Milliseconds of a slide, by precision. */
const time = [1500, 1200, 900, 600, 300]
/** Points that win the round, by precision. */
const score = [80, 120, 160, 200, 240]

/** The first text is shown before the start, the second while the patient answers. */
const tipsArr = {
  cn: ['记住上方图像', '这是否匹配之前的图像'],
  tw: ['記住上方圖像', '這是否匹配之前的圖像'],
  en: ['Remember this picture', 'Same as the one before?'],
}

/** How many pictures each of the two families has. Those of a family look alike. */
const FAMILY = 3
/** How far to the right of the middle line a picture rests, in design pixels. */
const REST = 6
/** How far from the middle line a picture appears on the right and vanishes on the left, in design pixels. */
const ASIDE = 152

/** Each picture is compared with the one before it. */
export default class SameAsBefore extends YesNoGame {
  protected readonly worth = { scoreAdd: [5, 10, 20], scoreSub: 5, blood: 8 }
  private tip!: Label
  private go!: Sprite
  private answers: Sprite[] = []
  /** Holds the pictures, and cuts them off at the window's edges. */
  private opening!: Group
  private picture!: Sprite
  private lastFrame = 0
  private currFrame = 0
  private canAnswer = false

  override create() {
    this.stagePicture('jq_kspp_stage')
    this.background('jq_kspp_bg')
    const type = { size: this.hScale(28), colour: '#000' }
    this.tip = this.visit.add(new Label('', type, { ...this.at(0, text), anchor: 0.5 }))
    const { x, y } = this.at(opening.left, opening.top)
    const clip = new Path2D()
    clip.rect(x, y, this.hScale(opening.width), this.hScale(opening.height))
    this.opening = this.visit.add(new Group({ clip }))
    this.addButtons()
    super.create()
  }

  private addButtons() {
    const frames = this.frames('jq_kspp_go')
    this.go = this.visit.add(this.art(frames[0], { ...this.at(0, buttons), anchor: 0.5 }))
    button(this.visit, this.go, frames, () => this.startGame())
    const size = { width: this.hScale(146), height: this.hScale(42) }
    this.answers = [
      this.addButton('jq_kspp_no', false, { ...this.at(-96, buttons), ...size }),
      this.addButton('jq_kspp_yes', true, { ...this.at(98, buttons), ...size }),
    ]
  }

  start() {
    this.openRound({ target: this.byPrecision(score) })
    this.showButtons(false)
    this.canAnswer = false
    this.currFrame = LMVHelper.rnd(0, 2 * FAMILY - 1)
    this.picture = this.addPicture(REST)
  }

  private showButtons(begun: boolean) {
    this.tip.text = tipsArr[LMV.game_lang][+begun]
    this.go.visible = !begun
    for (const answer of this.answers) answer.visible = begun
  }

  private addPicture(across: number) {
    const size = { width: this.hScale(100), height: this.hScale(100) }
    const frame = this.frames('jq_kspp_pic')[this.currFrame]
    return this.round.add(this.art(frame, { ...this.at(across, 390), ...size, anchor: 0.5 }), this.opening)
  }

  private startGame() {
    this.showButtons(true)
    this.next()
  }

  private next() {
    const old = this.picture
    const family = this.currFrame < FAMILY ? 0 : FAMILY
    this.lastFrame = this.currFrame
    this.currFrame = LMVHelper.rnd(family, family + FAMILY - 1)
    this.picture = this.addPicture(ASIDE)
    const ms = this.byPrecision(time)
    this.round.tween(old, { x: this.at(-ASIDE, 0).x, alpha: 0 }, ms)
    const done = () => {
      old.remove()
      this.canAnswer = true
    }
    this.round.tween(this.picture, { x: this.at(REST, 0).x }, ms, { done })
  }

  protected answer(yes: boolean) {
    if (!this.canAnswer) return
    this.canAnswer = false
    this.judge(yes === (this.currFrame === this.lastFrame))
    if (!this.result) return this.next()
    this.picture.remove()
    this.round[this.result]()
  }
}
