import { colours } from '../../../art/colours.ts'
import { image } from '../../../art/drawing.ts'
import { box, fill } from '../../../art/shapes.ts'

/** The picture of a bar that runs out, while it's full. */
export const fullBar = ({ width, height }: { width: number; height: number }) =>
  image(width, height, g => fill(g, box(0, 0, width, height, height / 2), colours.orange), { scale: 2 })
