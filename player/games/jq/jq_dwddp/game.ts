import { LMVHelper } from '../../../core/helper.ts'
import { type Context, Drawing, type Sprite } from '../../../stage/actor.ts'
import type { Press } from '../../../stage/input.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { button } from '../../shared/button.ts'
import { PictureMatch } from '../picture-match.ts'
import { board } from './measures.ts'

const POINTS = 20
const TARGET = 1000
const MORE_EACH_LEVEL = 100
/** Layer pixels that the bar sinks in a second, by precision. Lines that vanish give one second back. */
const sinking = [17, 19, 21, 23, 25]
/** Design pixels that the bar sinks until time is up. */
const BAR = 480

/** Lines of animals have to be cleared before the time bar has sunk. Whenever lines vanish, it rises a little. */
export default class AnimalMatch extends PictureMatch {
  protected readonly board = board
  private panel!: Numbers<'level' | 'score'>
  private bar!: Sprite
  private goOnButton!: Sprite
  /** Lies over the hint button once it has been used. */
  private hintUsed!: Drawing

  private countdown!: Run
  private sunk = 0

  override create() {
    this.stagePicture('jq_dwddp_stage')
    this.background('jq_dwddp_bg')
    this.visit.add(this.art('jq_dwddp_top', this.at(338, 191)))
    this.bar = this.visit.add(this.art('jq_dwddp_bar', this.at(-465, 205)))
    this.panel = this.numbers({ level: [373, 264], score: [373, 434] }, { size: 40, weight: 'bold' })

    const hint = this.button('tips', 500, () => this.hint())
    this.hintUsed = this.visit.add(this.cover(hint))
    this.button('stop', 600, () => this.pause())
    this.goOnButton = this.button('start', 600, () => this.goOn())

    this.addField()
    super.create()
  }

  private button(name: string, down: number, press: () => void) {
    const sprite = this.visit.add(this.art(`jq_dwddp_${name}`, this.at(285, down)))
    button(this.visit, sprite, this.frames(`jq_dwddp_${name}`), press)
    return sprite
  }

  private cover({ x, y, width, height }: Sprite) {
    const paint = (g: Context) => {
      g.fillStyle = '#8ccf37'
      g.beginPath()
      g.roundRect(0, 0, width, height, this.hScale(35))
      g.fill()
    }
    return new Drawing(width, height, paint, { x, y, alpha: 0.6 })
  }

  start() {
    const level = this.precision
    const round = this.openRound({ target: TARGET + MORE_EACH_LEVEL * (level - 1) })
    this.panel.write({ level, score: 0 })
    this.reset()

    this.layOut({
      swaps: makeLine => this.sound(makeLine ? 'jq_dwddp_success' : 'jq_dwddp_fail'),
      missed: () => round.details.wrong++,
      clears: (_, bySwap) => this.clear(bySwap),
      gone: () => {
        this.scoreUp(POINTS)
        this.panel.write({ score: this.earned })
      },
      landed: () => {
        if (this.earned >= round.details.target) this.end(() => round.win())
      },
    })
    const choose = ({ actor }: Press) => {
      this.goOn()
      this.sound('jq_dwddp_click')
      this.match.press(actor)
    }
    round.press(this.field, choose)

    this.countdown = round.every(1000, () => this.sink(sinking[level - 1]))
    round.step(() => this.sunk >= this.hScale(BAR) && this.end(() => round.lose()))
  }

  /** Shows the bar full, the hint unused and no button to go on. */
  private reset() {
    this.sink(-this.sunk)
    this.hintUsed.visible = this.goOnButton.visible = false
  }

  private clear(bySwap: boolean) {
    if (!bySwap) this.sound('jq_dwddp_success')
    this.round.details.right++
    this.sink(-this.byPrecision(sinking))
  }

  private hint() {
    const { match, hintUsed } = this
    if (match.busy || hintUsed.visible) return
    hintUsed.visible = true
    const { ball, to } = LMVHelper.pick(LMVHelper.pick(match.board.moves()))
    match.swap(ball, to)
  }

  private sink(pixels: number) {
    this.sunk = Math.max(this.sunk + pixels, 0)
    const { naturalWidth, naturalHeight, scaleY } = this.bar
    this.bar.clip = new Path2D()
    this.bar.clip.rect(0, this.sunk / scaleY, naturalWidth, naturalHeight)
  }

  private pause() {
    this.countdown.hold()
    this.goOnButton.visible = true
  }

  private goOn() {
    this.countdown.go()
    this.goOnButton.visible = false
  }

  private end(grade: () => void) {
    this.reset()
    grade()
  }
}
