import { LMVHelper } from '../../../core/helper.ts'
import type { Sprite } from '../../../stage/actor.ts'
import { PictureSearch } from '../picture-search.ts'
import { panelMiddle, scores, strip } from './measures.ts'
import { picture, pictures } from './places.ts'

type Place = (typeof pictures)[number]['places'][number]

interface Letter {
  frame: number
  /** The letter in the list above the picture. */
  listed: Sprite
  /** The letter in the picture. */
  hidden: Sprite
  isFound: boolean
}

/** The letters above a picture are hidden in it. */
export default class HiddenLetters extends PictureSearch {
  protected readonly points = 40
  protected readonly sounds = { found: 'jq_zzm_correct', missed: 'jq_zzm_wrong' }
  /** The index of the round's picture, which never comes twice in a row. */
  private shown = -1
  private letters: Letter[] = []

  override create() {
    this.stagePicture('jq_zzm_bg', this.designWidth * 1.89)
    this.visit.add(this.art('jq_zzm_top', { ...this.at(...panelMiddle), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 32 })
    super.create()
  }

  start() {
    const count = this.precision + 3
    this.openSearch(count)
    this.shown = LMVHelper.pick(pictures.map((_, n) => n).filter(n => n !== this.shown))
    const { folder, places } = pictures[this.shown]
    const middle = this.at(picture.x + picture.width / 2 - 512, picture.y + picture.height / 2)
    const whole = this.unpacked(this.layer.files.frame(`jq_zzm_${folder}0`), { ...middle, anchor: 0.5 })
    this.round.press(whole, () => this.miss())

    // One picture has a letter twice: only one of the two is sought.
    const isFirst = ({ letter }: Place, i: number, all: Place[]) => all.findIndex(one => one.letter === letter) === i
    const chosen = LMVHelper.shuffle(places).filter(isFirst).slice(0, count)
    this.letters = chosen.map((place, slot) => this.addLetter(place, slot))
  }

  private addLetter({ name, letter, x, y }: Place, slot: number): Letter {
    const frame = letter.charCodeAt(0) - 65
    const listed = this.scene.add(
      this.sprite(this.frames('jq_zzm_word3')[frame], {
        ...this.at(strip.left + slot * strip.pitch, strip.y),
        width: this.hScale(24),
        height: this.hScale(32),
        anchor: 0.5,
      }),
    )
    const hidden = this.scene.add(this.art(`jq_zzm_${name}`, this.at(x - 512, y)))
    this.round.press(hidden, () => this.click(slot), { wanted: () => true })
    return { frame, listed, hidden, isFound: false }
  }

  private click(slot: number) {
    const letter = this.letters[slot]
    if (letter.isFound) return
    letter.isFound = true
    letter.listed.frame = this.frames('jq_zzm_word4')[letter.frame]
    this.circle(letter.hidden, 'jq_zzm_circle', 18)
    this.find()
  }
}
