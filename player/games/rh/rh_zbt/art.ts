import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'

export default {
  'rh_zbt/rh_zbt_right.mp3': right(1),
  'rh_zbt/rh_zbt_wrong.mp3': wrong(1),
} satisfies Art
