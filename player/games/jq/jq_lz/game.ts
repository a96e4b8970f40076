import { LMVHelper } from '../../../core/helper.ts'
import type { Point, Sprite } from '../../../stage/actor.ts'
import { STEP } from '../../../stage/loop.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { type Bead, CLOSES, closeUp, creep, matches, SPACING } from './chain.ts'
import { home, rings, scores, words } from './measures.ts'

/** By precision: the colours of the chain from its front, and milliseconds from one point of the path to the next. */
const myBead = [
  { colors: '31244131', moveRate: 28 },
  { colors: '4131221143', moveRate: 26 },
  { colors: '13121422133', moveRate: 24 },
  { colors: '1224121413142', moveRate: 22 },
  { colors: '13234221213124', moveRate: 20 },
]

/** If fewer beads than this are left on the path, the next shot has the colour of one of them. */
const FEW = 4
const POINTS = 55
/** The size of a bead, in design pixels. */
const size = { width: 34, height: 43 }
/** Design pixels that a shot flies in a second. */
const SPEED = 1000

/** Points of the path that a bead must have come before a shot at it counts. */
const JUST_IN = 5

interface Egg extends Bead {
  sprite: Sprite
}

const far = (a: Point, b: Point) => Math.hypot(a.x - b.x, a.y - b.y)

/** Beads creep along a path; three or more neighbours of one colour vanish. */
export default class EggParade extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private path: Point[] = []
  /** The beads on the path, the front one first. */
  private chain: Egg[] = []
  /** How many beads have come in. */
  private entered = 0
  private emitter!: Sprite
  private rings: Sprite[] = []
  /** The bead on the emitter, or on its way up. */
  private shot?: { sprite: Sprite; colour: number; flies: boolean }

  override create() {
    this.stagePicture('jq_lz_bg', 1.9 * this.designWidth)
    this.visit.add(this.art('jq_lz_grade', this.at(...words.corner)))
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    this.resetCoords()
    super.create()
  }

  private resetCoords() {
    const { frames } = this.layer.files.data<{ frames: { spriteSourceSize: Point }[] }>('jq_lz_coords')
    this.path = frames.map(({ spriteSourceSize: { x, y } }) => {
      const [a, b] = [0.704 * x + 102, 0.93 * y + 138]
      return b < 430 ? this.at(a - 512, b) : this.at(0.999 * a - 512, 0.97 * b)
    })
  }

  private get level() {
    return this.byPrecision(myBead)
  }

  start() {
    this.openRound({ remain: this.level.colors.length })
    this.panel.write({ level: this.precision, score: 0 })
    this.chain = []
    this.entered = 0
    this.shot = undefined
    this.rings = rings.map(([across, down]) => {
      const ring = this.round.add(this.art('jq_lz_circle', { ...this.at(across, down), anchor: 0.5 }))
      this.turn(ring)
      return ring
    })
    this.emitter = this.round.add(this.art('jq_lz_emitter', { ...this.at(-54, 665), anchor: 0.5 }))
    const shoot = () => {
      // The pointer may have leapt since the last step: the emitter must follow before it shoots.
      this.emitterMoving()
      if (this.shot) this.shot.flies = true
    }
    const wanted = () => !!this.shot
    this.round.press(null, shoot, { by: 'mouse', wanted })
    this.round.release(null, shoot, { by: 'finger', wanted })
    this.round.step(() => this.goOn())
  }

  private turn(ring: Sprite) {
    const frames = this.frames('jq_lz_circle')
    this.round.animate(ring, [...frames, frames[0]], 30)
  }

  private goOn() {
    this.initBeads()
    creep(this.chain, STEP, this.level.moveRate, this.path.length - 1)
    for (const bead of this.chain) this.put(bead)
    this.emitterMoving()
    const isHome = ({ sprite: { x, y } }: Egg) => x <= this.at(home.across, 0).x && y >= this.hScale(home.down)
    if (this.chain.some(isHome)) return this.round.lose()
    if (this.shot?.flies) this.fly(this.shot)
  }

  /** Beads come in one after the other; then the first shot is loaded. */
  private initBeads() {
    const { colors } = this.level
    if (this.entered === colors.length) return
    const last = this.chain.at(-1)
    if (last && Math.abs(last.sprite.x - this.at(176, 0).x) < this.hScale(size.width)) return
    const colour = Number(colors[this.entered++])
    const bead = { colour, place: 0, sprite: this.round.add(this.bead(colour, this.path[0])) }
    this.chain.push(bead)
    if (this.entered === colors.length) this.load()
  }

  private bead(colour: number, { x, y }: Point) {
    const pose = { x, y, width: this.hScale(size.width), height: this.hScale(size.height), anchor: 0.5 }
    return this.art(this.frames('jq_lz_balls')[colour - 1], pose)
  }

  /** Shows a bead where it is on the path, often between two points. */
  private put({ sprite, place }: Egg) {
    const from = this.path[Math.floor(place)]
    const to = this.path[Math.ceil(place)]
    const share = place % 1
    sprite.x = from.x + share * (to.x - from.x)
    sprite.y = from.y + share * (to.y - from.y)
  }

  /** Loads the next shot, unless no bead is left: then the round is as good as won. */
  private load() {
    this.shot = undefined
    if (!this.chain.length) return
    const colours = this.chain.length < FEW ? this.chain.map(bead => bead.colour) : [1, 2, 3, 4]
    const colour = LMVHelper.pick([...new Set(colours)])
    this.shot = { colour, sprite: this.round.add(this.bead(colour, this.emitter)), flies: false }
  }

  private emitterMoving() {
    const half = this.emitter.width / 2
    const [left, right] = [-472, 472].map(across => this.at(across, 0).x)
    this.emitter.x = Math.min(Math.max(this.layer.input.pointer.x, left + half), right - half)
    if (this.shot && !this.shot.flies) this.shot.sprite.x = this.emitter.x
  }

  private fly({ sprite, colour }: { sprite: Sprite; colour: number }) {
    sprite.y -= this.hScale(SPEED) / 60
    const struck = this.chain.find(bead => far(bead.sprite, sprite) < sprite.height)
    const ring = this.rings.find(one => far(one, sprite) < (one.width + sprite.height) / 2)
    if (!struck && !ring && sprite.bottom > 0) return
    if (struck && struck.place >= JUST_IN) this.insert(struck, { colour, place: struck.place, sprite })
    else sprite.remove()
    if (!struck && ring) {
      this.turn(ring)
      this.sound('jq_lz_wrong')
    }
    this.load()
  }

  /** Puts the shot bead in front of the struck one if it hit that one's front half, else behind it. */
  private insert(struck: Egg, bead: Egg) {
    const at = Math.ceil(struck.place)
    const toTheRight = this.path[at].x > this.path[at - 1].x
    const isAhead = toTheRight ? bead.sprite.x > struck.sprite.x : bead.sprite.x < struck.sprite.x
    const k = this.chain.indexOf(struck) + (isAhead ? 0 : 1)
    this.chain.splice(k, 0, bead)
    // A new last bead goes behind the struck one. The others move forward only if the path has no room there.
    if (k === this.chain.length - 1) bead.place = Math.max(struck.place - SPACING, 0)
    this.closeUp()
  }

  private closeUp() {
    closeUp(this.chain)
    this.round.after(CLOSES, () => this.judgeMissBeads())
  }

  private judgeMissBeads() {
    const gone = matches(this.chain)
    this.chain = this.chain.filter(bead => !gone.includes(bead))
    this.round.details.remain = this.chain.length
    if (!gone.length) return
    const isLast = !this.chain.length
    for (const { sprite } of gone) {
      const larger = { scaleX: 1.5 * sprite.scaleX, scaleY: 1.5 * sprite.scaleY, alpha: 0 }
      this.round.tween(sprite, larger, 200, { done: () => sprite.remove() })
    }
    this.round.after(200, () => {
      this.round.details.right++
      this.scoreUp(POINTS)
      this.panel.write({ score: this.earned })
      this.sound('jq_lz_right')
      if (isLast) this.round.win()
      else this.closeUp()
    })
  }
}
