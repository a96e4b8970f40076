import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, type Context, Drawing, Group, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { eyes, grid, scoreArr, scoreFrame, scores, timeBar, title } from './measures.ts'

/** By precision. The time bar begins anew up to `REFILLS` times, and each time `added` faces come. */
const levels = [
  { score: 600, kinds: 6, seconds: 13, added: 12 },
  { score: 700, kinds: 6, seconds: 12, added: 12 },
  { score: 800, kinds: 7, seconds: 11, added: 10 },
  { score: 900, kinds: 7, seconds: 10, added: 10 },
  { score: 1000, kinds: 8, seconds: 9, added: 10 },
]

const FIRST_FACES = 65
const REFILLS = 20
const SHORTEST_LINK = 3
/** Once a line has begun, a finger links only cells whose middle is this near, in design pixels. */
const INSIDE = 17
/** Volumes of the five sounds, of which chance picks one when faces vanish. */
const volumes = [1.5, 1, 0.7, 0.7, 1]

interface Face {
  kind: number
  cell: Actor
  sprite: Sprite
  /** The face can't be linked any more, but keeps its cell until it's gone. */
  vanishing?: true
}

/** Faces of one kind are linked with a line and vanish; the honeycomb mustn't fill up. */
export default class LinkTheFaces extends StagePictureGame {
  private panel!: Numbers<keyof typeof scores>
  private cells: Sprite[] = []
  private honeycomb!: Group
  private timeBar!: Sprite
  private crowd!: Group

  private faces: Face[] = []
  /** Faces that the line being drawn has collected. */
  private link?: Face[]
  private line: Point[] = []

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.stagePicture('jq_lxxxk_stage').y = 0
    this.background('jq_lxxxk_bg')
    this.visit.add(this.art('jq_lxxxk_top', { ...this.at(...title.middle), anchor: 0.5 }))
    const eye = this.visit.add(this.art('jq_lxxxk_eye', { ...this.at(...eyes), anchor: 0.5 }))
    this.visit.animate(eye, this.frames('jq_lxxxk_eye'), 20, { loop: true })
    this.panel = this.numbers(scores, { size: 30, weight: 'bold' })
    this.timeBar = this.visit.add(this.art('jq_lxxxk_time', this.at(...timeBar.corner)))

    this.honeycomb = this.visit.add(new Group())
    this.cells = Array.from({ length: grid.columns * grid.rows }, (_, k) =>
      this.addCell(Math.floor(k / grid.rows), k % grid.rows),
    )
    this.crowd = this.visit.add(new Group())
    this.visit.add(new Drawing(this.width, this.height, g => this.drawLine(g)))
    super.create()
  }

  /** A cell's picture is a hexagon, and takes presses only inside it. */
  private addCell(column: number, row: number) {
    const { x, y } = this.at(grid.left, grid.top)
    const place = {
      x: x + column * this.hScale(grid.across),
      y: y + row * this.hScale(grid.down) + (column % 2) * this.hScale(grid.lower),
    }
    return this.honeycomb.add(this.art('jq_lxxxk_box', { ...place, anchor: 0.5, onlyWhereOpaque: true }))
  }

  start() {
    const { score } = this.level
    const round = this.openRound({ target: score })
    this.panel.write({ target: score, level: this.precision, score: 0 })
    this.faces = []
    this.endLink()
    this.addFaces(FIRST_FACES)
    this.runBar(REFILLS)
    round.drag(this.honeycomb, {
      anyButton: true,
      start: press => this.beginLink(press),
      move: (_, press) => this.drawOn(press),
    })
    round.release(null, () => this.letGo(), { anyButton: true, wanted: () => this.isLink })
    round.release(null, () => this.endLink(), { anyButton: true, always: true })
  }

  private addFaces(count: number) {
    for (let k = 0; k < count; k++) {
      const free = this.cells.filter(cell => !this.faces.some(face => face.cell === cell))
      if (!free.length) return this.round.lose()
      const cell = LMVHelper.pick(free)
      const kind = LMVHelper.rnd(0, this.level.kinds - 1)
      const picture = this.art(this.frames('jq_lxxxk_head')[kind], { x: cell.x, y: cell.y, anchor: 0.5 })
      this.faces.push({ kind, cell, sprite: this.round.add(picture, this.crowd) })
    }
  }

  private runBar(refills: number) {
    drain(this.round, this.timeBar, this.level.seconds * 1000, () => {
      if (!refills) return
      this.runBar(refills - 1)
      this.endLink()
      this.addFaces(this.level.added)
    })
  }

  private beginLink({ x, y }: Point) {
    this.link = []
    this.line = [{ x, y }]
    this.touch({ x, y })
  }

  /** Also touches the cells that a fast pointer has leapt over. */
  private drawOn({ x, y }: Point) {
    if (!this.link) return
    const from = this.line.at(-1)!
    this.line.push({ x, y })
    const steps = Math.ceil(Math.hypot(x - from.x, y - from.y) / this.hScale(8))
    for (let k = 1; k <= steps; k++) {
      this.touch({ x: from.x + ((x - from.x) * k) / steps, y: from.y + ((y - from.y) * k) / steps })
    }
  }

  private touch(point: Point) {
    const { link } = this
    const under = this.layer.input.actorAt(point)
    const cell = this.cells.find(cell => cell === under)
    if (!link || !cell) return
    const isAtEdge = Math.hypot(cell.x - point.x, cell.y - point.y) > this.hScale(INSIDE)
    if (isAtEdge && link.length && this.layer.input.pointer.by === 'finger') return
    cell.frame = this.frames('jq_lxxxk_box')[1]
    const face = this.faces.find(face => face.cell === cell && !face.vanishing)
    if (!face || link.includes(face)) return
    if (link.length && face.kind !== link[0].kind) this.endLink()
    else link.push(face)
  }

  private endLink() {
    this.link = undefined
    this.line = []
    for (const cell of this.cells) cell.frame = this.frames('jq_lxxxk_box')[0]
  }

  private get isLink() {
    return !!this.link && this.link.length >= SHORTEST_LINK
  }

  private letGo() {
    const { link = [], isLink, round } = this
    this.endLink()
    if (!isLink) {
      round.details.wrong++
      return
    }
    round.details.right++
    const sound = LMVHelper.rnd(1, 5)
    this.layer.sounds.play(`jq_lxxxk_s${sound}`, { volume: volumes[sound - 1] })
    for (const [k, face] of link.entries()) this.vanish(face, Math.min(Math.floor(k / 3), scoreArr.length - 1))
    this.panel.write({ score: this.earned })
    if (this.earned >= this.level.score) round.win()
  }

  private vanish(face: Face, place: number) {
    this.scoreUp(scoreArr[place])
    face.vanishing = true
    this.fade(face.sprite, 800, () => {
      this.faces = this.faces.filter(other => other !== face)
    })
    const { x, y } = face.cell
    const points = this.art(this.frames('jq_lxxxk_score')[scoreFrame(place)], { x, y, anchor: 0.5 })
    this.fade(this.round.add(points, this.crowd), 1000)
  }

  private fade(sprite: Sprite, ms: number, gone?: () => void) {
    const scale = this.hStep(0.8)
    const done = () => {
      sprite.remove()
      gone?.()
    }
    this.round.tween<Actor>(sprite, { scaleX: scale, scaleY: scale, alpha: 0 }, ms, { done })
  }

  private drawLine(g: Context) {
    g.strokeStyle = '#ffff00'
    g.lineWidth = this.hScale(8)
    g.lineCap = g.lineJoin = 'round'
    g.beginPath()
    for (const { x, y } of this.line) g.lineTo(x, y)
    g.stroke()
  }
}
