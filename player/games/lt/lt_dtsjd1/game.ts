import { fineFlicker } from '../dots/rules.ts'
import { SIDE, WhichWay } from '../dots/which-way.ts'
import { ways } from './ways.ts'

export default class FlickeringE extends WhichWay {
  protected readonly points = { right: 45, wrong: -5 }
  protected readonly ways = ways
  protected readonly dots = fineFlicker(SIDE, 3)

  protected pictureOf(figure: number) {
    return this.layer.files.frame(`lt_dtsjd1_photo_e${figure}`)
  }
}
