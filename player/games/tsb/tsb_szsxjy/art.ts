import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { boxShapes, marker, outline } from '../../shared/number-places/number-places.art.ts'

const [round, cut] = boxShapes

export default {
  'tsb_szsxjy/tsb_szsxjy_box1.png': outline(round),
  'tsb_szsxjy/tsb_szsxjy_box2.png': outline(cut),
  'tsb_szsxjy/tsb_szsxjy_center.png': marker,
  'tsb_szsxjy/tsb_szsxjy_right.mp3': right(-2),
  'tsb_szsxjy/tsb_szsxjy_wrong.mp3': wrong(-2),
} satisfies Art
