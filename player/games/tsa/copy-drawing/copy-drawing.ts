import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import type { Drawing, Eye, Point, Sprite, SpritePose } from '../../../stage/actor.ts'
import { resized } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import { Dot, dropPicture, joinDots, lines } from '../../shared/joined-dots/dots.ts'
import { endsOf, type Segment, segmentsOf } from '../../shared/joined-dots/lines.ts'
import { lookFor, parted, seenBy } from '../eyes.ts'
import { numberEnds } from './measures.ts'
import { pictures } from './pictures.ts'
import { drawnBy } from './runs.ts'

/** By precision, in design pixels: the side of the sheet on which the patient draws. */
const sheets = LMV.touchDevice ? [400, 400, 450, 500, 600] : [400, 400, 450, 480, 480]
/** By precision, in design pixels: the side of the model, which lies beside the sheet. */
const models = [216, 216, 216, 216, LMV.touchDevice ? 196 : 216]
/** Side of the square around a dot that takes a finger's presses, in design pixels: dots alone are too small. */
const TOUCH_AREA = 44
const SECONDS = 240
const POINTS_LOST = 2

/** A place for the drawing: where its grid begins on the layer, and how far the grid's lines are apart. */
interface Sheet {
  left: number
  top: number
  cell: number
}

const onSheet = ({ left, top, cell }: Sheet, { x, y }: Point): Point => ({
  x: left + (x + 1) * cell,
  y: top + (y + 1) * cell,
})

/**
 * The patient copies a small drawing by joining the same dots on a larger sheet. Without the pattern red/blue glasses
 * show the grids to one eye, the drawings to the other.
 */
export abstract class CopyDrawing extends LMVGame {
  /** The grids are in this eye's colour, the drawings in the other eye's. */
  protected abstract readonly gridColour: Eye
  /** The eye that sees each part if each eye has a half of the screen and the pattern is hidden. */
  protected abstract readonly seenBy: Record<'grid' | 'model' | 'pulled' | 'joined', Eye>
  /** Diameter of a joined dot, in design pixels. Lines that the patient draws are half as wide. */
  protected abstract readonly joinedDot: number
  /** By precision, for each line. */
  protected abstract readonly points: number[]

  private panel!: Panel<keyof typeof numberEnds>
  /** The number of the drawing, so that it doesn't come twice in a row. */
  private picture?: number
  private model!: Drawing
  /** The lines that are still to be drawn. */
  private rest: Segment[] = []
  private joined: Segment[] = []
  /** After a miss the model blinks, and nothing can be drawn. */
  private blinking = false

  /** How a dot on the sheet looks. If each eye has a half of the screen, there may be a picture for each. */
  protected abstract dotPictures(): Sprite[]
  /** Shows that a dot has been joined. */
  protected abstract mark(pictures: Sprite[]): void

  override create() {
    this.picture = undefined
    this.panel = this.visit.add(this.scoreboard(`${this.id}_scoreboard`, numberEnds, { height: 63, type: 14 }))
    this.panel.write({ level: this.precision, time: LMVHelper.clock(SECONDS) })
    super.create()
  }

  start() {
    const first = 3 * (this.precision - 1)
    this.picture = LMVHelper.pick([first, first + 1, first + 2].filter(one => one !== this.picture))
    const { grid, lines: drawing } = pictures[this.picture]
    this.rest = segmentsOf(drawing)
    this.joined = []
    this.blinking = false
    const round = this.openRound({ target: this.rest.length })
    this.panel.write({ score: 0 })

    const sheet = this.sheet(grid + 1)
    const model = this.modelSheet(grid + 1, sheet.top)
    this.addGrid(sheet, grid)
    this.addGrid(model, grid)
    const modelLines = this.rest.map(line => line.map(end => onSheet(model, end)) as Segment)
    this.model = round.add(this.lines('model', modelLines, 3))
    const ends = endsOf(this.rest)
    for (const end of ends) this.play.add(this.dotPicture(2, 6, onSheet(model, end)))

    const dots = ends.map(end => this.dot(end, onSheet(sheet, end)))
    const pulled = joinDots(this.play, dots, {
      ready: () => !this.blinking,
      join: (from, to) => this.join(from, to),
    })
    this.play.add(this.lines('joined', this.joined, this.joinedDot / 2))
    this.play.add(this.lines('pulled', pulled, this.joinedDot / 2))
    for (const dot of dots) this.play.add(dot)
    this.runClock()
  }

  private sheet(cells: number): Sheet {
    const cell = this.hScale(Math.floor(this.byPrecision(sheets) / cells))
    return { left: (this.width - cells * cell) / 2, top: (this.height - cells * cell) / 2, cell }
  }

  /** Near the left edge of the 4:3 area in the middle, as high up as the sheet, and never cut off. */
  private modelSheet(cells: number, top: number): Sheet {
    const cell = this.hScale(Math.floor(this.byPrecision(models) / cells))
    const left = (this.width - (this.height * 4) / 3) / 2 + this.hScale(20) - cell / 2
    return { left: Math.max(left, this.hScale(6)), top, cell }
  }

  private addGrid(sheet: Sheet, last: number) {
    const numbers = Array.from({ length: last + 2 }, (_, k) => k - 1)
    const grid = numbers.flatMap((k): Segment[] => [
      [onSheet(sheet, { x: k, y: -1 }), onSheet(sheet, { x: k, y: last })],
      [onSheet(sheet, { x: -1, y: k }), onSheet(sheet, { x: last, y: k })],
    ])
    this.round.add(this.lines('grid', grid, 1.5))
  }

  private lines(what: keyof typeof this.seenBy, segments: Segment[], width: number) {
    const eye = (what === 'grid') === (this.gridColour === 'left') ? 'left' : 'right'
    const { colour, rim } = lookFor(eye)
    const look = { width: this.hScale(width), colour, rim: what === 'grid' ? undefined : rim }
    return lines(segments, look, seenBy(this.seenBy[what]))
  }

  protected dotPicture(frame: number, size: number, pose: SpritePose = {}) {
    const side = this.hScale(size)
    const frames = this.frames(`${this.id}_ball${parted() ? '_1' : ''}`)
    return this.sprite(frames[frame], { width: side, height: side, anchor: 0.5, ...pose })
  }

  private dot(point: Point, place: Point) {
    const pictures = this.dotPictures()
    return new Dot(point, place, LMV.touchDevice ? this.hScale(TOUCH_AREA) : pictures[0].width, pictures)
  }

  /** In its first second a round's clock still shows what was left of the last round, if there was one. */
  private runClock() {
    let left = SECONDS
    this.play.every(1000, () => {
      this.panel.write({ time: LMVHelper.clock(--left) })
      if (!left) this.end(() => this.round.lose())
    })
  }

  private join(from: Dot, to?: Dot) {
    const drawn = to ? drawnBy(this.rest, from.point, to.point) : []
    if (!to || !drawn.length) return this.miss(to !== undefined)
    this.rest = this.rest.filter(line => !drawn.includes(line))
    this.round.details.right += drawn.length
    this.scoreUp(drawn.length * this.byPrecision(this.points))
    this.panel.write({ score: this.earned })
    this.sound(`${this.id}_right`)
    this.joined.push([from, to])
    for (const { pictures } of [from, to]) this.mark(pictures)
    if (!this.rest.length) this.reward()
  }

  /** Joining dots that don't belong together counts as wrong only if it costs points. */
  private miss(onDot: boolean) {
    const costs = this.earned > POINTS_LOST
    if (costs || !onDot) this.round.details.wrong++
    if (costs) this.scoreDown(POINTS_LOST)
    this.panel.write({ score: this.earned })
    this.sound(`${this.id}_wrong`)
    this.blinking = true
    this.round.tween(this.model, { alpha: 0 }, 80, { repeat: 5, yoyo: true, done: () => (this.blinking = false) })
  }

  private reward() {
    this.play.end()
    const number = this.picture! % 3
    const frame = this.layer.files.frame(`${this.id}_photos${this.precision}_${number + 1}`)
    const shown = resized(frame, this.hScale(frame.width) / 2, this.hScale(frame.height) / 2)
    const picture = this.sprite(shown, { x: this.width / 2, y: this.height / 2, anchor: 0.5 })
    dropPicture(this.round, picture, () => {
      picture.remove()
      this.end(() => this.round.win())
    })
  }

  private end(grade: () => void) {
    grade()
    this.panel.write({ level: this.precision })
  }
}
