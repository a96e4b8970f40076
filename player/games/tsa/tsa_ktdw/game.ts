import { Feedback } from '../../../core/feedback.ts'
import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Sprite } from '../../../stage/actor.ts'
import type { Run, Scope } from '../../../stage/scope.ts'
import { type Direction, onArrowKey, swipe } from '../../shared/directions.ts'
import { parted, seenBy } from '../eyes.ts'

/** By precision. Sizes are design pixels. An animal fits if its middle is within `play` / 2 of the box's, each way. */
const levels = [
  { animal: 99, box: 128, play: 20, points: 150 },
  { animal: 88, box: 118, play: 16, points: 180 },
  { animal: 77, box: 108, play: 12, points: 210 },
  { animal: 66, box: 98, play: 10, points: 240 },
  { animal: 55, box: 88, play: 8, points: 270 },
]

const ANIMALS = 3
const TIME = 78_000
const FLASH = 500
const SWEEP = 6000
/** How far from the edges the box starts, in design pixels. */
const START = 150
/** How far from the edges a sweeping box or animal turns round, in design pixels. */
const TURN = 100
/** How far the box goes in a step, in design pixels. */
const SPEED = 2
/** Design pixels by which fingers may miss the pad. */
const FINGER = 60

const directions: Direction[] = ['up', 'left', 'down', 'right']

/** A box is taken to an animal. Without the pattern each eye sees one of the two, and the eyes swap twice a second. */
export default class FrameTheAnimal extends LMVGame {
  private praise!: Feedback
  private animal!: Sprite
  private box!: Sprite
  /** Shows an animal and its box until the next ones come. */
  private scene!: Scope
  private flashing!: Run
  /** Whether the box can be steered. */
  private hunting = false

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.praise = new Feedback(this, 'top')
    if (LMV.touchDevice) this.addPad()
    onArrowKey(this, direction => this.steer(direction), { order: directions, held: directions })
    super.create()
  }

  private addPad() {
    const { visit, files, input } = this.layer
    const art = files.frame('tsa_ktdw_opera')
    const [width, height] = [this.hScale(art.width / 2), this.hScale(art.height / 2)]
    const middle = { x: this.width / 2, y: this.height - this.hScale(60) - height / 2, anchor: 0.5 }
    visit.add(this.sprite(art, { ...middle, width, height }))
    const more = 2 * this.hScale(FINGER)
    const button = visit.add(this.sprite('tsa_ktdw_alpha', { ...middle, width: width + more, height: height + more }))
    visit.step(() => {
      const [finger] = input.touching(button)
      const way = finger && swipe(finger.x - middle.x, finger.y - middle.y, 0)
      if (way) this.steer(way)
    })
  }

  start() {
    const round = this.openRound({ target: ANIMALS })
    this.showAnimal()
    round.step(() => this.judge())
    round.after(TIME, () => {
      this.hunting = false
      this.scene.hold()
      round.lose()
    })
  }

  private showAnimal() {
    this.scene?.end()
    this.scene = this.round.part()
    const { animal, box } = this.level
    const animals = this.frames(`tsa_ktdw_animation${parted() ? '_2_' : ''}${LMVHelper.rnd(1, 10)}`)
    const boxes = this.frames(`tsa_ktdw_box${parted() ? '_2' : ''}`)
    const add = (frame: (typeof boxes)[number], size: number, x: number, y: number) =>
      this.scene.add(this.sprite(frame, { x, y, width: this.hScale(size), height: this.hScale(size), anchor: 0.5 }))
    this.animal = add(animals[0], animal, this.width / 2, this.height / 2)
    const start = this.hScale(START)
    this.box = add(
      boxes[0],
      box,
      LMVHelper.pick([start, this.width - start]),
      LMVHelper.pick([start, this.height - start]),
    )
    let second = false
    const show = () => {
      this.animal.frame = animals[Number(second)]
      this.box.frame = boxes[Number(second)]
      Object.assign(this.box, seenBy(second ? 'right' : 'left'))
      Object.assign(this.animal, seenBy(second ? 'left' : 'right'))
    }
    show()
    this.flashing = this.scene.every(FLASH, () => {
      second = !second
      show()
    })
    this.hunting = true
  }

  private steer(direction: Direction) {
    if (!this.hunting) return
    const { box } = this
    const step = this.hStep(SPEED)
    if (direction === 'up' && box.top >= step) box.y -= step
    if (direction === 'left' && box.left >= step) box.x -= step
    if (direction === 'down' && box.bottom <= this.height - step) box.y += step
    if (direction === 'right' && box.right <= this.width - step) box.x += step
  }

  private judge() {
    const { animal, box } = this
    const near = this.hScale(this.level.play) / 2
    const fits = Math.abs(animal.x - box.x) <= near * this.layer.across && Math.abs(animal.y - box.y) <= near
    if (this.hunting && fits) this.catch()
  }

  /** Animal and box sweep to the left, to the right and back before the points are given. */
  private catch() {
    this.hunting = false
    this.round.details.right++
    this.praise.show('right')
    this.sound('tsa_ktdw_right')
    const { animal, box } = this
    Object.assign(box, { x: animal.x, y: animal.y })
    if (parted() && this.layer.halves) {
      this.flashing.stop()
      animal.eye = box.eye = undefined
    }
    const [middle, turn] = [this.width / 2, this.hScale(TURN)]
    const way = { x: [turn, middle, this.width - turn, middle] }
    this.scene.tween(animal, way, SWEEP)
    this.scene.tween(box, way, SWEEP, { done: () => this.reward() })
  }

  private reward() {
    this.scoreUp(this.level.points)
    if (this.round.details.right === ANIMALS) this.round.win()
    else this.showAnimal()
  }
}
