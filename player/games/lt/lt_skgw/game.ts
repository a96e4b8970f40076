import { LMVHelper } from '../../../core/helper.ts'
import type { Eye } from '../../../stage/actor.ts'
import type { DepthPair } from '../../../stage/depth-pair.ts'
import type { Run } from '../../../stage/scope.ts'
import { dragToPlace } from '../../shared/drag-to-place.ts'
import { StereoGame } from '../stereo.ts'
import { sizes } from './measures.ts'

/** By precision: rows of two blocks and two frames, how many depths there are, and points for each block. */
const levels = [
  { rows: 2, depths: 2, points: 10 },
  { rows: 3, depths: 3, points: 25 },
  { rows: 3, depths: 4, points: 35 },
  { rows: 4, depths: 4, points: 45 },
  { rows: 4, depths: 5, points: 60 },
]

const LIVES = 3
const SECONDS = 60

type Thing = DepthPair & { level: number }

/** Blocks turn between frames. The patient drags each block into a frame at the same depth. */
export default class BlocksInFrames extends StereoGame {
  /** Still to be placed. */
  private blocks: Thing[] = []
  /** Frames without a block. */
  private empty: Thing[] = []
  private lives = LIVES
  private clock!: Run

  override create() {
    const ground = this.layer.files.frame('lt_skgw_bg')
    const behind = 2 * this.hScale(3 * LMVHelper.rnd(1, 3))
    this.deepBackdrop('lt_skgw_bg', (this.height * ground.width) / ground.height, this.height, behind)
    this.backdrop('lt_skgw_board', this.hScale(sizes.board.width), this.hScale(sizes.board.height))
    super.create()
  }

  start() {
    const { rows, depths } = this.byPrecision(levels)
    const round = this.openRound({ target: 2 * rows })
    this.lives = LIVES

    const all = [...Array(depths).keys()]
    const twice = [...LMVHelper.shuffle(all), ...LMVHelper.shuffle(all)].slice(0, 2 * rows)
    const common = this.hScale(LMVHelper.rnd(1, 10))
    // With halves all blocks and frames have one colour.
    const colour = this.layer.halves ? LMVHelper.rnd(1, 2) : undefined
    const layOut = (name: string, designSize: number, fromMiddle: number) => {
      const size = this.hScale(designSize)
      const image = (eye: Eye) => {
        const look = colour ?? (this.look(eye) === 'red' ? 1 : 2)
        return this.sprite(`lt_skgw_${name}${look}`, { width: size, height: size, anchor: 0.5 })
      }
      return LMVHelper.shuffle(twice).map((level, k) => {
        const across = this.hScale(fromMiddle) + size / 2
        const place = { x: this.width / 2 + (k % 2 ? across : -across), y: this.rowAt(Math.floor(k / 2)) }
        return round.add(
          Object.assign(this.deep(image, place, this.shifted(common + level * this.depthStep)), { level }),
        )
      })
    }
    this.empty = layOut('frame', sizes.frame, 263)
    this.blocks = layOut('block', sizes.block, 35)
    for (const block of this.blocks) this.letDrag(block)
    this.clock = round.after(SECONDS * 1000, () => round.lose())
  }

  private rowAt(row: number) {
    const { rows } = this.byPrecision(levels)
    const [board, block] = [this.hScale(sizes.board.height), this.hScale(sizes.block)]
    const apart = Math.floor((board - this.hScale(180) - block) / (rows - 1))
    return (this.height - board) / 2 + this.hScale(90) + block / 2 + row * apart
  }

  private letDrag(block: Thing) {
    const grip = this.round.part()
    const turn = () => this.round.tween(block, { turn: block.turn + 360 }, 12_000, { repeat: Number.POSITIVE_INFINITY })
    block.turn = 10 * LMVHelper.rnd(0, 9)
    let turning = turn()
    dragToPlace(grip, block, {
      within: this.reach(block),
      places: () => this.empty.filter(({ level }) => level === block.level),
      near: this.hScale(10),
      start: () => {
        turning.stop()
        Object.assign(block, { turn: 0, alpha: 0.6 })
        block.toFront()
      },
      landed: frame => {
        grip.end()
        Object.assign(block, { x: frame.x, y: frame.y, alpha: 1 })
        this.blocks = this.blocks.filter(other => other !== block)
        this.empty = this.empty.filter(other => other !== frame)
        this.celebrate(frame)
      },
      back: () => {
        block.alpha = 1
        turning = turn()
      },
      missed: () => this.loseLife(),
    })
  }

  /** Where a block can be dragged with both its images on the board. */
  private reach({ leftEye, rightEye }: Thing) {
    const { width, height } = this
    const half = this.hScale(sizes.block) / 2
    const across = this.hScale(sizes.board.width) / 2 - this.hScale(44) - half
    const down = this.hScale(sizes.board.height) / 2 - this.hScale(56) - half
    return {
      left: width / 2 - across,
      right: width / 2 + across - Math.max(leftEye.x, rightEye.x),
      top: height / 2 - down,
      bottom: height / 2 + down,
    }
  }

  private celebrate(frame: Thing) {
    const { round } = this
    const last = !this.blocks.length
    if (last) this.clock.stop()
    round.details.right++
    this.sound('lt_skgw_right')

    const size = this.hScale(sizes.sparkle)
    const place = { x: frame.x, y: frame.y, width: size, height: size, anchor: 0.5, eye: 'left' as const }
    const sparkle = round.add(this.sprite('lt_skgw_disappear', place))
    const done = () => {
      sparkle.remove()
      this.scoreUp(this.byPrecision(levels).points)
      if (last) round.win()
    }
    round.animate(sparkle, this.frames('lt_skgw_disappear'), 25, { done })
  }

  private loseLife() {
    this.round.details.wrong++
    this.sound('lt_skgw_wrong')
    if (!--this.lives) this.round.lose()
  }
}
