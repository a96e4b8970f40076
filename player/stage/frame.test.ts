import { createCanvas } from '@napi-rs/canvas'
import { afterEach, expect, test, vi } from 'vitest'
import { painted, resized } from './frame.ts'

afterEach(() => {
  vi.unstubAllGlobals()
  vi.restoreAllMocks()
})

test('a picture that is made much smaller averages all its pixels, even if the browser knows no smoothing quality', () => {
  vi.stubGlobal('OffscreenCanvas', function (this: unknown, width: number, height: number) {
    return createCanvas(width, height)
  })
  const context = Object.getPrototypeOf(createCanvas(1, 1).getContext('2d'))
  vi.spyOn(context, 'imageSmoothingQuality', 'set').mockImplementation(() => {})
  // One of sixteen pixels is opaque.
  const dots = painted(64, 64, g => {
    for (let i = 0; i < 256; i++) g.fillRect(4 * (i % 16), 4 * Math.floor(i / 16), 1, 1)
  })
  const { data } = (resized(dots, 8, 8).image as OffscreenCanvas).getContext('2d')!.getImageData(0, 0, 8, 8)
  expect(new Set(data)).toEqual(new Set([0, Math.floor(255 / 16)]))
})
