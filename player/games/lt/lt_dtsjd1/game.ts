import { fineFlicker } from '../dots/rules.ts'
import { ways } from '../dots/ways.ts'
import { SIDE, WhichWay } from '../dots/which-way.ts'

/** An E in fine flickering dots. */
export default class FlickeringE extends WhichWay {
  protected readonly points = { right: 45, wrong: -5 }
  protected readonly ways = ways.lt_dtsjd1
  protected readonly dots = fineFlicker(SIDE, 3)

  protected pictureOf(figure: number) {
    return this.layer.files.frame(`lt_dtsjd1_photo_e${figure}`)
  }
}
