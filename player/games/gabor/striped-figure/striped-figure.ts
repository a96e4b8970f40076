import { LMVHelper } from '../../../core/helper.ts'
import { Group } from '../../../stage/actor.ts'
import { patchColours } from '../../shared/patches.ts'
import { PatchField } from '../patch-field.ts'
import { figures, placesOf } from './figures.ts'

/** By precision: the shares of patches that are faint, that are turned at random, and that have coarse stripes. */
const levels = [
  { faint: 0, astray: 0, coarse: 0, scrambled: false },
  { faint: 0.3, astray: 0, coarse: 0, scrambled: false },
  { faint: 0.3, astray: 0.4, coarse: 0, scrambled: false },
  // Every other second all patches are turned at random.
  { faint: 0.3, astray: 0.4, coarse: 0, scrambled: true },
  { faint: 0.3, astray: 0.4, coarse: 0.083, scrambled: true },
]

/** The middle of a patch is at least this far from the sides of the field, in design pixels. */
const MARGIN = 30
/** How many degrees a patch may lie off its line. */
const SLACK = 5

/** The stripes of many patches together draw a figure. The patient chooses it out of three. */
export abstract class StripedFigure extends PatchField {
  protected get feedbackAt() {
    return this.feedbackBeside(693)
  }

  protected readonly fieldAt = { left: this.isSquare ? -474 : -482, top: 27, width: 730, height: 724 }
  protected readonly boardAt = { kind: 'tall', left: this.isSquare ? 306 : 298, top: 55 } as const
  protected readonly coloured: boolean = false

  private figure = 0
  /** The figures on the buttons, from top to bottom. */
  private offered: number[] = []

  protected layOut() {
    this.figure = LMVHelper.rnd(0, figures.length - 1)
    const patches = this.patches()
    this.show(patches)
    if (this.byPrecision(levels).scrambled) this.scramble(patches)
    else if (this.solved) this.blink()
    this.offer()
  }

  private patches() {
    const { faint, astray, coarse } = this.byPrecision(levels)
    const { width, height } = this.fieldAt
    const figure = figures[this.figure]
    const patches = new Group()
    for (const place of placesOf(figure)) {
      const [x, y] = [figure.middle.x + place.x, figure.middle.y + place.y]
      if (Math.min(x, y, width - x, height - y) < MARGIN) continue
      const colour = this.coloured ? LMVHelper.pick(patchColours) : 0
      const turn = figure.turn(place.x, place.y) + LMVHelper.rnd(-SLACK, SLACK)
      const angle = chance(astray) ? anyWay() : turn
      const pose = { x: this.hScale(x), y: this.hScale(y), angle, alpha: chance(faint) ? 0.1 : 1 }
      patches.add(this.patch(colour, pose, { wavelength: chance(coarse) ? 22 : 12 }))
    }
    return patches
  }

  private scramble(patches: Group) {
    const figure = patches.actors.map(({ angle }) => angle)
    let seconds = 0
    this.trial.every(1000, () => {
      const hidden = ++seconds % 2
      for (const [i, patch] of patches.actors.entries()) patch.angle = hidden ? anyWay() : figure[i]
      this.show(patches)
    })
  }

  private offer() {
    const { left, width } = this.field
    const others = LMVHelper.shuffle([...figures.keys()].filter(figure => figure !== this.figure))
    this.offered = LMVHelper.shuffle([this.figure, ...others.slice(0, 2)])
    for (const [k, figure] of this.offered.entries()) {
      const place = { x: left + width + this.hScale(50), y: this.hScale(250 + 145 * k) }
      this.addButton('button', figure, 90, place, () => this.choose(figure))
    }
  }

  private choose(figure: number) {
    // The picture may be hidden just now, but after a round's last answer it must stay in sight.
    this.picture.visible = true
    if (figure !== this.figure) return this.wrong()
    this.right()
    this.solve()
  }
}

const chance = (share: number) => Math.random() < share

const anyWay = () => LMVHelper.rnd(0, 359)
