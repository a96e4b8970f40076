import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Point, type Sprite } from '../../../stage/actor.ts'
import { drawFrame, type Frame, painted, resized } from '../../../stage/frame.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { countdown } from '../../shared/time.ts'
import type { Piece } from '../jigsaw.ts'
import { JigsawGame } from '../jigsaw-game.ts'
import { corner, model, scores } from './measures.ts'
import { photo, piecesOf } from './pieces.ts'

/** By precision. */
const SECONDS = [30, 70, 140, 220, 330]
const PHOTOS = 17
const POINTS = 57

/** Where photos are offered, in design pixels from the left upper corner of the layer's 4:3 part. */
const offers = [
  [27, 180],
  [375, 180],
  [27, 450],
  [375, 450],
]
/** The first piece stays only if its middle is dropped in here, in design pixels from the middle line and the top. */
const board = { left: -442, right: 168, top: 160, bottom: 680 }

interface Part extends Pick<Piece, 'row' | 'column'> {
  sprite: Sprite
  /** Where the piece's middle lies in the photo, in layer pixels. */
  home: Point
  /** Ends when the piece has found its place: from then on it can't be dragged. */
  loose: Scope
}

/** The pieces of a photo are joined, wherever the first one was laid. */
export default class PhotoJigsaw extends JigsawGame {
  private panel!: Numbers<keyof typeof scores>
  private parts: Part[] = []
  /** The pieces that have joined. They lie behind the others. */
  private assembly!: Group

  override create() {
    this.stagePicture('jq_pt_stage', this.designWidth * 1.88).y += this.hScale(1)
    this.background('jq_pt_bg')
    this.visit.add(this.art('jq_pt_text', this.at(...corner)))
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const { game_precision: level } = LMV
    const round = this.openRound({ target: (level + 1) ** 2 })
    this.panel.write({ level, time: SECONDS[level - 1], score: 0 })
    this.parts = []
    round.add(this.art('jq_pt_show', this.at(308, 125)))
    this.offer()
  }

  private offer() {
    const choice = this.round.part()
    choice.add(this.art('jq_pt_select1', this.at(-222, 135)))
    choice.add(this.art('jq_pt_select2', { ...this.at(278, 245), width: this.hScale(160), height: this.hScale(50) }))
    const photos = LMVHelper.shuffle(Array.from({ length: PHOTOS }, (_, k) => k))
    for (const [i, [x, y]] of offers.entries()) {
      const packed = this.layer.files.frame(`jq_pt_photos${Math.floor(photos[i] / 6)}`, photos[i] % 6)
      const offered = choice.add(
        this.sprite(resized(packed, this.hScale(photo.width / 2), this.hScale(photo.height / 2)), this.fromLeft(x, y)),
      )
      choice.press(offered, () => {
        choice.end()
        this.cut(resized(packed, this.hScale(photo.width), this.hScale(photo.height)))
      })
    }
  }

  private cut(whole: Frame) {
    const small = resized(whole, this.hScale(model.width), this.hScale(model.height))
    this.round.add(this.sprite(small, this.at(model.x, model.y)))
    this.assembly = this.round.add(new Group())
    this.parts = piecesOf(this.precision).map((piece, n) => this.addPart(piece, n, whole))
    countdown(
      this.round,
      this.byPrecision(SECONDS),
      time => this.panel.write({ time }),
      () => this.round.lose(),
    )
  }

  private addPart(piece: Piece, n: number, whole: Frame): Part {
    const { row, column, left, top, width, height } = piece
    const unit = this.height / 768
    const place = this.fromLeft(LMVHelper.rnd(840, 910), LMVHelper.rnd(450, 660))
    const picture = this.paint(piece, this.layer.files.frame(`jq_pt_type${this.precision}_${n}`), whole)
    const sprite = this.round.add(this.sprite(picture, { ...place, anchor: 0.5, onlyWhereOpaque: true }))
    const home = { x: (left + width / 2) * unit, y: (top + height / 2) * unit }
    const part = { row, column, sprite, home, loose: this.round.part() }
    const { within } = this
    part.loose.drag(sprite, { within, start: () => sprite.toFront(), drop: () => this.drop(part) })
    return part
  }

  /** The photo is cut along the outline itself, since the shape's file is too coarse for sharp edges. */
  private paint({ left, top, width, height, outline }: Piece, shape: Frame, whole: Frame) {
    const unit = this.height / 768
    const paint = (g: OffscreenCanvasRenderingContext2D) => {
      drawFrame(g, resized(shape, width * unit, height * unit))
      g.scale(unit, unit)
      g.translate(-left, -top)
      const path = new Path2D(outline)
      g.clip(path)
      g.drawImage(whole.image, 0, 0, photo.width, photo.height)
      g.strokeStyle = 'rgba(59, 42, 82, 0.6)'
      g.lineWidth = 2
      g.stroke(path)
    }
    return painted(width * unit, height * unit, paint, { smooth: true })
  }

  private drop(part: Part) {
    const { details } = this.round
    if (!details.right) this.layFirst(part)
    else this.joinNeighbour(part)
    details.right = this.assembly.actors.length
    if (details.right === details.target) this.round.win()
  }

  /** The first piece stays where it was dropped, unless the middle of another one would then lie off the layer. */
  private layFirst(part: Part) {
    const { sprite, home } = part
    const [{ x: left, y: top }, { x: right, y: bottom }] = [
      this.at(board.left, board.top),
      this.at(board.right, board.bottom),
    ]
    if (sprite.x <= left || sprite.x >= right || sprite.y <= top || sprite.y >= bottom) return
    const [across, down] = [
      this.parts.map(other => other.home.x - home.x),
      this.parts.map(other => other.home.y - home.y),
    ]
    sprite.x = Math.min(Math.max(sprite.x, -Math.min(...across)), this.width - Math.max(...across))
    sprite.y = Math.min(Math.max(sprite.y, -Math.min(...down)), this.height - Math.max(...down))
    this.join(part)
  }

  private joinNeighbour(part: Part) {
    const { row, column, sprite, home } = part
    const around = [
      [row, column - 1],
      [row, column + 1],
      [row - 1, column],
      [row + 1, column],
    ]
    for (const [r, c] of around) {
      const neighbour = this.parts.find(other => other.row === r && other.column === c)
      if (neighbour?.sprite.parent !== this.assembly) continue
      const x = neighbour.sprite.x + home.x - neighbour.home.x
      const y = neighbour.sprite.y + home.y - neighbour.home.y
      if (Math.abs(sprite.x - x) >= this.near || Math.abs(sprite.y - y) >= this.near) continue
      Object.assign(sprite, { x, y })
      this.join(part)
      this.scoreUp(POINTS)
      this.panel.write({ score: this.earned })
      this.sound('jq_pt_right')
      return
    }
  }

  private join({ sprite, loose }: Part) {
    loose.end()
    this.assembly.add(sprite)
  }
}
