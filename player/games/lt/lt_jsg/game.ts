import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Label, type Point } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { overlap } from '../../shared/contact.ts'
import { StereoGame } from '../stereo.ts'
import { fruits as kinds } from './fruits.ts'

/** By precision: fruits, crates, and the design pixels between two crates. */
const levels = [
  { fruits: 10, crates: 2, gap: 200 },
  { fruits: 13, crates: 3, gap: 150 },
  { fruits: 16, crates: 4, gap: 100 },
  { fruits: 20, crates: 5, gap: 50 },
  { fruits: 25, crates: 5, gap: 50 },
]

/** The fruits' top left corners, in design pixels on a screen 1024 wide. Rounds with fewer fruits use the first. */
const places = [
  [124, 96],
  [245, 86],
  [389, 77],
  [549, 86],
  [687, 99],
  [787, 147],
  [297, 158],
  [480, 168],
  [583, 173],
  [94, 195],
  [687, 215],
  [385, 221],
  [197, 224],
  [583, 275],
  [769, 270],
  [104, 296],
  [296, 296],
  [485, 299],
  [656, 327],
  [840, 335],
  [385, 355],
  [547, 371],
  [220, 385],
  [739, 397],
  [104, 400],
]

/** In design pixels. Below `visible` the crates' pictures are transparent; the blue crate's picture ends there. */
const CRATE = { width: 129, height: 87, visible: 74 }
const POINTS = 25
const POINTS_LOST = 2
const SECONDS = 240

type Thing = DepthPair & { level: number }
type Fruit = Thing & { home: Point }

/** Each crate stands at a depth of its own. The patient drags each fruit onto the crate at its depth. */
export default class FruitCrates extends StereoGame {
  private crates: Thing[] = []
  /** Still to be put away. */
  private fruits: Fruit[] = []
  /** How far apart the images of a thing at each level stand. */
  private depths: number[] = []
  private score!: Label
  /** While a fruit goes into its crate no other one is judged. */
  private packing = false

  start() {
    const { width, height, layer, depthStep } = this
    const { fruits, crates } = this.byPrecision(levels)
    const round = this.openRound({ target: fruits })
    this.packing = false

    const ground = layer.files.frame('lt_jsg_bg')
    this.deepBackdrop('lt_jsg_bg', (height * ground.width) / ground.height, height, depthStep * crates, round)
    this.backdrop('lt_jsg_panel', this.hScale(914), this.hScale(745), round).y = this.hScale(14)

    const order = LMVHelper.shuffle([...Array(crates).keys()])
    // With halves one of the crates stands on the screen itself.
    const onScreen = layer.halves ? order[Math.floor((crates - 1) / 2)] : 0
    this.depths = [...Array(crates).keys()].map(level => this.shifted((level - onScreen) * depthStep))
    this.crates = order.map((level, k) => this.crate(level, k))
    this.fruits = places.slice(0, fruits).map(place => this.fruit(place))
    for (const fruit of this.fruits) this.letDrag(fruit)

    const top = { x: width / 2, y: this.hScale(37), anchor: 0.5 }
    this.score = round.add(new Label(0, { size: this.hScale(28), colour: '#ffffff' }, top))
    round.after(SECONDS * 1000, () => round.lose())
  }

  private crate(level: number, k: number): Thing {
    const { width, height, visible } = CRATE
    const { crates, gap } = this.byPrecision(levels)
    const [across, between] = [this.hScale(width), this.hScale(gap)]
    const image = (eye: Eye) => {
      const look = this.look(eye)
      const size = { width: across, height: this.hScale(look === 'blue' ? visible : height) }
      return this.sprite(`lt_jsg_frame_${look}`, { ...size, anchorX: 0.5 })
    }
    const x = this.width / 2 + (k - (crates - 1) / 2) * (across + between)
    const y = this.height - this.hScale(height)
    return this.round.add(Object.assign(this.deep(image, { x, y }, this.depths[level]), { level }))
  }

  private fruit([x, y]: readonly number[]): Fruit {
    const kind = LMVHelper.rnd(1, kinds.length)
    const level = LMVHelper.rnd(0, this.crates.length - 1)
    const [width, height] = [this.hScale(kinds[kind - 1].width), this.hScale(kinds[kind - 1].height)]
    const left = (this.width - this.hScale(1024)) / 2
    const home = { x: left + this.hScale(x) + width / 2, y: this.hScale(y) + height / 2 }
    const image = (eye: Eye) => this.sprite(`lt_jsg_fruit_${this.look(eye)}${kind}`, { width, height, anchor: 0.5 })
    return this.round.add(Object.assign(this.deep(image, home, this.depths[level]), { level, home }))
  }

  private letDrag(fruit: Fruit) {
    const grip = this.round.part()
    const move = (to: Point) => {
      Object.assign(fruit, to)
      const crate = this.packing ? undefined : this.crates.find(crate => touch(fruit, crate))
      if (!crate) return
      // The fruit slips from the pointer.
      grip.end()
      if (crate.level === fruit.level) this.pack(fruit, crate)
      else this.refuse(fruit, crate)
    }
    const goHome = () => Object.assign(fruit, fruit.home)
    grip.drag(fruit, { anyButton: true, room: true, move, drop: goHome, interrupted: goHome })
  }

  private pack(fruit: Fruit, crate: Thing) {
    this.packing = true
    const done = () => {
      this.packing = false
      fruit.remove()
    }
    const middle = crate.y + this.hScale(CRATE.visible) / 2
    this.round.tween(fruit, { x: crate.x, y: middle, scaleX: 0.1, scaleY: 0.1, alpha: 0 }, 200, { done })
    this.fruits = this.fruits.filter(other => other !== fruit)
    this.answer('right', crate)
    if (!this.fruits.length) this.round.win()
  }

  /** Sends a fruit home from a wrong crate. It can be dragged again once the pointer has let go. */
  private refuse(fruit: Fruit, crate: Thing) {
    Object.assign(fruit, fruit.home)
    this.answer('wrong', crate)
    const waiting = this.round.part()
    const letGo = () => {
      waiting.end()
      this.letDrag(fruit)
    }
    waiting.release(null, letGo, { anyButton: true, always: true })
  }

  private answer(kind: 'right' | 'wrong', { x, y, apart }: Thing) {
    this.round.details[kind]++
    this.sound(`lt_jsg_${kind}`)
    this.scoreUp(kind === 'right' ? POINTS : -POINTS_LOST)
    this.score.text = this.earned

    const text = kind === 'right' ? `+${POINTS}` : `-${POINTS_LOST}`
    const points = this.deepText(text, this.hScale(30), { x, y: y + this.hScale(CRATE.height) / 2 }, apart)
    this.round.add(points)
    this.round.tween(points, { scaleX: 1.5, scaleY: 1.5 }, 200)
    this.round.tween(points, { y: points.y - this.hScale(80), alpha: 0 }, 500, { done: () => points.remove() })
  }
}

/** Whether either eye sees the two things overlap. */
const touch = (a: DepthPair, b: DepthPair) =>
  (['leftEye', 'rightEye'] as const).some(eye => overlap(seen(a, eye), seen(b, eye)))

function seen(pair: DepthPair, eye: 'leftEye' | 'rightEye') {
  const { left, right, top, bottom } = pair[eye]
  return { left: pair.x + left, right: pair.x + right, top: pair.y + top, bottom: pair.y + bottom }
}
