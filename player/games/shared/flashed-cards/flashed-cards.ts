import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { Group, type Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'

/** By precision. */
const boards = [
  { columns: 3, rows: 3, marked: 3 },
  { columns: 4, rows: 3, marked: 4 },
  { columns: 4, rows: 4, marked: 5 },
  { columns: 5, rows: 4, marked: 6 },
  { columns: 5, rows: 5, marked: 7 },
]

/** In design pixels. */
export interface Layout {
  /** From one card to the next. */
  pitch: number
  card: number
  cross: number
  /** How much wider and higher the box is than its cards with their gaps. */
  margin: number
  /** Where in the box the middle of the first card lies. */
  first: readonly [x: number, y: number]
}

export interface Rules {
  /** Points for the first right card, for the second, and for each card after that. */
  points: readonly [number, number, number]
  pointsLost: number
  /** Milliseconds in which a card turns over. */
  flip: number
  /** The cards' sound comes when the faces begin to turn back, not when they have turned. */
  heardTurning?: boolean
  /** If set, the board makes a quarter turn after the flash. It turns back this many ms after the last press. */
  turnsBackAfter?: number
}

interface Card {
  back: Sprite
  /** Only marked cards have a face. */
  face?: Sprite
  isUp: boolean
}

/** Some cards of a board show their marked faces for a moment. Then the patient presses exactly these. */
export abstract class FlashedCards extends LMVGame {
  protected abstract readonly rules: Rules
  protected abstract readonly layout: Layout
  /** Milliseconds for which the faces are seen, by precision. */
  protected abstract readonly showing: readonly number[]
  /** Whether a face comes only once its back is gone, as on a real card. If not, both change at once. */
  protected abstract readonly faceWaits: boolean
  protected abstract back(): Frame
  /** The face of the marked card with this number. */
  protected abstract face(marked: number): Sprite
  protected abstract cross(): Frame

  protected get boxIsSeen() {
    return true
  }

  private board!: Group
  private cards: Card[] = []
  /** The part of the round that ends with the last press. */
  protected answering!: Scope

  private get marked() {
    return this.cards.filter(({ face }) => face)
  }

  override create() {
    this.backdrop(`${this.id}_bg`, this.width, this.height)
    super.create()
  }

  start() {
    const { columns, rows, marked } = this.byPrecision(boards)
    const round = this.openRound({ target: marked })
    this.answering = round.part()
    this.board = round.add(new Group({ x: this.width / 2, y: this.height / 2 }))

    const { pitch, margin, first } = this.layout
    const width = this.hScale(pitch) * columns + this.hScale(margin)
    const height = this.hScale(pitch) * rows + this.hScale(margin)
    const box = this.sprite(`${this.id}_box`, { width, height, anchor: 0.5, visible: this.boxIsSeen })
    this.board.add(box)
    const places = Array.from({ length: columns * rows }, (_, i) => ({
      x: this.hScale(first[0]) + this.hScale(pitch) * (i % columns) - width / 2,
      y: this.hScale(first[1]) + this.hScale(pitch) * Math.floor(i / columns) - height / 2,
    }))
    this.lay(places, LMVHelper.shuffle(places).slice(0, marked))

    this.sound(`${this.id}_addBox`)
    round.tween(box, { scaleX: -box.scaleX }, 400, { done: () => this.deal() })
  }

  /** Adds the faces beneath all backs: if a face lay on a light back, the wrong eye would see it, too. */
  private lay(places: { x: number; y: number }[], marked: typeof places) {
    const height = this.hScale(this.layout.card)
    const unseen = { width: 0, height, anchor: 0.5 }
    const faces = marked.map((place, k) => this.board.add(Object.assign(this.face(k), unseen, place)))
    this.cards = places.map(place => ({
      back: this.board.add(this.sprite(this.back(), { ...unseen, ...place })),
      face: faces[marked.indexOf(place)],
      isUp: false,
    }))
  }

  private deal() {
    const width = this.hScale(this.layout.card)
    this.cards.forEach(({ back }, i) => {
      const done = () => i === this.cards.length - 1 && this.flash()
      this.round.tween(back, { width }, 100, { delay: 100 * i, done })
    })
  }

  private flash() {
    const { marked, rules, round } = this
    this.turnUp(marked)
    round.after(rules.flip + this.byPrecision(this.showing), () => {
      for (const card of marked) {
        card.isUp = false
        this.turnOver(card.face!, card.back)
      }
      round.after(rules.heardTurning ? 0 : rules.flip, () => this.sound(`${this.id}_addCard`))
      round.after(rules.flip, () => {
        if (rules.turnsBackAfter === undefined) this.ask()
        else round.tween(this.board, { angle: LMVHelper.pick([90, -90]) }, 1000, { done: () => this.ask() })
      })
    })
  }

  private turnUp(cards: Card[]) {
    this.sound(`${this.id}_addCard`)
    for (const card of cards) {
      card.isUp = true
      this.turnOver(card.back, card.face!)
    }
  }

  private turnOver(from: Sprite, to: Sprite) {
    const wait = this.faceWaits ? this.rules.flip / 2 : 0
    const time = this.rules.flip - wait
    this.round.tween(from, { width: 0 }, time)
    this.round.tween(to, { width: this.hScale(this.layout.card) }, time, { delay: wait })
  }

  protected ask() {
    for (const card of this.cards) {
      this.answering.press(card.back, () => this.choose(card), { wanted: () => !!card.face && !card.isUp })
    }
  }

  private choose(card: Card) {
    if (card.isUp) return
    if (card.face) this.hit(card)
    else this.miss(card)
  }

  private hit(card: Card) {
    const { details } = this.round
    this.turnUp([card])
    this.scoreUp(this.rules.points[Math.min(details.right, 2)])
    details.right++
    if (details.right === details.target) this.finish(true)
  }

  private miss({ back: { x, y } }: Card) {
    this.round.details.wrong++
    const size = this.hScale(this.layout.cross)
    this.board.add(this.sprite(this.cross(), { x, y, width: size, height: size, anchor: 0.5 }))
    this.scoreDown(this.rules.pointsLost)
    this.sound(`${this.id}_wrong`)
    this.turnUp(this.marked.filter(({ isUp }) => !isUp))
    this.finish(false)
  }

  /** The patient sees how the last press was answered before the round ends. */
  private finish(won: boolean) {
    const { round, rules } = this
    this.answering.close()
    const end = () => this.end(won)
    if (rules.turnsBackAfter === undefined) round.after(rules.flip + (won ? 0 : 1000), end)
    else {
      const done = () => round.after(500, end)
      round.tween(this.board, { angle: 0 }, 1000, { delay: rules.turnsBackAfter, done })
    }
  }

  protected end(won: boolean) {
    this.board.remove()
    if (won) this.round.win()
    else this.round.lose()
  }
}
