import { atlas, type Brush, each, image, type Point } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { box, polygon } from '../../../../art/shapes.ts'
import type { Direction } from '../../shared/directions.ts'

/** A white card, 100 × 100, with a figure around its middle. Dots hide only the figure, not the card. */
export function card(g: Brush, colour: string, paint: (g: Brush) => void) {
  g.fillStyle = '#ffffff'
  g.fill(box(0, 0, 100, 100, 8))
  inOneColour(g, colour, g => {
    g.translate(50, 50)
    paint(g)
  })
}

const turns = { up: 0, right: 90, down: 180, left: 270 }

/** A card whose figure points `way`. `outline` points up, with strokes a fifth of the card: dots show nothing finer. */
export const pointingCard = (g: Brush, colour: string, outline: Point[], way: Direction) =>
  card(g, colour, g => {
    g.rotate((turns[way] * Math.PI) / 180)
    g.fill(polygon(outline))
  })

export const arrow: Point[] = [
  [0, -45],
  [41, -3],
  [11, -3],
  [11, 43],
  [-11, 43],
  [-11, -3],
  [-41, -3],
]

const names = `
  star heart-suit crescent-moon house red-apple mushroom t-shirt bell evergreen-tree duck cloud high-voltage airplane
  butterfly sailboat tropical-fish key snowman-without-snow cactus teapot trophy
`
  .trim()
  .split(/\s+/)

/** Cards of `size` pixels with figures that can be told apart in dots. A rim sets a card off from dots around it. */
export const cards = (nameOf: (k: number) => string, size: number, { rim = 0 } = {}) =>
  atlas(
    each(names, (name, k) => [
      nameOf(k),
      image(
        100,
        100,
        g => {
          card(g, '#000000', g => emoji(g, name, 0, 0, 86))
          if (!rim) return
          g.lineWidth = rim
          g.stroke(box(rim / 2, rim / 2, 100 - rim, 100 - rim, 8 - rim / 2))
        },
        { scale: size / 100 },
      ),
    ]),
  )
