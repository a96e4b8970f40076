import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Label, type Point, type Sprite, type SpritePose } from '../../../stage/actor.ts'
import { overPattern, parted, seenBy } from '../eyes.ts'

/** By precision: the score that wins. */
const wanted = [400, 500, 700, 800, 900]

/** Points by how far from the middle of the animal the picture is taken, as a share of the animal's width. */
const rings = [
  { reach: 0.2, points: 70 },
  { reach: 0.4, points: 40 },
  { reach: 1, points: 12 },
]

/**
 * Once the patient has `from` times the wanted score, an animal's size is `share` of 50 design pixels. Each precision
 * after the first takes 0.04 off the share.
 */
const sizes = [
  { from: 7.5, share: 0.4 },
  { from: 0.5, share: 0.6 },
  { from: 0.3, share: 0.8 },
]

const TIME = 60_000
/** The camera's finder jumps by `step` design pixels each time `every` milliseconds have passed. */
const JITTER = { every: 300, step: 6 }

/** An animal is photographed with a finder that won't keep still. Without the pattern each eye sees one of the two. */
export default class AnimalPhotographer extends LMVGame {
  private animal!: Sprite
  private finder!: Sprite
  /** Where the pointer was when the finder last followed it. */
  private followed!: Point
  /** As long as its points rise, an animal is safe. */
  private points?: Label

  override create() {
    this.layer.cursor = 'none'
    super.create()
  }

  start() {
    this.openRound({ target: this.byPrecision(wanted) })
    const { play } = this
    this.animal = this.addArt('animal', LMVHelper.rnd(0, 6), 'right')
    this.placeAnimal(1024)
    this.finder = this.addArt('aim', 0, 'left', { anchor: 0.5 })
    const corner = this.hScale(400)
    Object.assign(this.finder, { x: corner + this.finder.width / 2, y: corner + this.finder.height / 2 })

    play.every(JITTER.every, () => this.jitter())
    play.after(TIME, () => this.end())
    this.followed = { ...this.layer.input.pointer }
    play.step(() => this.follow())
    const shoot = () => {
      this.follow()
      this.shoot()
    }
    const rules = { wanted: () => this.isOnAnimal }
    play.press(null, shoot, { ...rules, by: 'mouse' })
    play.drag(this.finder, { by: 'finger', move: (_, { x, y }) => Object.assign(this.finder, { x, y }) })
    play.release(null, () => this.shoot(), { ...rules, by: 'finger' })
  }

  /** Files are twice as large as their design size. Without the pattern each is in the colour of one eye. */
  private addArt(name: string, frame: number, eye: Eye, pose?: SpritePose) {
    const art = this.layer.files.frame(`tsa_ydsj_${name}${parted() ? '_1' : ''}`, frame)
    const size = { width: this.hScale(art.width / 2), height: this.hScale(art.height / 2) }
    return this.play.add(this.sprite(art, { ...pose, ...size, ...seenBy(eye) }))
  }

  /** The animal's left edge lies at most `last` design pixels from the screen's. */
  private placeAnimal(last: number) {
    const { animal } = this
    animal.x = Math.min(this.hScale(LMVHelper.rnd(70, last)), this.width - animal.width)
    animal.y = this.hScale(LMVHelper.rnd(0, 690))
  }

  private jitter() {
    this.finder[LMVHelper.pick(['x', 'y'] as const)] += LMVHelper.pick([-1, 1]) * this.hScale(JITTER.step)
  }

  /** Only a move of the mouse brings the finder back under it. */
  private follow() {
    const { x, y, by } = this.layer.input.pointer
    if (by === 'finger' || (x === this.followed.x && y === this.followed.y)) return
    this.followed = { x, y }
    Object.assign(this.finder, this.followed)
  }

  private get isOnAnimal() {
    const { left, right, top, bottom } = this.animal
    const { x, y } = this.finder
    return x >= left && x <= right && y >= top && y <= bottom
  }

  private shoot() {
    if (this.points?.onStage) return
    const { animal, finder, round } = this
    if (!this.isOnAnimal) {
      round.details.wrong++
      return
    }
    this.sound('tsa_ydsj_click')
    // If each eye has a half of the screen, the rings are half as high.
    const way = Math.hypot(finder.x - animal.centerX, (finder.y - animal.centerY) * this.layer.across)
    const ring = rings.find(({ reach }) => way <= reach * animal.width)
    if (!ring) return
    round.details.right++
    this.scoreUp(ring.points)
    this.showPoints(ring.points)
  }

  private showPoints(points: number) {
    const { centerX: x, centerY: y } = this.animal
    const type = { size: this.hScale(15), colour: overPattern.right, rim: '#ffffff' }
    const label = new Label(` + ${points}`, type, { x, y, anchor: 0.5 })
    this.points = this.play.add(label)
    const done = () => {
      label.remove()
      this.nextAnimal()
    }
    this.play.tween(label, { y: y - this.hScale(50) }, 1000, { done })
  }

  private nextAnimal() {
    const { animal } = this
    const size = sizes.find(({ from }) => this.earned >= from * this.round.details.target)
    if (size) animal.width = animal.height = this.hScale(50) * (size.share - 0.04 * (this.precision - 1))
    this.placeAnimal(970)
  }

  private end() {
    if (this.earned >= this.round.details.target) this.round.win()
    else this.round.lose()
  }
}
