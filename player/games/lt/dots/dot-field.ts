import { type Context, type Eye, Sprite } from '../../../stage/actor.ts'
import { DepthPair } from '../../../stage/depth-pair.ts'
import { type Frame, painted } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'
import { paintDots, pixelsOf } from '../../shared/dot-picture.ts'
import { type DotRules, type Dots, fill, type Grid, hide } from './field.ts'

/** Flickering dots are several sets, shown in turn for `SHOWN` milliseconds each. */
const SETS = 10
const SHOWN = 40

export const flickeringGrids = (rules: DotRules) => Array.from({ length: SETS }, () => fill(rules))

/** The square in which each eye sees its dots. */
export class DotField extends DepthPair {
  /** Dots still to be painted: that waits until the layer draws, which may be more rarely than they change. */
  private dots?: Dots

  constructor(
    private readonly side: number,
    private readonly rules: DotRules,
    private readonly halves: boolean,
  ) {
    const image = () =>
      new Sprite(
        painted(side, side, () => {}),
        { blend: halves ? undefined : rules.blend },
      )
    super(image(), image())
  }

  hide(picture: Frame) {
    this.dots = hide(pixelsOf(picture, this.side, this.side), this.rules, this.halves)
  }

  flicker(scope: Scope, picture: Frame, grids: Grid[] = flickeringGrids(this.rules)) {
    const pixels = pixelsOf(picture, this.side, this.side)
    const sets = grids.map(grid => hide(pixels, this.rules, this.halves, grid))
    let shown = 0
    this.dots = sets[0]
    scope.every(SHOWN, () => {
      this.dots = sets[++shown % SETS]
    })
  }

  protected override paint(g: Context, eye?: Eye) {
    if (this.dots) this.renew(this.dots)
    this.dots = undefined
    super.paint(g, eye)
  }

  private renew({ left, right }: Dots) {
    const { colours } = this.rules
    const { squeezed, ...dot } = this.rules.dot
    if (this.halves && squeezed) dot.width = squeezed
    paintDots(this.leftEye.frame, left, { ...dot, colour: this.halves ? colours.halves : colours.left })
    paintDots(this.rightEye.frame, right, { ...dot, colour: this.halves ? colours.halves : colours.right })
  }
}
