import { LMVHelper } from '../../../core/helper.ts'
import { Drawing, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Outlines } from '../../../stage/files.ts'
import { resized } from '../../../stage/frame.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { boxFigure, disc, type Figure, outlineOf, touch } from '../../shared/outlines.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { shapeOf } from './info.ts'
import { field, levels } from './mazes.ts'
import { panel, scores } from './measures.ts'

/** How many chances a round gives to reach the star. */
const blood = 3
/** Seconds for each chance. */
const timeLimit = 180
/** Points for the star, by precision. */
const score = [300, 400, 600, 700, 880]

/** Share of its way to the pointer that the ball goes on each step. */
const FOLLOWS = 1000 / 60 / 45

interface Block {
  sprite: Sprite
  axis: 'x' | 'y'
  way: number
  home: Point
}

/** A ball is led through pipes to a star. */
export default class PipeMaze extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** The maze of a round. It vanishes at the end, unless time has run out. */
  private view!: Scope
  private blockKey = 1
  private walls!: Figure
  private star!: Sprite
  private blocks: Block[] = []
  private chances = blood
  /** Lasts from the start button until the ball touches a wall, a block or the star, or time is up. */
  private attempt!: Scope
  /** The part of an attempt in which ball and blocks move. */
  private moving?: Scope
  private ball!: Sprite
  /** How far from a finger the ball is held, so that it isn't covered. */
  private held!: Point
  private resttime = timeLimit

  override create() {
    const { width, height } = this
    this.visit.add(this.filled(width, height, '#000'))
    this.background('jq_gd_bg')
    this.visit.add(this.art('jq_gd_top', { ...this.at(...panel.middle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 32 })
    const maze = this.filled(this.hScale(800), this.hScale(600), '#669933')
    Object.assign(this.visit.add(maze), this.fromLeft(field.left, field.top))
    super.create()
  }

  private filled(width: number, height: number, colour: string) {
    return new Drawing(width, height, g => {
      g.fillStyle = colour
      g.fillRect(0, 0, width, height)
    })
  }

  start() {
    this.view = this.openRound({ target: timeLimit }).part()
    this.chances = blood
    this.panel.write({ level: this.precision, chances: blood, time: timeLimit, score: 0 })
    const first = 3 * (this.precision - 1) + 1
    this.blockKey = LMVHelper.rnd(first, first + (this.precision === 5 ? 5 : 2))
    this.initView()
    this.addStartBtn()
  }

  private initView() {
    const size = { width: this.hScale(800), height: this.hScale(600) }
    const picture = resized(this.layer.files.frame(`jq_gd_pipeline${this.blockKey}`), size.width, size.height)
    const maze = this.view.add(this.sprite(picture, this.fromLeft(field.left, field.top)))
    const outlines = this.layer.files.data<Outlines>('jq_gd_physicsData')
    this.walls = outlineOf(outlines[shapeOf(this.blockKey)], maze)
    const { star, blocks } = levels[this.blockKey - 1]
    this.star = this.view.add(
      this.sprite('jq_gd_star', { ...this.fromLeft(...star), scale: this.height / 768, anchor: 0.5 }),
    )
    this.blocks = blocks.map(({ x, y, upright }) => {
      const home = this.fromLeft(x, y)
      const sprite = this.view.add(this.sprite('jq_gd_square', { ...home, ...this.size, anchor: 0.5 }))
      return { sprite, axis: upright ? 'y' : 'x', way: 1, home }
    })
  }

  /** In the narrow pipes all that moves is smaller. */
  private get size() {
    return { scale: ((this.precision > 3 ? 0.28 : 0.5) * this.height) / 768 }
  }

  private addStartBtn() {
    this.attempt = this.view.part()
    const place = { ...this.fromLeft(...levels[this.blockKey - 1].start), ...this.size, anchor: 0.5 }
    const button = this.attempt.add(this.sprite('jq_gd_start', place))
    this.onceTaken(button, () => {
      button.remove()
      this.ball = this.attempt.add(this.sprite('jq_gd_ball', place))
      this.held = { x: 0, y: 0 }
      this.attempt.press(null, press => this.hold(press), { by: 'finger', each: true, leads: true })
      this.onceTaken(this.ball, () => this.beginGame())
    })
  }

  private onceTaken(sprite: Sprite, then: () => void) {
    const waiting = this.attempt.part()
    const take = () => {
      waiting.end()
      then()
    }
    // The ball takes the start button's place, so both may be pressed with one double click.
    waiting.press(sprite, take, { room: true, each: true })
  }

  /** The ball stays where it is when a finger comes down beside it, or again after a rest. */
  private hold({ x, y }: Point) {
    this.held = { x: this.ball.x - x, y: this.ball.y - y }
  }

  private beginGame() {
    const tell = (time: number) => {
      this.resttime = time
      this.panel.write({ time })
    }
    countdown(this.attempt, timeLimit, tell, () => {
      this.attempt.close()
      this.round.lose()
    })
    this.move()
  }

  private move() {
    this.moving = this.attempt.part()
    this.moving.step(() => {
      this.squareMoving()
      this.ballMoving()
    })
  }

  /** After the menu the mouse is elsewhere, and the ball would hit a wall on its way: it waits to be taken again. */
  paused() {
    if (!this.moving?.live || this.layer.input.pointer.by === 'finger') return
    this.moving.end()
    this.onceTaken(this.ball, () => this.move())
  }

  /** A block turns back at a wall. */
  private squareMoving() {
    for (const block of this.blocks) {
      const { sprite, axis } = block
      sprite[axis] += block.way * this.hStep(1)
      if (!touch(boxFigure(sprite), this.walls)) continue
      sprite[axis] -= block.way * this.hStep(1)
      block.way = -block.way
    }
  }

  /** Moves the ball towards the pointer in small steps, so that a quick flick can't take it through a wall. */
  private ballMoving() {
    const { pointer } = this.layer.input
    const { ball } = this
    const held = pointer.by === 'finger' ? this.held : { x: 0, y: 0 }
    const radius = this.hScale(this.precision > 3 ? 8 : 15)
    const way = { x: FOLLOWS * (pointer.x + held.x - ball.x), y: FOLLOWS * (pointer.y + held.y - ball.y) }
    const steps = Math.max(Math.ceil(Math.hypot(way.x, way.y) / radius), 1)
    for (let k = 0; k < steps; k++) {
      ball.x += way.x / steps
      ball.y += way.y / steps
      const solid = disc({ x: ball.x + this.hScale(1), y: ball.y }, radius)
      const obstacles = [this.walls, ...this.blocks.map(({ sprite }) => boxFigure(sprite))]
      const contacts = obstacles.filter(obstacle => touch(solid, obstacle)).length
      if (contacts) return this.hitBlock(contacts)
      if (touch(solid, boxFigure(this.star))) return this.hitEnd()
    }
  }

  /** Costs a chance. If any are left, the patient begins again at the entrance of the same maze. */
  private hitBlock(contacts: number) {
    this.attempt.close()
    this.round.details.wrong += contacts
    this.chances--
    this.panel.write({ time: timeLimit, chances: this.chances })
    this.sound('jq_gd_wrong')
    if (!this.chances) return this.end('lose')
    for (const { sprite, home } of this.blocks) Object.assign(sprite, home)
    const bump = this.view.part()
    const done = () => {
      bump.end()
      this.attempt.end()
      this.addStartBtn()
    }
    bump.animate(this.ball, this.frames('jq_gd_ball'), 13, { done })
  }

  private hitEnd() {
    const { details } = this.round
    this.scoreUp(this.byPrecision(score))
    this.panel.write({ score: this.earned })
    details.u_time = timeLimit - this.resttime
    details.right++
    this.end('win')
  }

  private end(how: 'win' | 'lose') {
    this.view.end()
    this.round[how]()
  }
}
