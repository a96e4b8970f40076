import { LMV } from '../../../core/lmv.ts'
import { Sprite } from '../../../stage/actor.ts'
import type { Frame } from '../../../stage/frame.ts'
import type { Panel } from '../../../stage/panel.ts'
import { LetterHunt } from '../../shared/letter-hunt/letter-hunt.ts'
import { numberEnds } from './measures.ts'

/** Opacity of the letters by precision, and a sixth for patients who have won at level 5. */
const opacity = [0.3, 0.28, 0.24, 0.2, 0.23, 0.18]
/** Points for a letter by precision, and a sixth for patients who have won at level 5. */
const points = [65, 44, 33, 27, 23, 23]

export default class LettersOnClouds extends LetterHunt {
  protected readonly grain = 30 / 256
  private panel!: Panel<keyof typeof numberEnds>

  override create() {
    this.panel = this.visit.add(this.scoreboard(`${this.id}_scoreboard`, numberEnds, { height: 63, type: 14 }))
    // If each eye has a half of the screen, the scoreboard stands in the left half alone.
    if (LMV.game_3d) this.panel.scaleX = 0.5
    super.create()
  }

  protected override layOut() {
    this.mixClouds()
    super.layOut()
    this.tell()
  }

  protected write(picture: Frame) {
    return new Sprite(picture, { alpha: this.byPrecision(opacity) })
  }

  protected override right() {
    super.right()
    this.scoreUp(this.byPrecision(points))
    this.tell()
  }

  private tell() {
    this.panel.write({ level: this.precision, rest: this.rest.length, score: this.earned })
  }
}
