import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Group, type Point, type Sprite } from '../../../stage/actor.ts'
import { drawFrame, type Frame, painted, resized } from '../../../stage/frame.ts'
import type { Press } from '../../../stage/input.ts'
import type { Numbers } from '../../../stage/panel.ts'
import { silhouette } from '../../shared/textures.ts'
import { countdown } from '../../shared/time.ts'
import type { Piece } from '../jigsaw.ts'
import { JigsawGame } from '../jigsaw-game.ts'
import { scores } from './measures.ts'
import { picture, pieces } from './pieces.ts'

const SECONDS = 240
const POINTS = 55

interface Part {
  whole: Group
  /** Shown while the piece is dragged. */
  glow: Sprite
  /** Covers the piece's place in the picture. */
  cover: Sprite
}

/** Turned pieces are put upright and laid over their shapes, and the picture beneath appears. */
export default class TurnedJigsaw extends JigsawGame {
  private panel!: Numbers<keyof typeof scores>
  /** Pieces that haven't been placed. */
  private parts: Part[] = []

  override create() {
    this.stagePicture('jq_wjpt_stage')
    this.background('jq_wjpt_background')
    this.panel = this.numbers(scores, { size: 30 })
    super.create()
  }

  start() {
    const { game_precision: level } = LMV
    const round = this.openRound({ target: pieces.length })
    this.panel.write({ level, score: 0 })
    const packed = this.layer.files.frame('jq_wjpt_level', level - 1)
    const whole = resized(packed, this.hScale(packed.width / 2), this.hScale(packed.height / 2))
    round.add(this.sprite(whole, this.fromLeft(picture.x, picture.y)))
    const covers = pieces.map((piece, i) => this.addCover(piece, i + 1))
    this.parts = pieces.map((piece, i) => this.addPart(piece, i + 1, whole, covers[i]))
    countdown(
      round,
      SECONDS,
      time => this.panel.write({ time }),
      () => round.lose(),
    )
  }

  private addCover({ left, top, width, height }: Piece, number: number) {
    const middle = this.fromLeft(left + width / 2, top + height / 2)
    // Half a pixel more on each side, so that the picture doesn't show between two covers.
    const size = { width: (width * this.height) / 768 + 1, height: (height * this.height) / 768 + 1 }
    return this.round.add(this.sprite(`jq_wjpt_grey${number}`, { ...middle, ...size, anchor: 0.5 }))
  }

  private addPart(piece: Piece, number: number, picture: Frame, cover: Sprite): Part {
    const outline = this.layer.files.frame(`jq_wjpt_black${number}`)
    const place = this.fromLeft(LMVHelper.rnd(860, 910), LMVHelper.rnd(260, 640))
    const whole = this.round.add(new Group({ ...place, angle: 90 * LMVHelper.rnd(0, 4) }))
    whole.add(this.sprite(this.paint(piece, number, picture), { anchor: 0.5, onlyWhereOpaque: true }))
    // Ends with the play, since time may run out while the piece is dragged.
    const glow = this.play.add(this.art(silhouette(outline, '#ff0000'), { anchor: 0.5, visible: false }), whole)
    const part = { whole, glow, cover }
    let from: Point
    this.round.drag(whole, {
      within: this.within,
      start: ({ x, y }) => {
        from = { x, y }
        whole.toFront()
        glow.visible = true
      },
      drop: to => this.drop(part, from, to),
      interrupted: () => (glow.visible = false),
    })
    return part
  }

  /** The piece's part of the picture, with its outline. */
  private paint({ left, top, width, height }: Piece, number: number, whole: Frame) {
    const size = [this.hScale(width), this.hScale(height)] as const
    const draw = (g: OffscreenCanvasRenderingContext2D, kind: string) =>
      drawFrame(g, resized(this.layer.files.frame(`jq_wjpt_${kind}${number}`), ...size))
    return painted(...size, g => {
      draw(g, 'mask')
      g.globalCompositeOperation = 'source-in'
      g.drawImage(whole.image, this.hScale(picture.x - left), this.hScale(picture.y - top))
      g.globalCompositeOperation = 'source-over'
      draw(g, 'black')
    })
  }

  private drop(part: Part, from: Point, to: Press) {
    const { whole, glow, cover } = part
    glow.visible = false
    // A finger wanders a little while it taps.
    const still = this.hScale(to.by === 'finger' ? 10 : 2)
    if (Math.abs(to.x - from.x) < still && Math.abs(to.y - from.y) < still) whole.angle += 90
    const isThere = Math.abs(whole.x - cover.x) < this.near && Math.abs(whole.y - cover.y) < this.near
    if (isThere && whole.angle % 360 === 0) this.place(part)
  }

  private place(part: Part) {
    part.whole.remove()
    part.cover.remove()
    this.parts = this.parts.filter(other => other !== part)
    this.round.details.right++
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    this.sound('jq_wjpt_right')
    if (!this.parts.length) this.round.win()
  }
}
