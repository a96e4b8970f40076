import { wideFlicker } from '../dots/rules.ts'
import { WhichWay } from '../dots/which-way.ts'
import { ways } from './ways.ts'

export default class FlickeringArrow extends WhichWay {
  protected readonly points = { right: 25, wrong: -5 }
  protected readonly ways = ways
  protected readonly dots = wideFlicker

  protected pictureOf(figure: number) {
    return this.layer.files.frame('lt_Dtlts_direct', figure)
  }
}
