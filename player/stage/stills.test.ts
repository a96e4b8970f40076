import { createCanvas } from '@napi-rs/canvas'
import { afterEach, expect, test, vi } from 'vitest'
import { cut, type Frame, type Picture, settled } from './frame.ts'
import { drawStill, forgetAll, forgetOthers } from './stills.ts'

afterEach(() => vi.unstubAllGlobals())

test.each([10, 60, 144])(
  'at %i frames a second a picture that stands still is copied once, and an animation never',
  fps => {
    let now = 0
    let copies = 0
    vi.stubGlobal('performance', { now: () => now })
    vi.stubGlobal('OffscreenCanvas', function (this: unknown, width: number, height: number) {
      copies++
      const canvas = createCanvas(width, height)
      return Object.assign(canvas, { transferToImageBitmap: () => canvas, close: () => {} })
    })
    const sheet = createCanvas(400, 100) as unknown as Picture
    settled.add(sheet)
    const frames = cut(sheet, 100, 100)
    const g = createCanvas(800, 600).getContext('2d') as unknown as CanvasRenderingContext2D
    const show = (seconds: number, shown: () => Frame) => {
      for (let k = 0; k < seconds * fps; k++, now += 1000 / fps) {
        drawStill(g, shown())
        forgetOthers()
      }
    }

    show(2, () => frames[Math.floor(now / 100) % frames.length])
    expect(copies).toBe(0)
    show(0.5, () => frames[0])
    expect(copies).toBe(1)
    forgetAll()
    show(0.5, () => frames[0])
    expect(copies).toBe(2)
  },
)
