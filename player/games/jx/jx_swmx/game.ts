import { LMVHelper } from '../../../core/helper.ts'
import { Erase } from '../erase/erase.ts'

export default class EraseThings extends Erase {
  protected readonly points = 555
  protected readonly pen = { key: 'jx_swmx_pen', tip: { anchorY: 1 } }

  protected choose() {
    return this.shown(LMVHelper.pick(this.layer.files.series(`jx_swmx_photos${this.precision}`)))
  }
}
