import { LMVHelper } from '../../../core/helper.ts'
import { type Context, Drawing, type Sprite } from '../../../stage/actor.ts'
import { DepthPair } from '../../../stage/depth-pair.ts'
import { cut, type Picture, resized } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'
import { DotField } from '../dots/dot-field.ts'
import { stillOnWhite } from '../dots/rules.ts'
import { TenTrials } from '../ten-trials.ts'

const PICTURES = 21
/** How many pictures there are to choose from, by precision. */
const CHOICES = [2, 3, 4, 5, 6]

/** Design pixels from the middle line to the left edge of the choices. */
const LEFT = 382
/** Side of a choice, in design pixels. */
const CHOICE = 100
/** Design pixels between the choices and the field of dots. */
const GAP = 32
/** Side of the field of dots, in design pixels. */
const SIDE = 600

/** White around the dots, in layer pixels. */
const RIM = 2

const SOLVED_POINTS = 80
const SOLVED_SHOWN = 1000
/** How often the right picture blinks after a wrong pick, fading in and out for `BLINK` milliseconds each. */
const BLINKS = 5
const BLINK = 200

/** A quarter of the dots, and the place where it belongs. */
interface Piece {
  home: number
  pair: DepthPair
}

/** The patient picks the picture that the dots hide, then puts the mixed quarters of the dots in order again. */
export default class HiddenPicture extends TenTrials {
  protected readonly points = { right: 40, wrong: -10 }
  private choices: Sprite[] = []
  /** The place of the choice that the dots hide. */
  private hidden = 0
  private picking!: Scope
  private field!: DotField
  private plain!: Sprite
  private solution!: Sprite
  private puzzle!: Scope
  /** In the order of their present places, row by row. */
  private pieces: Piece[] = []
  private first?: Piece

  protected override get feedbackAt() {
    return undefined
  }

  protected layOut() {
    const numbers = LMVHelper.shuffle([...Array(PICTURES).keys()]).slice(0, this.byPrecision(CHOICES))
    this.hidden = LMVHelper.rnd(0, numbers.length - 1)
    this.choices = numbers.map((number, place) => this.addChoice(number, place, numbers.length))
    this.picking = this.trial.part()
    for (const [place, choice] of this.choices.entries()) this.picking.press(choice, () => this.pick(place))
    this.addDots(numbers[this.hidden])
  }

  private pictureOf(kind: 'l' | 'r', number: number) {
    return this.layer.files.atlas(`lt_jtsjd_photo_${kind}`)[`lt_jtsjd_${kind}_${10000 + number}`]
  }

  private addChoice(number: number, place: number, count: number) {
    const size = this.hScale(CHOICE)
    const x = Math.round(this.width / 2) - this.hScale(LEFT)
    const y = Math.round((this.height - count * size) / 2) + place * size
    return this.trial.add(this.sprite(resized(this.pictureOf('l', number), size, size), { x, y }))
  }

  private addDots(number: number) {
    // Even, since pieces are half as wide.
    const side = 2 * this.hScale(SIDE / 2)
    const x = this.choices[0].right + this.hScale(GAP)
    const y = Math.round((this.height - side) / 2)
    const picture = this.pictureOf('l', number)
    const whiten = (g: Context) => {
      g.fillStyle = '#ffffff'
      // White reaches `RIM` beyond the dots: on an edge of half a pixel one eye would see the other eye's dots.
      g.fillRect(-RIM, -RIM, side + 2 * RIM, side + 2 * RIM)
    }
    this.trial.add(new Drawing(side, side, whiten, { x, y }))
    this.plain = this.trial.add(this.sprite(resized(picture, side, side), { x, y, alpha: 0 }))
    this.field = this.trial.add(new DotField(side, stillOnWhite(SIDE)(this, this.precision), this.layer.halves))
    Object.assign(this.field, { x, y })
    this.field.hide(picture)

    const solution = this.pictureOf('r', number)
    const size = this.hScale(solution.width / 2)
    const middle = { x: x + side / 2, y: y + side / 2, anchor: 0.5 }
    this.solution = this.trial.add(this.sprite(resized(solution, size, size), { ...middle, alpha: 0 }))
  }

  private pick(place: number) {
    if (place === this.hidden) {
      this.answer('right')
      this.picking.close()
      return this.cutUp()
    }
    this.answer('wrong')
    this.trial.tween(this.solution, { alpha: 1 }, BLINK, { yoyo: true, repeat: 2 * BLINKS - 1 })
    this.endTrial('wrong', 2 * BLINKS * BLINK)
  }

  private cutUp() {
    this.puzzle = this.trial.part()
    const side = this.field.leftEye.width / 2
    const quarters = ({ frame }: Sprite) => cut(frame.image as Picture, side, side)
    const right = quarters(this.field.rightEye)
    const { blend } = this.field.leftEye
    const pieces = quarters(this.field.leftEye).map((left, home) => {
      const pair = this.puzzle.add(new DepthPair(this.sprite(left, { blend }), this.sprite(right[home], { blend })))
      const piece = { home, pair }
      this.puzzle.press(pair, () => this.choose(piece))
      return piece
    })
    this.field.remove()
    this.first = undefined
    do this.pieces = LMVHelper.shuffle(pieces)
    while (this.isSolved)
    this.arrange()
  }

  private get isSolved() {
    return this.pieces.every(({ home }, place) => home === place)
  }

  private arrange() {
    const { x, y, leftEye } = this.field
    for (const [place, { pair }] of this.pieces.entries()) {
      pair.x = x + (place % 2) * (leftEye.width / 2)
      pair.y = y + Math.floor(place / 2) * (leftEye.height / 2)
    }
  }

  /** Two pieces that are chosen one after the other change places. */
  private choose(piece: Piece) {
    if (!this.first) this.first = piece
    else if (piece !== this.first) this.swap(this.first, piece)
  }

  private swap(one: Piece, other: Piece) {
    const [from, to] = [this.pieces.indexOf(one), this.pieces.indexOf(other)]
    this.pieces[from] = other
    this.pieces[to] = one
    this.first = undefined
    this.arrange()
    if (this.isSolved) this.solve()
  }

  private solve() {
    this.scoreUp(SOLVED_POINTS)
    this.puzzle.end()
    this.plain.alpha = 1
    this.endTrial('right', SOLVED_SHOWN)
  }
}
