import { LMVHelper } from '../../../core/helper.ts'
import { Group } from '../../../stage/actor.ts'
import { type Direction, onDirection } from '../../shared/directions.ts'
import { patchColours } from '../../shared/patches.ts'
import { PatchField } from '../patch-field.ts'

/** By precision. The letter's stripes hint at its direction unless they slant; a restless field changes each second. */
const levels = [
  { coloured: false, slanting: false, restless: false },
  { coloured: true, slanting: false, restless: false },
  { coloured: false, slanting: true, restless: false },
  { coloured: true, slanting: true, restless: false },
  { coloured: false, slanting: true, restless: true },
]

/** An E that is open to the right. */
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

/** For each side on which the E may be open, the cell of `letter` that a patch shows. */
const turned: Record<Direction, (column: number, row: number) => [row: number, column: number]> = {
  left: (column, row) => [LAST - row, LAST - column],
  up: (column, row) => [LAST - column, LAST - row],
  right: (column, row) => [row, column],
  down: (column, row) => [column, row],
}

/** In a field of patches those whose stripes lie the same way form an E. The patient tells on which side it's open. */
export default class StripedLetter extends PatchField {
  protected readonly feedbackAt = 'beside'
  protected readonly points = 65
  protected readonly fieldAt = { left: -404, top: 57.5, width: 640, height: 653 }
  protected readonly boardAt = { kind: 'tall', left: this.isSquare ? 304 : 320, top: 57.5 } as const

  /** Directions that are still to come in this round. */
  private directions: Direction[] = []
  private direction: Direction = 'right'
  /** The patches' colours, column by column: the same ones for a round, shuffled for each trial. */
  private colours: number[] = []
  /** In degrees, for the stripes of the next picture. */
  private phase = 0

  override create() {
    onDirection(this, way => this.judge(way), { answers: true })
    super.create()
  }

  override start() {
    const { coloured, restless } = this.byPrecision(levels)
    this.directions = LMVHelper.shuffle(['left', 'up', 'right', 'down'])
    this.colours = Array.from({ length: CELLS ** 2 }, () => (coloured ? LMVHelper.pick(patchColours) : 0))
    this.phase = 70
    super.start()
    // The letter changes each second of the round: an answer doesn't start that second anew.
    if (restless) this.round.every(1000, () => this.showLetter())
  }

  protected layOut() {
    this.direction = this.directions.pop()!
    this.colours = LMVHelper.shuffle(this.colours)
    this.showLetter()
  }

  private showLetter() {
    const { width, height } = this.field
    const { phase } = this
    const patches = new Group()
    for (const [i, colour] of this.colours.entries()) {
      const [column, row] = [Math.floor(i / CELLS), i % CELLS]
      const middle = { x: ((column + 0.5) * width) / CELLS, y: ((row + 0.5) * height) / CELLS }
      patches.add(this.patch(colour, { ...middle, angle: this.turnOf(column, row) }, { phase }))
    }
    this.show(patches)
    if (this.byPrecision(levels).restless) this.phase = phase === 370 ? 70 : phase + 100
  }

  /** How far a patch is turned, in degrees: at 0 its stripes are upright. */
  private turnOf(column: number, row: number) {
    const [letterRow, letterColumn] = turned[this.direction](column, row)
    if (letter[letterRow][letterColumn] === '.') return LMVHelper.rnd(0, 359)
    if (this.byPrecision(levels).slanting) return 45
    return this.direction === 'left' || this.direction === 'right' ? 0 : 90
  }

  private judge(way: Direction) {
    if (way !== this.direction) return this.wrong()
    this.right()
    this.solve()
  }
}
