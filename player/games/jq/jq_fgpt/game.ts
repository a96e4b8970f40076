import { LMVHelper } from '../../../core/helper.ts'
import { Drawing, Group, Label, type Point, type Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { button } from '../../shared/button.ts'
import { dragToPlace } from '../../shared/drag-to-place.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { countdown, drain } from '../../shared/time.ts'
import { buttons, grids, palette, time, timeBar } from './measures.ts'

/** By precision: how many squares a side of the grid has, their size in design pixels, and the time. */
const levels = [
  { side: 2, size: 50, seconds: 120 },
  { side: 3, size: 46, seconds: 120 },
  { side: 4, size: 42, seconds: 120 },
  { side: 5, size: 38, seconds: 180 },
  { side: 6, size: 34, seconds: 300 },
]

const POINTS = 55
/** How far above a finger a colour is carried, in design pixels. */
const LIFT = 70

/** A grid of colours is copied, square by square. */
export default class CopyTheColours extends StagePictureGame {
  private model: Sprite[] = []
  private answer: Sprite[] = []

  override create() {
    this.backdrop('jq_fgpt_bg', this.width, this.height)
    this.background('jq_fgpt_time')
    this.addButton('submit', () => this.submit())
    this.addButton('clear', () => this.clear())
    super.create()
  }

  private addButton(name: 'submit' | 'clear', press: () => void) {
    const [across, down] = buttons[name]
    const size = { width: this.hScale(buttons.width), height: this.hScale(buttons.height) }
    const sprite = this.visit.add(this.art(`jq_fgpt_${name}`, { ...this.at(across, down), ...size, anchor: 0.5 }))
    button(this.visit, sprite, this.frames(`jq_fgpt_${name}`), press)
  }

  private get level() {
    return this.byPrecision(levels)
  }

  /** The sheet's first frame is the empty square, the others are the colours. */
  private get squares() {
    const [empty, ...colours] = this.frames('jq_fgpt_square')
    return { empty, colours }
  }

  start() {
    const { side } = this.level
    this.openRound({ target: side ** 2 })
    this.startClock()
    const { empty, colours } = this.squares
    this.model = this.addGrid(grids.model, () => LMVHelper.pick(colours))
    this.answer = this.addGrid(grids.answer, () => empty)
    for (const [k, colour] of colours.entries()) this.addColour(colour, k)
  }

  private startClock() {
    const { play } = this
    const { seconds } = this.level
    const size = { width: this.hScale(timeBar.width), height: this.hScale(timeBar.height) }
    const bar = play.add(this.art('jq_fgpt_timebar', { ...this.at(...timeBar.corner), ...size }))
    // When the bar is empty, 00:00 still shows for a second.
    drain(play, bar, seconds * 1000, () => play.after(1000, () => this.round.lose()))
    const type = { size: this.hScale(24), colour: '#ff0044', weight: 'normal' as const }
    const label = play.add(new Label('', type, { ...this.at(...time), anchor: 0.5 }))
    countdown(play, seconds, left => (label.text = LMVHelper.clock(left)))
  }

  private addGrid([across, down]: readonly [number, number], frame: () => Frame) {
    const { side } = this.level
    const size = this.hScale(this.level.size)
    const middle = this.at(across, down)
    const [left, top] = [middle.x, middle.y].map(at => Math.round(at - (side * size) / 2))
    return Array.from({ length: side ** 2 }, (_, k) => {
      const place = { x: left + (k % side) * size, y: top + Math.floor(k / side) * size }
      return this.play.add(this.square(frame(), place))
    })
  }

  private square(frame: Frame, place?: Point) {
    const size = this.hScale(this.level.size)
    return this.sprite(frame, { ...place, width: size, height: size })
  }

  /** Adds a colour to be dragged. A copy stays on the palette, so there is always more of it. */
  private addColour(colour: Frame, k: number) {
    const [left, top] = palette.corner
    const place = this.at(left + k * palette.across, top)
    this.play.add(this.square(colour, place))
    const chip = this.play.add(new Group(place))
    const size = this.hScale(this.level.size)
    // A finger needs more room than small squares have.
    const room = this.hScale(palette.across)
    chip.add(new Drawing(room, room, () => {}, { x: (size - room) / 2, y: (size - room) / 2 }))
    chip.add(this.square(colour))
    dragToPlace(this.play, chip, {
      places: () => this.answer,
      near: size / 2,
      lift: this.hScale(LIFT),
      start: () => chip.toFront(),
      landed: square => {
        square.frame = colour
        Object.assign(chip, place)
      },
    })
  }

  private clear() {
    for (const square of this.answer) square.frame = this.squares.empty
  }

  private submit() {
    if (!this.play.live) return
    const { details } = this.round
    details.right = this.answer.filter(({ frame }, k) => frame === this.model[k].frame).length
    this.scoreUp(POINTS * details.right)
    this.round[details.right === details.target ? 'win' : 'lose']()
  }
}
