import { colours } from '../../../../art/colours.ts'
import { type Art, atlas } from '../../../../art/drawing.ts'
import { exerciseShapes, outlines } from '../dots/shapes.art.ts'

export default {
  'rh_sjdsttts/rh_sjdsttts_shape.png': atlas(exerciseShapes),
  // The game gives these outlines their colours.
  'rh_sjdsttts/rh_sjdsttts_tips.png': atlas(outlines('kang', colours.white)),
} satisfies Art
