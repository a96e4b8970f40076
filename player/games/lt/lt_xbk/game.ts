import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Group, Label, type Point, type Pose, type Sprite } from '../../../stage/actor.ts'
import { Numbers } from '../../../stage/panel.ts'
import { type Direction, swipe } from '../../shared/directions.ts'
import { countdown } from '../../shared/time.ts'
import type { Choice } from '../picking.ts'
import { StereoGame } from '../stereo.ts'
import { deal } from './deal.ts'
import { lines, middleOf, sideOf, sizes } from './measures.ts'

/** By precision: the depths of a row's blocks, the moves allowed, the shifts that mix the board, points for a block. */
const levels = [
  { depths: [0, 5, 10], moves: 8, shifts: 3, points: 40 },
  { depths: [0, 4, 8, 12], moves: 16, shifts: 7, points: 40 },
  { depths: [0, 3, 6, 9], moves: 30, shifts: 13, points: 50 },
  { depths: [0, 2, 4, 6, 8], moves: 30, shifts: 9, points: 50 },
  { depths: [0, 1, 2, 3, 4, 5], moves: 48, shifts: 19, points: 60 },
]

const SECONDS = 180
/** The height of the screen for which `levels` gives the depths. */
const HIGHEST = 2160
/** In design pixels, across or down: anything shorter is a tap. */
const SHORTEST_DRAG = 60
/** Milliseconds in which blocks slide to their new places. */
const SLIDE = 600
/** Milliseconds in which a block melts. */
const MELT = 400

interface Cell {
  column: number
  row: number
}

type Block = Choice & Cell

const ways: Record<Direction, Cell> = {
  left: { column: -1, row: 0 },
  right: { column: 1, row: 0 },
  up: { column: 0, row: -1 },
  down: { column: 0, row: 1 },
}

/** The patient pushes rows and columns of ice around. A row or column melts once all its blocks stand at one depth. */
export default class MeltingIce extends StereoGame {
  private panel!: Numbers<keyof typeof lines>
  private board!: Sprite
  private flashes!: Group
  /** Blocks that slide in and out are seen only inside the board. */
  private inside!: Group
  /** How far apart the images of a block stand, by its level. */
  private apart: number[] = []
  private blocks: Block[] = []
  /** Blocks slide or melt. */
  private busy = false

  private get level() {
    return this.byPrecision(levels)
  }

  private get movesLeft() {
    return this.level.moves - this.round.details.step
  }

  override create() {
    const { height, layer } = this
    const ground = layer.files.frame('lt_xbk_bg')
    const behind = LMVHelper.pick(LMVHelper.pick(levels).depths)
    this.deepBackdrop('lt_xbk_bg', (height * ground.width) / ground.height, height, behind)
    this.addScoreboard()
    super.create()
  }

  private addScoreboard() {
    const { width, height } = sizes.scoreboard
    const x = this.width / 2 + this.hScale(352)
    // Square screens have less room beside the largest board than the scoreboard needs, so it's made smaller there.
    const scale = Math.min(1, (this.width - this.hScale(4) - x) / this.hScale(width))
    this.panel = this.visit.add(new Numbers({ x, y: (this.height - this.hScale(height) * scale) / 2, scale }))
    this.panel.add(this.art('scoreboard', width, { anchor: 0 }))
    for (const [slot, down] of Object.entries(lines)) {
      const at = { x: this.hScale(17), y: this.hScale(down), anchorY: 0.5 }
      this.panel.place(slot as keyof typeof lines, new Label('', { size: this.hScale(26), colour: '#fff' }, at))
    }
  }

  private art(name: string, designWidth: number, pose?: Pose) {
    const frame = this.layer.files.frame(`lt_xbk_${name}`)
    return this.sprite(frame, { anchor: 0.5, scale: this.hScale(designWidth) / frame.width, ...pose })
  }

  start() {
    const { depths, moves, shifts } = this.level
    const size = depths.length
    const round = this.openRound({ target: size })
    this.panel.write({ level: this.precision, moves, score: 0 })
    this.busy = false

    const side = this.hScale(sideOf(size))
    this.board = this.backdrop(`lt_xbk_board_${size}`, side, side, round)
    const edge = this.hScale(sizes.edge)
    const clip = new Path2D()
    clip.rect(this.board.left + edge, this.board.top + edge, side - 2 * edge, side - 2 * edge)
    this.flashes = round.add(new Group())
    this.inside = round.add(new Group({ clip }))

    this.apart = this.distinctDepths(depths.map(depth => (depth * this.height) / HIGHEST))
    this.blocks = deal(size, shifts).map((level, place) =>
      this.block(level, { column: place % size, row: Math.floor(place / size) }),
    )
    for (const block of this.blocks) this.letDrag(block)
    countdown(
      round,
      SECONDS,
      left => this.panel.write({ time: LMVHelper.clock(left) }),
      () => round.lose(),
    )
  }

  private block(level: number, { column, row }: Cell): Block {
    const image = (eye: Eye) => this.art(this.look(eye, { red: 'ice1', blue: 'ice2', both: 'ice0' }), sizes.block)
    const block = this.deep(image, this.placeOf({ column, row }), this.nearer(this.apart[level]))
    return this.round.add(Object.assign(block, { level, column, row }), this.inside)
  }

  private placeOf({ column, row }: Cell): Point {
    const scale = this.board.height / sideOf(this.level.depths.length)
    return { x: this.board.left + scale * middleOf(column), y: this.board.top + scale * middleOf(row) }
  }

  private letDrag(block: Block) {
    const { round, layer } = this
    const grip = layer.halves ? block : block.leftEye
    let from: Point
    const start = ({ x, y }: Point) => {
      from = { x, y }
    }
    const drop = ({ x, y }: Point) => {
      const direction = swipe((x - from.x) / layer.across, y - from.y, this.hScale(SHORTEST_DRAG))
      // The block may have melted under the finger.
      if (direction && !this.busy && block.onStage) this.push(block, direction)
    }
    round.press(grip, start, { each: true, leads: true })
    round.release(grip, drop, { each: true })
  }

  private push(pushed: Block, direction: Direction) {
    const { round } = this
    const way = ways[direction]
    const [along, across] = way.column ? (['row', 'column'] as const) : (['column', 'row'] as const)
    this.busy = true
    this.sound('lt_xbk_move')
    round.details.step++
    this.panel.write({ moves: this.movesLeft })
    for (const block of this.blocks) if (block[along] === pushed[along]) this.move(block, way)
    // The pushed line keeps its blocks, so only lines that cross it can be finished now.
    round.after(SLIDE, () => this.settle(across))
  }

  /** A block that leaves the board at one end comes in at the other. */
  private move(block: Block, way: Cell) {
    const size = this.level.depths.length
    const next = { column: block.column + way.column, row: block.row + way.row }
    const to = { column: (next.column + size) % size, row: (next.row + size) % size }
    if (to.column !== next.column || to.row !== next.row) {
      const leaving = this.block(block.level, block)
      this.slide(leaving, next, () => leaving.remove())
      Object.assign(block, this.placeOf({ column: to.column - way.column, row: to.row - way.row }))
    }
    this.slide(block, to)
    Object.assign(block, to)
  }

  private slide(block: Block, to: Cell, done?: () => void) {
    this.round.tween(block, this.placeOf(to), SLIDE, { done })
    if (!this.layer.halves) return
    for (const { x, eye } of [block.leftEye, block.rightEye]) {
      const light = block.addBehind(this.art('light', sizes.block + 2 * sizes.gap, { x, eye }))
      this.visit.after(SLIDE, () => light.remove())
    }
  }

  private settle(across: keyof Cell) {
    const { points, depths } = this.level
    const all = depths.map((_, k) => this.blocks.filter(block => block[across] === k))
    const finished = all.filter(
      line => line.length === depths.length && line.every(({ level }) => level === line[0].level),
    )
    if (!finished.length) return this.goOn()

    const melting = finished.flat()
    this.sound('lt_xbk_disappear_music')
    this.round.details.right += finished.length
    this.scoreUp(points * melting.length)
    this.panel.write({ score: this.earned })
    this.blocks = this.blocks.filter(block => !melting.includes(block))
    for (const block of melting) this.melt(block)
  }

  private melt(block: Block) {
    const { round, flashes } = this
    round.tween(block, { scaleX: 0, scaleY: 0 }, MELT, { done: () => block.remove() })
    const flash = flashes.add(this.art('disappear', sizes.flash, this.placeOf(block)))
    const done = () => {
      flash.remove()
      if (!flashes.actors.length) this.goOn()
    }
    round.animate(flash, this.frames('lt_xbk_disappear'), 25, { done })
  }

  private goOn() {
    this.busy = false
    if (!this.blocks.length) this.round.win()
    else if (!this.movesLeft) this.round.lose()
  }
}
