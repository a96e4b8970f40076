import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Label, type Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Run } from '../../../stage/scope.ts'
import { countdown } from '../../shared/time.ts'
import { PairPicking } from '../picking.ts'
import { StereoGame } from '../stereo.ts'

/** By precision: the depths, and how near to the edges the columns come, in design pixels. */
const boards = [
  { depths: [4, 9, 14, 19, 24], margin: 235 },
  { depths: [4, 8, 12, 16, 20], margin: 185 },
  { depths: [4, 7, 11, 15, 19], margin: 135 },
  { depths: [4, 6, 8, 10, 12], margin: 85 },
  { depths: [4, 5, 6, 7, 8], margin: 50 },
]

const BOARDS = 5
const ROWS = [0, 1, 2, 3, 4]
const SECONDS = 300
const POINTS = 2000
const SKY_FRAMES = 20

/** Each circle on the left has a partner at its depth on the right. The patient finds the pairs, board after board. */
export default class CirclePairs extends StereoGame {
  private pairs!: PairPicking
  private board = 0
  private clock?: Run
  private time!: Label
  /** One sky for both eyes, or one for each. */
  private skies: { sprite: Sprite; frames: Frame[] }[] = []

  override create() {
    this.skies = this.layer.halves ? [this.sky('bg_red', 'left'), this.sky('bg_blue', 'right')] : [this.sky('bg')]
    // Square screens end before the clock's usual place.
    const x = Math.min(this.width / 2 + this.hScale(478), this.width - this.hScale(36))
    const corner = { x, y: this.hScale(745), anchor: 0.5 }
    this.time = this.visit.add(new Label('', { size: this.hScale(20), colour: '#ffffff' }, corner))
    super.create()
  }

  private sky(name: string, eye?: Eye) {
    const { width, height } = this
    const frames = Array.from({ length: SKY_FRAMES }, (_, k) => this.layer.files.frame(`lt_ejltszpd_${name}${k}`))
    const pose = { x: width / 2, y: height / 2, anchor: 0.5, scale: width / frames[0].width, eye }
    return { frames, sprite: this.visit.add(this.sprite(frames[0], pose)) }
  }

  start() {
    const round = this.openRound({ target: ROWS.length * BOARDS })
    round.every(300, () => {
      for (const { sprite, frames } of this.skies) {
        sprite.frame = frames[(frames.indexOf(sprite.frame) + 1) % SKY_FRAMES]
      }
    })
    const missed = () => this.answer('wrong')
    this.pairs = new PairPicking(round, { found: () => this.found(), missed, canLetGo: true })
    this.board = 0
    this.nextBoard()
  }

  private nextBoard() {
    this.board++
    this.layOut()
    this.clock?.stop()
    const tell = (left: number) => (this.time.text = LMVHelper.clock(left))
    this.clock = countdown(this.round, SECONDS, tell, () => this.round.lose())
  }

  private layOut() {
    const { depths, margin } = this.byPrecision(boards)
    const size = this.hScale(100)
    const top = this.hScale(50) + size / 2
    const rowHeight = (this.height - 2 * top) / (ROWS.length - 1)
    const [left, right] = [LMVHelper.shuffle(ROWS), LMVHelper.shuffle(ROWS)]
    const image = (eye: Eye) => {
      const colour = this.look(eye, { red: 'red', blue: 'blue', both: 'red' })
      return this.sprite(`lt_ejltszpd_${colour}`, { width: size, height: size, anchor: 0.5 })
    }
    for (const [level, depth] of this.distinctDepths(depths).entries()) {
      for (const [column, row] of [left[level], right[level]].entries()) {
        const inwards = this.hScale(margin) + size / 2 + LMVHelper.rnd(0, (size / 2) * Math.min(this.precision, 3))
        const place = { x: column ? this.width - inwards : inwards, y: top + row * rowHeight }
        const circle = this.round.add(this.deep(image, place))
        this.pairs.add(Object.assign(circle, { level, spread: -this.shifted(depth) }))
      }
    }
  }

  private found() {
    this.answer('right')
    if (this.pairs.choices.length) return
    if (this.board < BOARDS) return this.nextBoard()
    this.scoreUp(POINTS)
    this.round.win()
  }

  private answer(kind: 'right' | 'wrong') {
    this.round.details[kind]++
    this.sound(`lt_ejltszpd_${kind}`)
  }
}
