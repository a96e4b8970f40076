import { describe, expect, test } from 'vitest'
import { gabor } from './gabor.ts'

const patch = { width: 60, height: 60, wavelength: 15, orientation: 0, phase: 0, amplitude: 1 }

/** Red, green and blue at a point, which is counted from the patch's middle. */
const at = (data: Uint8ClampedArray, x: number, y: number) => [
  ...data.slice(4 * ((30 + y) * 60 + 30 + x), 4 * ((30 + y) * 60 + 30 + x) + 3),
]

describe('A Gabor patch', () => {
  test('a patch has its stripes a wavelength apart, and fades towards the rim', () => {
    const grey = (x: number, y: number) => at(gabor(patch, 0x000000, 0xffffff), x, y)[0]
    expect(grey(0, 0)).toBe(255)
    expect(grey(15, 0)).toBeGreaterThan(grey(13, 0))
    expect(grey(15, 0)).toBeGreaterThan(grey(17, 0))
    expect(grey(8, 0)).toBeLessThan(50)
    expect(grey(0, 8)).toBeGreaterThan(200)
    expect(Math.abs(grey(-30, -30) - 127)).toBeLessThan(2)
  })

  test('stripes lie flat at 90 degrees, and another phase moves them', () => {
    expect(at(gabor({ ...patch, orientation: 90 }, 0, 0xffffff), 0, 8)[0]).toBeLessThan(50)
    expect(at(gabor({ ...patch, phase: 180 }, 0, 0xffffff), 0, 0)[0]).toBe(0)
  })

  test.each([
    { low: 0x000000, high: 0xffffff, middle: [127, 127, 127] },
    { low: 0xffffff, high: 0x000000, middle: [128, 128, 128] },
    { low: 0xff0000, high: 0x0000ff, middle: [128, 0, 127] },
    { low: 0x0000ff, high: 0xff0000, middle: [127, 0, 128] },
    { low: 0x000000, high: 0x808080, middle: [64, 64, 64] },
  ])('a patch blends $low and $high channel by channel', ({ low, high, middle }) => {
    expect(at(gabor({ ...patch, amplitude: 0 }, low, high), 0, 0)).toEqual(middle)
    const channels = [high >> 16, (high >> 8) & 255, high & 255]
    expect(at(gabor(patch, low, high), 0, 0)).toEqual(channels)
  })
})
