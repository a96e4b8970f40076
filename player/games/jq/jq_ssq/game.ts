import { Group, type Point, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Direction } from '../../shared/directions.ts'
import type { Cell } from '../slide.ts'
import { SlideGame } from '../slide-game.ts'
import { type IceLevel, levelsOf } from './levels.ts'

const SECONDS = 500

type Part = [name: string, width: number, height: number, anchorX: number, anchorY: number]

/** The squirrel and its nut as they slide. The last one lies in front. */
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

/** By the direction of its last slide: how the squirrel stands beside the hole while the nut drops in. */
const arrived: Record<Direction, { name: string; across: number; down: number; angle?: number }> = {
  left: { name: 'left_Squirrel', across: 45, down: 0, angle: -10 },
  right: { name: 'right_Squirrel', across: -80, down: -20 },
  up: { name: 'up', across: 0, down: 45 },
  down: { name: 'down', across: -10, down: -64 },
}

/** A squirrel slides over the ice until something stops it. It has to find the way to the hole. */
export default class IceSquirrel extends SlideGame<IceLevel> {
  protected readonly points = [500, 1000, 1500, 2000, 5000]
  protected readonly pace = 5
  private hole!: Sprite
  private squirrel!: Group
  private last?: Direction

  override create() {
    this.stagePicture('jq_ssq_bg', 1.96 * this.designWidth).y += this.hScale(6)
    this.background('jq_ssq_table')
    const windmill = this.put('windmill', 360, 66)
    this.visit.animate(windmill, this.frames('jq_ssq_windmill'), 30, { loop: true })
    this.put('roller', 414, 66)
    this.put('top', 348, 267, { width: this.hScale(70), height: this.hScale(114) })
    this.panel = this.numbers({ level: [430, 226], score: [430, 308] }, { size: 28 })
    super.create()
  }

  private put(name: string, across: number, down: number, size?: Pose) {
    return this.visit.add(this.art(`jq_ssq_${name}`, { ...this.at(across, down), anchor: 0.5, ...size }))
  }

  start() {
    const round = this.openLevel(levelsOf(this.precision))
    this.last = undefined
    this.hole = round.add(this.art('jq_ssq_hole', { ...this.middleOf(this.level.hole), anchor: 0.6 }))
    for (const { cell, look } of this.level.obstacles) {
      const pose = { ...this.middleOf(cell), anchorX: 0.5, anchorY: 0.7 }
      round.add(this.art(this.frames('jq_ssq_obstacle')[look], pose))
    }
    this.show('left', this.middleOf(this.level.start))
    round.after(SECONDS * 1000, () => round.lose())
  }

  protected middleOf([column, row]: Cell) {
    return {
      x: this.width / 2 + this.hScale(45) * column - this.hScale(288),
      y: this.hScale(45) * row + this.hScale(96),
    }
  }

  private show(direction: Direction, { x, y }: Point) {
    this.squirrel = this.round.add(new Group({ x, y }))
    return sliding[direction].map(([name, width, height, anchorX, anchorY]) => {
      const pose = { width: this.hScale(width), height: this.hScale(height), anchorX, anchorY }
      return this.squirrel.add(this.art(`jq_ssq_${name}`, pose))
    })
  }

  /** Once stopped, the squirrel can't go on in the same direction. */
  protected override push(direction: Direction) {
    if (direction === this.last) return
    this.last = direction
    super.push(direction)
  }

  protected roll(direction: Direction, to: Point, ms: number, done: () => void) {
    this.squirrel.remove()
    const parts = this.show(direction, this.squirrel)
    const way = this.play.part()
    const noise = this.layer.sounds.play('jq_ssq_roll', { loop: true })
    way.onEnd(() => noise.stop())
    for (const [k, part] of parts.entries()) {
      way.animate(part, this.frames(`jq_ssq_${sliding[direction][k][0]}`), 30, { loop: true })
    }
    const stop = () => {
      way.end()
      done()
    }
    way.tween(this.squirrel, to, ms, { done: stop })
  }

  protected override stop() {
    this.sound('jq_ssq_bump')
    super.stop()
  }

  protected override arrive(direction: Direction) {
    const { name, across, down, angle = 0 } = arrived[direction]
    const { x, y } = this.squirrel
    this.squirrel.remove()
    const place = { x: x + this.hScale(across), y: y + this.hScale(down), angle, anchor: 0.5 }
    this.round.add(this.art(`jq_ssq_${name}`, { ...place, width: this.hScale(90), height: this.hScale(80) }))
    this.round.animate(this.hole, this.frames('jq_ssq_hole'), 30, { done: () => super.arrive(direction) })
  }
}
