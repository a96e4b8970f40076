import { Group, type SpritePose } from '../../../stage/actor.ts'
import { resized } from '../../../stage/frame.ts'
import { button } from '../button.ts'
import { LevelBoard } from './level-board.ts'
import type { boards } from './measures.ts'
import { TrialGame } from './trial-game.ts'

/** In design pixels: across from the layer's middle line, down from its top. */
interface Place {
  left: number
  top: number
}

/** Trials in a framed field over a picture. A board tells the level and the score. */
export abstract class FieldGame extends TrialGame {
  /** Points for each right answer. */
  protected abstract readonly points: number
  protected abstract readonly fieldAt: Place & { width: number; height: number }
  protected abstract readonly boardAt: Place & { kind: keyof typeof boards }
  private board!: LevelBoard
  /** Behind the ticks: on narrow screens the next trial's buttons come where the last answer's tick still is. */
  private buttons!: Group

  /** Where the field is, in pixels of the layer. */
  protected get field() {
    const { left, top, width, height } = this.fieldAt
    return { ...this.at({ left, top }), width: this.hScale(width), height: this.hScale(height) }
  }

  private at({ left, top }: Place) {
    return { left: this.width / 2 + this.hScale(left), top: this.hScale(top) }
  }

  override create() {
    this.backdrop(`${this.id}_bg`, this.width, this.width)
    this.addFrame()
    const { left: x, top: y } = this.at(this.boardAt)
    this.board = this.visit.add(new LevelBoard(this, this.boardAt.kind, { x, y }))
    this.buttons = this.visit.add(new Group())
    super.create()
  }

  /** The frame's art is as large as the field, or larger by its rim. */
  private addFrame() {
    const { left, top, width, height } = this.field
    const art = this.layer.files.frame(`${this.id}_gaborBg`)
    const frame = resized(art, this.hScale(art.width / 2), this.hScale(art.height / 2))
    const [x, y] = [left + (width - frame.width) / 2, top + (height - frame.height) / 2]
    this.visit.add(this.sprite(frame, { x: Math.round(x), y: Math.round(y) }))
  }

  override start() {
    super.start()
    this.board.write(this.precision, 0)
  }

  /** `sheet` has three frames for each button: at rest, under the pointer, and pressed. `size` is in design pixels. */
  protected addButton(sheet: string, index: number, size: number, pose: SpritePose, press: () => void) {
    const frames = this.frames(`${this.id}_${sheet}`).slice(3 * index, 3 * index + 3)
    const side = this.hScale(size)
    const sprite = this.trial.add(this.sprite(frames[0], { ...pose, width: side, height: side }), this.buttons)
    button(this.trial, sprite, frames, press)
    return sprite
  }

  protected override right() {
    this.scoreUp(this.points)
    this.board.write(this.precision, this.earned)
    super.right()
  }
}
