import type { Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { corner, scores, shelves, time } from './measures.ts'

const SECONDS = 60
const POINTS = 8
/** An egg's height divided by its width. */
const SHAPE = 93 / 76

/** The eggs of a row. `width` and `gap` are design pixels. Higher levels have more and smaller eggs. */
const rowOf = (precision: number) => ({ count: 14 + precision, width: 38 - 2.5 * precision, gap: 15 + precision })

/** Every egg on the shelves has to be hit before time runs out. */
export default class HatchingEggs extends StagePictureGame {
  private panel!: Numbers<'level' | 'score' | 'time'>
  private eggs = new Set<Sprite>()

  override create() {
    this.stagePicture('jq_dcd_stage')
    this.background('jq_dcd_background')
    this.visit.add(this.art('jq_dcd_rangeImg', this.at(...corner)))
    this.panel = this.numbers({ ...scores, time }, { size: 30 })
    super.create()
  }

  start() {
    const { count } = rowOf(this.precision)
    this.openRound({ target: shelves.down.length * count })
    this.panel.write({ level: this.precision, score: 0 })
    this.eggs.clear()
    for (const down of shelves.down) this.addRow(down)
    const tell = (time: number) => this.panel.write({ time })
    countdown(this.play, SECONDS, tell, () => this.round.lose())
  }

  private addRow(down: number) {
    const { count, width, gap } = rowOf(this.precision)
    const length = count * width + (count - 1) * gap
    const first = (shelves.left + shelves.right - length) / 2
    const size = { width: this.hScale(width), height: this.hScale(SHAPE * width) }
    for (let i = 0; i < count; i++) {
      const place = this.at(first + i * (width + gap), down)
      const egg = this.play.add(this.art('jq_dcd_egg', { ...place, ...size, anchorY: 1 }))
      this.eggs.add(egg)
      this.play.press(egg, () => this.hit(egg), { wanted: () => true })
    }
  }

  private hit(egg: Sprite) {
    this.eggs.delete(egg)
    egg.remove()
    const { centerX: x, centerY: y } = egg
    burst(this, this.art('jq_dcd_explode', { x, y, anchor: 0.5 }), this.frames('jq_dcd_explode'), 12)
    this.scoreUp(POINTS)
    this.round.details.right++
    this.panel.write({ score: this.earned })
    this.sound('jq_dcd_explodevoice')
    if (!this.eggs.size) this.round.win()
  }
}
