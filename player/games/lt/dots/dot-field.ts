import { type Point, Sprite } from '../../../stage/actor.ts'
import { DepthPair } from '../../../stage/depth-pair.ts'
import { drawFrame, type Frame, painted } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'
import { type DotRules, type Dots, fill, type Grid, hide } from './field.ts'

/** Flickering dots are so many sets that are shown in turn, each for so many milliseconds. */
const SETS = 10
const SHOWN = 40

export const flickeringGrids = (rules: DotRules) => Array.from({ length: SETS }, () => fill(rules))

/** The square in which each eye sees its dots. */
export class DotField extends DepthPair {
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
    this.leftEye.toFront()
  }

  hide(picture: Frame) {
    this.show(hide(pixelsOf(picture, this.side), this.rules, this.halves))
  }

  flicker(scope: Scope, picture: Frame, grids: Grid[] = flickeringGrids(this.rules)) {
    const pixels = pixelsOf(picture, this.side)
    const sets = grids.map(grid => hide(pixels, this.rules, this.halves, grid))
    let shown = 0
    this.show(sets[0])
    scope.every(SHOWN, () => this.show(sets[++shown % SETS]))
  }

  private show({ left, right }: Dots) {
    const { colours } = this.rules
    const { squeezed, ...dot } = this.rules.dot
    if (this.halves && squeezed) dot.width = squeezed
    paint(this.leftEye.frame, left, dot, this.halves ? colours.halves : colours.left)
    paint(this.rightEye.frame, right, dot, this.halves ? colours.halves : colours.right)
  }
}

/** As large as the field, with no soft edge between its colours. */
function pixelsOf(picture: Frame, side: number) {
  const g = new OffscreenCanvas(side, side).getContext('2d', { willReadFrequently: true })!
  g.imageSmoothingEnabled = false
  g.scale(side / picture.width, side / picture.height)
  drawFrame(g, picture)
  return g.getImageData(0, 0, side, side)
}

/** Puts dots in place of those that a picture has shown. */
function paint({ image, width, height }: Frame, places: Point[], dot: DotRules['dot'], colour: string) {
  const g = (image as OffscreenCanvas).getContext('2d')!
  g.clearRect(0, 0, width, height)
  g.fillStyle = colour
  for (const { x, y } of places) {
    if (dot.isRound) {
      g.beginPath()
      g.arc(x + dot.width / 2, y + dot.height / 2, dot.width / 2, 0, 2 * Math.PI)
      g.fill()
    } else g.fillRect(x, y, dot.width, dot.height)
  }
}
