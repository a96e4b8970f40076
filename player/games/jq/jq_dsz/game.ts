import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, Group, Label, Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown } from '../../shared/time.ts'
import { corner, scores } from './measures.ts'

/** By precision; diameters are design pixels. */
const levels = [
  { circles: 15, seconds: 38, diameter: 274.5 },
  { circles: 20, seconds: 36, diameter: 259.5 },
  { circles: 25, seconds: 33, diameter: 244.5 },
  { circles: 30, seconds: 33, diameter: 229.5 },
  { circles: 35, seconds: 25, diameter: 214.5 },
]

const POINTS = 8
const POINTS_LOST = 5

/** How far the circles go across from the middle line, and how near to top and bottom, in design pixels. */
const area = { across: 422, top: 70, bottom: 60 }

/** A ring around a disc with its number. */
interface Circle {
  ring: Sprite
  disc: Sprite
  whole: Group
}

/** Numbered circles lie over each other, the smaller numbers on top; they are clicked in their order. */
export default class CircleNumbers extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  /** Circles that are left, the smallest number last. */
  private circles: Circle[] = []

  override create() {
    this.stagePicture('jq_dsz_stage')
    this.background('jq_dsz_bg')
    this.visit.add(this.art('jq_dsz_top', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 32 })
    const plane = this.visit.add(this.art('jq_dsz_plane', { ...this.at(-338, 36), anchor: 0.5 }))
    this.visit.animate(plane, this.frames('jq_dsz_plane'), 30, { loop: true })
    super.create()
  }

  start() {
    const { circles, seconds, diameter } = this.byPrecision(levels)
    this.openRound({ target: circles })
    this.panel.write({ level: this.precision, score: 0 })
    const numbers = Array.from({ length: circles }, (_, i) => circles - i)
    this.circles = numbers.map(number => this.addCircle(number, this.hScale(diameter)))
    this.play.step(() => this.showPointed())

    const tell = (time: number) => this.panel.write({ time })
    countdown(this.play, seconds, tell, () => this.round.lose())
  }

  private addCircle(number: number, diameter: number): Circle {
    const [radius, across] = [diameter / 2, this.hScale(area.across)]
    const place = {
      x: LMVHelper.rnd(this.width / 2 - across + radius, this.width / 2 + across - radius),
      y: LMVHelper.rnd(this.hScale(area.top) + radius, this.height - this.hScale(area.bottom) - radius),
    }
    const size = (side: number) => ({ width: side, height: side, anchor: 0.5 })
    const ring = this.sprite('jq_dsz_circleBg', size(diameter + this.hScale(6)))
    const disc = new Sprite(LMVHelper.pick(this.frames('jq_dsz_circle')), { ...size(diameter), onlyWhereOpaque: true })
    const label = new Label(number, { size: Math.round(radius), colour: '#000', weight: 'normal' }, { anchor: 0.5 })
    const whole = this.play.add(new Group(place))
    whole.add<Actor>(ring, disc, label)
    this.play.press(disc, () => this.click(number))
    return { ring, disc, whole }
  }

  private showPointed() {
    const [plain, pointed] = this.frames('jq_dsz_circleBg')
    const { input } = this.layer
    const under = input.pointed && input.actorAt(input.pointed)
    for (const { ring, disc } of this.circles) ring.frame = disc === under ? pointed : plain
  }

  /** The next circle is always the last in `circles`, and lies over the others. */
  private click(number: number) {
    const { details } = this.round
    if (number !== details.right + 1) return this.miss()
    this.circles.pop()!.whole.remove()
    details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_dsz_correct')
    if (!this.circles.length) this.round.win()
  }

  private miss() {
    this.round.details.wrong++
    this.scoreDown(POINTS_LOST)
    this.panel.write({ score: this.earned })
    this.round.lose()
  }
}
