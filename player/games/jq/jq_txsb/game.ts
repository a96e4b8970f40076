import { chineseOf } from '../../../core/assets.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Actor, type Context, Drawing, Group, Label, type Pose } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Scope } from '../../../stage/scope.ts'
import { button } from '../../shared/button.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { silhouette } from '../../shared/textures.ts'
import { people } from './people.ts'

/** Pairs of cards, by precision. */
const count = [2, 3, 4, 5, 6]

/** Points for a pair, by the number of pairs found in a row before it. */
const scoreAdd = [55, 110, 220]
const SCORE_SUB = 5
/** Wrong pairs that end the round. */
const BLOOD = 8

const [WHITE, DARK] = ['#ffffff', '#3b2a52']
/** Colours of the names, and of tags on which they can be read. */
const colours = [
  { text: '#ff0000', tag: WHITE },
  { text: '#00ff00', tag: DARK },
  { text: '#0000ff', tag: WHITE },
  { text: '#000000', tag: WHITE },
  { text: '#00ffff', tag: DARK },
  { text: '#ff00ff', tag: WHITE },
  { text: '#cccc33', tag: DARK },
  { text: '#ff9900', tag: DARK },
]

const PLACES = 20
const COLUMNS = 5
const PITCH = 150
/** Milliseconds in which a card turns over, and for which a wrong pair is seen. */
const TURN = 200
const [UP, DOWN] = [-1, 1]

interface Figure {
  person: number
  colour: (typeof colours)[number]
}

interface Card {
  figure: Figure
  kind: 'portrait' | 'name'
  /** The card with its two sides. While it's mirrored, it shows its face. */
  whole: Group
  back: Group
  face: Group
  isFound: boolean
}

/** Portraits are learnt with their names, and found again on cards that lie face down. */
export default class FacesAndNames extends StagePictureGame {
  /** The people whom the patient has met on this visit. */
  private known: Figure[] = []
  private lesson!: Scope
  /** The portrait and the name that the lesson teaches. */
  private shown!: Group
  private cards: Card[] = []
  private open?: Card
  private foundInARow = 0
  /** When the last card will have turned, on the round's clock. */
  private turnedAt = 0

  override create() {
    this.backdrop('jq_txsb_bg', this.width, this.height)
    this.known = []
    super.create()
  }

  start() {
    this.openRound({ target: this.byPrecision(count) })
    this.open = undefined
    this.foundInARow = this.turnedAt = 0
    this.openLesson()
    this.learn()
  }

  private openLesson() {
    const lesson = this.round.part()
    this.lesson = lesson
    lesson.add(this.art('jq_txsb_board', { ...this.at(4, 307), anchor: 0.5 }))
    lesson.add(this.art('jq_txsb_font', { ...this.at(4, 307 - 144 / 2), anchor: 0.5 }))
    this.shown = lesson.add(new Group())
    const size = { width: this.hScale(150), height: this.hScale(50) }
    const next = lesson.add(this.art('jq_txsb_btn', { ...this.at(2, 472), ...size, anchor: 0.5 }))
    button(lesson, next, this.frames('jq_txsb_btn'), () => this.learn())
  }

  /** Introduces the next person whom the patient hasn't met, until there are enough for the round. */
  private learn() {
    this.shown.clear()
    if (this.known.length >= this.round.details.target) {
      this.lesson.end()
      return this.lay()
    }
    const figure = this.meet()
    this.shown.add(this.portrait(figure, this.at(-76, 304)))
    this.shown.add(this.name(figure, 34, this.at(-76 + 138, 304)))
  }

  private meet() {
    const { known } = this
    const strangers = [...people.keys()].filter(person => known.every(figure => figure.person !== person))
    const free = colours.filter(colour => known.every(figure => figure.colour !== colour))
    const figure = { person: LMVHelper.pick(strangers), colour: LMVHelper.pick(free) }
    known.push(figure)
    return figure
  }

  private portrait({ person }: Figure, place?: Pose) {
    const size = this.hScale(90)
    return this.sprite(this.frames('jq_txsb_head')[person], { ...place, width: size, height: size, anchor: 0.5 })
  }

  private name({ person, colour }: Figure, type: number, place?: Pose) {
    // On phones the names on the cards would be too small to read.
    const size = Math.max(this.hScale(type), 11)
    const name = people[person][chineseOf(LMV.game_lang)]
    const label = new Label(name, { size, colour: colour.text, font: '黑体' }, { anchor: 0.5 })
    const [width, height] = [label.width + 0.4 * size, 1.5 * size]
    const tag = (g: Context) => {
      g.fillStyle = colour.tag
      g.beginPath()
      g.roundRect(0, 0, width, height, 0.3 * size)
      g.fill()
    }
    const whole = new Group(place)
    whole.add<Actor>(new Drawing(width, height, tag, { anchor: 0.5 }), label)
    return whole
  }

  private lay() {
    const places = LMVHelper.shuffle([...Array(PLACES).keys()])
    const figures = this.known.slice(0, this.round.details.target)
    this.cards = figures.flatMap((figure, k) => [
      this.addCard('portrait', figure, this.portrait(figure), places[2 * k]),
      this.addCard('name', figure, this.name(figure, 20), places[2 * k + 1]),
    ])
    for (const card of this.cards) {
      this.round.press(card.whole, () => this.press(card), { wanted: () => this.canTurn(card) })
    }
  }

  private addCard(kind: Card['kind'], figure: Figure, content: Actor, place: number): Card {
    const at = this.at(-298 + (place % COLUMNS) * PITCH, 158 + Math.floor(place / COLUMNS) * PITCH)
    const whole = this.round.add(new Group(at))
    const back = whole.add(this.side(this.sides[kind], '#000000'))
    const face = whole.add(this.side(this.sides.face, figure.colour.text))
    face.add(content)
    // While its face is up the whole card is mirrored. The face is mirrored once more, so that it reads right.
    face.scaleX = UP
    face.visible = false
    return { figure, kind, whole, back, face, isFound: false }
  }

  /** Art for the cards: portraits and names have different backs, but the same face, on which they are shown. */
  private get sides() {
    const [portrait, name, face] = this.layer.files.series('jq_txsb_back')
    return { portrait, name, face }
  }

  private side(art: Frame, shadow: string) {
    const size = { width: this.hScale(100), height: this.hScale(100), anchor: 0.5 }
    const side = new Group()
    side.add(this.sprite(silhouette(art, shadow), { ...size, x: this.hScale(4), y: this.hScale(3), alpha: 0.5 }))
    side.add(this.sprite(art, size))
    return side
  }

  private canTurn({ isFound }: Card) {
    return !isFound && this.round.now >= this.turnedAt
  }

  private press(card: Card) {
    const { open } = this
    if (!this.canTurn(card)) return
    if (open?.kind === card.kind) return this.refuse(card)
    this.layer.sounds.play('jq_txsb_turn', { volume: 0.7 })
    this.open = open ? undefined : card
    if (!open) this.turn(card, UP)
    else if (open.figure === card.figure) this.hit(open, card)
    else this.miss(open, card)
  }

  private turn(
    { whole, back, face }: Card,
    scaleX: number,
    { delay = 0, done }: { delay?: number; done?: () => void } = {},
  ) {
    const each = () => {
      back.visible = whole.scaleX > 0
      face.visible = !back.visible
    }
    this.turnedAt = this.round.now + delay + TURN
    this.round.tween(whole, { scaleX }, TURN, { delay, each, done })
  }

  /** Shows that a card can't be turned now: its size changes for a moment, on low screens even to nothing. */
  private refuse({ whole, back }: Card) {
    const scale = (this.hScale(0.4) * this.sides.face.width) / this.hScale(100)
    this.turnedAt = this.round.now + 2 * TURN
    const to = { scaleX: back.visible ? scale : -scale, scaleY: scale }
    this.round.tween(whole, to, TURN, { repeat: 1, yoyo: true })
  }

  private hit(first: Card, second: Card) {
    const { details } = this.round
    first.isFound = second.isFound = true
    details.right++
    this.scoreUp(scoreAdd[Math.min(this.foundInARow++, 2)])
    const done = () => {
      this.sound('jq_txsb_right')
      if (this.cards.every(({ isFound }) => isFound)) this.round.win()
    }
    this.turn(second, UP, { done })
  }

  private miss(first: Card, second: Card) {
    const { details } = this.round
    details.wrong++
    this.scoreDown(SCORE_SUB)
    this.foundInARow = 0
    const done = () => {
      for (const card of [first, second]) this.turn(card, DOWN, { delay: TURN })
      this.sound('jq_txsb_wrong')
      if (details.wrong === BLOOD) this.round.lose()
    }
    this.turn(second, UP, { done })
  }
}
