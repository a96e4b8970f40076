import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { lane, lanes, panel, scores } from './measures.ts'

/** Points for a hit, by precision. */
const scoreArr = [17, 21, 26, 30, 32]
/** Milliseconds from one arrow to the next, by precision. */
const arrowFreq = [3000, 2725, 2450, 2175, 1900]

const ARROWS = 50
const LIVES = 5
/** Design pixels a second. */
const speeds = [50, 70, 90]
/** How near to its mark an arrow must be to count, in design pixels. */
const WINDOW = 50
/** How near to its mark an arrow must be to count as perfect, in design pixels. */
const PERFECT = 5
/** An arrow whose upper edge passes here unhit is missed. */
const MISSED = 708 - lane.size / 2

interface Arrow {
  sprite: Sprite
  direction: Direction
  /** In layer pixels a step. */
  speed: number
}

/** Arrows fall down four lanes, and are answered as they pass their marks. */
export default class DanceMat extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private arrows: Arrow[] = []
  private rest = 0

  override create() {
    const stage = this.stagePicture('jq_twj_bg', 1.9 * this.designWidth)
    stage.x += this.hScale(3)
    stage.y += this.hScale(4)
    this.visit.add(this.art('jq_twj_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 30 })
    onDirection(this, direction => this.answer(direction), { order: ['up', 'left', 'down', 'right'] })
    super.create()
  }

  start() {
    const round = this.openRound({ target: ARROWS - LIVES + 1 })
    this.arrows = []
    this.rest = ARROWS
    this.panel.write({ level: this.precision, lives: LIVES, score: 0 })
    this.release()
    round.every(this.byPrecision(arrowFreq), () => this.release(), ARROWS - 1)
    round.step(() => this.fall())
  }

  private release() {
    const index = LMVHelper.rnd(0, lanes.length - 1)
    const direction = lanes[index]
    const place = this.at(lane.left + lane.apart * index, lane.top)
    const sprite = this.round.add(this.sized(direction, lane.size, lane.size, place))
    this.arrows.push({ sprite, direction, speed: this.hScale(LMVHelper.pick(speeds)) / 60 })
    this.panel.write({ rest: --this.rest })
  }

  private fall() {
    for (const { sprite, speed } of this.arrows) sprite.y += speed
    for (const arrow of this.arrows) {
      if (arrow.sprite.y >= this.hScale(MISSED) && this.round.live) this.miss(arrow)
    }
    if (this.rest || this.arrows.length) return
    this.round.win()
  }

  private answer(direction: Direction) {
    const offLine = ({ sprite }: Arrow) => Math.abs(sprite.y - this.hScale(lane.line))
    const hit = this.arrows.find(arrow => arrow.direction === direction && offLine(arrow) <= this.hScale(WINDOW))
    if (!hit) return
    this.round.details.right++
    this.scoreUp(this.byPrecision(scoreArr))
    this.panel.write({ score: this.earned })
    this.layer.sounds.play('jq_twj_get', { volume: 0.2 })
    this.remove(hit, offLine(hit) < this.hScale(PERFECT) ? 'perfect' : 'good')
  }

  private miss(arrow: Arrow) {
    const { details } = this.round
    details.wrong++
    this.panel.write({ lives: LIVES - details.wrong })
    this.sound('jq_twj_lose')
    this.remove(arrow, 'miss')
    if (details.wrong < LIVES) return
    for (const { sprite } of this.arrows) sprite.remove()
    this.round.lose()
  }

  private remove(arrow: Arrow, praise: 'good' | 'perfect' | 'miss') {
    this.arrows = this.arrows.filter(other => other !== arrow)
    arrow.sprite.remove()
    const place = { x: arrow.sprite.x, y: this.hScale(612), anchorY: 1 }
    burst(this, this.sized(praise, 83.5, 135.5, place), this.frames(`jq_twj_${praise}`), 30)
  }
}
