import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import { type Frame, resized } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Run, Scope } from '../../../stage/scope.ts'
import { type Box, overlap } from '../../shared/contact.ts'
import { onKey } from '../../shared/directions.ts'
import { followFinger } from '../../shared/follow-finger.ts'
import { numberEnds } from '../../shared/scoreboard.ts'
import { baskets } from './measures.ts'

/** By precision: fruits of a round, points for each, and milliseconds from one to the next and of their fall. */
const levels = [
  { fruits: 20, points: 10, pause: 3000, fall: 5000 },
  { fruits: 25, points: 20, pause: 2200, fall: 4500 },
  { fruits: 30, points: 30, pause: 2000, fall: 4000 },
  { fruits: 35, points: 40, pause: 1750, fall: 3500 },
  { fruits: 40, points: 50, pause: 1000, fall: 3000 },
]

const LIVES = 5
/** How fast the hedgehog walks while a key is held, in design pixels a second. */
const SPEED = 500
/** The tree's height in design pixels. All pictures but the fruits and the scoreboard take their scale from it. */
const TREE = 514
/** Milliseconds that a fruit hangs before it falls. */
const RIPE = 500

interface Falling {
  fruit: Sprite
  life: Scope
  /** Lives until the fruit touches something. */
  free: Scope
  fall: Run
}

type Way = 'left' | 'right'
const sides = { left: -1, right: 1 }

/** A hedgehog catches falling fruits in the basket on its back. */
export default class HedgehogHarvest extends LMVGame {
  private tree!: Sprite
  private panel!: Panel<'level' | 'lives' | 'fruits' | 'score'>
  private icon!: Sprite
  /** They fall behind the hedgehog, into its basket. */
  private fruits!: Group
  private hedgehog!: Sprite
  private walk: Frame[] = []
  private steps?: Run
  /** Where the hedgehog walks while a key is held. */
  private way?: Way
  private lives = 0
  /** Fruits of the round that haven't appeared yet. */
  private rest = 0

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    const scale = (TREE * this.height) / 768 / this.layer.files.frame('jx_cwjpg_tree').height
    this.tree = this.visit.add(this.sprite('jx_cwjpg_tree', { x: this.width / 2, anchorX: 0.5, scale }))
    const [level, lives, fruits, score] = numberEnds
    this.panel = this.visit.add(this.scoreboard('jx_cwjpg_panel', { level, lives, fruits, score }))
    const { board } = this.panel
    const x = board.left + (310.5 / 615.55) * board.width
    this.icon = this.visit.add(this.art('jx_cwjpg_panel_icon', { x, y: board.centerY, anchorY: 0.5 }))

    const held = new Set<Way>()
    const press = (way: Way) => {
      held.add(way)
      this.go(way)
    }
    const letGo = (way: Way) => {
      held.delete(way)
      this.go([...held][0])
    }
    onKey(this, { left: 'ArrowLeft', right: 'ArrowRight' }, press, { letGo })
    super.create()
  }

  private art(of: string | Frame, pose: Pose) {
    return this.sprite(of, { scale: this.tree.scaleX, ...pose })
  }

  start() {
    const { fruits } = this.level
    this.openRound({ target: fruits - LIVES + 1 })
    this.lives = LIVES
    this.rest = fruits
    this.way = undefined
    this.icon.frame = this.byPrecision(this.frames('jx_cwjpg_panel_icon'))
    this.write()

    this.fruits = this.play.add(new Group())
    const frames = this.frames(`jx_cwjpg_ hedgehog${this.precision}`)
    const scale = this.tree.scaleX
    this.walk = frames.map(frame => resized(frame, frame.width * scale, frame.height * scale))
    this.hedgehog = this.play.add(this.sprite(this.walk[0], { x: this.width / 2, anchorX: 0.5 }))
    this.hedgehog.y = this.height - this.hedgehog.height

    this.play.every(this.level.pause, () => this.drop(), fruits)
    this.play.step(() => this.moveTo(this.hedgehog.x + this.speed / 60))
    followFinger(this.play, this.hedgehog, { move: ({ x }) => this.follow(x), hold: isHeld => this.moveFeet(isHeld) })
  }

  private write() {
    const { lives, rest: fruits } = this
    this.panel.write({ level: this.precision, lives, fruits, score: this.earned })
  }

  private go(way?: Way) {
    this.way = way
    if (way) this.face(way)
    this.moveFeet(way !== undefined)
  }

  /** Turns the hedgehog. Its pictures look to the left, so they're mirrored for the right. */
  private face(way: Way) {
    this.hedgehog.scaleX = -sides[way]
  }

  private moveFeet(moving: boolean) {
    this.steps?.stop()
    if (moving) this.steps = this.play.animate(this.hedgehog, this.walk, 25, { loop: true })
  }

  /** In layer pixels a second, to the left below 0: only keys give the hedgehog a speed. */
  private get speed() {
    return this.way ? sides[this.way] * this.hScale(SPEED) : 0
  }

  private moveTo(x: number) {
    const half = this.hedgehog.width / 2
    this.hedgehog.x = Math.min(Math.max(x, half), this.width - half)
  }

  private follow(x: number) {
    const way = x - this.hedgehog.x
    if (Math.abs(way) <= this.hScale(3)) return
    this.face(way < 0 ? 'left' : 'right')
    this.moveTo(x)
  }

  /** The walls on both sides of the opening and the floor between them. */
  private get basket(): Record<Way | 'floor', Box> {
    const { x, top, bottom, width, height } = this.hedgehog
    const { rim, depth, opening } = this.byPrecision(baskets)
    const half = this.hScale(opening) / 2
    const wall = (width - 2 * half) / 4
    const [upper, floor] = [top + rim * height, top + (rim + depth) * height]
    return {
      left: { left: x - half - wall, right: x - half, top: upper, bottom },
      right: { left: x + half, right: x + half + wall, top: upper, bottom },
      floor: { left: x - half, right: x + half, top: floor, bottom: floor + 1 },
    }
  }

  private drop() {
    this.rest--
    this.write()
    const { hedgehog, panel, tree } = this
    const reach = this.hScale(512) - hedgehog.width
    const fruit = this.art(`jx_cwjpg_fruit_${this.precision}`, {
      x: LMVHelper.rnd(this.width / 2 - reach, this.width / 2 + reach),
      y: LMVHelper.rnd(panel.board.height, (600 * tree.height) / 1446),
      anchorX: 0.5,
    })
    fruit.scale = this.hScale(this.byPrecision(baskets).opening) / 1.5 / fruit.naturalWidth

    const life = this.play.part()
    const free = life.part()
    life.add(fruit, this.fruits)
    const fall = life.tween(fruit, { y: this.height }, this.level.fall, {
      delay: RIPE,
      done: () => {
        if (!free.live) return
        this.miss()
        this.loseLife(life)
      },
    })
    free.step(() => this.touch({ fruit, life, free, fall }))
  }

  /** A wall of the basket throws a fruit off unless the fruit's middle is over the opening. */
  private touch(falling: Falling) {
    const { fruit } = falling
    const { left, right, floor } = this.basket
    if (overlap(fruit, left) && fruit.x <= left.right) this.bounce(falling, 'left', left)
    else if (overlap(fruit, right) && fruit.x > right.left) this.bounce(falling, 'right', right)
    else if ([left, right, floor].some(part => overlap(fruit, part))) this.catch(falling)
  }

  private catch({ life }: Falling) {
    life.end()
    this.round.details.right++
    this.sound('jx_cwjsg_right')
    const { points } = this.level
    this.scoreUp(points)
    const { x, top } = this.hedgehog
    const praise = this.art(`jx_cwjpg_apple_score_${points}`, { x, y: top - this.hScale(20), anchor: 0.5 })
    this.play.tween(this.play.add(praise), { alpha: 0 }, 1000, { done: () => praise.remove() })
    this.write()
    this.checkEnd()
  }

  /** From the top of the basket's wall the fruit jumps aside; beside the wall it's pushed along. */
  private bounce({ fruit, life, free, fall }: Falling, side: Way, wall: Box) {
    free.end()
    this.miss()
    const isAbove = fruit.centerY <= wall.top
    if (isAbove) fall.stop()
    const across = isAbove ? sides[side] * this.hScale(200) : this.speed
    const up = isAbove ? this.hScale(50) : 0
    life.step(() => {
      fruit.x += across / 60
      fruit.y -= up / 60
    })
    life.tween(fruit, { alpha: 0 }, 500, { done: () => this.loseLife(life) })
  }

  private miss() {
    this.round.details.wrong++
    this.layer.sounds.play('jx_cwjsg_wrong', { volume: 2 })
  }

  private loseLife(life: Scope) {
    life.end()
    this.lives--
    this.write()
    this.checkEnd()
  }

  private checkEnd() {
    if (!this.lives) this.round.lose()
    else if (!this.rest && !this.fruits.actors.length) this.round.win()
  }
}
