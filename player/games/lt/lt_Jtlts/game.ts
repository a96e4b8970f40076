import { stillOnMagenta } from '../dots/rules.ts'
import { ways } from '../dots/ways.ts'
import { WhichWay } from '../dots/which-way.ts'

/** An arrow in dots that stand still. */
export default class StillArrow extends WhichWay {
  protected readonly points = { right: 25, wrong: -5 }
  protected readonly ways = ways.lt_Jtlts
  protected readonly dots = stillOnMagenta
  protected override readonly flickers = false

  protected pictureOf(figure: number) {
    return this.layer.files.frame('lt_Jtlts_direct', figure)
  }
}
