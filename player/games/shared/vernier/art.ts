import { colours } from '../../../../art/colours.ts'
import { type Art, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { scene } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'

export default {
  // Screens show only the middle of its height. The moon stays above it, since the clock stands there.
  'gabor_czdbbbcs/gabor_czdbbbcs_bg.jpg': image(
    1024,
    1024,
    g => {
      g.save()
      g.translate(0, -225)
      scene(g, 'night', 1024, 1400)
      g.restore()
      emoji(g, 'owl', 925, 690, 130)
    },
    { scale: 2 },
  ),
  // Patches fade into exactly this grey: any other would show their squares.
  'gabor_czdbbbcs/gabor_czdbbbcs_gabor_bg.png': image(
    714,
    595,
    g => {
      fill(g, box(0, 0, 714, 595, 12), colours.yellow)
      g.fillStyle = '#7f7f7f'
      g.fillRect(6, 6, 702, 583)
    },
    { scale: 2 },
  ),
  'gabor_czdbbbcs/gabor_czdbbbcs_right.mp3': right(1),
  'gabor_czdbbbcs/gabor_czdbbbcs_wrong.mp3': wrong(1),
} satisfies Art
