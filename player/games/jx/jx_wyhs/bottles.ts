import type { Point } from '../../../../art/drawing.ts'

/** The picture of a full bottle's water, and how far below its top the surface is at first. */
export const WATER = { width: 110, height: 380, atFirst: 310 }

/**
 * By precision: `flight` is how many seconds the bird takes from side to side, `rise` by how much a stone raises the
 * water, and `widths` how wide the water's surface is after each stone. The last widths are those of the bottle's neck.
 */
export const levels = [
  { flight: 9, rise: 50, widths: [110, 110, 110, 101, 79, 79] },
  { flight: 8, rise: 38, widths: [110, 110, 110, 110, 109, 84, 71, 71] },
  { flight: 7, rise: 30, widths: [110, 110, 110, 110, 110, 110, 95, 62, 62, 62] },
  { flight: 6, rise: 25, widths: [110, 110, 110, 110, 110, 110, 110, 101, 72, 53, 53, 53] },
  { flight: 5, rise: 21, widths: [110, 110, 110, 110, 110, 110, 110, 110, 106, 90, 56, 44, 44, 44] },
]

export type Level = (typeof levels)[number]

/** Size of the bottle's picture in the smaller art, and how far below its top the water's picture begins. */
export const BOTTLE = { width: 136, height: 427, waterTop: 25 }

/** The diameter of a stone. */
export const STONE = 37

const GLASS = 11
/** Half the belly's width: a little less than half the water's, so that a stone at the wall is still in the water. */
const BELLY = WATER.width / 2 - 5.5

/** The right half of the hollow, from the neck to the bottom. */
function innerSide({ rise, widths }: Level): Point[] {
  const sides = widths.map((width, k): Point => {
    return [Math.min(width / 2, BELLY), BOTTLE.waterTop + WATER.atFirst - rise * (k + 1)]
  })
  const neck = widths.at(-1)! / 2
  return [[neck + 1.5, 10], [neck, 16], ...sides.reverse(), [BELLY, 380], [BELLY - 16, 404]]
}

/** The right half of the glass's outside. Its rim is pointed, so that no stone comes to lie on it. */
function outerSide(level: Level): Point[] {
  const sides = innerSide(level)
  const neck = level.widths.at(-1)! / 2
  return [
    [neck + 5.5, 5],
    [neck + 10, 9],
    [neck + 15, 18],
    [neck + 15, 27],
    [neck + GLASS, 34],
    ...sides.filter(([, y]) => y > 40 && y < 400).map(([x, y]): Point => [x + GLASS, y]),
    [BELLY + GLASS, 408],
    [BELLY + GLASS - 14, BOTTLE.height - 4],
  ]
}

const both = (right: Point[]): Point[] => {
  const left = right.map(([x, y]): Point => [-x, y]).reverse()
  return [...right, ...left].map(([x, y]) => [BOTTLE.width / 2 + x, y])
}

export const hollowOf = (level: Level) => both(innerSide(level))

export const glassOf = (level: Level) => both([...outerSide(level).reverse(), ...innerSide(level)])
