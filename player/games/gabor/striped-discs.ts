import { type Actor, Sprite } from '../../stage/actor.ts'
import { AnswerGame } from '../shared/answer-game.ts'
import { disc } from '../shared/discs.ts'
import { patch } from '../shared/patches.ts'
import { scatter } from '../shared/scatter.ts'
import { searchSquare, stripedDiscs } from '../shared/search.ts'
import { round } from '../shared/textures.ts'

/** Striped discs that look alike lie scattered. Each that's found disappears; when none is left, the round is won. */
export abstract class StripedDiscs extends AnswerGame {
  protected readonly feedbackAt = 'left'
  /** How strong the stripes are, by precision. */
  protected abstract readonly amplitude: readonly number[]
  protected rest: Actor[] = []

  protected abstract isWanted(disc: Actor): boolean

  protected abstract choose(disc: Actor): void

  start() {
    const { count, diameter } = this.byPrecision(stripedDiscs)
    const size = this.hScale(diameter)
    const look = { size, wavelength: size / 5, orientation: 180 * Math.random(), phase: 1 }
    const stripes = round(patch({ ...look, amplitude: this.byPrecision(this.amplitude) }))

    const play = this.openRound({ remain: count })
    this.rest = scatter(Array(count).fill(size), searchSquare(this, size)).map(middle =>
      disc(middle, new Sprite(stripes)),
    )
    for (const one of this.rest) {
      play.add(one)
      play.press(one, () => this.choose(one), { wanted: () => this.isWanted(one) })
    }
  }

  protected found(disc: Actor, points: number) {
    this.right()
    this.scoreUp(points)
    this.rest = this.rest.filter(other => other !== disc)
    disc.remove()
    if (!this.rest.length) this.round.win()
  }
}
