import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Actor, type Eye, Group, Label, type Sprite } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'

/** By precision: the grid of boxes, the numbers in it, and the milliseconds for which they are shown. */
const levels = [
  { columns: 3, rows: 3, numbers: 3, shown: 3000 },
  { columns: 4, rows: 3, numbers: 4, shown: 3000 },
  { columns: 5, rows: 4, numbers: 5, shown: 3000 },
  { columns: 8, rows: 5, numbers: 6, shown: 4000 },
  { columns: 10, rows: 5, numbers: 7, shown: 4000 },
]

/** Side of a box, in design pixels. */
const BOX = 70
/** Design pixels from one box to the next, the box included. */
const PITCH = 90
/** Height of the type in the boxes, in design pixels. */
const TYPE = 55

interface Look {
  /** Key of the box picture when the grid is this eye's. */
  box: string
  /** Colours of this eye's numbers, and of the lines around them. */
  colour: string
  rim?: string | readonly string[]
}

/** Numbers are shown in some of many boxes. Once they have vanished, these boxes are pressed in the numbers' order. */
export abstract class NumberPlaces extends LMVGame {
  /** Points for the first number, for the second, and for each number after that. */
  protected abstract readonly points: readonly [number, number, number]
  protected abstract readonly looks: Record<Eye, Look>
  /** Whether each number is for one eye only, and so is the grid if each eye has a half of the screen. */
  protected abstract readonly parted: boolean
  /** Whether a grid that only one eye sees takes presses only in that eye's half of the screen. */
  protected abstract readonly ownHalfOnly: boolean

  /** The boxes with the numbers, from 1 on. */
  private chosen: Sprite[] = []
  private numbers: Label[] = []
  /** Lasts while boxes can be pressed. */
  private recall!: Scope

  private get level() {
    return this.byPrecision(levels)
  }

  start() {
    const round = this.openRound({ target: this.level.numbers })
    const frame = this.layer.files.frame(`${this.id}_center`)
    const size = { width: this.hScale(frame.width / 2), height: this.hScale(frame.height / 2) }
    const marker = round.add(this.sprite(frame, { x: this.width / 2, y: this.height / 2, ...size }))
    this.blink(marker, () => this.layOut())
  }

  private blink(actor: Actor, done?: () => void) {
    this.round.tween(actor, { alpha: 0 }, 200, { repeat: 3, done })
  }

  private layOut() {
    const boxes = this.addGrid(LMVHelper.pick(['left', 'right']))
    this.chosen = LMVHelper.shuffle(boxes).slice(0, this.level.numbers)
    this.numbers = this.chosen.map((box, k) => this.write(k + 1, box))
    this.play.after(this.level.shown, () => {
      for (const number of this.numbers) number.visible = false
      this.recall = this.play.part()
      for (const box of boxes) this.recall.press(box, () => this.press(box))
    })
  }

  private addGrid(eye: Eye) {
    const { columns, rows } = this.level
    const [size, pitch] = [this.hScale(BOX), this.hScale(PITCH)]
    const first = (count: number, room: number) => Math.round((room - (count - 1) * pitch - size) / 2)
    const [left, top] = [first(columns, this.width), first(rows, this.height)]
    const grid = this.play.add(new Group(this.parted ? { eye, ownHalfOnly: this.ownHalfOnly } : {}))
    return Array.from({ length: columns * rows }, (_, k) => {
      const place = { x: left + (k % columns) * pitch, y: top + Math.floor(k / columns) * pitch }
      return grid.add(this.sprite(this.looks[eye].box, { ...place, width: size, height: size }))
    })
  }

  private write(value: number, { centerX, centerY }: Sprite, eye = LMVHelper.pick<Eye>(['left', 'right'])) {
    const { colour, rim } = this.looks[eye]
    const type = { size: this.hScale(TYPE), weight: 'normal', colour, rim } as const
    const place = { x: centerX, y: centerY + this.hScale(2), anchor: 0.5 }
    return this.play.add(new Label(value, type, { ...place, eye: this.parted ? eye : undefined }))
  }

  private press(box: Sprite) {
    const number = this.chosen.indexOf(box)
    const next = this.round.details.right
    if (number === next) this.find(number)
    else if (number < 0 || number > next) this.miss()
  }

  private find(number: number) {
    const { round } = this
    round.details.right++
    this.numbers[number].visible = true
    this.sound(`${this.id}_right`)
    this.scoreUp(this.points[Math.min(number, 2)])
    if (round.details.right === round.details.target) this.end(() => round.win())
  }

  private miss() {
    this.round.details.wrong++
    this.sound(`${this.id}_wrong`)
    for (const number of this.numbers) {
      number.visible = true
      this.blink(number)
    }
    this.end(() => this.round.lose())
  }

  private end(grade: () => void) {
    this.recall.close()
    this.round.after(1000, grade)
  }
}
