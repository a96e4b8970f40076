import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import { painted } from '../../../stage/frame.ts'
import { type Direction, onArrowKey, onSwipe } from '../../shared/directions.ts'
import { patch, patchColours } from '../../shared/patches.ts'
import { remembered, round } from '../../shared/textures.ts'
import { FieldGame } from '../../shared/trials/field-game.ts'

const levels = [
  { coloured: false, slanting: false, restless: false },
  { coloured: true, slanting: false, restless: false },
  { coloured: false, slanting: true, restless: false },
  { coloured: true, slanting: true, restless: false },
  { coloured: false, slanting: true, restless: true },
]

/** As it opens to the right. */
const letter = [
  '................',
  '................',
  '................',
  '...##########...',
  '...##########...',
  '...##...........',
  '...##...........',
  '...##########...',
  '...##########...',
  '...##...........',
  '...##...........',
  '...##########...',
  '...##########...',
  '................',
  '................',
  '................',
]
const CELLS = letter.length
const LAST = CELLS - 1

/** Which row and column of the letter a patch shows. */
const turned: Record<Direction, (column: number, row: number) => [row: number, column: number]> = {
  left: (column, row) => [LAST - row, LAST - column],
  up: (column, row) => [LAST - column, LAST - row],
  right: (column, row) => [row, column],
  down: (column, row) => [column, row],
}

/** Of a patch, in design pixels. */
const SIZE = 30

/** In a field of patches those whose stripes lie the same way form an E. The patient tells on which side it's open. */
export default class StripedLetter extends FieldGame {
  protected readonly feedbackAt = 'beside'
  protected readonly points = 65
  protected readonly fieldAt = { left: -404, top: 57.5, width: 640, height: 653 }
  protected readonly boardAt = { kind: 'tall', left: 320, top: 57.5 } as const

  /** Those that haven't come in this round. */
  private directions: Direction[] = []
  private direction: Direction = 'right'
  /** Of the patches, column by column; they keep them for the round, but change places. */
  private colours: number[] = []
  /** Of the stripes of the next picture, in degrees. */
  private phase = 0
  private picture!: Sprite

  override create() {
    if (LMV.touchDevice) onSwipe(this, way => this.judge(way))
    else onArrowKey(this, way => this.judge(way), { answers: true })
    super.create()
  }

  override start() {
    const { coloured, restless } = levels[LMV.game_precision - 1]
    this.directions = LMVHelper.shuffle(['left', 'up', 'right', 'down'])
    this.colours = Array.from({ length: CELLS ** 2 }, () => (coloured ? LMVHelper.pick(patchColours) : 0))
    this.phase = 70
    super.start()
    // It has a beat of its own, whenever the answers come.
    if (restless) this.round.every(1000, () => (this.picture.frame = this.paint()))
  }

  protected layOut() {
    const { left, top } = this.field
    this.direction = this.directions.pop()!
    this.colours = LMVHelper.shuffle(this.colours)
    this.picture = this.trial.add(this.sprite(this.paint(), { x: left, y: top }))
  }

  private paint() {
    const { width, height } = this.field
    const size = this.hScale(SIZE)
    const stripes = remembered((colour: number) =>
      round(patch({ size, wavelength: this.hScale(12), phase: this.phase }, colour)),
    )
    const patches = new Group()
    for (const [i, colour] of this.colours.entries()) {
      const [column, row] = [Math.floor(i / CELLS), i % CELLS]
      const middle = { x: ((column + 0.5) * width) / CELLS, y: ((row + 0.5) * height) / CELLS }
      patches.add(this.sprite(stripes(colour), { ...middle, anchor: 0.5, angle: this.turnOf(column, row) }))
    }
    if (levels[LMV.game_precision - 1].restless) this.phase = this.phase === 370 ? 70 : this.phase + 100
    return painted(width, height, g => patches.draw(g), { smooth: true })
  }

  /** In degrees; unturned stripes are upright. */
  private turnOf(column: number, row: number) {
    const [letterRow, letterColumn] = turned[this.direction](column, row)
    if (letter[letterRow][letterColumn] === '.') return LMVHelper.rnd(0, 359)
    if (levels[LMV.game_precision - 1].slanting) return 45
    return this.direction === 'left' || this.direction === 'right' ? 0 : 90
  }

  private judge(way: Direction) {
    if (way !== this.direction) return this.wrong()
    this.right()
    this.solve()
  }
}
