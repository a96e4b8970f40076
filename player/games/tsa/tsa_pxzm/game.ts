import { LMVGame } from '../../../core/game.ts'
import { LMVHelper } from '../../../core/helper.ts'
import { LMV } from '../../../core/lmv.ts'
import { type Context, Drawing, type Eye, Group, type Sprite } from '../../../stage/actor.ts'
import type { Panel } from '../../../stage/panel.ts'
import type { Scope } from '../../../stage/scope.ts'
import { countdown } from '../../shared/time.ts'
import { words } from '../../shared/words.ts'
import { parted, partedByColour, seenBy } from '../eyes.ts'
import { numberEnds } from './measures.ts'

/** By precision: letters of a word and of each row, their size in design pixels, and how many wrong clicks lose. */
const levels = [
  { letters: 3, size: 96, lives: 1 },
  { letters: 4, size: 66, lives: 2 },
  { letters: 5, size: 55, lives: 3 },
  { letters: 6, size: 49, lives: 4 },
  { letters: 7, size: 44, lives: 5 },
]

const GAP = 8
const SECONDS = 30
const POINTS = 33
const POINTS_LOST = 2

interface Tile {
  row: number
  /** Whether its letter is the one that the word needs in this row. */
  isRight: boolean
  letter: Sprite
  /** Takes the presses. */
  area: Sprite
}

/** A word is spelled letter by letter, one in each row. Without the pattern each letter is for one eye only. */
export default class SpellTheWord extends LMVGame {
  private panel!: Panel<'level' | 'lives' | 'score' | 'time'>
  private box!: Sprite
  /** Place of the word in the list of its level. */
  private chosen = 0
  private tiles: Tile[] = []
  /** The letters, the word above them and what flashes over them. */
  private board!: Group
  /** Right clicks since the last wrong one. */
  private run = 0
  /** Lasts as long as letters can be clicked. */
  private search!: Scope
  /** Counts the seconds, until the complete word is spoken or the last life is lost. */
  private countdown!: Scope

  private get level() {
    return this.byPrecision(levels)
  }

  private get word() {
    return this.byPrecision(words)[this.chosen]
  }

  private get found() {
    return this.round.details.right
  }

  override create() {
    const picture = this.layer.files.frame('tsa_pxzm_bg')
    const scale = this.height / picture.height
    const middle = { x: this.width / 2, visible: parted() }
    this.backdrop('tsa_pxzm_bg', picture.width * scale, this.height).visible = parted()
    this.panel = this.visit.add(this.scoreboard('tsa_pxzm_panel', numberEnds))
    this.box = this.visit.add(this.sprite('tsa_pxzm_box', { ...middle, y: this.hScale(127), scale, anchorX: 0.5 }))
    super.create()
  }

  start() {
    const { letters, lives } = this.level
    const round = this.openRound({ target: letters })
    this.run = 0
    this.search = round.part()
    this.countdown = round.part()
    this.panel.write({ level: this.precision, lives, score: 0 })
    this.layOut()

    countdown(this.countdown, SECONDS, left => this.panel.write({ time: left }))
    this.search.after(SECONDS * 1000, () => {
      this.panel.write({ time: 0 })
      round.lose()
    })
  }

  private layOut() {
    const { letters } = this.level
    this.chosen = LMVHelper.rnd(0, 29)
    this.board = this.play.add(new Group())
    this.board.add(new Drawing(0, 0, g => this.write(g), { x: this.width / 2, y: this.box.top + this.hScale(80) }))

    const others = [...'abcdefghijklmnopqrstuvwxyz'].filter(letter => !this.word.includes(letter))
    const eyes = eyesFor(letters * letters)
    this.tiles = [...this.word].flatMap((wanted, row) => {
      const right = LMVHelper.rnd(0, letters - 1)
      return Array.from({ length: letters }, (_, column) => {
        const isRight = column === right
        const letter = this.letter(isRight ? wanted : LMVHelper.pick(others), eyes.pop()!)
        return { row, isRight, ...this.addTile(letter, row, column) }
      })
    })
    for (const tile of this.tiles) {
      // On phones a finger is larger than a tile: near the middle of the wanted letter it means that letter.
      const isWanted = () => tile.isRight && tile.row === this.found
      this.search.press(tile.area, () => this.click(tile), tile.isRight ? { wanted: isWanted } : {})
    }
  }

  /** Red for the left eye and blue for the right one, where colour parts the eyes. */
  private letter(letter: string, eye: Eye) {
    const look = partedByColour() ? `1${eye === 'left' ? 1 : 0}` : `0${LMVHelper.rnd(0, 4)}`
    return this.sprite(`tsa_pxzm_${letter}_${look}`, seenBy(eye))
  }

  private addTile(letter: Sprite, row: number, column: number) {
    const { letters, size } = this.level
    const side = this.hScale(size)
    const fromMiddle = (place: number) => (place - (letters - 1) / 2) * (side + this.hScale(GAP))
    const x = this.width / 2 + fromMiddle(column)
    const y = this.box.top + (this.box.height * 323) / 576 + fromMiddle(row)
    const pose = { x, y, width: side, height: side, anchor: 0.5 }
    this.board.add(Object.assign(letter, pose))
    return { letter, area: this.board.add(this.sprite('tsa_pxzm_letter_bg', { ...pose, alpha: 0 })) }
  }

  /** Writes the word, with its next letter enlarged. */
  private write(g: Context) {
    const word = this.word.toUpperCase()
    const next = Math.min(this.found, word.length - 1)
    let width = 0
    const parts = [
      { text: word.slice(0, next), size: 48, colour: '#fff' },
      { text: word[next], size: 88, colour: '#f6b106' },
      { text: word.slice(next + 1), size: 48, colour: '#fff' },
    ].map(({ text, size, colour }) => {
      const font = `bold ${this.hScale(size)}px Verdana, sans-serif`
      g.font = font
      const x = width
      width += g.measureText(text).width
      return { text, colour, font, x }
    })
    g.translate(-width / 2, 0)
    g.lineJoin = 'round'
    g.shadowOffsetX = g.shadowOffsetY = 3
    g.shadowBlur = 5
    g.shadowColor = 'rgba(0, 0, 0, 0.5)'
    // A dark rim beneath all letters: through the red lens white and orange are as light as the page.
    g.strokeStyle = '#3b2a52'
    g.lineWidth = this.hScale(12)
    for (const { text, font, x } of parts) {
      g.font = font
      g.strokeText(text, x, 0)
    }
    // A white line around orange letters, which the blue lens makes dark.
    g.strokeStyle = '#fff'
    g.lineWidth = this.hScale(6)
    for (const { text, colour, font, x } of parts) {
      g.font = font
      if (colour !== '#fff') g.strokeText(text, x, 0)
      g.fillStyle = colour
      g.fillText(text, x, 0)
    }
  }

  private click(tile: Tile) {
    if (tile.isRight && tile.row === this.found) this.find(tile)
    else this.miss(tile)
  }

  /** A picture in a letter's place, `share` times as large as the letter. */
  private over({ x, y }: Sprite, key: string, share = 1) {
    const side = share * this.hScale(this.level.size)
    return this.sprite(`tsa_pxzm_${key}`, { x, y, width: side, height: side, anchor: 0.5 })
  }

  private find({ letter }: Tile) {
    this.round.details.right++
    this.sound(`tsa_pxzm_voice_right${this.run++}`)
    this.scoreUp(POINTS)
    this.panel.write({ score: this.earned })
    if (this.found === this.word.length) this.search.close()

    const { scaleX, scaleY } = letter
    const growth = this.layer.halves ? 1.02 : 1.04
    Object.assign(letter, { scaleX: growth * scaleX, scaleY: growth * scaleY })
    const glow = this.board.addBehind(this.over(letter, 'lighten', 1.5))
    const cover = this.board.add(this.over(letter, 'cover_right'))
    const star = this.board.add(this.over(letter, 'award'))
    const done = () => {
      Object.assign(letter, { scaleX, scaleY })
      for (const one of [glow, cover, star]) one.remove()
      if (this.found === this.word.length) this.speak()
    }
    this.round.animate(star, this.frames('tsa_pxzm_award'), 24, { done })
  }

  /** Says the complete word once, though the stars of several letters may call this after the last letter is found. */
  private speak() {
    if (!this.countdown.live) return
    this.countdown.close()
    const voice = `tsa_pxzm_voice_${this.precision - 1}_${this.chosen}`
    this.sound(voice)
    this.round.after(this.layer.sounds.has(voice) ? 2000 : 0, () => this.round.win())
  }

  private miss({ letter }: Tile) {
    const { details } = this.round
    details.wrong++
    this.run = 0
    this.sound('tsa_pxzm_wrong')
    this.scoreDown(POINTS_LOST)
    const lives = this.level.lives - details.wrong
    this.panel.write({ lives, score: this.earned })
    if (!lives) {
      this.search.close()
      this.countdown.close()
    }

    const cover = this.board.add(this.over(letter, 'cover_wrong'))
    const faded = () => {
      cover.remove()
      if (!lives) this.round.lose()
    }
    this.round.tween(cover, { alpha: 0 }, 1000, { done: faded })
    const icon = this.board.add(this.over(letter, 'wrong_icon', 0.3))
    const grown = { scaleX: (icon.scaleX * 5) / 3, scaleY: (icon.scaleY * 5) / 3 }
    this.round.tween(icon, grown, 200)
    this.round.tween(icon, { alpha: 0 }, 500, { delay: 500, done: () => icon.remove() })
  }
}

/** Two thirds of `count` letters are for the weaker eye, or half for each eye if both are equal, in any order. */
function eyesFor(count: number): Eye[] {
  const more = Math.floor((2 * count) / 3)
  const left = [Math.floor(count / 2), more, count - more][LMV.bad_eye]
  return LMVHelper.shuffle(Array.from({ length: count }, (_, i) => (i < left ? 'left' : 'right')))
}
