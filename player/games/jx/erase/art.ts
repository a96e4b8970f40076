import { type Brush, type Image, image, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'

/** The colour of all figures to erase. */
export const MAGENTA = '#ff00ff'

/** A picture to erase. Sizes are pixels of the file, of which the game shows two to a design pixel. */
export const figure = (width: number, height: number, paint: (g: Brush) => void): Image =>
  image(width, height, g => inOneColour(g, MAGENTA, paint))

/** A pen whose tip is at (x, y). It leans in the second frame, which shows it pressed. */
export const pen = (name: string, x = 0, y = 128) =>
  sheet(128, 128, (g, { frame }) => {
    g.translate(x, y)
    g.rotate(frame * 0.12)
    // The pen fits into its frame even when it leans.
    const side = 0.88 * Math.min(128 - x, y)
    emoji(g, name, side / 2, -side / 2, side)
  })
