import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Context, Drawing, Group, type Sprite } from '../../../stage/actor.ts'
import type { Numbers } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { button } from '../../shared/button.ts'
import { MatchThree } from '../../shared/match-three.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { KINDS } from './info.ts'

const SIDE = 7
/** Length of the board's side in design pixels. */
const LENGTH = 540
const POINTS = 20
const TARGET = 1000
const MORE_EACH_LEVEL = 100
/** Layer pixels that the bar sinks in a second, by precision; a line gives one second back. */
const sinking = [17, 19, 21, 23, 25]
/** In design pixels: when the bar has sunk so far, time is up. */
const BAR = 480

interface Animal {
  sprite: Sprite
  kind: number
}

/** Neighbours swap places to make lines of three or more alike, which vanish, before the bar has sunk. */
export default class AnimalMatch extends StagePictureGame {
  private panel!: Numbers<'level' | 'score'>
  /** What stands on the board; above its edge nothing is seen. */
  private field!: Group
  private bar!: Sprite
  private goOnButton!: Sprite
  /** Lies over the hint button once it has been used. */
  private hintUsed!: Drawing

  private board!: MatchThree<Animal>
  private chosen?: Animal
  /** Animals swap, vanish or fall. */
  private busy = false
  private countdown!: Run
  private sunk = 0

  override create() {
    this.stagePicture('jq_dwddp_stage')
    this.background('jq_dwddp_bg')
    this.visit.add(this.art('jq_dwddp_top', this.at(338, 191)))
    this.bar = this.visit.add(this.art('jq_dwddp_bar', this.at(-493, 205)))
    this.panel = this.numbers({ level: [373, 264], score: [373, 434] }, { size: 40, weight: 'bold' })

    const hint = this.button('tips', 500, () => this.hint())
    this.hintUsed = this.visit.add(this.cover(hint))
    this.button('stop', 600, () => this.pause())
    this.goOnButton = this.button('start', 600, () => this.goOn())

    const side = this.hScale(LENGTH)
    const edges = new Path2D()
    edges.rect(0, 0, side, side)
    this.field = this.visit.add(new Group({ ...this.at(-362, 110), clip: edges }))
    super.create()
  }

  private button(name: string, down: number, press: () => void) {
    const sprite = this.visit.add(this.art(`jq_dwddp_${name}`, this.at(285, down)))
    button(this.visit, sprite, this.frames(`jq_dwddp_${name}`), press)
    return sprite
  }

  private cover({ x, y, width, height }: Sprite) {
    const paint = (g: Context) => {
      g.fillStyle = '#8ccf37'
      g.beginPath()
      g.roundRect(0, 0, width, height, this.hScale(35))
      g.fill()
    }
    return new Drawing(width, height, paint, { x, y, alpha: 0.6 })
  }

  start() {
    const level = LMV.game_precision
    const round = this.openRound({ target: TARGET + MORE_EACH_LEVEL * (level - 1) })
    this.panel.write({ level, score: 0 })
    this.chosen = undefined
    this.reset()

    this.board = new MatchThree({
      columns: SIDE,
      rows: SIDE,
      alike: (a, b) => a.kind === b.kind,
      make: (column, row) => this.animal(column, row),
    })
    round.press(this.field, ({ actor }) => this.press(this.board.balls.find(({ sprite }) => sprite === actor)))
    this.settle()

    this.countdown = round.every(1000, () => this.sink(sinking[level - 1]))
    round.step(() => this.sunk >= this.hScale(BAR) && this.end(() => round.lose()))
  }

  /** Full bar, running countdown, hint ready. */
  private reset() {
    this.sink(-this.sunk)
    this.hintUsed.visible = this.goOnButton.visible = false
  }

  private animal(column: number, row: number): Animal {
    const kind = LMVHelper.rnd(1, KINDS)
    const size = this.hScale(80)
    const pose = { ...this.home(column, row), width: size, height: size, anchor: 0.5 }
    return { kind, sprite: this.round.add(this.sprite(`jq_dwddp_ballBlue${kind}`, pose), this.field) }
  }

  private home(column: number, row: number) {
    const cell = this.hScale(LENGTH) / SIDE
    return { x: (column + 0.5) * cell, y: (row + 0.5) * cell }
  }

  private press(animal?: Animal) {
    if (!animal) return
    this.goOn()
    this.sound('jq_dwddp_click')
    if (this.busy) return
    const before = this.chosen
    this.choose()
    if (before && this.board.areNeighbours(before, animal)) this.swap(before, animal)
    else if (animal !== before) this.choose(animal)
  }

  private choose(animal?: Animal) {
    if (this.chosen) this.chosen.sprite.alpha = 1
    this.chosen = animal
    if (animal) animal.sprite.alpha = 0.5
  }

  private swap(a: Animal, b: Animal) {
    this.busy = true
    this.board.swap(a, b)
    const lines = this.board.matches()
    this.sound(lines.length ? 'jq_dwddp_success' : 'jq_dwddp_fail')
    if (lines.length) return this.move(a, b, { done: () => this.clear(lines) })
    this.board.swap(a, b)
    const back = () => {
      this.round.details.wrong++
      this.busy = false
    }
    this.move(a, b, { repeat: 1, yoyo: true, done: back })
  }

  /** What is under way goes on when time is up, so it belongs to the visit. */
  private move(a: Animal, b: Animal, { done, ...way }: { repeat?: number; yoyo?: boolean; done: () => void }) {
    const [from, to] = [a, b].map(({ sprite: { x, y } }) => ({ x, y }))
    this.visit.tween(b.sprite, from, 400, way)
    this.visit.tween(a.sprite, to, 400, { ...way, done })
  }

  private clear(lines: Animal[][]) {
    const gone = new Set(lines.flat())
    this.round.details.right++
    this.sink(-sinking[LMV.game_precision - 1])
    for (const { sprite } of gone) {
      const grown = { scaleX: 1.5 * sprite.scaleX, scaleY: 1.5 * sprite.scaleY, alpha: 0 }
      this.visit.tween(sprite, grown, 200, { done: () => this.gone(sprite) })
    }
    this.board.replace(gone)
    this.visit.after(200, () => this.fall())
  }

  private gone(sprite: Sprite) {
    sprite.remove()
    this.scoreUp(POINTS)
    this.panel.write({ score: LMV.game_grade_score })
  }

  private fall() {
    for (const [place, { sprite }] of this.board.balls.entries()) {
      const { y } = this.home(place % SIDE, Math.floor(place / SIDE))
      if (sprite.y !== y) this.visit.tween(sprite, { y }, 400)
    }
    this.visit.after(400, () => this.land())
  }

  private land() {
    if (!this.round.live) return
    if (LMV.game_grade_score >= this.round.details.target) this.end(() => this.round.win())
    else this.settle()
  }

  /** Lines that are there by chance vanish as well. A board without any move is exchanged for a new one. */
  private settle() {
    const lines = this.board.matches()
    this.busy = lines.length > 0
    if (this.busy) {
      this.sound('jq_dwddp_success')
      return this.clear(lines)
    }
    if (this.board.moves().length) return
    for (const { sprite } of this.board.balls) sprite.remove()
    this.board.fill()
    this.settle()
  }

  private hint() {
    if (this.busy || this.hintUsed.visible) return
    this.hintUsed.visible = true
    this.choose()
    const { ball, to } = LMVHelper.pick(LMVHelper.pick(this.board.moves()))
    this.swap(ball, to)
  }

  private sink(pixels: number) {
    this.sunk = Math.max(this.sunk + pixels, 0)
    const { naturalWidth, naturalHeight, scaleY } = this.bar
    this.bar.clip = new Path2D()
    this.bar.clip.rect(0, this.sunk / scaleY, naturalWidth, naturalHeight)
  }

  private pause() {
    this.countdown.hold()
    this.goOnButton.visible = true
  }

  private goOn() {
    this.countdown.go()
    this.goOnButton.visible = false
  }

  private end(grade: () => void) {
    this.reset()
    grade()
  }
}
