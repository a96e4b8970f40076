import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Point, Pose, Sprite } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import { resized } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'
import { dragToPlace } from '../../shared/drag-to-place.ts'
import { crop } from '../../shared/time.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'
import { ART_HEIGHT, type Pipe, pipes, board as plan } from './pipes.ts'

/** By precision: how many parts there are to choose from, at how many depths, and points. */
const levels = [
  { parts: 3, depths: 2, points: 20 },
  { parts: 3, depths: 2, points: 40 },
  { parts: 4, depths: 3, points: 60 },
  { parts: 4, depths: 3, points: 80 },
  { parts: 5, depths: 3, points: 100 },
]

const TO_WIN = 5
const WRONG_TO_LOSE = 2
/** Time for each pipe. It runs on while the water flows and the flower grows. */
const SECONDS = 30

type Thing = DepthPair & { name: string }

/** A pipe has a gap. The patient drags in the part that lies at the pipe's depth, and the water makes a flower grow. */
export default class WaterPipe extends StereoGame {
  private board!: Sprite
  /** A pipe with its parts, and the time for it. */
  private puzzle!: Scope
  private pipe!: Thing
  private valve!: Thing
  private stream!: Thing
  private flower!: Thing
  /** Where the part belongs. */
  private gap!: Point

  override create() {
    const ground = this.layer.files.frame('lt_jsguan_bg')
    this.backdrop('lt_jsguan_bg', ground.width * this.scale, this.height)
    this.board = this.backdrop('lt_jsguan_panel', this.hScale(plan.width), this.hScale(plan.height))
    super.create()
  }

  /** All art but the board and the water has one scale; the background gives it. */
  private get scale() {
    return this.height / this.layer.files.frame('lt_jsguan_bg').height
  }

  private get artPixel() {
    return this.height / ART_HEIGHT
  }

  /** A thing that both eyes see. For red/blue glasses it has an image in each eye's colour, unless it's the flower. */
  private thing(name: string, place: Point, apart: number, pose: Pose = {}): Thing {
    const image = (eye: Eye) => this.sprite(this.sheet(name, eye)[0], { scale: this.scale, ...pose })
    return this.puzzle.add(Object.assign(this.deep(image, place, apart), { name }))
  }

  private sheet(name: string, eye: Eye) {
    const colour = name === 'flower' ? '' : this.look(eye, { red: '_0', blue: '_1', both: '' })
    return this.frames(`lt_jsguan_${name}${colour}`)
  }

  private show(
    { name, leftEye, rightEye }: Thing,
    from: number,
    to: number,
    rules: { loop?: boolean; done?: () => void },
  ) {
    const { puzzle } = this
    puzzle.animate(leftEye, this.sheet(name, 'left').slice(from, to), 25, { loop: rules.loop })
    puzzle.animate(rightEye, this.sheet(name, 'right').slice(from, to), 25, rules)
  }

  start() {
    this.openRound({ target: TO_WIN })
    this.nextPuzzle()
  }

  private nextPuzzle() {
    this.puzzle = this.round.part()
    this.puzzle.after(SECONDS * 1000, () => this.end('lose'))
    const { depths } = this.byPrecision(levels)
    const common = this.wScale(LMVHelper.rnd(1, 10))
    const apart = Array.from({ length: depths }, (_, level) => this.nearer(common + level * this.depthStep))
    const pipe = LMVHelper.rnd(0, pipes.length - 1)
    const level = LMVHelper.rnd(0, depths - 1)
    this.layPipe(pipe, apart[level])
    this.layParts(pipes[pipe], level, apart)
  }

  private layPipe(index: number, apart: number) {
    const { board } = this
    const { valve, outlet } = pipes[index]
    this.pipe = this.thing(`main${index}`, { x: 0, y: 0 }, apart)
    this.pipe.x = board.centerX - this.pipe.leftEye.width / 2
    this.pipe.y = board.top + this.hScale(plan.pipe) - this.pipe.leftEye.height / 2
    // The pipe's pictures come packed. Here they're unpacked, in the size in which they're shown.
    for (const image of [this.pipe.leftEye, this.pipe.rightEye]) {
      const { width, height } = image
      image.frame = resized(image.frame, width, height)
      // The new frame's size is rounded, but the missing part fits only into a pipe of the exact size.
      Object.assign(image, { width, height })
    }
    this.valve = this.thing(`changer${valve.kind}`, this.onPipe(valve), apart)

    const mouth = this.onPipe(outlet)
    const ground = board.top + this.hScale(plan.ground)
    this.stream = this.thing('water', mouth, apart, { anchorX: 0.5, scale: 2 * this.artPixel })
    for (const water of [this.stream.leftEye, this.stream.rightEye])
      crop(water, 'bottom', (ground - mouth.y) / water.height)

    // Through red/blue glasses the flower stands on the screen, between the images of the water.
    const [x, own] = this.layer.halves ? [mouth.x, apart] : [mouth.x - apart / 2, 0]
    this.flower = this.thing('flower', { x, y: ground }, own, { anchorX: 0.5, anchorY: 1 })
  }

  /** A place on the pipe, given in pixels of its art. */
  private onPipe({ x, y }: Point) {
    return { x: this.pipe.x + x * this.artPixel, y: this.pipe.y + y * this.artPixel }
  }

  private layParts({ part, gap }: Pipe, level: number, apart: readonly number[]) {
    const { board, puzzle } = this
    const { parts: count } = this.byPrecision(levels)
    // Depths of the wrong parts: all but the pipe's own. The first depth may get more parts than the others, so it's
    // the one next to the pipe's.
    const others = [...apart.keys()].slice(1).map(other => (other === level ? 0 : other))
    const answer = LMVHelper.rnd(0, count - 1)
    this.gap = this.onPipe(gap)
    const hands = puzzle.part()
    for (let k = 0; k < count; k++) {
      const own = k === answer ? level : others[Math.floor(k / 2) % others.length]
      const piece: Choice = Object.assign(this.thing(`part${part}`, { x: 0, y: 0 }, apart[own]), { level: own })
      const { width, height } = piece.leftEye
      const between = (board.width - count * width) / (count + 1)
      piece.x = board.left + between * (k + 1) + width * k
      piece.y = board.top + this.hScale(plan.tray) - height / 2
      dragToPlace(hands, piece, {
        places: () => (own === level ? [this.gap] : []),
        near: this.hScale(10),
        // The pointer holds the part between its two images.
        start: ({ x, y }) =>
          Object.assign(piece, { x: x - width / 2 - this.shifted(apart[own]) / 2, y: y - height / 2 }),
        landed: place => {
          Object.assign(piece, place)
          hands.close()
          this.mend()
        },
        missed: () => this.miss(),
      })
    }
  }

  private mend() {
    this.round.details.right++
    this.scoreUp(this.byPrecision(levels).points)
    this.sound('lt_jsguan_right')
    const run = () => {
      this.sound('lt_jsguan_water')
      this.show(this.stream, 0, 20, { done: () => this.grow() })
    }
    this.show(this.valve, 0, 10, { done: run })
  }

  private grow() {
    const { puzzle, round } = this
    puzzle.after(500, () => this.sound('lt_jsguan_flower'))
    this.show(this.stream, 20, 25, { loop: true })
    const done = () => {
      if (round.details.right === TO_WIN) return this.end('win')
      puzzle.end()
      this.nextPuzzle()
    }
    this.show(this.flower, 0, 35, { done: () => puzzle.after(1000, done) })
  }

  private miss() {
    const { details } = this.round
    details.wrong++
    this.sound('lt_jsguan_wrong')
    const done = () => details.wrong >= WRONG_TO_LOSE && this.end('lose')
    const shake = (thing: Thing, rules = {}) =>
      this.puzzle.tween(thing, { x: thing.x - this.hScale(5) }, 100, { yoyo: true, repeat: 3, ...rules })
    shake(this.pipe)
    shake(this.valve, { done })
  }

  private end(grade: 'win' | 'lose') {
    this.puzzle.end()
    this.round[grade]()
  }
}
