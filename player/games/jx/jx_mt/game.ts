import { LMVHelper } from '../../../core/helper.ts'
import { type Frame, painted } from '../../../stage/frame.ts'
import { Erase } from '../erase/erase.ts'
import { words } from './words.ts'

/** How many pictures each level has, counting number 6 of level 2, which is missing. Level 1 has words. */
const PICTURES = [0, 13, 17, 10, 8]
/** Between two letters, in design pixels. */
const GAP = 20

/** At the first level a word is erased, at the others a picture. */
export default class EraseWords extends Erase {
  protected readonly points = 666
  protected readonly pen = { key: 'jx_mt_brush', tip: { anchorX: 0.3, anchorY: 0.8 } }

  protected choose() {
    const level = this.precision
    const photos = this.layer.files.atlas(`jx_mt_photos${level}`)
    if (level === 1) return this.word([...LMVHelper.pick(words)].map(letter => photos[`Mask1000${letter}`]))
    const drawn = LMVHelper.rnd(0, PICTURES[level - 1] - 1)
    // Level 2 has no picture 6.
    const picture = level === 2 && drawn === 6 ? 7 : drawn
    return this.shown(photos[`Mask${level}${String(picture).padStart(4, '0')}`])
  }

  private word(frames: Frame[]) {
    const letters = frames.map(frame => this.shown(frame))
    const gap = this.hScale(GAP)
    const width = letters.reduce((sum, letter) => sum + letter.width + gap, -gap)
    return painted(width, Math.max(...letters.map(({ height }) => height)), g => {
      let x = 0
      for (const letter of letters) {
        g.drawImage(letter.image, x, 0)
        x += letter.width + gap
      }
    })
  }
}
