import { wideFlicker } from '../dots/rules.ts'
import { ways } from '../dots/ways.ts'
import { WhichWay } from '../dots/which-way.ts'

/** An arrow in flickering dots. */
export default class FlickeringArrow extends WhichWay {
  protected readonly points = { right: 25, wrong: -5 }
  protected readonly ways = ways.lt_Dtlts
  protected readonly dots = wideFlicker

  protected pictureOf(figure: number) {
    return this.layer.files.frame('lt_Dtlts_direct', figure)
  }
}
