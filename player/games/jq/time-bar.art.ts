import { colours } from '../../../art/colours.ts'
import { image } from '../../../art/drawing.ts'
import { box, fill } from '../../../art/shapes.ts'

/** A full time bar. As time runs out, the game shows less and less of it. */
export const fullBar = ({ width, height }: { width: number; height: number }) =>
  image(width, height, g => fill(g, box(0, 0, width, height, height / 2), colours.orange), { scale: 2 })
