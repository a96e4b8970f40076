import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Eye, Group, Label, type Point, Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'

interface Level {
  /** How many numbers a row has, and how many rows there are. */
  side: number
  seconds: number
  /** Ten of the numbers stand on their heads, or turn all the time. */
  ten?: 'upside down' | 'turning'
}

/** By precision, and a sixth for patients who have won at level 5. */
export const levels: Level[] = [
  { side: 3, seconds: 30 },
  { side: 4, seconds: 60 },
  { side: 5, seconds: 90 },
  { side: 6, seconds: 120 },
  { side: 7, seconds: 180, ten: 'upside down' },
  { side: 8, seconds: 210, ten: 'turning' },
]

interface Look {
  /** Height of the type. */
  size: number
  /** Length of a design pixel, in layer pixels. */
  unit: number
  /** The middle of a cell. */
  at(column: number, row: number): Point
  /** Gives the look of a number. Called once for each, so looks may differ. */
  dress(): { colour: string; rim?: string | readonly string[]; eye?: Eye }
  heldColour: string
  /** Frames of the circle that closes around a found number; the first is empty. */
  circle: readonly Frame[]
}

/** The numbers from 1 on, in random cells of a square, to be found one after the other. */
export class NumberTable {
  readonly numbers: TableNumber[]
  found = 0

  constructor(
    private readonly scope: Scope,
    { side, ten }: Level,
    private readonly look: Look,
  ) {
    const values = LMVHelper.shuffle(Array.from({ length: side * side }, (_, i) => i + 1))
    this.numbers = values.map((value, cell) => {
      return scope.add(new TableNumber(value, look, look.at(cell % side, Math.floor(cell / side))))
    })
    for (const { circle } of this.numbers) scope.add(circle)
    if (!ten) return
    for (const number of LMVHelper.shuffle(this.numbers).slice(0, 10)) {
      if (ten === 'upside down') number.angle = 180
      else scope.tween(number, { angle: 360 }, 4000, { repeat: Number.POSITIVE_INFINITY })
    }
  }

  get left() {
    return this.numbers.length - this.found
  }

  /** Tells the patient how many numbers are left when time has run out. */
  get notice() {
    const { left } = this
    return { cn: `您还有${left}个未点击`, tw: `您還有${left}個未點擊`, en: `${left} left to click` }[LMV.game_lang]
  }

  isNext(number: TableNumber) {
    return number.value === this.found + 1
  }

  find(number: TableNumber) {
    this.found++
    this.scope.animate(number.circle, this.look.circle, 18)
  }
}

export class TableNumber extends Group {
  /** A picture of its own, since the circle doesn't turn with the number. */
  readonly circle: Sprite
  private readonly resting: Label
  private readonly held: Label

  constructor(
    readonly value: number,
    { size, unit, dress, heldColour, circle }: Look,
    place: Point,
  ) {
    const { colour, rim, eye } = dress()
    super({ ...place, eye })
    // Upside down, 6 and 9 are told apart by a dot at their foot.
    const text = value === 6 || value === 9 ? `${value}.` : value
    this.resting = this.add(new Label(text, { size, colour, rim }, { anchor: 0.5 }))
    this.held = this.add(new Label(text, { size, colour: heldColour, rim }, { anchor: 0.5, visible: false }))
    const { width, height } = this.resting
    const across = Math.max(width, height) + 10 * unit
    this.circle = new Sprite(circle[0], { ...place, anchor: 0.5, width: across, height: across })
  }

  set isHeld(isHeld: boolean) {
    this.resting.visible = !isHeld
    this.held.visible = isHeld
  }
}
