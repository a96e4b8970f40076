import { colours } from '../../../../art/colours.ts'
import { image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { type SceneName, scene } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'

/**
 * The square picture behind a field. `figure` stands beside the field, or behind it on narrow screens. Screens cut off
 * the picture's top and bottom: the widest show only its rows 300 to 720. Things in the sky stay above row 300, to
 * leave room for the clock.
 */
export const fieldGround = (name: SceneName, figure: string, x: number, y: number) =>
  image(
    1024,
    1024,
    g => {
      g.save()
      g.translate(0, -225)
      scene(g, name, 1024, 1400)
      g.restore()
      emoji(g, figure, x, y, 112)
    },
    { scale: 2 },
  )

/** A frame around the grey into which patches fade: on any other grey one would see their squares. */
export const fieldFrame = (width: number, height: number, rim: number) =>
  image(
    width,
    height,
    g => {
      fill(g, box(0, 0, width, height, 2 * rim), colours.yellow)
      g.fillStyle = '#7f7f7f'
      g.fillRect(rim, rim, width - 2 * rim, height - 2 * rim)
    },
    { scale: 2 },
  )
