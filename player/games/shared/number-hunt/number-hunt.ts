import { type Actor, Sprite } from '../../../stage/actor.ts'
import { AnswerGame } from '../answer-game.ts'
import { type Look, SymbolDiscs } from '../discs.ts'
import { scatter } from '../scatter.ts'
import { SEARCH_TIME } from '../search.ts'
import { numbers } from './numbers.ts'

/** By precision, in design pixels. */
const diameters = [80, 70, 60, 50, 40]

/** Numbered discs of noise lie scattered. The patient clicks them in order. */
export abstract class NumberHunt extends AnswerGame {
  protected readonly feedbackAt = 'left'
  /** Points for each number that is clicked in its turn. */
  protected abstract readonly points: number
  protected abstract readonly look: Look
  /** Made once a visit: the noise of a level stays the same. */
  private noisy!: SymbolDiscs
  /** Discs that haven't been clicked yet, the next one first. */
  private rest: Actor[] = []

  override init() {
    super.init()
    this.noisy = new SymbolDiscs(this, this.look)
  }

  start() {
    const round = this.openRound({ remain: numbers.length })
    this.rest = this.lay()
    for (const disc of this.rest) {
      round.add(disc)
      round.press(disc, () => this.choose(disc), { wanted: () => disc === this.rest[0] })
    }
    round.after(SEARCH_TIME, () => round.lose())
  }

  private lay() {
    const diameter = this.hScale(this.byPrecision(diameters))
    const alpha = this.byPrecision(this.look.symbol)
    const pictures = this.layer.files.series(`${this.id}_num`)
    const [x, y] = [this.width / 2, this.height / 2]
    const [across, down] = [(this.hScale(600) - diameter) / 2, (this.hScale(400) - diameter) / 2]
    const area = { left: x - across, right: x + across, top: y - down, bottom: y + down }
    return scatter(Array(numbers.length).fill(diameter), area).map((middle, i) => {
      const symbol = this.noisy.symbol(pictures[i], diameter)
      return this.noisy.disc(middle, diameter, new Sprite(symbol, { alpha }))
    })
  }

  private choose(disc: Actor) {
    if (disc !== this.rest[0]) return this.wrong()
    this.right()
    this.scoreUp(this.points)
    this.rest.shift()
    disc.remove()
    if (!this.rest.length) this.round.win()
  }
}
