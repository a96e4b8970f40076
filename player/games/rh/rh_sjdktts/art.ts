import { type Art, atlas } from '../../../../art/drawing.ts'
import { exerciseShapes, outlines } from '../dots/shapes.art.ts'

export default {
  'rh_sjdktts/rh_sjdktts_shape.png': atlas(exerciseShapes),
  'rh_sjdktts/rh_sjdktts_tips.png': atlas({ ...outlines('kang', '#000066'), ...outlines('k', '#660000') }),
  // For screens on which each eye has a half, on black.
  'rh_sjdktts/rh_sjdktts_tips1.png': atlas({ ...outlines('kang', '#ff0000'), ...outlines('k', '#ff0000') }),
} satisfies Art
