import { LMVGame } from '../../core/game.ts'
import { LMV } from '../../core/lmv.ts'
import { type Actor, Drawing, type Eye, Label, type Point } from '../../stage/actor.ts'
import { DepthPair } from '../../stage/depth-pair.ts'
import { eyeRed, onBlack } from '../../stage/glasses.ts'

/** A game whose things lie at different depths. */
export abstract class StereoGame extends LMVGame {
  /** By how much depths differ: the higher the level, the finer. */
  protected get depthStep() {
    return this.mScale(this.byPrecision(LMV.range_lts))
  }

  /** Ascending depths in pixels, each at least one beyond the last: rounding mustn't merge them. */
  protected distinctDepths(units: readonly number[]) {
    const depths: number[] = []
    for (const [k, unit] of units.entries())
      depths.push(k ? Math.max(this.mScale(unit), depths[k - 1] + 1) : this.mScale(unit))
    return depths
  }

  /** How far apart the images of a thing stand that lies `by` pixels nearer to the patient than the screen. */
  protected nearer(by: number) {
    return -by
  }

  /** Like `nearer`, but with halves the thing lies farther away: for things that must only differ in depth. */
  protected shifted(by: number) {
    return this.layer.halves ? by : -by
  }

  /** The name of an eye's picture of a thing: through red/blue glasses `red` or `blue`, with halves `both`. */
  protected look(eye: Eye, { red, blue, both } = { red: 'red', blue: 'blue', both: 'normal' }) {
    if (this.layer.halves) return both
    return onBlack[eye] === eyeRed ? red : blue
  }

  /**
   * A thing at (x, y) with an image for each eye, the right eye's `apart` pixels further right. Through red/blue
   * glasses the red image stays at (x, y), and where the two overlap, their light adds up.
   */
  protected deep<Image extends Actor>(image: (eye: Eye) => Image, { x, y }: Point, apart = 0) {
    const { halves } = this.layer
    const pair = new DepthPair(image('left'), image('right'), halves ? 'left' : 'right')
    if (!halves) pair.leftEye.blend = pair.rightEye.blend = 'lighten'
    return Object.assign(pair, { x, y, apart })
  }

  /** A line of text around a point. */
  protected deepText(text: string | number, size: number, place: Point, apart: number) {
    const colours = { red: '#ff0044', blue: '#352bff', both: '#ff0044' }
    const label = (eye: Eye) => new Label(text, { size, colour: this.look(eye, colours) }, { anchor: 0.5 })
    return this.deep(label, place, apart)
  }

  /** A picture behind the game that lies at a depth, wide enough to leave no gap. */
  protected deepBackdrop(key: string, width: number, height: number, apart: number, scope = this.visit) {
    const more = this.layer.halves ? 2 * Math.abs(apart) : 0
    return this.atDepth(this.backdrop(key, width + more, height, scope), apart, scope)
  }

  /** Puts scenery at a depth; for red/blue glasses it lies on the screen. Call it before you add things in front. */
  protected atDepth<Scenery extends Actor>(scenery: Scenery, apart: number, scope = this.visit) {
    if (this.layer.halves) {
      scenery.eye = 'left'
      scope.add(new Drawing(0, 0, g => scenery.draw(g), { x: apart, eye: 'right' }))
    }
    return scenery
  }
}
