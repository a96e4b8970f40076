import { stillOnMagenta } from '../dots/rules.ts'
import { WhichWay } from '../dots/which-way.ts'
import { ways } from './ways.ts'

export default class StillArrow extends WhichWay {
  protected readonly points = { right: 25, wrong: -5 }
  protected readonly ways = ways
  protected readonly dots = stillOnMagenta
  protected override readonly flickers = false

  protected pictureOf(figure: number) {
    return this.layer.files.frame('lt_Jtlts_direct', figure)
  }
}
