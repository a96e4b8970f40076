import { LMVHelper } from '../../../core/helper.ts'
import { Erase } from '../erase/erase.ts'

export default class EraseLines extends Erase {
  protected readonly points = 500
  protected readonly pen = { key: 'jx_mx_pen', tip: { anchorY: 1 } }

  protected choose() {
    return this.shown(LMVHelper.pick(this.frames(`jx_mx_photos${this.precision}`)))
  }
}
