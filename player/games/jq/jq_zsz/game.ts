import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, Group, Label, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { scores, slots, timeBar, title } from './measures.ts'

/** The time of a round, by precision. */
const seconds = [32, 32, 28, 28, 28]

const POINTS = 20
const POINTS_LOST = 10
/** Numbers that are in their slots from the beginning. */
const GIVEN = 2

/** Where the circles wait, in design pixels from the middle line and the top. */
const places = [
  [-194, 200],
  [-37, 200],
  [120, 200],
  [277, 200],
  [-225, 355],
  [-39, 355],
  [157, 355],
  [313, 355],
  [-194, 510],
  [-37, 510],
  [120, 510],
  [277, 510],
] as const

/** The frames between which the next slot blinks, as arguments for `slice`. */
const BLINK = [1, 3] as const
/** The frames in which a circle shakes, as arguments for `slice`. In the first of them it rests. */
const SHAKE = [3, 14] as const

interface Circle {
  picture: Sprite
  whole: Group
}

/** Numbers at equal steps are put in order, one after the other, into a row of slots. */
export default class NumberCaterpillar extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private bar!: Sprite
  /** Empty slots, the next one to be filled first. */
  private slots: Sprite[] = []
  /** Circles that are still to be placed, the smallest number first. */
  private circles: Circle[] = []

  override create() {
    this.stagePicture('jq_zsz_stage')
    this.background('jq_zsz_bg')
    this.visit.add(this.art('jq_zsz_top', { ...this.at(...title), anchor: 0.5 }))
    this.panel = this.numbers(scores, { size: 36 })
    this.bar = this.visit.add(this.art('jq_zsz_timeBar', this.at(...timeBar.corner)))
    super.create()
  }

  start() {
    const step = this.precision
    const round = this.openRound({ target: slots.count - GIVEN })
    this.panel.write({ level: step, score: 0 })
    this.slots = Array.from({ length: slots.count }, (_, slot) => this.addSlot(slot))
    const free = LMVHelper.shuffle(places).map(([across, down]) => this.at(across, down))
    const homes = [...this.slots.slice(0, GIVEN), ...free]
    this.circles = homes.map((home, i) => this.addCircle(1 + i * step, home))
    for (let i = 0; i < GIVEN; i++) this.placeNext()
    drain(round, this.bar, seconds[step - 1] * 1000, () => round.lose())
  }

  private addSlot(slot: number) {
    const size = { width: this.hScale(slots.width), height: this.hScale(slots.height), anchor: 0.5 }
    return this.round.add(
      this.art('jq_zsz_circle', { ...this.at(slots.first + slot * slots.apart, slots.down), ...size }),
    )
  }

  private addCircle(number: number, { x, y }: Point): Circle {
    const picture = this.art(this.frames('jq_zsz_circle')[SHAKE[0]], { anchor: 0.5 })
    const label = new Label(number, { size: this.hScale(46), colour: '#f00', weight: 'normal' }, { anchor: 0.5 })
    const whole = this.round.add(new Group({ x, y }))
    whole.add<Actor>(picture, label)
    const circle = { picture, whole }
    this.round.press(picture, () => this.click(circle))
    return circle
  }

  /** The next circle takes its slot, and the slot after it blinks. */
  private placeNext() {
    const { whole } = this.circles.shift()!
    const slot = this.slots.shift()!
    Object.assign(whole, { x: slot.x, y: slot.y, scale: 0.5 })
    slot.remove()
    const [next] = this.slots
    if (next) this.round.animate(next, this.frames('jq_zsz_circle').slice(...BLINK), 3, { loop: true })
  }

  private click(circle: Circle) {
    if (!this.circles.includes(circle)) return
    if (circle !== this.circles[0]) return this.miss(circle)
    this.placeNext()
    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_zsz_correct')
    if (!this.circles.length) this.round.win()
  }

  private miss({ picture }: Circle) {
    this.round.details.wrong++
    this.round.animate(picture, this.frames('jq_zsz_circle').slice(...SHAKE), 20)
    this.scoreDown(POINTS_LOST)
    this.panel.write({ score: this.earned })
    this.sound('jq_zsz_wrong')
  }
}
