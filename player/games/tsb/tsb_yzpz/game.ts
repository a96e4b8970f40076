import { LMVHelper } from '../../../core/helper.ts'
import { type Context, Drawing, type Eye, Group, Label, type Sprite } from '../../../stage/actor.ts'
import { eyeCyan, eyeRed, onBlack } from '../../../stage/glasses.ts'
import { Numbers } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { StagePictureGame } from '../../shared/stage-picture.ts'
import { drain } from '../../shared/time.ts'
import { numberEnds } from './measures.ts'
import { words } from './words.ts'

/** By precision: words of a round, their letters, and seconds to spell them. */
const levels = [
  { words: 11, letters: 3, seconds: 90 },
  { words: 10, letters: 4, seconds: 100 },
  { words: 9, letters: 5, seconds: 100 },
  { words: 8, letters: 6, seconds: 110 },
  { words: 7, letters: 7, seconds: 120 },
]

const POINTS = 20
/** Milliseconds from a peck until the duck may walk again. */
const PECK = 400

/** In each row the columns in which there is room for a bubble. */
const rows = [[1, 2, 3, 4, 5, 6], [1, 2, 3, 4, 5, 6, 7], [7]]

/** The first of the five frames that the duck has for each motion. */
const motions = { walk: { right: 0, left: 5 }, peck: { right: 10, left: 15 } }

interface Bubble {
  /** The bubble with its letter. */
  whole: Group
  skin: Sprite
  letter: Label
  /** In degrees: bubbles are a little askew. */
  angle: number
}

/** A duck pops bubbles with the letters of a word, in their order. Each letter is for one eye only. */
export default class BubbleSpeller extends StagePictureGame {
  private panel!: Numbers<keyof typeof numberEnds>
  private wordsToCome: string[] = []

  private word = ''
  /** Timers and things that last until the next word. */
  private spelling!: Scope
  private bubbles: Bubble[] = []
  /** How many letters of the word have burst with their bubbles. */
  private found = 0
  private lastEye: Eye = 'left'

  private duck!: Sprite
  private duckFollows = false
  private duckLooks: 'right' | 'left' = 'right'
  private isWalking = false
  private mayWalkAt = 0

  override create() {
    this.backdrop('tsb_yzpz_bg')
    this.panel = this.visit.add(new Numbers())
    for (const slot of Object.keys(numberEnds) as (keyof typeof numberEnds)[]) {
      const place = { ...this.at(numberEnds[slot], 34), anchorX: 1, anchorY: 0.5 }
      this.panel.place(slot, new Label('', { size: this.hScale(21), colour: '#fefefe' }, place))
    }
    // With red/blue glasses the eyes take turns, beginning with the right one.
    this.lastEye = 'left'
    this.duckFollows = false
    this.visit.press(null, () => (this.duckFollows = true), { anyButton: true, each: true })
    super.create()
  }

  start() {
    const level = this.byPrecision(levels)
    this.openRound({ target: level.words * level.letters })
    this.wordsToCome = LMVHelper.shuffle(this.byPrecision(words)).slice(0, level.words)

    // It stands behind the bubbles, since it follows the pointer to them.
    this.duck = this.play.add(this.sized('duck', 415, 425, this.at(-24.5, 181)))
    this.duck.anchorX = 0.5
    this.isWalking = false
    this.mayWalkAt = 0
    this.play.step(() => this.duckFollows && this.followPointer())

    const bar = this.play.add(this.sized('scroll', 476, 17, this.at(-238, 650)))
    drain(this.play, bar, level.seconds * 1000, () => this.end(() => this.round.lose()))
    this.showWord()
  }

  private tell() {
    this.panel.write({
      level: this.precision,
      words: this.wordsToCome.length,
      score: this.earned,
    })
  }

  private followPointer() {
    const { duck } = this
    const way = this.layer.input.pointer.x - duck.x
    duck.x += way
    if (!way || this.play.now < this.mayWalkAt) return
    const looks = way > 0 ? 'right' : 'left'
    if (this.isWalking && looks === this.duckLooks) return
    this.duckLooks = looks
    this.moveDuck('walk')
  }

  private moveDuck(motion: keyof typeof motions) {
    this.isWalking = motion === 'walk'
    const first = motions[motion][this.duckLooks]
    const frames = this.frames('tsb_yzpz_duck').slice(first, first + 5)
    const done = () => {
      this.isWalking = false
    }
    this.play.animate(this.duck, [...frames, frames[0]], 24, { done })
  }

  private showWord() {
    this.spelling?.end()
    this.spelling = this.play.part()
    this.word = this.wordsToCome.shift()!
    this.found = 0
    this.tell()
    const places = LMVHelper.shuffle(rows.flatMap((columns, row) => columns.map(column => ({ column, row }))))
    this.bubbles = [...this.word].map((letter, k) => this.addBubble(letter, places[k]))
    this.spelling.add(new Drawing(0, 0, g => this.write(g), this.at(-184, 715)))
  }

  private addBubble(text: string, { column, row }: { column: number; row: number }) {
    const shaken = () => 15 * LMVHelper.rnd(-1, 1)
    const place = this.at(130 * column - 492 + shaken(), 150 * row + 180 + shaken())
    // On square screens the last column would stick out.
    place.x = Math.min(place.x, this.width - this.hScale(65))
    const angle = LMVHelper.rnd(-15, 15)
    const whole = this.spelling.add(new Group({ ...place, angle }))
    const skin = whole.add(this.art(this.bubbleFrames[0], { anchor: 0.4 }))
    skin.onlyWhereOpaque = true
    const eye = this.nextEye()
    const colour = this.layer.halves ? '#ffffff' : onBlack[eye] === eyeRed ? eyeRed : eyeCyan
    const middle = { x: 0.1 * skin.width, anchor: 0.5, eye }
    const letter = whole.add(new Label(text, { size: 120 * skin.scaleY, colour }, middle))
    const bubble = { whole, skin, letter, angle }
    this.spelling.press(skin, () => this.click(bubble))
    return bubble
  }

  private get bubbleFrames() {
    return this.frames(this.layer.halves ? 'tsb_yzpz_qq' : 'tsb_yzpz_qq_hl')
  }

  private nextEye() {
    if (this.layer.halves) return LMVHelper.pick<Eye>(['left', 'right'])
    this.lastEye = this.lastEye === 'left' ? 'right' : 'left'
    return this.lastEye
  }

  /** Writes the word. Letters that have been found are red. */
  private write(g: Context) {
    g.font = `bold ${this.hScale(34)}px Arial, sans-serif`
    g.textAlign = 'center'
    g.textBaseline = 'middle'
    // Through a blue lens red is as dark as the other letters, so found ones have a white line around them.
    g.strokeStyle = '#ffffff'
    g.lineWidth = this.hScale(5)
    g.lineJoin = 'round'
    for (const [k, letter] of [...this.word].entries()) {
      const found = k < this.found
      if (found) g.strokeText(letter, this.hScale(62) * k, 0)
      g.fillStyle = found ? '#ff0000' : '#0c3324'
      g.fillText(letter, this.hScale(62) * k, 0)
    }
  }

  private click(bubble: Bubble) {
    const { text, onStage } = bubble.letter
    if (!onStage) return
    // While a clicked bubble is still bursting, a click on the word's next letter is wrong, unless both are alike.
    const clicked = this.bubbles.filter(({ letter }) => !letter.onStage).length
    if (text === this.word[this.found] && text === this.word[clicked]) this.pop(bubble)
    else this.refuse(bubble)
  }

  private pop({ whole, skin, letter }: Bubble) {
    this.sound(`tsb_yzpz_audio${letter.text}`)
    this.moveDuck('peck')
    this.mayWalkAt = this.play.now + PECK
    letter.remove()
    const done = () => {
      whole.remove()
      this.found++
      this.round.details.right++
      this.scoreUp(POINTS)
      this.tell()
      if (this.found === this.word.length) this.finishWord()
    }
    this.spelling.animate(skin, this.bubbleFrames, 50, { done })
  }

  private finishWord() {
    if (this.wordsToCome.length) this.showWord()
    else this.play.after(1000, () => this.end(() => this.round.win()))
  }

  private refuse({ whole, angle }: Bubble) {
    this.sound('tsb_yzpz_error')
    this.round.details.wrong++
    const [one, other] = [angle + 10, angle - 10]
    this.spelling.tween(whole, { angle: [one, angle, other, angle, one, angle, other, angle] }, 480)
  }

  private end(grade: () => void) {
    grade()
    this.tell()
  }
}
