/** Where the card lies, in design pixels: across from the layer's middle line, down from its top. */
export const card = { x: -462, y: 203, width: 700, height: 500 }

interface Place {
  x: number
  y: number
  angle: number
}

interface Slit {
  /** The slit's rectangle. `x` and `y` lead to its corner from the slit's `Place`, about which it turns. */
  opening: [x: number, y: number, width: number, height: number]
  from: Place
  to: Partial<Place>
}

/** Each crosses the card in its own way: to the right, downwards, once around, or slanting. */
export const slits: Slit[] = [
  { opening: [50, 203, 50, card.height], from: { x: -512, y: 0, angle: 0 }, to: { x: 138 } },
  { opening: [50, 203, card.width, 50], from: { x: -512, y: 0, angle: 0 }, to: { y: 550 } },
  { opening: [0, 0, 50, 400], from: { x: -112, y: 450, angle: 0 }, to: { angle: 360 } },
  { opening: [200, 20, 50, 800], from: { x: -512, y: 0, angle: 45 }, to: { x: 588 } },
]

export function openingOf({ opening }: Slit, { x, y, angle }: Place) {
  const rectangle = new Path2D()
  rectangle.rect(...opening)
  const path = new Path2D()
  path.addPath(rectangle, new DOMMatrix().translate(x, y).rotate(angle))
  return path
}
