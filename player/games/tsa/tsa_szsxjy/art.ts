import { colours } from '../../../../art/colours.ts'
import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { boxShapes, marker, outline } from '../../shared/number-places/number-places.art.ts'

const [round, cut] = boxShapes

export default {
  'tsa_szsxjy/tsa_szsxjy_box1.png': outline(round, colours.cream),
  'tsa_szsxjy/tsa_szsxjy_box2.png': outline(cut, colours.cream),
  'tsa_szsxjy/tsa_szsxjy_box1_1.png': outline(round),
  'tsa_szsxjy/tsa_szsxjy_box2_1.png': outline(cut),
  'tsa_szsxjy/tsa_szsxjy_center.png': marker,
  'tsa_szsxjy/tsa_szsxjy_right.mp3': right(2),
  'tsa_szsxjy/tsa_szsxjy_wrong.mp3': wrong(),
} satisfies Art
