import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, type Point, Sprite } from '../../../stage/actor.ts'
import { type Frame, resized } from '../../../stage/frame.ts'
import { disc } from '../discs.ts'
import { scatter } from '../scatter.ts'
import { SEARCH_TIME, searchSquare } from '../search.ts'
import { noiseTexture, remembered, round, silhouette } from '../textures.ts'
import { TRIALS, TrialGame } from '../trials/trial-game.ts'

/**
 * By precision: how many discs lie around the large one, and how many of them have its letter. `smallest` is the least
 * diameter. The discs' middles lie in a square, half of `margin` or more from its edges. Both are design pixels.
 */
const levels = [
  { count: 12, alike: 4, smallest: 50, margin: 100 },
  { count: 18, alike: 6, smallest: 40, margin: 85 },
  { count: 24, alike: 8, smallest: 35, margin: 70 },
  { count: 30, alike: 10, smallest: 30, margin: 60 },
  { count: 36, alike: 12, smallest: 20, margin: 50 },
]
/** How much wider than the smallest a disc may be, in design pixels. */
const WIDER = 40
/** Diameter of the disc in the middle, in design pixels. */
const LARGE = 135
/** Size of a letter, as a share of its disc. */
const LETTER = 0.6

const tints = [0x00ff00, 0x0000ff, 0xff00ff, 0xff0000, 0x00ffff, 0xffff00]

/** Coloured discs lie around a large one. The patient clicks all that have its letter. */
export abstract class LetterHunt extends TrialGame {
  protected readonly feedbackAt = 'left'
  /** Size of the blots in the discs' noise, as a share of the largest disc. */
  protected abstract readonly grain: number
  private clouds!: (tint: number) => Frame
  /** Discs still to be found in this trial. */
  protected rest: Actor[] = []

  /** A letter for a disc, from its picture in the right size. */
  protected abstract write(picture: Frame): Sprite

  private get level() {
    return this.byPrecision(levels)
  }

  protected override get answers() {
    return TRIALS * this.level.alike
  }

  /** Gives the discs other noise from now on, the same for all discs of a colour. */
  protected mixClouds() {
    const size = this.hScale(this.level.smallest + WIDER)
    const rules = { grain: this.grain * size, octaves: 3, contrast: 0.5 }
    this.clouds = remembered(colour => round(noiseTexture(size, { ...rules, colour })))
  }

  protected layOut() {
    const [wanted, ...others] = LMVHelper.shuffle(this.layer.files.series(`${this.id}_letter`))
    const large = { x: this.width / 2, y: this.height / 2, diameter: this.hScale(LARGE) }
    this.trial.add(this.largeDisc(large, wanted))

    const { count, alike, smallest, margin } = this.level
    const diameters = Array.from({ length: count }, () => this.hScale(smallest + LMVHelper.rnd(0, WIDER)))
    const lying = scatter(diameters, searchSquare(this, this.hScale(margin)), [large]).map((place, i) =>
      this.disc(place, i < alike ? wanted : LMVHelper.pick(others)),
    )
    this.rest = lying.slice(0, alike)
    for (const disc of lying) {
      this.trial.add(disc)
      this.trial.press(disc, () => this.choose(disc), { wanted: () => this.rest.includes(disc) })
    }
    this.trial.after(SEARCH_TIME, () => this.round.lose())
  }

  private largeDisc(place: Disc, picture: Frame) {
    const noise = noiseTexture(place.diameter, { colour: 0xffffff, contrast: 0.5 })
    return disc(place, new Sprite(round(noise)), new Sprite(silhouette(letter(picture, place.diameter), '#000')))
  }

  private disc(place: Disc, picture: Frame) {
    const { diameter } = place
    const cloud = resized(this.clouds(LMVHelper.pick(tints)), diameter, diameter)
    return disc(place, new Sprite(cloud), this.write(letter(picture, diameter)))
  }

  private choose(disc: Actor) {
    if (!this.rest.includes(disc)) return this.wrong()
    this.rest = this.rest.filter(other => other !== disc)
    this.right()
    if (this.rest.length) disc.remove()
    else this.solve()
  }
}

type Disc = Point & { diameter: number }

const letter = (picture: Frame, diameter: number) => resized(picture, LETTER * diameter, LETTER * diameter)
