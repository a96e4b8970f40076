import { Feedback } from '../../../core/feedback.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Eye, Point, Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import { eyeRed, onMagenta } from '../../../stage/glasses.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Run } from '../../../stage/scope.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { restThenLives } from '../measures.ts'
import { rows } from './measures.ts'

/** By precision: points for a mole, moles of a round, milliseconds between two of them, and holes in a row. */
const levels = [
  { points: 6, moles: 30, pause: 1300, columns: 3 },
  { points: 8, moles: 35, pause: 1100, columns: 3 },
  { points: 10, moles: 40, pause: 1000, columns: 3 },
  { points: 12, moles: 45, pause: 900, columns: 4 },
  { points: 15, moles: 50, pause: 800, columns: 4 },
]

const LIVES = 10
/** Milliseconds for which a mole stays after the next one has come. */
const LINGER = 300
/** From the middle of a hole to that of the next hole in its row, in design pixels. */
const APART = 200
/** The frames from this one on show a mole going down. */
const GOING = 40
const FPS = 24

interface Mole {
  hole: Point
  eye: Eye
  sprite: Sprite
  is: 'up' | 'struck' | 'going'
  going: Run
}

/** A mallet follows the pointer and strikes moles that peep out of their holes. Each mole is for one eye only. */
export default class WhackAMole extends StagePictureGame {
  private panel!: Panel<keyof typeof restThenLives>
  private feedback!: Feedback
  private holes: Point[] = []
  private moles: Mole[] = []
  private mallet!: Sprite
  private sent = 0

  private get level() {
    return this.byPrecision(levels)
  }

  override create() {
    this.backdrop('tsb_dds_bg')
    this.panel = this.visit.add(this.scoreboard('tsb_dds_panel', restThenLives))
    this.feedback = new Feedback(this, { ...this.at(0, 25), anchorX: 0.5 })
    this.layer.cursor = 'none'
    super.create()
  }

  start() {
    const { moles, pause, columns } = this.level
    const round = this.openRound({ target: moles - LIVES + 1 })
    this.sent = 0
    this.tell()

    this.holes = rows.flatMap(row =>
      Array.from({ length: columns }, (_, column) => this.at((column - (columns - 1) / 2) * APART, row)),
    )
    for (const { x, y } of this.holes) round.add(this.art('tsb_dds_hole', { x, y, anchor: 0.5 }))
    this.moles = []
    round.every(pause, () => this.raise(), moles)

    this.mallet = round.add(this.art('tsb_dds_stick', { anchor: 0.5 }))
    this.followPointer()
    round.step(() => this.followPointer())
    round.press(null, at => this.strike(at), { by: 'mouse', each: true })
    round.release(null, at => this.strike(at), { by: 'finger', each: true })
  }

  private tell() {
    this.panel.write({
      level: this.precision,
      rest: this.level.moles - this.sent,
      lives: LIVES - this.round.details.wrong,
      score: this.earned,
    })
  }

  private followPointer() {
    const { x, y } = this.layer.input.pointer
    Object.assign(this.mallet, { x: x + this.hScale(32), y })
  }

  private raise(eye = LMVHelper.pick<Eye>(['left', 'right'])) {
    const hole = LMVHelper.pick(this.holes.filter(hole => !this.moles.some(mole => mole.hole === hole)))
    const frames = this.framesFor('mole', eye)
    const place = { x: hole.x, y: hole.y + this.hScale(3), anchorX: 0.5, anchorY: 1 }
    const sprite = this.round.add(this.art(frames[0], { ...place, eye }))
    this.mallet.toFront()
    this.visit.animate(sprite, frames.slice(0, GOING), FPS)

    const going = this.round.after(this.level.pause + LINGER, () => this.miss(mole))
    const mole: Mole = { hole, eye, sprite, is: 'up', going }
    this.moles.push(mole)
    this.sent++
    this.tell()
    return sprite
  }

  /** Moles for the left eye and for the right one differ in colour, unless each eye has a half of the screen. */
  private framesFor(name: 'mole' | 'hit', eye: Eye) {
    const look = this.layer.halves ? '1' : onMagenta[eye] === eyeRed ? 'red' : 'blue'
    return this.frames(`tsb_dds_${name}_${look}`)
  }

  private strike({ x, y }: Point) {
    const swing = this.frames('tsb_dds_stick')
    this.round.animate(this.mallet, [...swing, swing[0]], FPS)

    const mole = this.moles.find(
      ({ sprite: { left, right, top, bottom } }) => x > left && x < right && y > top && y < bottom,
    )
    if (!mole || mole.is === 'going') {
      this.feedback.show('wrong')
      this.sound('tsb_dds_wrong')
    } else if (mole.is === 'up') this.hit(mole)
  }

  private hit(mole: Mole) {
    mole.going.stop()
    this.feedback.show('right')
    this.sound('tsb_dds_right')
    this.round.details.right++
    this.scoreUp(this.level.points)
    this.leave(mole, 'struck', this.framesFor('hit', mole.eye))
  }

  private miss(mole: Mole) {
    this.round.details.wrong++
    this.leave(mole, 'going', this.framesFor('mole', mole.eye).slice(GOING))
  }

  private leave(mole: Mole, is: 'struck' | 'going', frames: readonly Frame[]) {
    mole.is = is
    const done = () => {
      mole.sprite.remove()
      this.moles = this.moles.filter(other => other !== mole)
    }
    this.visit.animate(mole.sprite, frames, FPS, { done })
    this.tell()

    const { right, wrong } = this.round.details
    if (wrong === LIVES) this.round.lose()
    else if (right + wrong === this.level.moles) this.round.win()
  }
}
