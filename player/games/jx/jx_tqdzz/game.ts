import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import type { Point } from '../../../stage/actor.ts'
import type { Scope } from '../../../stage/scope.ts'
import { levels } from './levels.ts'
import { type Pole, Ring } from './ring.ts'
import { TopView } from './top-view.ts'

/** Height of a ring seen from above, in design pixels. All other pictures are scaled by the same factor. */
const CIRCLE = 85
/** In design pixels: `bottoms` from the top to the poles' lower ends, `foot` from there up to the lowest rings. */
const oneRow = { bottoms: [578], foot: 24, poleHeight: 1, ringSize: 1 }
/** Two rows of poles have room only for lower poles and smaller rings. */
const twoRows = { bottoms: [739, 491], foot: 19, poleHeight: 0.8, ringSize: 0.8 }
/** From ring to ring on a pole, as a share of a ring's height. */
const PITCH = 0.4
/** A ring can come off once its lower edge is no further below the pole's tip than this share of its height. */
const LOOSE = 1.1
/** A ring that has just come off still reaches below the pole's tip, by this share of its height. */
const FREE = 0.5

/** Rings are sorted by their kinds, one at a time. On which pole a ring lands is decided in the view from above. */
export default class RingSorting extends LMVGame {
  private poles: Pole[] = []
  private view!: TopView
  /** Rings can be taken while this lives: not while one settles. */
  private hands!: Scope

  private get level() {
    return this.byPrecision(levels)
  }

  private get layout() {
    return this.level.rows.length > 1 ? twoRows : oneRow
  }

  private get artScale() {
    return (CIRCLE * this.height) / 768 / this.layer.files.frame('jx_tqdzz_circle_00').height
  }

  override create() {
    super.create()
    this.demonstrate()
  }

  start() {
    this.openRound()
    this.play.after(1000 * this.level.seconds, () => this.round.lose())
    this.poles = this.level.rows.flatMap((count, row) => this.addRow(count, this.hScale(this.layout.bottoms[row])))
    this.view = this.play.add(new TopView(this, this.play, this.artScale, this.poles))
    this.deal()
    this.offerRings()
  }

  private addRow(count: number, y: number): Pole[] {
    return Array.from({ length: count }, (_, k) => {
      const post = this.sprite(`jx_tqdzz_pedestal_${this.level.room}`, { y, anchorY: 1, scale: this.artScale })
      post.x = this.width / 2 + (1.5 * k - (1.5 * count - 0.5) / 2) * post.width
      post.scaleX *= this.level.wide
      post.scaleY *= this.layout.poleHeight
      return { post: this.play.add(post), rings: [] }
    })
  }

  /** Deals the rings. Each pole in use begins with one of the first colour, so that no board is already sorted. */
  private deal() {
    const { colours, room } = this.level
    const poles = this.poles.slice(0, Math.max(colours, 2))
    for (let k = 0; k < colours * room; k++) {
      const colour = Math.floor(k / room)
      const pole =
        poles.find(({ rings }) => !rings.length) ?? LMVHelper.pick(poles.filter(({ rings }) => rings.length < room))
      const frames = this.frames(`jx_tqdzz_doughnut_${this.precision - 1}${colour}`)
      const ring = this.play.add(new Ring(colour, frames, this.layout.ringSize * this.artScale))
      ring.look = this.lookOn(pole)
      Object.assign(ring, this.seat(ring, pole, pole.rings.length))
      pole.rings.push(ring)
    }
  }

  private lookOn({ rings }: Pole) {
    return rings.length === this.level.room - 1 ? 'last' : 'below'
  }

  private seat({ height }: Ring, { post }: Pole, place: number): Point {
    return { x: post.centerX, y: post.y - place * PITCH * height - this.hScale(this.layout.foot) }
  }

  /** Lets the uppermost rings be taken. */
  private offerRings() {
    this.hands = this.play.part()
    for (const pole of this.poles) {
      const ring = pole.rings.at(-1)
      if (ring) this.offer(ring, pole)
    }
    this.view.refresh()
  }

  private offer(ring: Ring, pole: Pole) {
    const seat = { x: ring.x, y: ring.y }
    /** How far above `to` the ring is carried, once it's off its pole. */
    let lift: number | undefined
    this.hands.drag(ring, {
      start: () => ring.toFront(),
      move: to => {
        lift ??= this.slide(ring, pole, seat, to)
        if (lift === undefined) return
        Object.assign(ring, { x: to.x, y: to.y - lift })
        this.view.carry(ring)
      },
      drop: () => {
        if (lift === undefined) Object.assign(ring, seat)
        else this.letGo(ring, pole)
      },
      interrupted: () => {
        if (lift !== undefined) return this.settle(ring, pole, 100)
        Object.assign(ring, seat)
      },
    })
  }

  /** Moves a ring along its pole. Gives `lift` when it comes off, near the tip. */
  private slide(ring: Ring, pole: Pole, seat: Point, to: Point) {
    const free = pole.post.top + FREE * ring.height
    if (to.y > pole.post.top + LOOSE * ring.height) {
      Object.assign(ring, { x: seat.x, y: Math.min(to.y, seat.y) })
      return
    }
    // A ring comes off its pole only near the tip. If it was jerked past the tip, it isn't off yet.
    if (to.y <= free) {
      Object.assign(ring, to)
      return
    }
    pole.rings.pop()
    ring.look = 'lifted'
    this.sound('jx_tqdzz_get')
    this.view.refresh()
    this.view.toFront()
    return to.y - free
  }

  private letGo(ring: Ring, from: Pole) {
    const { aim } = this.view
    const isRight = aim !== undefined && aim.rings.length < this.level.room
    const answer = isRight ? 'right' : 'wrong'
    this.round.details[answer]++
    this.round.details.move++
    this.sound(`jx_tqdzz_${answer}`)
    this.view.answer(isRight)
    if (isRight) this.settle(ring, aim, 500)
    else this.settle(ring, from, 100)
  }

  private settle(ring: Ring, pole: Pole, ms: number) {
    this.hands.end()
    this.lower(this.play, ring, pole, ms, () => {
      pole.rings.push(ring)
      this.view.letGo()
      this.offerRings()
      if (this.isSorted) this.win()
    })
  }

  /** Lets a ring sink from the tip of the pole. The last ring that fits onto the pole is put into its place at once. */
  private lower(scope: Scope, ring: Ring, pole: Pole, ms: number, done?: () => void) {
    const seat = this.seat(ring, pole, pole.rings.length)
    const look = this.lookOn(pole)
    const y = look === 'last' ? seat.y : pole.post.top + LOOSE * ring.height
    Object.assign(ring, { x: seat.x, y, look })
    scope.tween(ring, { y: seat.y }, ms, { done })
  }

  /** Each colour has a pole to itself. */
  private get isSorted() {
    const stacks = this.poles.map(({ rings }) => new Set(rings.map(({ colour }) => colour))).filter(({ size }) => size)
    return stacks.length === this.level.colours && stacks.every(({ size }) => size === 1)
  }

  private win() {
    this.scoreUp(this.level.points)
    this.round.win()
  }

  /** When the patient has just come, a hand shows a move, over and over, until something is pressed. */
  private demonstrate() {
    const { poles, view } = this
    const to = poles.findIndex(({ rings }) => !rings.length || rings.length === this.level.room - 1)
    const from = poles[to - 1] ?? poles[1]
    const ring = from.rings.at(-1)!
    const seated = { x: ring.x, y: ring.y, frame: ring.frame }
    const lifted = poles[to].post.top + FREE * ring.height

    const guide = this.play.part()
    const { width, height } = ring
    const border = guide.add(this.sprite('jx_tqdzz_select', { width, height, anchorX: 0.5, anchorY: 1, alpha: 0 }))
    const hand = guide.add(this.sprite('jx_tqdzz_hand', { scale: this.artScale, anchorX: 0.5 }))
    const [open, pressing] = this.frames('jx_tqdzz_hand')
    const follow = () => {
      Object.assign(border, { x: ring.x, y: ring.y })
      Object.assign(hand, { x: ring.x, y: ring.y - ring.height / 2 })
    }
    follow()
    guide.step(follow)

    const take = () => {
      hand.frame = pressing
      border.alpha = 1
      from.rings.pop()
      ring.look = 'lifted'
      view.refresh()
      view.carry(ring, lifted)
      guide.tween(ring, { y: lifted }, 400)
    }
    const carry = () => {
      for (const one of [ring, border, hand]) one.toFront()
      guide.tween(ring, { x: poles[to].post.centerX }, 800, { each: () => view.carry(ring, lifted) })
    }
    const letGo = () => {
      hand.frame = open
      border.alpha = 0
      this.lower(guide, ring, poles[to], 800)
    }
    const putBack = () => {
      if (!from.rings.includes(ring)) from.rings.push(ring)
      Object.assign(ring, seated)
      view.letGo()
      view.refresh()
    }
    const show = () => {
      hand.alpha = 1
      guide.after(300, take)
      guide.after(700, carry)
      guide.after(1500, letGo)
      guide.after(2300, () => guide.tween(hand, { alpha: 0 }, 500))
      guide.after(2800, putBack)
    }
    guide.after(1000, () => {
      show()
      guide.every(3000, show)
    })
    guide.onEnd(putBack)
    guide.press(null, () => guide.end(), { anyButton: true })
  }
}
