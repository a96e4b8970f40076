import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { countdown } from '../../shared/time.ts'

/**
 * By precision: pictures of a round, how many of them are the target, seconds that each shows and that pass until the
 * next, the factor by which they're reduced, and points won and lost.
 */
const levels = [
  { total: 10, targets: 3, seconds: 3, smaller: 1, gain: 125, loss: 5 },
  { total: 15, targets: 5, seconds: 2.5, smaller: 1.2, gain: 180, loss: 10 },
  { total: 20, targets: 8, seconds: 2, smaller: 1.4, gain: 250, loss: 15 },
  { total: 25, targets: 12, seconds: 1.5, smaller: 1.6, gain: 300, loss: 20 },
  { total: 30, targets: 15, seconds: 1, smaller: 1.8, gain: 375, loss: 25 },
]

const LIVES = 3
const LAST_PICTURE = 14

/** Pictures appear one at a time; only the one shown at the beginning is to be clicked. */
export default class SharpEyes extends LMVGame {
  private panel!: Panel<'level' | 'lives' | 'rest' | 'score'>
  private target = 0
  /** How many pictures this round has shown. */
  private shown = 0
  private targetsShown = 0

  private get level() {
    return this.byPrecision(levels)
  }

  private get lives() {
    return LIVES - this.round.details.wrong
  }

  /** The panel's scale, from which the pictures' scale follows. */
  private get artScale() {
    return this.panel.board.scaleY
  }

  override create() {
    const [level, lives, rest, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('jx_hyjj_panel', { level, lives, rest, score }))
    super.create()
  }

  start() {
    this.openRound({ target: this.level.targets })
    this.shown = this.targetsShown = 0
    this.tell()
    this.showTarget()
  }

  private tell() {
    const rest = this.level.total - this.shown
    this.panel.write({ level: this.precision, lives: this.lives, rest, score: this.earned })
  }

  private showTarget() {
    this.target = LMVHelper.rnd(0, LAST_PICTURE)
    const intro = this.round.part()
    const middle = { x: this.width / 2, anchorX: 0.5 }
    intro.add(this.sprite(`jx_hyjj_item${this.target}`, { ...middle, y: this.hScale(300), scale: this.artScale }))
    const digit = intro.add(this.sprite('jx_hyjj_countdown_3', { ...middle, y: this.hScale(160) }))
    digit.scale = this.hScale(40) / digit.height
    const tell = (left: number) => {
      if (left) digit.frame = this.layer.files.frame(`jx_hyjj_countdown_${left}`)
    }
    countdown(intro, 3, tell, () => {
      intro.end()
      this.showNext()
    })
  }

  private showNext() {
    this.shown++
    const isTarget = this.isTargetsTurn()
    if (isTarget) this.targetsShown++
    const turn = this.round.part()
    const picture = turn.add(this.place(isTarget ? this.target : this.drawOther()))
    this.tell()
    turn.press(picture, () => {
      turn.close()
      this.answer(turn, picture, isTarget)
    })
    turn.after(1000 * this.level.seconds, () => {
      turn.end()
      if (isTarget) {
        this.round.details.wrong++
        this.scoreDown(this.level.loss)
      }
      this.goOn()
    })
  }

  /** Chance decides which of every `total / targets` pictures is the target. */
  private isTargetsTurn() {
    const { total, targets } = this.level
    const few = total / targets
    if (this.shown <= few * this.targetsShown) return false
    const isLast = this.shown + 1 > few * (this.targetsShown + 1)
    return isLast || LMVHelper.rnd(0, 1) === 1
  }

  /** Any number but the target's: a lower one is as likely as a higher one, if there are both. */
  private drawOther() {
    const { target } = this
    const before = target === LAST_PICTURE || (target > 0 && LMVHelper.rnd(0, 1) === 1)
    return before ? LMVHelper.rnd(0, target - 1) : LMVHelper.rnd(target + 1, LAST_PICTURE)
  }

  /** Puts a picture anywhere below the panel, but not too far to the sides. */
  private place(index: number) {
    const picture = this.sprite(`jx_hyjj_item${index}`, { scale: this.artScale / this.level.smaller, anchor: 0.5 })
    const across = Math.min(this.hScale(512), this.width / 2) - picture.width / 2
    const down = picture.height / 2
    picture.x = LMVHelper.rnd(this.width / 2 - across, this.width / 2 + across)
    picture.y = LMVHelper.rnd(this.panel.board.bottom + down, this.height - down)
    return picture
  }

  private answer(turn: Scope, picture: Sprite, isTarget: boolean) {
    const { round } = this
    const { x, y, scaleX: scale } = picture
    round.tween(picture, { scaleX: 0.95 * scale, scaleY: 0.95 * scale }, 100, { repeat: 1, yoyo: true })
    if (isTarget) round.details.right++
    else round.details.wrong++
    this.tell()

    const key = isTarget ? 'jx_hyjj_right' : 'jx_hyjj_wrong'
    this.sound(key)
    const mark = turn.add(this.sprite(key, { x, y, scale, anchor: 0.5 }))
    const judge = () => {
      turn.end()
      if (isTarget) this.scoreUp(this.level.gain)
      else this.scoreDown(this.level.loss)
      this.goOn()
    }
    round.animate(mark, this.frames(key), 25, { done: () => round.after(500, judge) })
  }

  private goOn() {
    this.tell()
    if (!this.lives) this.round.lose()
    else if (this.shown === this.level.total) this.round.win()
    else this.round.after(1000 * this.level.seconds, () => this.showNext())
  }
}
