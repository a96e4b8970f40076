import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Pose, type Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'

/** Pictures in the pile, by precision. */
const PILED = [2, 3, 4, 5, 6]
const PICTURES = 62
const BOXES = 9
/** Points for the first picture found; each further one is worth twice the one before. */
const FIRST_POINTS = 25
const [PLAIN, FOUND] = [0, 1]

interface Box {
  box: Sprite
  picture: Sprite
  isPiled: boolean
  isFound: boolean
}

/** Line drawings lie in a pile; the patient finds them among nine, with no wrong click. */
export default class PicturePile extends StagePictureGame {
  private table!: Group
  private boxes: Box[] = []
  private points = FIRST_POINTS
  /** The part of the round in which boxes can be clicked. */
  private search!: Scope

  override create() {
    this.stagePicture('jq_cdfj_stage', this.width, this.height)
    this.stagePicture('jq_cdfj_bg', this.width, this.height)
    super.create()
  }

  start() {
    const count = this.byPrecision(PILED)
    this.openRound({ target: count })
    this.search = this.play.part()
    this.points = FIRST_POINTS
    this.table = this.play.add(new Group())

    const pictures = LMVHelper.shuffle(Array.from({ length: PICTURES }, (_, picture) => picture)).slice(0, BOXES)
    const piled = LMVHelper.shuffle(pictures).slice(0, count)
    this.addPile(piled)
    this.boxes = pictures.map((picture, i) => this.addBox(picture, i, piled.includes(picture)))
  }

  private addPile(pictures: number[]) {
    this.table.add(this.box(this.at(0, 120)))
    const middle = this.width / 2 + LMVHelper.rnd(-this.hScale(50), this.hScale(50))
    for (const picture of pictures) {
      const [across, down] = [LMVHelper.rnd(-40, 40), LMVHelper.rnd(-30, 30)]
      this.table.add(this.picture(picture, { x: middle + this.hScale(across), y: this.hScale(120 + down) }))
    }
  }

  private addBox(number: number, i: number, isPiled: boolean): Box {
    const place = this.at(290 * ((i % 3) - 1), 300 + 180 * Math.floor(i / 3))
    const box = this.table.add(this.box(place))
    const picture = this.table.add(this.picture(number, place))
    const one = { box, picture, isPiled, isFound: false }
    this.search.press(box, () => this.click(one))
    return one
  }

  private box(place: Pose) {
    const size = { width: this.hScale(260), height: this.hScale(160) }
    return this.sprite(this.frames('jq_cdfj_box')[PLAIN], { ...place, ...size, anchor: 0.5 })
  }

  private picture(number: number, place: Pose) {
    const size = { width: this.hScale(80), height: this.hScale(80) }
    return this.sprite(this.frames('jq_cdfj_front')[number], { ...place, ...size, anchor: 0.5 })
  }

  private click(box: Box) {
    if (box.isFound) return
    if (box.isPiled) this.find(box)
    else this.miss()
  }

  private find(found: Box) {
    found.isFound = true
    found.box.frame = this.frames('jq_cdfj_box')[FOUND]
    this.round.details.right++
    this.scoreUp(this.points)
    this.points *= 2
    this.sound('jq_cdfj_correct')
    if (!this.missing.length) this.round.win()
  }

  private get missing() {
    return this.boxes.filter(({ isPiled, isFound }) => isPiled && !isFound)
  }

  /** The pictures still to be found blink before the round is lost. */
  private miss() {
    this.search.close()
    this.round.details.wrong++
    this.sound('jq_cdfj_wrong')
    for (const { picture } of this.missing) {
      this.play.tween(picture, { alpha: [0, 0, 1] }, 450, { repeat: 5, done: () => this.round.lose() })
    }
  }
}
