import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'

export default {
  'rh_ksd/rh_ksd_right.mp3': right(4),
  'rh_ksd/rh_ksd_wrong.mp3': wrong(4),
} satisfies Art
