import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { Drawing, type Point, type Sprite } from '../../../stage/actor.ts'
import { addPen } from '../../shared/pen.ts'
import { PICTURES } from './info.ts'

/** By precision. Fingers need the dots twice as large. */
const levels = [
  { columns: 3, rows: 4, diameter: 18 },
  { columns: 4, rows: 4, diameter: 15 },
  { columns: 5, rows: 4, diameter: 12 },
  { columns: 6, rows: 5, diameter: 9 },
  { columns: 6, rows: 6, diameter: 6 },
]

const nameOf = (picture: number) => `jx_zxt${String(picture).padStart(4, '0')}`
/** Names of all pictures in the atlas. It also has the dot, which may have any other name. */
const names = Array.from({ length: levels.length * PICTURES }, (_, k) => nameOf(k + 1))

const CELL = LMV.touchDevice ? 83 : 60
/** Around each dot a square with sides of this many design pixels takes a finger's press, however small the dot. */
const FINGERTIP = 36
const TIME_LIMIT = 240_000
const POINTS = 80
const POINTS_LOST = 5

interface Dot {
  sprite: Sprite
  tile: Sprite
  picture: number
  /** Its picture has been seen before. */
  isKnown: boolean
}

/** Dots hide pictures in pairs; two are opened at a time, and those alike are cleared. */
export default class HiddenPairs extends LMVGame {
  private dots: Dot[] = []
  /** The dots whose pictures are open, at most two. */
  private open: Dot[] = []

  override create() {
    addPen(this.layer, 'jx_zxt_pointer')
    super.create()
  }

  start() {
    const { columns, rows } = this.byPrecision(levels)
    const pairs = (columns * rows) / 2
    this.openRound({ remain: pairs })
    this.play.after(TIME_LIMIT, () => this.round.lose())
    this.open = []

    const first = PICTURES * (this.precision - 1) + 1
    const pictures = Array.from({ length: pairs }, () => LMVHelper.rnd(first, first + PICTURES - 1))
    const cell = this.hScale(CELL)
    this.dots = LMVHelper.shuffle([...pictures, ...pictures]).map((picture, i) => {
      const [column, row] = [Math.floor(i / rows), i % rows]
      const place = {
        x: this.width / 2 + (column + 0.5 - columns / 2) * cell,
        y: this.height / 2 + (row + 0.5 - rows / 2) * cell,
      }
      return this.addDot(picture, place)
    })
  }

  private addDot(picture: number, place: Point): Dot {
    const photos = this.layer.files.atlas('jx_zxt_photos')
    const frame = photos[nameOf(picture)]
    const [, cover] = Object.entries(photos).find(([name]) => !names.includes(name))!
    const size = this.hScale(this.byPrecision(levels).diameter * (LMV.touchDevice ? 2 : 1))
    const middle = { ...place, anchor: 0.5 }
    const tile = this.sprite(frame, { ...middle, visible: false })
    tile.width = this.hScale(frame.width / 2)
    tile.height = this.hScale(frame.height / 2)
    const dot = {
      sprite: this.play.add(this.sprite(cover, { ...middle, width: size, height: size })),
      tile: this.play.add(tile),
      picture,
      isKnown: false,
    }
    const reach = this.hScale(FINGERTIP)
    const target = LMV.touchDevice ? this.play.add(new Drawing(reach, reach, () => {}, middle)) : dot.sprite
    this.play.press(target, () => this.choose(dot), { wanted: () => this.open.length < 2 })
    return dot
  }

  private choose(dot: Dot) {
    if (this.open.length === 2 || !dot.sprite.visible || !dot.sprite.onStage) return
    this.show(dot, true)
    this.open.push(dot)
    if (this.open.length < 2) return
    const [first, second] = this.open
    if (first.picture === second.picture) this.match()
    else this.mismatch()
  }

  private show(dot: Dot, isOpen: boolean) {
    dot.tile.visible = isOpen
    dot.sprite.visible = !isOpen
  }

  private match() {
    this.round.details.right++
    this.round.details.remain--
    this.sound('jx_zxt_right')
    this.play.after(1000, () => {
      for (const { sprite, tile } of this.open) {
        sprite.remove()
        tile.remove()
      }
      this.open = []
      this.scoreUp(POINTS)
      if (!this.dots.some(({ sprite }) => sprite.onStage)) this.round.win()
    })
  }

  /** A wrong pair costs points only if both pictures have been seen before. */
  private mismatch() {
    this.sound('jx_zxt_wrong')
    this.play.after(1000, () => {
      if (this.open.every(({ isKnown }) => isKnown)) {
        this.round.details.wrong++
        this.scoreDown(POINTS_LOST)
      }
      for (const dot of this.open) {
        this.show(dot, false)
        dot.isKnown = true
      }
      this.open = []
    })
  }
}
