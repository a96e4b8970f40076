import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Label, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { cows } from './info.ts'
import { button, corner, scores } from './measures.ts'

const SHOTS = 5
/** The number of escapes that loses the round. */
const ESCAPES = 5
const HERD = 14
const RUN = 1200

/** How far the cow may have come, in design pixels from the middle line, for a hit to earn these points. */
const points = [
  [-212, 100],
  [-162, 90],
  [-112, 80],
  [-62, 70],
  [-12, 60],
  [38, 50],
  [238, 40],
  [368, 30],
  [512, 10],
] as const

/** A cow runs away from the herd, and must be put to sleep as soon as it does. */
export default class SleepyCows extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private arrow!: Sprite
  private shown!: Label
  private shots = 0
  private herd: Sprite[] = []
  private moveCow?: { cow: Sprite; run: Run }

  override create() {
    this.stagePicture('jq_ksfyk_background', 1.9 * this.designWidth)
    this.visit.add(this.art('jq_ksfyk_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 25, colour: '#ff0' })
    this.arrow = this.visit.add(this.art('jq_ksfyk_arrow', { ...this.at(...button.middle), anchor: 0.5 }))
    const type = { size: this.hScale(40), colour: '#000', weight: 'normal' } as const
    this.shown = this.visit.add(new Label('', type, { ...this.at(...button.shots), anchor: 0.5 }))
    super.create()
  }

  start() {
    const { game_precision: level } = LMV
    const target = 180 + 30 * (level - 1)
    this.openRound({ target })
    this.panel.write({ level, score: 0, target })
    this.shown.text = this.shots = SHOTS
    this.moveCow = undefined
    this.herd = Array.from({ length: HERD }, (_, k) => this.addCow(k))
    this.waitForRun()
    this.play.press(this.arrow, () => this.shoot())
  }

  private addCow(k: number) {
    const { x, y } = this.at(k % 2 ? -392 : -432, 120 + 32 * k)
    const frames = this.layer.files.series(`jq_ksfyk_cow${LMVHelper.pick(cows)}`)
    const jitter = LMVHelper.rnd(-20, k % 2 ? 80 : 50)
    const cow = this.play.add(this.art(frames[0], { x: x + jitter, y, anchorX: 0.5, anchorY: 1 }))
    if (LMVHelper.rnd(-1, 1) === -1) cow.scaleX *= -1
    this.play.animate(cow, frames, 30, { loop: true })
    return cow
  }

  private waitForRun() {
    this.play.after(LMVHelper.rnd(2, 4) * 1000, () => this.selectCow())
  }

  private selectCow() {
    const cow = LMVHelper.pick(this.herd)
    this.herd = this.herd.filter(other => other !== cow)
    cow.scaleX = Math.abs(cow.scaleX)
    const run = this.play.tween(cow, { x: this.wScale(1100) }, RUN, { done: () => this.escape() })
    this.moveCow = { cow, run }
    this.waitForRun()
  }

  private escape() {
    this.removeRunner()
    if (++this.round.details.wrong === ESCAPES) this.round.lose()
  }

  private removeRunner() {
    this.moveCow!.run.stop()
    this.moveCow!.cow.remove()
    this.moveCow = undefined
  }

  private shoot() {
    this.shown.text = --this.shots
    if (this.moveCow) this.hit(this.moveCow.cow)
    if (this.shots) return
    if (this.earned >= this.round.details.target) this.round.win()
    else this.round.lose()
  }

  private hit({ x, y, height }: Sprite) {
    this.removeRunner()
    const sleeping = this.play.add(this.art('jq_ksfyk_sleep', { x, y: y - height / 2, anchor: 0.5 }))
    this.play.animate(sleeping, this.frames('jq_ksfyk_sleep'), 36, { loop: true })
    this.round.details.right++
    this.scoreUp(points.find(([across]) => x <= this.at(across, 0).x)?.[1] ?? 0)
    this.panel.write({ score: this.earned })
  }
}
