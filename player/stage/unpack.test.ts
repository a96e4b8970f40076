import { expect, test } from 'vitest'
import { contents } from './unpack.ts'

/** A sheet of two frames of 20 × 24 pixels, on a copy a quarter as wide and high. */
const sheet = `
  ....x.....
  ..........
  ..x.......
  ...x......
  ..........
  ..........`

test.each([
  ['all that it shows, with a margin of 4 pixels', 0, { left: 4, top: 0, right: 20, bottom: 20 }],
  ['one pixel if it is empty', 20, { left: 20, top: 0, right: 21, bottom: 1 }],
])('a frame keeps %s', (_, x, kept) => {
  const pixels = [...sheet.replaceAll(/\s/g, '')].map(pixel => (pixel === 'x' ? 0xff000000 : 0))
  expect(contents(new Uint32Array(pixels), 10, { x, y: 0, cutWidth: 20, cutHeight: 24 })).toEqual(kept)
})
