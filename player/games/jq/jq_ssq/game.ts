import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Point, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { type Cell, edge, slide } from '../slide.ts'
import { type Level, levelsOf } from './levels.ts'

/** By precision. */
const points = [500, 1000, 1500, 2000, 5000]
const SECONDS = 500

type Part = [name: string, width: number, height: number, anchorX: number, anchorY: number]

/** The squirrel and its nut as they slide, the nearer one last. */
const sliding: Record<Direction, Part[]> = {
  left: [['left', 140, 84, 0.3, 0.8]],
  right: [['right', 140, 84, 0.7, 0.8]],
  up: [
    ['ball', 64, 98, 0.6, 0.6],
    ['up', 80, 80, 0.55, 0.6],
  ],
  down: [
    ['down', 94, 80, 0.55, 1],
    ['ball', 64, 92, 0.6, 0.6],
  ],
}

/** The squirrel beside the hole once its nut is in it, by the direction from which it came. */
const arrived: Record<Direction, { name: string; across: number; down: number; angle?: number }> = {
  left: { name: 'left_Squirrel', across: 45, down: 0, angle: -10 },
  right: { name: 'right_Squirrel', across: -80, down: -20 },
  up: { name: 'up', across: 0, down: 45 },
  down: { name: 'down', across: -10, down: -64 },
}

/** A squirrel slides over the ice until something stops it. It has to find the way to the hole. */
export default class IceSquirrel extends StagePictureGame {
  private panel!: Numbers<'level' | 'score'>
  private level!: Level
  private hole!: Sprite
  private squirrel!: Group
  private cell!: Cell
  private last?: Direction
  /** From the start of a slide until the patient may choose the next one. */
  private busy = false

  override create() {
    this.stagePicture('jq_ssq_bg', 1.96 * this.designWidth).y += this.hScale(6)
    this.background('jq_ssq_table')
    const windmill = this.put('windmill', 360, 66)
    this.visit.play(windmill, this.frames('jq_ssq_windmill'), 30, { loop: true })
    this.put('roller', 414, 66)
    this.put('top', 348, 267, { width: this.hScale(70), height: this.hScale(114) })
    this.panel = this.numbers({ level: [430, 226], score: [430, 308] }, { size: 28 })
    onDirection(this, direction => this.push(direction))
    super.create()
  }

  private put(name: string, across: number, down: number, size?: Pose) {
    return this.visit.add(this.art(`jq_ssq_${name}`, { ...this.at(across, down), anchor: 0.5, ...size }))
  }

  start() {
    const round = this.openRound()
    this.panel.write({ level: LMV.game_precision, score: 0 })
    this.level = LMVHelper.pick(levelsOf(LMV.game_precision))
    this.cell = this.level.start
    this.last = undefined
    this.busy = false

    const holeAt = { ...this.middleOf(this.level.hole), anchor: 0.6 }
    this.hole = round.add(this.art('jq_ssq_hole', holeAt))
    for (const { cell, look } of this.level.obstacles) {
      const pose = { ...this.middleOf(cell), anchorX: 0.5, anchorY: 0.7 }
      round.add(this.art(this.frames('jq_ssq_obstacle')[look], pose))
    }
    this.show('left')
    round.after(SECONDS * 1000, () => round.lose())
  }

  private middleOf([column, row]: Cell) {
    return {
      x: this.width / 2 + this.hScale(45) * column - this.hScale(288),
      y: this.hScale(45) * row + this.hScale(96),
    }
  }

  private show(direction: Direction) {
    this.squirrel = this.round.add(new Group(this.middleOf(this.cell)))
    return sliding[direction].map(([name, width, height, anchorX, anchorY]) => {
      const pose = { width: this.hScale(width), height: this.hScale(height), anchorX, anchorY }
      return this.squirrel.add(this.art(`jq_ssq_${name}`, pose))
    })
  }

  private push(direction: Direction) {
    if (this.busy || direction === this.last) return
    this.busy = true
    this.last = direction
    this.round.details.move++

    const obstacles = this.level.obstacles.map(({ cell }) => cell)
    const { end, cell } = slide(this.cell, direction, this.level.hole, obstacles)
    this.roll(direction, cell ? this.middleOf(cell) : edge(this.middleOf(this.cell), direction, this), () => {
      if (end === 'off') return this.fall()
      this.cell = cell
      if (end === 'hole') return this.arrive(direction)
      this.sound('jq_ssq_bump')
      this.busy = false
    })
  }

  private roll(direction: Direction, to: Point, done: () => void) {
    this.squirrel.remove()
    const parts = this.show(direction)
    const { squirrel } = this
    const pixels = Math.abs(to.x - squirrel.x) + Math.abs(to.y - squirrel.y)
    // On the smallest phones a design pixel rounds to none.
    const ms = (5 * pixels) / Math.max(this.hScale(1), 1)

    const way = this.round.part()
    const noise = this.layer.sounds.play('jq_ssq_roll', { loop: true })
    way.onEnd(() => noise.stop())
    for (const [k, part] of parts.entries()) {
      way.play(part, this.frames(`jq_ssq_${sliding[direction][k][0]}`), 30, { loop: true })
    }
    const stop = () => {
      way.end()
      done()
    }
    way.tween(squirrel, to, ms, { done: stop })
  }

  private fall() {
    this.round.details.wrong++
    this.round.lose()
  }

  private arrive(direction: Direction) {
    const { name, across, down, angle = 0 } = arrived[direction]
    const { x, y } = this.squirrel
    this.squirrel.remove()
    const place = { x: x + this.hScale(across), y: y + this.hScale(down), angle, anchor: 0.5 }
    this.round.add(this.art(`jq_ssq_${name}`, { ...place, width: this.hScale(90), height: this.hScale(80) }))
    this.round.play(this.hole, this.frames('jq_ssq_hole'), 30, { done: () => this.win() })
  }

  private win() {
    this.round.details.right++
    this.scoreUp(points[LMV.game_precision - 1])
    this.panel.write({ score: LMV.game_grade_score })
    this.round.win()
  }
}
