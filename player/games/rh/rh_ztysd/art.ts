import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { figuresForEachEye } from '../figures.art.ts'

export default {
  'rh_ztysd/rh_ztysd.png': figuresForEachEye,
  'rh_ztysd/rh_ztysd_right.mp3': right(5),
  'rh_ztysd/rh_ztysd_wrong.mp3': wrong(5),
} satisfies Art
