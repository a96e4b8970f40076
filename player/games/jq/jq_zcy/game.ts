import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { PictureSearch } from '../picture-search.ts'
import { corner, scores } from './measures.ts'
import { picture, pictures } from './places.ts'

type Half = 'left' | 'right'

interface Place {
  left: Sprite
  right: Sprite
  differs: boolean
  /** The half in which the patient clicked the difference. */
  foundIn?: Half
}

/** Two pictures side by side are the same but for a few things. */
export default class SpotDifferences extends PictureSearch {
  protected readonly points = 54
  protected readonly sounds = { found: 'jq_zcy_draw', missed: 'jq_zcy_error' }
  /** The number of the round's picture, from 0. No picture comes twice in a row. */
  private shown = -1
  private places: Place[] = []

  override create() {
    this.stagePicture('jq_zcy_background', this.designWidth * 1.9)
    this.visit.add(this.art('jq_zcy_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const differences = this.precision + 3
    this.openSearch(differences)
    this.shown = LMVHelper.pick(pictures.map((_, n) => n).filter(n => n !== this.shown))
    this.addPicture(this.shown + 1)
    const different = LMVHelper.shuffle([...pictures[this.shown].keys()]).slice(0, differences)
    this.places = pictures[this.shown].map((_, k) => this.addPlace(k, different.includes(k)))
  }

  private addPicture(number: number) {
    const whole = this.unpacked(this.layer.files.frame(`jq_zcy_type${number}`), this.at(picture.x - 512, picture.y))
    this.round.press(whole, () => this.miss())
  }

  /** Each thing has two frames: as it is, and changed. Things that differ are changed on the left. */
  private addPlace(k: number, differs: boolean): Place {
    const frames = this.layer.files.series(`jq_zcy_type${this.shown + 1}_1`)
    const lay = (half: Half, frame: number) => {
      const [x, y] = pictures[this.shown][k][half]
      return this.unpacked(frames[frame], { ...this.at(x - 512, y), anchor: 0.5 })
    }
    const [left, right] = [lay('left', 2 * k + +differs), lay('right', 2 * k)]
    const isWanted = () => differs && !this.places[k].foundIn
    const rules = { wanted: isWanted }
    if (differs) this.round.press(left, () => this.click(k, 'left'), rules)
    this.round.press(right, () => this.click(k, 'right'), rules)
    return { left, right, differs }
  }

  /** Clicking a found difference again is a miss, except on the left if it was found on the right. */
  private click(k: number, half: Half) {
    const place = this.places[k]
    if (place.differs && !place.foundIn) {
      place.foundIn = half
      this.circle(place.left, 'jq_zcy_circle', 36)
      this.circle(place.right, 'jq_zcy_circle', 36)
      this.find()
    } else if (half === 'right' || place.foundIn === 'left') this.miss()
  }

  protected override end(grade: () => void) {
    this.scene.remove()
    grade()
  }
}
