import { LMVHelper } from '../../../core/helper.ts'
import { Group, Label, type Point, Sprite } from '../../../stage/actor.ts'
import { besideFinger } from '../../../stage/finger.ts'
import { painted } from '../../../stage/frame.ts'
import type { Press } from '../../../stage/input.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'

/**
 * By precision. `rows` has the white and black cells from the top row to the middle one; the lower half mirrors the
 * upper. A cell's `radius` and `type`, the size of its number, are design pixels. `turn` is in degrees a step.
 */
const levels = [
  { rows: ['WBW', 'BWBB', 'WB.WW'], radius: 60, type: 60, turn: 0.1 },
  { rows: ['WBWB', 'BWBWW', 'WBWBBB', 'BWB.WWW'], radius: 44, type: 44, turn: 0.15 },
  { rows: ['WBWBW', 'BWBWBB', 'WBWBWWW', 'BWBWBBBB', 'WBWB.WWWW'], radius: 34, type: 34, turn: 0.3 },
  {
    rows: ['WBWBWB', 'BWBWBWW', 'WBWBWBBB', 'BWBWBWWWW', 'WBWBWBBBBB', 'BWBWB.WWWWW'],
    radius: 28,
    type: 28,
    turn: 0.45,
  },
  {
    rows: ['WBWBWBW', 'BWBWBWBB', 'WBWBWBWWW', 'BWBWBWBBBB', 'WBWBWBWWWWW', 'BWBWBWBBBBBB', 'WBWBWB.WWWWWW'],
    radius: 24,
    type: 18,
    turn: 0.6,
  },
]

/** In layer pixels: on phones the numbers of the highest level would otherwise be too small to read. */
const SMALLEST_TYPE = 11

/** Upside down, each of these reads as another number, so a dot follows it. */
const twins = [6, 9, 16, 91, 18, 81, 19, 61, 66, 99, 68, 89, 86, 98]

/** Points for the first cell of a round, the second, and each further one. */
const points = [10, 20, 40]
const POINTS_LOST = 10
const TIME_LIMIT = 500_000

/** `x` and `y` lead from the comb's middle to the cell's. */
interface Cell extends Point {
  white: boolean
  number: number
  label: Label
}

/** The numbers in the cells of a turning honeycomb are clicked in their order. */
export default class TurningHoneycomb extends StagePictureGame {
  private comb!: Group
  private cells: Cell[] = []

  override create() {
    this.stagePicture('jq_fwxsz_stage')
    this.background('jq_fwxsz_bg')
    super.create()
  }

  start() {
    const { rows, radius, type, turn } = this.byPrecision(levels)
    const places = placesOf(rows, this.hScale(radius))
    this.openRound({ target: places.length })
    const numbers = LMVHelper.shuffle(places.map((_, i) => i + 1))
    this.cells = places.map((place, i) => {
      const look = { size: Math.max(this.hScale(type), SMALLEST_TYPE), colour: place.white ? '#000' : '#fff' }
      const text = twins.includes(numbers[i]) ? `${numbers[i]}.` : numbers[i]
      const label = new Label(text, look, { x: place.x, y: place.y, anchorX: 0.5, anchorY: 0.46 })
      return { ...place, number: numbers[i], label }
    })

    this.comb = this.play.add(new Group({ x: this.width / 2, y: this.height / 2 }))
    const picture = this.comb.add(this.picture(this.hScale(radius), rows.length))
    this.comb.add(...this.cells.map(({ label }) => label))
    this.play.press(picture, press => this.click(this.cellAt(press)))
    this.play.step(() => (this.comb.angle += turn))
    this.play.after(TIME_LIMIT, () => this.round.lose())
  }

  /** All cells in one picture, transparent in the middle and around them: there it takes no presses. */
  private picture(radius: number, rings: number) {
    const side = 2 * Math.sqrt(3) * radius * rings
    const frame = painted(side, side, g => {
      g.translate(side / 2, side / 2)
      g.strokeStyle = '#f00'
      for (const { x, y, white } of this.cells) {
        g.fillStyle = white ? '#fff' : '#000'
        g.beginPath()
        for (let degrees = 30; degrees < 390; degrees += 60) {
          const angle = (degrees * Math.PI) / 180
          g.lineTo(x + radius * Math.cos(angle), y + radius * Math.sin(angle))
        }
        g.closePath()
        g.fill()
        g.stroke()
      }
    })
    return new Sprite(frame, { anchor: 0.5, onlyWhereOpaque: true })
  }

  /**
   * The cell whose middle is nearest: among equal hexagons that's the one pressed. Cells can be narrower than a finger,
   * so a press right beside the next number means that number.
   */
  private cellAt(press: Press) {
    const next = this.cells.find(({ number }) => number === this.round.details.right + 1)!
    if (besideFinger(this.layer, press, [next.label])) return next
    const { x, y } = this.comb.toOwn(press)
    const far = (cell: Cell) => Math.hypot(cell.x - x, cell.y - y)
    return this.cells.reduce((nearest, cell) => (far(cell) < far(nearest) ? cell : nearest))
  }

  private click({ number, label }: Cell) {
    const { details } = this.round
    if (number !== details.right + 1) {
      details.wrong++
      this.scoreDown(POINTS_LOST)
      return this.round.lose()
    }
    this.scoreUp(points[Math.min(details.right, points.length - 1)])
    details.right++
    this.play.tween(label, { alpha: 0 }, 400)
    this.sound('jq_fwxsz_get')
    if (details.right === details.target) this.round.win()
  }
}

/** Each row is shifted by half a cell against the next. The middle of the comb is free. */
function placesOf(upper: string[], radius: number) {
  const rows = [...upper, ...upper.slice(0, -1).reverse()]
  const places = rows.flatMap((row, i) =>
    [...row].map((colour, k) => ({
      colour,
      white: colour === 'W',
      x: Math.sqrt(3) * radius * (k - (row.length - 1) / 2),
      y: 1.5 * radius * (i - upper.length + 1),
    })),
  )
  return places.filter(({ colour }) => colour !== '.')
}
