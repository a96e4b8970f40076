import { Feedback } from '../../../core/feedback.ts'
import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { type Eye, Group, type Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { countdown } from '../../shared/time.ts'
import { printed } from '../eye-prints.ts'
import { parted } from '../eyes.ts'
import { numberEnds, SIZE } from './measures.ts'
import { type Box, pictures } from './pictures.ts'

/** By precision: how many parts differ. */
const counts = [4, 5, 6, 7, 8]
/** How many of `pictures` are easy: the first ones in the list. They are for precisions 1 and 2. */
const EASY = 5

const SECONDS = 120
const LIVES = 5
const POINTS = 50

/** Design pixels from the middle line to the middles of both pictures. */
const middles = { left: -146, right: 252 }
const eyes: Eye[] = ['left', 'right']

/** A part that differs, in both pictures, each with a circle that closes around it when it's found. */
interface Difference {
  parts: Sprite[]
  circles: Sprite[]
  found: boolean
}

/** Two pictures are compared. Without the pattern each eye sees one of them. */
export default class SpotTheDifference extends LMVGame {
  private panel!: Panel<keyof typeof numberEnds>
  private feedback!: Feedback
  /** The picture's number, so that it doesn't come twice in a row. */
  private picture?: number
  private sides!: Record<Eye, Group>
  private differences: Difference[] = []
  /** Lasts as long as the clock runs and the pictures take presses. */
  private search!: Scope

  override create() {
    this.panel = this.visit.add(this.scoreboard('tsa_zcy_scoreboard', numberEnds, { height: 63, type: 14 }))
    this.feedback = new Feedback(this, { x: this.width / 2, y: this.hScale(63), anchorX: 0.5 })
    super.create()
  }

  start() {
    const round = this.openRound({ target: this.byPrecision(counts) })
    this.search = round.part()
    this.showPictures()
    this.tell()
    const tell = (left: number) => this.panel.write({ time: LMVHelper.clock(left) })
    countdown(this.search, SECONDS, tell, () => round.lose())
  }

  private get left() {
    return this.differences.filter(({ found }) => !found).length
  }

  private tell() {
    this.panel.write({ lives: LIVES - this.round.details.wrong, rest: this.left, score: this.earned })
  }

  private showPictures() {
    const isEasy = this.precision < 3
    const fitting = [...pictures.keys()].filter(k => k < EASY === isEasy && k !== this.picture)
    this.picture = LMVHelper.pick(fitting)
    this.sides = { left: this.addSide('left'), right: this.addSide('right') }
    for (const eye of eyes) {
      const base = this.addPart(eye, 'bg', [0, 0, SIZE, SIZE])
      this.search.press(base, () => this.miss())
    }
    this.differences = []
    for (const { letter, box } of LMVHelper.shuffle(pictures[this.picture].parts)) {
      const differs = this.differences.length < this.round.details.target
      const variants = differs ? LMVHelper.shuffle([1, 2]) : [1, 1]
      const parts = eyes.map((eye, k) => this.addPart(eye, `${letter}${variants[k]}`, box))
      if (differs) this.addDifference(parts)
    }
  }

  private addSide(eye: Eye) {
    const place = { x: this.width / 2 + this.hScale(middles[eye]), y: this.hScale(384) }
    return this.round.add(new Group(parted() ? { ...place, eye, ownHalfOnly: true } : place))
  }

  private addPart(eye: Eye, name: string, [across, down, width, height]: Box) {
    const picture = this.layer.files.frame(`tsa_zcy_${pictures[this.picture!].name}_${name}`)
    const print = printed(this, picture, eye, this.hScale(width), this.hScale(height))
    // Pictures lie on whole pixels, or small parts would blur.
    const x = Math.round(this.hScale(across) - print.width / 2)
    const y = Math.round(this.hScale(down) - print.height / 2)
    return this.sides[eye].add(this.sprite(print, { x, y }))
  }

  private addDifference(parts: Sprite[]) {
    const circles = parts.map(({ parent, centerX: x, centerY: y, width, height }) => {
      const size = Math.max(width, height) + this.hScale(10)
      return parent!.add(this.sprite('tsa_zcy_circle', { x, y, width: size, height: size, anchor: 0.5 }))
    })
    const difference = { parts, circles, found: false }
    this.differences.push(difference)
    for (const part of parts) this.search.press(part, () => this.find(difference), { wanted: () => !difference.found })
  }

  private find(difference: Difference) {
    if (difference.found) return
    difference.found = true
    this.round.details.right++
    this.scoreUp(POINTS)
    this.tell()
    this.feedback.show('right')
    this.sound('tsa_zcy_correct')
    if (!this.left) this.search.close()
    const done = () => {
      if (!this.left) this.round.win()
    }
    for (const circle of difference.circles) this.round.animate(circle, this.frames('tsa_zcy_circle'), 18, { done })
  }

  private miss() {
    this.round.details.wrong++
    this.tell()
    this.feedback.show('wrong')
    this.sound('tsa_zcy_wrong')
    if (this.round.details.wrong === LIVES) this.round.lose()
  }
}
