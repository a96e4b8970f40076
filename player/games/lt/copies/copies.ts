import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Label } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { scatter } from '../../shared/scatter.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'

const THEMES = 10
/** Side of a copy, in design pixels. */
const SIZE = 124
/** The least room between two copies, in design pixels. */
const GAP = 50
const SECONDS = 240
const POINTS_LOST = 2

interface Scene {
  /** The depth of each copy, in steps. */
  levels: readonly number[]
  /** How much of the middle of the screen the copies may fill. */
  share: number
  /** How far behind the screen the background lies if each eye has a half of the screen. */
  ground: number
}

/** Copies of one picture lie scattered over a background, at different depths. */
export abstract class CopiesGame extends StereoGame {
  /** Points for a right pick. */
  protected abstract readonly points: number
  private score!: DepthPair<Label>

  private get scorePlace() {
    return { x: this.hScale(70), y: this.hScale(50) }
  }

  /** How far apart the images of a copy at this depth stand. */
  protected abstract apart(depth: number): number

  protected layOut({ levels, share, ground }: Scene): Choice[] {
    const { layer, round, width } = this
    const theme = LMVHelper.rnd(1, THEMES)
    this.deepBackdrop(`${this.id}_bg_${theme}`, width, (width * 3) / 4, ground, round)

    const size = this.hScale(SIZE)
    const picture = (eye: Eye) => {
      const look = this.look(eye, { red: 'red', blue: 'blue', both: 'ball' })
      return this.sprite(`${this.id}_${look}${theme}`, { width: size, height: size, anchor: 0.5 })
    }
    const deepest = (levels.length - 1) * this.depthStep
    const places = this.places(levels.length, size, deepest, share)
    // If each eye has a half of the layer, half of the depths lie in front of the screen, the others behind it.
    const middle = layer.halves ? deepest / 2 : 0
    const copies = levels.map((level, k) => {
      const copy = this.deep(picture, places[k], this.apart(level * this.depthStep - middle))
      return round.add(Object.assign(copy, { level }))
    })

    this.score = round.add(this.deepText(0, this.hScale(40), this.scorePlace, this.shifted(this.hScale(5))))
    round.after(SECONDS * 1000, () => round.lose())
    return copies
  }

  /** Places for `count` copies that touch neither each other nor score and clock, even with their images `apart`. */
  private places(count: number, size: number, apart: number, share: number) {
    const { width, height } = this
    // Without limits it would be too narrow for all copies on high screens, wider than the layer on low ones.
    const room = Math.min(Math.max((768 * width) / screen.height, height), width)
    const [across, down] = [(room * share - size) / 2, (height * share - size) / 2]
    const area = {
      left: width / 2 - across,
      right: width / 2 + across - apart,
      top: height / 2 - down,
      bottom: height / 2 + down,
    }
    const { x, y } = this.scorePlace
    const corners = [x, width - x].map(x => ({ x, y, diameter: this.hScale(60) }))
    return scatter(Array(count).fill(size + apart + this.hScale(GAP)), area, corners)
  }

  protected answer(kind: 'right' | 'wrong') {
    this.round.details[kind]++
    this.sound(`${this.id}_${kind}`)
    this.scoreUp(kind === 'right' ? this.points : -POINTS_LOST)
    for (const label of [this.score.leftEye, this.score.rightEye]) label.text = this.earned
  }
}
