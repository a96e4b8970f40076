import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { burst } from '../../shared/burst.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { crop, drain } from '../../shared/time.ts'
import { COLOURS } from './info.ts'
import { corner, monkey, scores, timeBar, wall } from './measures.ts'

/** By precision: points to be won, and seconds between two rows. */
const levels = [
  { score: 422, seconds: 40 },
  { score: 675, seconds: 40 },
  { score: 780, seconds: 36 },
  { score: 844, seconds: 32 },
  { score: 1054, seconds: 28 },
]

const FIRST_ROWS = 4
const POINTS = 21
const ENOUGH = 3

type Brick = Sprite & { colour: number }

/** How many bricks at the bottom of a column have the same colour. */
function lowestRun(bricks: Brick[]) {
  const upwards = [...bricks].reverse()
  const other = upwards.findIndex(({ colour }) => colour !== upwards[0].colour)
  return other < 0 ? bricks.length : other
}

/** A monkey takes bricks from one column and throws them up in another. Three or more of one colour vanish. */
export default class MonkeyBricks extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private bar!: Sprite
  /** Shows at which column the monkey is. */
  private marker!: Sprite
  private monkey!: Sprite
  /** The bricks of each column, from the uppermost down. */
  private columns: Brick[][] = []
  private held: Brick[] = []

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.stagePicture('jq_dsk_stage')
    this.background('jq_dsk_bg')
    this.visit.add(this.art('jq_dsk_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    this.marker = this.visit.add(this.art('jq_dsk_blank', this.at(wall.left, 175)))
    this.monkey = this.visit.add(
      this.art('jq_dsk_monkey', { ...this.at(monkey.left, monkey.top), width: this.hScale(monkey.width) }),
    )
    this.bar = this.visit.add(this.art('jq_dsk_scroll', this.at(...timeBar.corner)))
    super.create()
  }

  start() {
    const { score } = this.level
    this.openRound({ target: score })
    this.panel.write({ level: this.precision, score: 0 })
    this.held = []
    this.columns = Array.from({ length: wall.columns }, () => [])
    for (let row = 0; row < FIRST_ROWS; row++) this.addRow()
    this.runBar()
    this.play.step(() => {
      this.place()
      if (this.columns.some(({ length }) => length > wall.rows)) this.end('lose')
    })
    this.play.release(null, press => this.jump(press), { anyButton: true })
  }

  private runBar() {
    drain(this.play, this.bar, this.level.seconds * 1000, () => {
      this.runBar()
      this.addRow()
    })
  }

  /** The new row pushes the others down. */
  private addRow() {
    const size = { width: this.hScale(wall.width), height: this.hScale(wall.height) }
    for (const bricks of this.columns) {
      const colour = LMVHelper.rnd(1, COLOURS)
      bricks.unshift(this.play.add(Object.assign(this.art(`jq_dsk_brick${colour}`, size), { colour })))
    }
    this.place()
  }

  /** The column nearest to the pointer. */
  private get column() {
    const { x } = this.at(wall.left, 0)
    const column = Math.floor((this.layer.input.pointer.x - x) / this.hScale(wall.across))
    return Math.min(Math.max(column, 0), wall.columns - 1)
  }

  private place() {
    const { x, y } = this.at(wall.left, wall.top)
    const [across, down] = [this.hScale(wall.across), this.hScale(wall.down)]
    for (const [column, bricks] of this.columns.entries()) {
      for (const [row, brick] of bricks.entries()) Object.assign(brick, { x: x + column * across, y: y + row * down })
    }
    const here = x + this.column * across
    this.marker.x = here
    this.monkey.x = here + this.hScale(monkey.left - wall.left)
    const lowest = this.held.length - 1
    for (const [k, brick] of this.held.entries()) {
      Object.assign(brick, { x: here, y: this.monkey.centerY - (lowest - k) * down })
    }
  }

  /** Takes bricks, or throws those that are held. */
  private jump({ x, y }: Point) {
    const left = this.at(wall.left, 0).x
    if (x < left || x >= left + wall.columns * this.hScale(wall.across) || y < 0 || y >= this.height) return
    this.sound('jq_dsk_move')
    const bricks = this.columns[this.column]
    if (this.held.length) this.throwInto(bricks)
    else if (bricks.length) this.held = bricks.splice(-lowestRun(bricks))
  }

  private throwInto(bricks: Brick[]) {
    bricks.push(...this.held)
    this.held = []
    this.place()
    const run = lowestRun(bricks)
    if (run < ENOUGH) return
    this.sound('jq_dsk_correct')
    for (const brick of bricks.splice(-run)) this.vanish(brick)
    this.round.details.right += run
    this.scoreUp(POINTS * run)
    this.panel.write({ score: this.earned })
    if (this.earned >= this.level.score) this.end('win')
  }

  private vanish(brick: Brick) {
    brick.remove()
    const frames = this.frames('jq_dsk_disapper')
    burst(this, this.art(frames[0], { x: brick.centerX, y: brick.centerY, anchor: 0.5 }), frames, 24)
  }

  private end(how: 'win' | 'lose') {
    crop(this.bar, 'right', 1)
    this.round[how]()
  }
}
