import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Point, Pose, Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'
import { cells, wall as plan } from './measures.ts'

/** By precision: how many blocks stand out, how far they may do so, and points for each. */
const levels = [
  { out: 5, depths: [5], points: 22 },
  { out: 6, depths: [4], points: 22 },
  { out: 7, depths: [3, 6], points: 28 },
  { out: 8, depths: [2, 4], points: 28 },
  { out: 9, depths: [1, 2, 3], points: 34 },
]

const MISSES_TO_LOSE = 3
const SECONDS = 60

/** A penguin waits behind a wall of ice. The patient knocks every block flat that stands out. */
export default class IceWall extends StereoGame {
  private wall!: Sprite
  private penguin!: Sprite
  /** All blocks of the wall. Those that stand out have a `level` above 0. */
  private blocks: Choice[] = []
  /** The hammer and the time in which it can be used. */
  private work!: Scope
  private hammer!: Sprite
  private knocking = false

  override create() {
    const { height, layer } = this
    const ground = layer.files.frame('lt_zjqe_bg')
    const behind = 2 * this.hScale(3 * LMVHelper.rnd(1, 3))
    this.deepBackdrop('lt_zjqe_bg', (height * ground.width) / ground.height, height, behind)
    layer.cursor = 'none'
    super.create()
  }

  /** All art in front of the background has the wall's scale. */
  private art(name: string, pose: Pose = {}) {
    const scale = this.hScale(plan.height) / this.layer.files.frame('lt_zjqe_gap').height
    return this.sprite(`lt_zjqe_${name}`, { anchor: 0.5, scale, ...pose })
  }

  start() {
    const { width } = this
    const round = this.openRound({ target: this.byPrecision(levels).out })
    this.wall = this.backdrop('lt_zjqe_gap', this.hScale(plan.width), this.hScale(plan.height), round)
    this.wall.y += this.hScale(3)
    this.penguin = round.add(this.art('standing', { x: width / 2 }))
    this.penguin.y = this.penguin.height / 2 + this.hScale(4)
    round.animate(this.penguin, this.frames('lt_zjqe_standing'), 25, { loop: true })
    this.layBlocks()
    this.takeHammer()
  }

  private layBlocks() {
    const { out, depths } = this.byPrecision(levels)
    const apart = [0, ...this.distinctDepths(depths)]
    const all = depths.map((_, k) => k + 1)
    const dealt = Array.from({ length: Math.ceil(out / all.length) }, () => LMVHelper.shuffle(all)).flat()
    const standingOut = LMVHelper.shuffle(cells.filter(({ inner }) => inner)).slice(0, out)

    const image = (eye: Eye) => this.art(this.look(eye, { red: 'ice_r', blue: 'ice_b', both: 'ice' }))
    this.blocks = cells.map(cell => {
      const level = standingOut.includes(cell) ? dealt.shift()! : 0
      const block = this.deep(image, this.onWall(cell), this.nearer(apart[level]))
      return this.round.add(Object.assign(block, { level }))
    })
  }

  private onWall({ x, y }: Point) {
    return { x: this.wall.left + this.hScale(x), y: this.wall.top + this.hScale(y) }
  }

  private takeHammer() {
    const work = this.round.part()
    this.work = work
    this.knocking = false
    this.hammer = work.add(this.art('hammer'))
    this.follow()
    work.step(() => this.follow())
    work.after(SECONDS * 1000, () => this.round.lose())
    const wanted = (at: Point) => !!this.blockAt(at)
    work.press(null, at => this.knock(at), { by: 'mouse', wanted })
    work.release(null, at => this.knock(at), { by: 'finger', wanted })
  }

  private follow() {
    const { x, y } = this.layer.input.pointer
    this.hammer.x = x + this.hammer.width / 4
    this.hammer.y = y - this.hammer.height / 2 + this.hScale(10)
  }

  /** The block at a point, if it stands out. */
  private blockAt(at: Point) {
    return this.blocks.find(block => block.level && covers(block, at))
  }

  private knock(at: Point) {
    if (this.knocking) return
    this.knocking = true
    const { round, hammer } = this
    const { details } = round
    const hit = this.blockAt(at)
    // A miss is counted when the hammer has come down, even if that miss has already ended the round.
    const frames = this.frames('lt_zjqe_hammer')
    const done = () => {
      this.knocking = false
      hammer.frame = frames[0]
      if (hit) return this.flatten(hit)
      this.sound('lt_zjqe_wrong')
      details.wrong++
    }
    this.visit.animate(hammer, frames, 50, { done })
    if (hit) {
      details.right++
      this.scoreUp(this.byPrecision(levels).points)
    } else if (details.wrong + 1 === MISSES_TO_LOSE) round.lose()
  }

  private flatten(block: Choice) {
    if (!this.round.live) return
    block.level = block.apart = 0
    if (this.blocks.some(({ level }) => level)) this.sound('lt_zjqe_right')
    else this.open()
  }

  /** The blocks turn and burst, and the penguin comes through. */
  private open() {
    const { round } = this
    this.work.end()
    this.sound('lt_zjqe_bling')
    round.tween(this.wall, { alpha: 0 }, 200, { delay: 200 })
    for (const block of this.blocks) round.tween(block, { scaleX: 0 }, 200)
    round.after(200, () => {
      for (const { x, y } of this.blocks) {
        const flip = round.add(this.art('flip', { x: x + this.hScale(4), y, eye: 'left' }))
        round.animate(flip, this.frames('lt_zjqe_flip'), 10)
        round.tween(flip, { alpha: 0 }, 250, { delay: 250 })
      }
      round.after(500, () => this.walk())
    })
  }

  private walk() {
    const { round, penguin } = this
    const walk = round.part()
    const steps = this.layer.sounds.play('lt_zjqe_walk', { loop: true })
    walk.onEnd(() => steps.stop())
    walk.animate(penguin, this.frames('lt_zjqe_walking'), 25, { loop: true })
    const done = () => {
      walk.end()
      round.animate(penguin, this.frames('lt_zjqe_happy'), 25, { done: () => round.win() })
    }
    walk.tween(penguin, { y: this.height - this.hScale(81) - penguin.height / 2 }, 2500, { done })
  }
}

const covers = ({ x, y, leftEye: { width, height } }: Choice, at: Point) =>
  Math.abs(at.x - x) < width / 2 && Math.abs(at.y - y) < height / 2
