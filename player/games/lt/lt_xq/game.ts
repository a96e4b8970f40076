import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Pose, Sprite } from '../../../stage/actor.ts'
import { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { countdown } from '../../shared/time.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'
import { numberEnds } from './measures.ts'

/** By precision: how many depths a stone can have, how many stones begin at other depths than the rest, and points. */
const levels = [
  { depths: 3, odd: 1, points: 180 },
  { depths: 3, odd: 2, points: 250 },
  { depths: 4, odd: 2, points: 275 },
  { depths: 4, odd: 3, points: 300 },
  { depths: 5, odd: 3, points: 350 },
]

const STONES = 5
const SECONDS = 60
const POINTS_LOST = 50

/** Frames of the dog's jump. */
const jump = { crouch: [0, 8], fly: [8, 13], land: [13, 20] } as const

/** Stones lead a dog to its bone. The patient moves them to one depth, then sends it across. */
export default class SteppingStones extends StereoGame {
  private panel!: Panel<'level' | 'time' | 'score'>
  private stones: Choice[] = []
  private dog!: Sprite
  private bone!: Sprite

  override create() {
    const { width, height, layer } = this
    const ground = layer.files.frame('lt_xq_bg')
    this.backdrop('lt_xq_bg', ground.width * this.scale, height)
    const look = { size: this.hScale(20), leading: this.hScale(10) }
    const board = { x: width / 2, scale: this.scale }
    this.panel = this.visit.add(new Panel(layer.files.frame('lt_xq_panel'), board, numberEnds, look))
    const shark = this.visit.add(this.art('shark', { ...this.onWater(-300), anchorX: 0.5, anchorY: 1 }))
    this.visit.animate(shark, this.frames('lt_xq_shark'), 25, { loop: true })
    this.swim(shark, 300)
    super.create()
  }

  /** All art has one scale; the background gives it. */
  private get scale() {
    return this.height / this.layer.files.frame('lt_xq_bg').height
  }

  private art(name: string, pose: Pose) {
    return this.sprite(`lt_xq_${name}`, { scale: this.scale, ...pose })
  }

  private onWater(across: number) {
    return { x: this.width / 2 + this.hScale(across), y: this.height - this.hScale(109) }
  }

  private swim(shark: Sprite, across: number) {
    shark.scaleX = Math.sign(across) * this.scale
    this.visit.tween(shark, { x: this.onWater(across).x }, 5000, { done: () => this.swim(shark, -across) })
  }

  start() {
    const { width, height } = this
    const round = this.openRound({ target: SECONDS })
    this.panel.write({ level: this.precision, score: 0 })
    countdown(
      round,
      SECONDS,
      left => this.panel.write({ time: LMVHelper.clock(left) }),
      () => this.end('lose'),
    )

    const arranging = this.play.part()
    this.layStones(arranging)

    const ground = { y: this.hScale(357), anchorY: 1 }
    // On square screens dog and bone stand at the edges, which may cut off only their transparent margins.
    const aside = Math.min(this.hScale(512), width / 2 + this.hScale(22))
    this.dog = this.play.add(this.art('stand', { ...ground, x: width / 2 - aside }))
    this.play.animate(this.dog, this.frames('lt_xq_stand'), 25, { loop: true })
    this.bone = this.play.add(this.art('bone', { ...ground, x: width / 2 + aside, anchorX: 1 }))
    const bob = { yoyo: true, repeat: Number.POSITIVE_INFINITY }
    this.play.tween(this.bone, { y: ground.y - this.hScale(10) }, 1000, bob)

    const below = { x: width / 2, y: height - this.hScale(35), anchorX: 0.5, anchorY: 1 }
    const go = round.add(this.art('go', below))
    const [rest, pressed] = this.frames('lt_xq_go')
    round.release(go, () => (go.frame = rest), { always: true })
    arranging.press(go, () => {
      arranging.close()
      go.frame = pressed
      round.tween(go, { alpha: 0 }, 600)
      this.jumpTo(0)
    })
  }

  private layStones(arranging: Scope) {
    const { depths, odd } = this.byPrecision(levels)
    const common = this.hScale(LMVHelper.rnd(1, 10))
    const apartAt = (level: number) => this.shifted(common + (level + 1) * this.depthStep)
    const [most, ...others] = LMVHelper.shuffle([...Array(depths).keys()])
    const dealt = LMVHelper.shuffle([...others.slice(0, odd), ...Array<number>(STONES - odd).fill(most)])

    const image = (eye: Eye) => this.art(this.look(eye, { red: 'step0', blue: 'step1', both: 'step' }), {})
    const [span, size] = [this.hScale(700), image('left').width]
    this.stones = dealt.map((level, k) => {
      const place = { x: (this.width - span) / 2 + (k * (span - size)) / (STONES - 1), y: this.hScale(331) }
      const stone = Object.assign(this.deep(image, place, apartAt(level)), { level })
      const move = () => {
        this.sound('lt_xq_click')
        stone.level = (stone.level + 1) % depths
        stone.apart = apartAt(stone.level)
      }
      arranging.press(stone, move, { each: true })
      return this.play.add(stone)
    })
  }

  /** Jumps to stone `next`, or to the bone if there are no more stones. */
  private jumpTo(next: number) {
    const { play, dog, bone } = this
    const stone = this.stones[next]
    const middle = stone ? stone.x + stone.leftEye.width / 2 : bone.centerX
    this.move(jump.crouch, () => {
      this.layer.sounds.play('lt_xq_jump', { volume: 0.4 })
      this.move(jump.fly)
      play.tween(dog, { x: middle - dog.width / 2 }, 200, { done: () => this.landOn(next) })
    })
  }

  private landOn(reached: number) {
    if (reached === STONES) return this.celebrate()
    if (reached && this.stones[reached].level !== this.stones[reached - 1].level) return this.fall()
    this.move(jump.land, () => this.jumpTo(reached + 1))
  }

  private move([from, to]: readonly [number, number], done?: () => void) {
    this.play.animate(this.dog, this.frames('lt_xq_jump').slice(from, to), 25, { done })
  }

  private fall() {
    const { play, dog } = this
    const into = { x: dog.x + dog.width, y: this.onWater(0).y + dog.height / 2 }
    const done = () => {
      const splash = play.add(
        this.art('water_flower', { ...this.onWater(0), x: dog.centerX, anchorX: 0.5, anchorY: 1 }),
      )
      dog.remove()
      this.sound('lt_xq_fall')
      play.animate(splash, this.frames('lt_xq_water_flower'), 25, {
        done: () => {
          this.scoreDown(POINTS_LOST)
          this.end('lose')
        },
      })
    }
    play.tween(dog, into, 500, { done })
  }

  private celebrate() {
    this.move(jump.land)
    this.sound('lt_xq_success')
    const done = () => {
      this.scoreUp(this.byPrecision(levels).points)
      this.round.details.right++
      this.end('win')
    }
    this.play.animate(this.bone, this.frames('lt_xq_bone'), 25, { done })
  }

  private end(grade: 'win' | 'lose') {
    this.panel.write({ time: LMVHelper.clock(0), score: this.earned })
    this.round[grade]()
  }
}
