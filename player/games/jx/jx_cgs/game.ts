import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import type { Outlines } from '../../../stage/files.ts'
import { painted } from '../../../stage/frame.ts'
import type { Press } from '../../../stage/input.ts'
import type { Box } from '../../shared/contact.ts'
import { boxFigure, outlineOf, touch } from '../../shared/outlines.ts'
import { addPen } from '../../shared/pen.ts'
import { slits, THICKER } from './slits.ts'

/** Height of the slit's edges in design pixels: nothing else of the wall is seen. */
const LIP = 15
/** Design pixels between the wall and a waiting snake. */
const CLEAR = 50
const MOST_TOUCHES = 5
const POINTS = 600

/** A snake is dragged through the slit of a wall without touching it. */
export default class ThroughTheSlit extends LMVGame {
  /** Above and below the slit. */
  private walls!: [Box, Box]
  private snake!: Sprite
  /** Whether the patient holds the snake. After it has touched a wall it waits for the next press. */
  private held = false
  private sadFace?: Sprite
  /** Since the round began, or since the snake last touched a wall. */
  private seconds = 0

  override create() {
    addPen(this.layer, 'jx_cgs_pointer')
    super.create()
  }

  start() {
    this.openRound()
    this.seconds = 0
    this.play.every(1000, () => this.seconds++)
    this.buildWall()
    this.addSnake()
  }

  private buildWall() {
    const { width, height } = this
    const thick = this.precision * this.hScale(THICKER)
    const slit = this.hScale(this.byPrecision(slits))
    const lip = this.hScale(LIP)
    const [left, right] = [(width - thick) / 2, (width + thick) / 2]
    const [upper, lower] = [(height - slit) / 2, (height + slit) / 2]
    this.walls = [
      { left, right, top: 0, bottom: upper },
      { left, right, top: lower, bottom: height },
    ]
    const edge = painted(thick, lip, g => {
      g.fillStyle = '#ff00ff'
      g.fillRect(0, 0, thick, lip)
    })
    for (const y of [upper - lip, lower]) {
      this.play.add(this.sprite(edge, { x: left, y }))
    }
  }

  private addSnake() {
    const snake = this.sprite(`jx_cgs_line${this.precision}`, { anchor: 0.5 })
    snake.width = this.hScale(snake.naturalWidth / 2)
    snake.height = this.hScale(snake.naturalHeight / 2)
    this.snake = this.play.add(snake)
    this.sendBack()
    this.play.drag(snake, {
      anyButton: true,
      within: { left: 0, top: 0, right: this.width, bottom: this.height },
      start: () => {
        this.held = true
      },
      move: (to, press) => this.move(to, press),
    })
  }

  private sendBack() {
    this.held = false
    const half = this.snake.width / 2
    this.snake.x = Math.min(this.walls[0].right + this.hScale(CLEAR) + half, this.width - half)
    this.snake.y = LMVHelper.rnd(this.height / 3, (2 * this.height) / 3)
  }

  /** A pointer that has left the snake behind leads it again only after coming back to it. */
  private move(to: Point, press: Press) {
    const { snake } = this
    if (!this.held || !snake.at(press, () => true)) return
    const way = { x: to.x - snake.x, y: to.y - snake.y }
    Object.assign(snake, to)
    const outlines = this.layer.files.data<Outlines>('jx_cgs_physicsData')
    const figure = outlineOf(outlines[`jx_cgs${this.precision}`], snake)
    if (this.walls.some(wall => touch(figure, boxFigure(wall), way))) this.touched()
    else if (snake.right <= this.walls[0].left) this.passed()
  }

  private touched() {
    const { details } = this.round
    details.wrong++
    this.seconds = 0
    this.sound('jx_cgs_wrong')
    this.showSadFace()
    this.sendBack()
    if (details.wrong < MOST_TOUCHES) return
    this.round.lose()
  }

  private showSadFace() {
    if (this.sadFace?.onStage) return
    const frame = LMVHelper.pick(this.frames('jx_cgs_unhappy'))
    const y = (2 / 3) * (this.walls[0].bottom - this.hScale(LIP))
    const face = this.round.add(this.sprite(frame, { x: this.width / 2, y, anchor: 0.5, alpha: 0 }))
    this.round.tween(face, { alpha: 1 }, 150, { repeat: 5, yoyo: true, done: () => face.remove() })
    this.sadFace = face
  }

  private passed() {
    this.sound('jx_cgs_right')
    this.scoreUp(POINTS)
    this.round.details.right++
    this.round.details.u_time = this.seconds
    this.round.win()
  }
}
