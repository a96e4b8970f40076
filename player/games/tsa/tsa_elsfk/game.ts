import { LMV } from '../../../core/lmv.ts'
import type { Eye } from '../../../stage/actor.ts'
import { painted } from '../../../stage/frame.ts'
import { boxFrame } from '../../shared/box-frame.ts'
import { FallingBlocks, type Look } from '../../shared/falling-blocks/falling-blocks.ts'
import { COLUMNS, ROWS } from '../../shared/falling-blocks/well.ts'
import { tinted } from '../../shared/textures.ts'

/** For both eyes over the pattern, and for one eye each without it. */
const colours = {
  shown: { left: '#ffff33', right: '#00ae00', lines: '#00ae00' },
  hidden: { left: '#ff0000', right: '#0000ff', lines: '#ff0000' },
}

/** Pieces for the left and for the right eye fall in turn. Only together do the eyes see all that lies in the well. */
export default class BlocksInTurn extends FallingBlocks {
  protected readonly pace = [1000, 800, 500, 300, 200]
  protected readonly topRows = 3
  protected readonly preview = { across: 302, down: 241.5 }
  /** For the left eye and for the right one. */
  private looks: Look[] = []
  private hasBegun = false

  override create() {
    const parted = LMV.game_color_mode === 1
    const { left, right, lines } = colours[parted ? 'hidden' : 'shown']
    this.looks = [
      { picture: this.block(left, parted), eye: parted ? 'left' : undefined },
      { picture: this.block(right, parted), eye: parted ? 'right' : undefined },
    ]
    this.hasBegun = false
    this.addWell(lines, parted ? 'left' : undefined)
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

  /** Over the pattern rims set it off. Without it, it's all in the colour of its eye. */
  private block(colour: string, parted: boolean) {
    return painted(60, 60, g => {
      const layers = parted ? [colour] : ['#3b2a52', '#ffffff', colour]
      for (const [k, paint] of layers.entries()) {
        g.fillStyle = paint
        g.beginPath()
        g.roundRect(4 * k, 4 * k, 60 - 8 * k, 60 - 8 * k, 10 - 3 * k)
        g.fill()
      }
      if (!parted) return
      g.globalCompositeOperation = 'destination-out'
      g.globalAlpha = 0.4
      g.lineWidth = 6
      g.strokeRect(13, 13, 34, 34)
    })
  }

  private addWell(colour: string, eye?: Eye) {
    const { square, corner } = this
    const [width, height] = [COLUMNS * square, ROWS * square]
    const line = Math.max(this.hScale(1), 1)
    const half = Math.floor(line / 2)
    const grid = painted(width, height, g => {
      g.fillStyle = colour
      for (let column = 1; column < COLUMNS; column++) g.fillRect(column * square - half, 0, line, height)
      for (let row = 1; row < ROWS; row++) g.fillRect(0, row * square - half, width, line)
    })
    this.visit.add(this.sprite(grid, { ...corner, eye }))
    const box = { left: corner.x, top: corner.y, right: corner.x + width, bottom: corner.y + height }
    const frame = boxFrame(box, { line: this.hScale(3), colour, rim: eye ? colour : '#3b2a52' })
    this.visit.add(frame).eye = eye
  }

  /** The first round begins with the right eye, all later ones with the left one. */
  protected firstLook() {
    const look = this.looks[this.hasBegun ? 0 : 1]
    this.hasBegun = true
    return look
  }

  protected lookAfter(look: Look) {
    return this.looks.find(other => other !== look)!
  }
}
