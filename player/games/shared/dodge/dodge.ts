import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Group, type Point, Sprite } from '../../../stage/actor.ts'
import { boxFrame } from '../box-frame.ts'
import { type Box, fitInside, keepInside, knock } from '../contact.ts'
import { followFinger } from '../follow-finger.ts'
import { disc, touch } from '../outlines.ts'

/** Size of the box, in design pixels. */
const BOX = { width: 720, height: 600 }
/** Diameter of a ball, in design pixels. */
const BALL = 40
/** How many balls' widths around the middle are free of other balls when a round begins. */
const CLEAR = 3
/** How many other balls there are, by precision. */
const counts = [5, 6, 7, 8, 10]

class Flying extends Sprite {
  speed = { x: 0, y: 0 }
}

/** A ball is dragged about in a box. All others fly from its first move on, and none may touch it. */
export abstract class Dodge extends LMVGame {
  /** The colour of the box, and of the rim that sets it off from patterns. */
  protected abstract readonly frame: { colour: string; rim: string }
  /** The round is won after this time. */
  protected abstract readonly seconds: number
  /** Points for each second, by precision. */
  protected abstract readonly points: readonly number[]
  /** The pointer leads the ball by its middle, not by the place at which it was taken. */
  protected abstract readonly heldByMiddle: boolean

  /** With halves, lengths across are in pixels of a half, so that the balls fly as fast as without. */
  private walls!: Box
  private balls!: Group
  private mine!: Sprite
  private others: Flying[] = []
  private moved = false

  protected abstract look(ball: 'mine' | 'other'): { key: string; eye?: Eye }

  /** How far a ball flies along both axes in 60 ms, in design pixels. */
  protected abstract push(): number

  override create() {
    const [width, height] = [this.hScale(BOX.width), this.hScale(BOX.height)]
    const [left, top] = [(this.width - width) / 2, (this.height - height) / 2]
    const box = { left, top, right: left + width, bottom: top + height }
    this.visit.add(boxFrame(box, { line: this.hScale(4), ...this.frame }))
    const { across } = this.layer
    this.walls = { ...box, left: box.left / across, right: box.right / across }
    super.create()
  }

  start() {
    this.openRound({ target: 30 })
    this.moved = false
    this.balls = this.play.add(new Group({ scaleX: this.layer.across }))
    this.others = Array.from({ length: this.byPrecision(counts) }, () => {
      const { key, eye } = this.look('other')
      return this.balls.add(
        new Flying(this.layer.files.frame(key), { ...this.size, ...this.aside(), anchor: 0.5, eye }),
      )
    })
    const { key, eye } = this.look('mine')
    this.mine = this.balls.add(this.sprite(key, { ...this.size, ...this.middle, anchor: 0.5, eye }))
    this.hearFinger()
    const drop = () => this.showPointer()
    const move = (to: Point, press: Point) => this.lead(to, this.balls.toOwn(press))
    this.play.drag(this.mine, { by: 'mouse', move, drop, interrupted: drop })
    this.play.onEnd(drop)
    this.play.step(() => this.fly())
  }

  private get size() {
    const height = this.hScale(BALL)
    return { width: height / this.layer.across, height }
  }

  private get middle() {
    const { left, right, top, bottom } = this.walls
    return { x: (left + right) / 2, y: (top + bottom) / 2 }
  }

  /** Anywhere in the box but around the middle. */
  private aside(): Point {
    const { left, right, top, bottom } = this.walls
    const { size, middle } = this
    for (;;) {
      const x = left + Math.random() * (right - left)
      const y = top + Math.random() * (bottom - top)
      if (Math.abs(x - middle.x) > CLEAR * size.width || Math.abs(y - middle.y) > CLEAR * size.height) return { x, y }
    }
  }

  /** A finger leads the ball from beside, so as not to cover it. */
  private hearFinger() {
    const { mine, balls, walls } = this
    const place = { x: 0, y: 0 }
    const hold = () => Object.assign(place, { x: mine.x * balls.scaleX, y: mine.y })
    const move = (to: Point) => {
      if (!this.moved) this.begin()
      const { x, y } = mine
      Object.assign(mine, fitInside(balls.toOwn(to), mine, walls))
      // A quick finger could jump over another ball, so the whole way counts, not just its end.
      if (this.touches({ x: mine.x - x, y: mine.y - y })) this.round.lose()
    }
    followFinger(this.play, place, { move, hold })
  }

  /** Moves the patient's ball with the mouse. A mouse that has outrun the ball must come back for it. */
  private lead(to: Point, pointer: Point) {
    if (!this.moved) this.begin()
    const { mine, walls } = this
    const { x, y } = this.heldByMiddle ? pointer : to
    const inBox = x > walls.left && x < walls.right && y > walls.top && y < walls.bottom
    const isHeld = inBox && mine.at(pointer, () => true) !== undefined
    if (isHeld) Object.assign(mine, fitInside({ x, y }, mine, walls))
    this.showPointer(!isHeld)
  }

  /** Both eyes see the pointer. Over a ball for one eye it's hidden, or the other eye could steer alone. */
  private showPointer(shown = true) {
    this.layer.cursor = shown || !this.mine.eye ? 'default' : 'none'
  }

  protected begin() {
    this.moved = true
    for (const { speed } of this.others) {
      const push = this.hScale(this.push()) * LMVHelper.pick([-1, 1])
      speed.x = speed.y = (1000 / 60) * push
    }
    this.play.every(1000, () => this.tick())
  }

  protected tick() {
    const { details } = this.round
    details.u_time++
    if (details.u_time === this.seconds) this.round.win()
  }

  protected award() {
    this.scoreUp(this.byPrecision(this.points))
  }

  private fly() {
    const { others, walls } = this
    for (const ball of others) {
      ball.x += ball.speed.x / 60
      ball.y += ball.speed.y / 60
    }
    others.forEach((ball, k) => {
      for (const other of others.slice(k + 1)) knock(ball, other, ball.width)
    })
    for (const ball of others) {
      keepInside(ball.speed, ball, walls)
      Object.assign(ball, fitInside(ball, ball, walls))
    }
    if (this.touches()) this.round.lose()
  }

  /** Whether the patient's ball touches another, or has on the `way` to where it is. */
  private touches(way?: Point) {
    const ball = (middle: Point) => disc(middle, this.mine.width / 2)
    return this.others.some(other => touch(ball(this.mine), ball(other), way))
  }
}
