import type { Eye } from '../../../stage/actor.ts'
import { painted } from '../../../stage/frame.ts'
import { boxFrame } from '../../shared/box-frame.ts'
import { FallingBlocks, type Look } from '../../shared/falling-blocks/falling-blocks.ts'
import { COLUMNS, ROWS } from '../../shared/falling-blocks/well.ts'
import { tinted } from '../../shared/textures.ts'
import { lookFor, parted } from '../eyes.ts'

/** Pieces for the left and the right eye fall in turn. Without the pattern neither eye sees all that has landed. */
export default class BlocksInTurn extends FallingBlocks {
  protected readonly pace = [1000, 800, 500, 300, 200]
  protected readonly topRows = 3
  protected readonly preview = { across: 302, down: 241.5 }
  /** How blocks for the left eye and for the right eye look, in this order. */
  private looks: Look[] = []
  private hasBegun = false

  override create() {
    this.looks = [this.look('left'), this.look('right')]
    this.hasBegun = false
    const { colour: lines, eye } = lookFor(parted() ? 'left' : 'right')
    this.addWell(lines, eye)
    this.visit.add(
      this.sprite(tinted(this.layer.files.frame('tsa_elsfk_next'), lines), {
        x: this.width / 2 + this.hScale(224),
        y: this.hScale(153),
        width: this.hScale(156),
        height: this.hScale(193),
      }),
    )
    super.create()
  }

  /** How blocks for an eye look. */
  private look(whose: Eye): Look {
    const { colour, rim = [], eye } = lookFor(whose)
    const picture = painted(60, 60, g => {
      for (const [k, paint] of [colour, ...rim].reverse().entries()) {
        g.fillStyle = paint
        g.beginPath()
        g.roundRect(4 * k, 4 * k, 60 - 8 * k, 60 - 8 * k, 10 - 3 * k)
        g.fill()
      }
      if (!eye) return
      g.globalCompositeOperation = 'destination-out'
      g.globalAlpha = 0.4
      g.lineWidth = 6
      g.strokeRect(13, 13, 34, 34)
    })
    return { picture, eye }
  }

  private addWell(colour: string, eye?: Eye) {
    const { square, corner } = this
    const [width, height] = [COLUMNS * square, ROWS * square]
    const line = Math.max(this.hScale(1), 1)
    const half = Math.floor(line / 2)
    // Side by side the grid is squeezed: thinner upright lines would vanish between the screen's pixels.
    const thick = line * this.layer.across
    const grid = painted(width, height, g => {
      g.fillStyle = colour
      for (let column = 1; column < COLUMNS; column++) g.fillRect(column * square - half, 0, thick, height)
      for (let row = 1; row < ROWS; row++) g.fillRect(0, row * square - half, width, line)
    })
    this.visit.add(this.sprite(grid, { ...corner, eye }))
    const box = { left: corner.x, top: corner.y, right: corner.x + width, bottom: corner.y + height }
    const frame = boxFrame(box, { line: this.hScale(3), colour, rim: eye ? colour : '#3b2a52' })
    this.visit.add(frame).eye = eye
  }

  /** A visit's first round begins with a piece for the right eye, its later rounds with one for the left eye. */
  protected firstLook() {
    const look = this.looks[this.hasBegun ? 0 : 1]
    this.hasBegun = true
    return look
  }

  protected lookAfter(look: Look) {
    return this.looks.find(other => other !== look)!
  }
}
