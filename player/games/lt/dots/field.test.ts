import { expect, test } from 'vitest'
import { type DotRules, hide } from './field.ts'
import { fineFlicker, stillOnMagenta, stillOnWhite, wideFlicker } from './rules.ts'

/** On a layer 768 high, where a design pixel is a pixel. */
const game = { hScale: Math.round, mScale: Math.round }
const SIDE = 600
const EDGE = 150
const black = [0, 0, 0, 255]
const red = [255, 0, 0, 255]
const white = [255, 255, 255, 255]

/** A picture with one colour to the left of `EDGE`, and another to its right. */
function picture(left: number[], right: number[]): ImageData {
  const data = new Uint8ClampedArray(4 * SIDE * SIDE)
  for (let i = 0; i < SIDE * SIDE; i++) data.set(i % SIDE < EDGE ? left : right, 4 * i)
  return { data, width: SIDE, height: SIDE, colorSpace: 'srgb' }
}

const wide = { game: 'lt_Dtlts', rules: wideFlicker, colour: black, halves: 1 }
const onMagenta = { game: 'lt_Jtlts', rules: stillOnMagenta, colour: red, halves: -1 }
const single = { game: 'lt_dtsjd1', rules: fineFlicker(400, 3), colour: black, halves: 1 }
const pairs = { game: 'lt_dtsjd2', rules: fineFlicker(300, 2), colour: black, halves: 1 }
const onWhite = { game: 'lt_jtsjd', rules: stillOnWhite(600), colour: black, halves: 1 }

/**
 * `figure` and `ground` say how far right and down the right eye's dots lie from the left eye's. If each eye has a half
 * of the screen, a `halves` of -1 reverses both.
 */
test.each([
  { ...wide, precision: 1, figure: [-13, -8], ground: [-8, -8] },
  { ...wide, precision: 5, figure: [-9, -8], ground: [-8, -8] },
  { ...onMagenta, precision: 1, figure: [-6, 0], ground: [-4, 0] },
  { ...onMagenta, precision: 5, figure: [-5, 0], ground: [-4, 0] },
  { ...single, precision: 1, figure: [-5, -3], ground: [0, -3] },
  { ...single, precision: 5, figure: [-1, -3], ground: [0, -3] },
  { ...pairs, precision: 3, figure: [-3, -2], ground: [0, -2] },
  { ...onWhite, precision: 1, figure: [-5, -5], ground: [0, -5] },
  { ...onWhite, precision: 5, figure: [-1, -1], ground: [0, -1] },
])('$game at precision $precision: the figure lies at another depth', test => {
  for (const [halves, sign] of [
    [false, 1],
    [true, test.halves],
  ] as const) {
    const { left, right } = hide(picture(test.colour, white), test.rules(game, test.precision), halves)
    const offsets = (isThere: (x: number) => boolean) => {
      const there = left.flatMap(({ x, y }, k) => (isThere(x) ? [`${right[k].x - x} ${right[k].y - y}`] : []))
      return [...new Set(there)]
    }
    const expected = (offset: number[]) => [offset.map(by => `${by * sign}`).join(' ')]
    // Dots less than 20 pixels from the edge don't count: the shift may have brought them across.
    expect(offsets(x => x < EDGE - 20)).toEqual(expected(test.figure))
    expect(offsets(x => x > EDGE + 20)).toEqual(expected(test.ground))
  }
})

test.each([
  { who: 'one eye', rules: wideFlicker, seen: [true, false] },
  { who: 'both eyes', rules: stillOnWhite(600), seen: [false, false] },
])('in red parts of a picture whose figures are black, dots are left out for $who', ({ rules, seen }) => {
  const { left, right } = hide(picture(black, red), rules(game, 1), false)
  const isBeside = ({ x }: { x: number }) => x > EDGE + 20
  expect([left.some(isBeside), right.some(isBeside)]).toEqual(seen)
})

/** How much light a row of fine dots gives on a screen `screen` pixels wide, to which the layer is scaled. */
function light({ cells, pitch, dot }: DotRules, from: number, screen: number, halves: boolean) {
  const squeeze = halves ? 2 : 1
  const width = halves ? dot.squeezed! : dot.width
  const scale = screen / LAYER
  let sum = 0
  for (let cell = 0; cell < cells; cell++) {
    const start = (from + cell * pitch) / squeeze
    const end = start + width / squeeze
    const covered = (pixel: number) => Math.max(0, Math.min(pixel + 1, end) - Math.max(pixel, start))
    for (let k = Math.floor(start * scale) - 2; k < end * scale + 2; k++) {
      const at = (k + 0.5) / scale - 0.5
      const share = at - Math.floor(at)
      sum += ((1 - share) * covered(Math.floor(at)) + share * covered(Math.floor(at) + 1)) ** 2.2
    }
  }
  return sum
}

const LAYER = 2048

test.each([
  [1280, 720],
  [1366, 768],
  [1600, 900],
  [1920, 1080],
  [2560, 1440],
])('on a screen of %i × %i one eye alone finds no figure in fine dots', (width, height) => {
  const scaled = (value: number) => Math.round((value * Math.round((LAYER * height) / width)) / 768)
  for (const halves of [false, true]) {
    for (const precision of [1, 2, 3, 4, 5]) {
      const rules = fineFlicker(400, 3)({ hScale: scaled, mScale: scaled }, precision)
      const share = light(rules, rules.depth, width, halves) / light(rules, 0, width, halves)
      expect(Math.abs(share - 1), `precision ${precision}, halves: ${halves}`).toBeLessThan(0.15)
    }
  }
})
