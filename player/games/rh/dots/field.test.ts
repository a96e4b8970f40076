import { expect, test } from 'vitest'
import { type DotRules, darkKeys, dotField, pureKeys } from './field.ts'

const SIDE = 900
const colours: Record<string, number[]> = {
  '#660000': [102, 0, 0, 255],
  '#000066': [0, 0, 102, 255],
  '#ff0000': [255, 0, 0, 255],
  '#0000ff': [0, 0, 255, 255],
  black: [0, 0, 0, 255],
  clear: [0, 0, 0, 0],
}

/** One colour in its left half, another in its right half. */
function picture(left: string, right: string): ImageData {
  const data = new Uint8ClampedArray(4 * SIDE * SIDE)
  for (let i = 0; i < SIDE * SIDE; i++) data.set(colours[i % SIDE < SIDE / 2 ? left : right], 4 * i)
  return { data, width: SIDE, height: SIDE, colorSpace: 'srgb' }
}

const rules: DotRules = {
  shapes: 1,
  pitch: 5,
  empty: 0.2,
  shifts: [
    [8, 3, 4, 0],
    [6, 2, 5, 2],
  ],
  keys: darkKeys,
}

/** Stands in for the game's `hScale`, as on a layer 1080 pixels high. */
const hScale = (length: number) => Math.round((length * 1080) / 768)
const average = (numbers: number[]) => numbers.reduce((sum, number) => sum + number, 0) / numbers.length

const look = { precision: 1, outwards: false, halves: false, onDarkPage: true }

test.each([
  { name: 'inwards', view: look, colours: ['#660000', '#000066'], figure: [-8, -3], ground: [-4, 0] },
  {
    name: 'outwards',
    view: { ...look, outwards: true },
    colours: ['#660000', '#000066'],
    figure: [8, 3],
    ground: [4, 0],
  },
  {
    name: 'at precision 2',
    view: { ...look, precision: 2 },
    colours: ['#660000', '#000066'],
    figure: [-6, -2],
    ground: [-5, -2],
  },
  {
    name: 'side by side',
    view: { ...look, halves: true },
    colours: ['#ff0000', '#ff0000'],
    figure: [-8, -3],
    ground: [-4, 0],
  },
  {
    name: 'on a bright page',
    view: { ...look, onDarkPage: false },
    colours: ['#ff0000', '#0000ff'],
    figure: [-8, -3],
    ground: [-4, 0],
  },
])(
  'The right eye sees the figure shifted by more than what is around it: $name',
  ({ view, colours, figure, ground }) => {
    const { left, right } = dotField(rules, picture(darkKeys.figure, darkKeys.ground), view, hScale)
    expect([left.colour, right.colour]).toEqual(colours)
    expect(left.places.length / (SIDE / 5) ** 2).toBeCloseTo(0.533, 1)

    const middle = hScale(SIDE / 2)
    const shifts = left.places.map(({ x, y }, i) => ({ x, dx: right.places[i].x - x, dy: right.places[i].y - y }))
    // Leaves out the dots near the figure's edge, which the shift blurs.
    for (const [dots, [dx, dy]] of [
      [shifts.filter(({ x }) => x < middle - 20), figure],
      [shifts.filter(({ x }) => x > middle + 20), ground],
    ] as const) {
      expect(average(dots.map(dot => dot.dx))).toBeCloseTo((dx * 1080) / 768, 1)
      expect(average(dots.map(dot => dot.dy))).toBeCloseTo((dy * 1080) / 768, 1)
    }
  },
)

test.each([
  { elsewhere: undefined, beside: 'clear', plain: false, shifted: false },
  { elsewhere: 'plain' as const, beside: 'clear', plain: true, shifted: false },
  { elsewhere: 'plain' as const, beside: 'black', plain: false, shifted: false },
  { elsewhere: 'both' as const, beside: 'clear', plain: true, shifted: true },
])('on $beside ground `elsewhere: $elsewhere` says who sees dots', ({ elsewhere, beside, plain, shifted }) => {
  const shape = picture(pureKeys.figure, beside)
  const { left, right } = dotField({ ...rules, keys: pureKeys, elsewhere }, shape, look, hScale)
  const isBeside = ({ x }: { x: number }) => x > hScale(SIDE / 2) + 20
  expect([right.places.some(isBeside), left.places.some(isBeside)]).toEqual([plain, shifted])
})
