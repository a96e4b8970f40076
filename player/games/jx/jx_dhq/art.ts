import { colours } from '../../../../art/colours.ts'
import type { Art } from '../../../../art/drawing.ts'
import { spikyBall, starBall } from '../../shared/dodge/dodge.art.ts'

export default {
  'jx_dhq/blueball.png': starBall(colours.blue),
  'jx_dhq/redball.png': spikyBall(colours.red),
} satisfies Art
