import { colours, shade } from './colours.ts'
import { type Brush, image } from './drawing.ts'
import { box, fill } from './shapes.ts'
import { sticker } from './sticker.ts'

/** A rounded panel with a rim, on which the player writes or things lie. */
export function panel(
  g: Brush,
  x: number,
  y: number,
  width: number,
  height: number,
  {
    colour = colours.cream,
    rim = colours.yellow,
    radius = Math.min(width, height) * 0.2,
    border = Math.min(width, height) * 0.05,
  } = {},
) {
  fill(g, box(x, y, width, height, radius), rim)
  const inside = box(x + border, y + border, width - 2 * border, height - 2 * border, radius - border)
  fill(g, inside, colour, { flat: true })
}

/** A thick button to press. Most of its lower edge vanishes while it's `pressed`. */
export function button(
  g: Brush,
  x: number,
  y: number,
  width: number,
  height: number,
  { colour = colours.yellow, pressed = false } = {},
) {
  const edge = height * 0.12
  const radius = Math.min(width, height) * 0.28
  fill(g, box(x, y + edge, width, height - edge, radius), shade(colour, -0.35), { flat: true })
  fill(g, box(x, y + (pressed ? edge * 0.8 : 0), width, height - edge, radius), pressed ? shade(colour, -0.1) : colour)
}

/** An icon of a scoreboard: an emoji's name, or a function that paints it. */
export type Icon = string | ((g: Brush, x: number, y: number, size: number) => void)

interface BoardPlace {
  icon: Icon
  /** Where the number ends: a share of the board's width, from the right edge. */
  right: number
}

/** The panel at the top of a game: icons, each with a dark field for its number. */
export const scoreboard = (
  { width, height, scale }: { width: number; height: number; scale?: number },
  places: BoardPlace[],
) => image(width, height, g => drawScoreboard(g, width, height, places), { scale })

export function drawScoreboard(g: Brush, width: number, height: number, places: BoardPlace[]) {
  const rim = height * 0.07
  const outline = box(rim, -height * 0.3, width - 2 * rim, height * 1.3 - rim, height * 0.32)
  fill(g, outline, colours.blue, { rim, rimColour: colours.white })
  for (const { icon, right } of places) {
    const end = width * (1 - right) + height * 0.14
    const size = height * 0.62
    const start = end - height * 1.35
    // Through the blue lens the panel is light, so white numbers need a dark field. It begins beside the icon.
    g.fillStyle = colours.ink
    g.fill(box(start + size / 2, height * 0.2, end - start - size / 2, height * 0.56, height * 0.28))
    // Inked icons stand out through both lenses: the panel is light through the blue one, dark through the red one.
    if (typeof icon === 'string') sticker(g, icon, start, height * 0.48, 1.1 * size, { inked: true })
    else icon(g, start, height * 0.48, size)
  }
}
