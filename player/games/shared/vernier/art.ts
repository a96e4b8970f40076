import type { Art } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { fieldFrame, fieldGround } from '../trials/trials.art.ts'

export default {
  'gabor_czdbbbcs/gabor_czdbbbcs_bg.jpg': fieldGround('night', 'owl', 925, 660),
  'gabor_czdbbbcs/gabor_czdbbbcs_gabor_bg.png': fieldFrame(714, 595, 6),
  'gabor_czdbbbcs/gabor_czdbbbcs_right.mp3': right(1),
  'gabor_czdbbbcs/gabor_czdbbbcs_wrong.mp3': wrong(1),
  'gabor_pxdbbbcs/gabor_pxdbbbcs_bg.jpg': fieldGround('space', 'rocket', 920, 640),
  'gabor_pxdbbbcs/gabor_pxdbbbcs_gabor_bg.png': fieldFrame(874, 502, 6),
  'gabor_pxdbbbcs/gabor_pxdbbbcs_right.mp3': right(3),
  'gabor_pxdbbbcs/gabor_pxdbbbcs_wrong.mp3': wrong(3),
} satisfies Art
