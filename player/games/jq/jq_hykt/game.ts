import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { hub, panel, scores, target } from './measures.ts'

/** Hits that win the round, by precision. */
const count = [10, 15, 20, 25, 30]
const SECONDS = 50
const MISSES = 3
const POINTS = 25

/** How far the hub lies to the right of each symbol's middle and below it, in pixels of the symbols' sheets. */
const four = [
  [60, 60],
  [-60, 60],
  [60, -60],
  [-60, -60],
]
const five = [
  [84, 100],
  [-74, 94],
  [-100, -70],
  [10, -120],
  [120, -46],
]

/** By precision. The target is announced from the sheet `shown`; the symbols that turn are from `turned`. */
const sets = [
  { shown: '1', turned: '1', pivots: four, scale: 0.9 },
  { shown: '2', turned: '2', pivots: four, scale: 0.9 },
  { shown: '3', turned: '3_1', pivots: four, scale: 0.9 },
  { shown: '4', turned: '4_1', pivots: four, scale: 0.9 },
  { shown: '5', turned: '5', pivots: five, scale: 0.75 },
]

/** A symbol is found again among others that turn. */
export default class RoundAndRound extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private cluster!: Group
  private symbols: Sprite[] = []
  private title!: Sprite
  /** None while the next target is announced. */
  private targetFrame?: number

  override create() {
    this.stagePicture('jq_hykt_stage')
    this.background('jq_hykt_bg')
    this.visit.add(this.art('jq_hykt_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 32 })
    super.create()
  }

  private get set() {
    return this.byPrecision(sets)
  }

  start() {
    this.openRound({ target: this.byPrecision(count) })
    this.panel.write({ level: this.precision, right: 0, wrong: 0, score: 0 })
    this.addCluster()
    const unit = this.height / 768
    const [first] = this.frames(`jq_hykt_${this.set.shown}`)
    this.title = this.play.add(this.sprite(first, { ...this.at(...target), scale: unit, anchor: 0.5 }))
    this.announce()
    const tell = (time: number) => this.panel.write({ time })
    countdown(this.play, SECONDS, tell, () => this.round.lose())
  }

  private addCluster() {
    const { turned, pivots, scale } = this.set
    const frames = this.frames(`jq_hykt_${turned}`)
    this.cluster = this.play.add(new Group({ ...this.at(...hub), scale: (scale * this.height) / 768 }))
    this.symbols = pivots.map(([x, y], k) => {
      const symbol = this.cluster.add(this.sprite(frames[k], { x: -x, y: -y, anchor: 0.5, onlyWhereOpaque: true }))
      this.play.press(symbol, () => this.checkWord(k))
      return symbol
    })
  }

  /** Runs through all symbols and stops at one. */
  private announce() {
    this.targetFrame = undefined
    const frames = this.frames(`jq_hykt_${this.set.shown}`)
    const done = () => {
      this.targetFrame = LMVHelper.rnd(0, this.symbols.length - 1)
      this.title.frame = frames[this.targetFrame]
    }
    this.play.animate(this.title, frames, 12, { done })
  }

  private checkWord(frame: number) {
    if (this.targetFrame === undefined) return
    const { details } = this.round
    if (frame === this.targetFrame) {
      details.right++
      this.scoreUp(POINTS)
      this.sound('jq_hykt_correct')
      this.cluster.angle += 90
      this.announce()
    } else {
      details.wrong++
      this.sound('jq_hykt_wrong')
    }
    this.panel.write({ right: details.right, wrong: details.wrong, score: this.earned })
    if (details.right === details.target) this.round.win()
    else if (details.wrong === MISSES) this.round.lose()
  }
}
