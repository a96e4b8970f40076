import { createCanvas, loadImage } from '@napi-rs/canvas'
import { describe, expect, it } from 'vitest'
import type { Outlines } from '../../player/stage/files.ts'
import { eyeBlue, eyeRed, parts } from '../colours.ts'
import { atlas, type Brush, image, sheet } from '../drawing.ts'
import { emoji, inOneColour } from '../figures.ts'
import { outlines } from '../outlines.ts'
import { disc } from '../shapes.ts'
import levelUp from '../shared/level-up.art.ts'
import { layOut, paintAtlas, paintImage, paintSheet } from './paint.ts'

type Picture = ReturnType<typeof paintImage>

const pixels = (picture: Picture, x = 0, y = 0, width = picture.width, height = picture.height) =>
  picture.getContext('2d').getImageData(x, y, width, height).data

const colourAt = (picture: Picture, x: number, y: number) => [...pixels(picture, Math.floor(x), Math.floor(y), 1, 1)]

const fillWith = (g: Brush, colour: string) => {
  g.fillStyle = colour
  g.fillRect(-10, -10, 200, 200)
}

it.each([eyeRed, eyeBlue])('gives one eye nothing but %s, also at the edges and in the file', async colour => {
  const fish = image(90, 90, g => inOneColour(g, colour, g => emoji(g, 'tropical-fish', 45, 45, 80), { detail: 0.8 }))
  const file = await loadImage(paintImage(fish, 2, 'cn').toBuffer('image/png'))
  const canvas = createCanvas(file.width, file.height)
  canvas.getContext('2d').drawImage(file, 0, 0)
  const data = pixels(canvas)
  const hues = new Set<string>()
  let soft = 0
  for (let k = 0; k < data.length; k += 4) {
    if (data[k + 3]) hues.add(data.slice(k, k + 3).join())
    if (data[k + 3] > 0 && data[k + 3] < 255) soft++
  }
  expect([...hues]).toEqual([parts(colour).join()])
  expect(soft).toBeGreaterThan(100)
})

describe('a sheet has each frame where the player cuts it', () => {
  const grey = (frame: number) => 10 * frame + 5
  const greys = (frames?: number) =>
    sheet(10, 10, (g, { frame }) => fillWith(g, `rgb(${grey(frame)}, 0, 0)`), { frames })

  it.each([
    { name: 'counted', size: { width: 30, height: 50, frames: 7 }, frames: 7 },
    { name: 'of fractional size', size: { width: 99.5, height: 121, frames: 20 }, frames: 20 },
    { name: 'as many as fit', size: { width: 40, height: 40 }, frames: 15 },
  ])('$name', ({ size, frames }) => {
    const picture = paintSheet(greys(size.frames ? undefined : frames), size, 'cn')
    const columns = Math.floor(picture.width / size.width + 0.01)
    const rows = Math.floor(picture.height / size.height + 0.01)
    if (size.frames) expect(columns * rows).toBeGreaterThanOrEqual(frames)
    else expect(columns * rows).toBe(frames)
    for (let frame = 0; frame < frames; frame++) {
      const x = ((frame % columns) + 0.5) * size.width
      const y = (Math.floor(frame / columns) + 0.5) * size.height
      expect(colourAt(picture, x, y)[0]).toBe(grey(frame))
    }
  })
})

it('describes where the images of an atlas lie', () => {
  const colours = ['#ff0000', '#00ff00', '#0000ff', '#ffff00', '#00ffff']
  const drawing = atlas(
    Object.fromEntries(colours.map((colour, k) => [colour, image(20 + 7 * k, 30 - 4 * k, g => fillWith(g, colour))])),
  )
  const picture = paintAtlas(drawing, 2, 'cn')
  for (const [colour, { x, y, w, h }] of Object.entries(layOut(drawing, 2).places)) {
    const expected = [...parts(colour), 255]
    for (const [dx, dy] of [
      [0, 0],
      [w - 1, h - 1],
    ])
      expect(colourAt(picture, x + dx, y + dy)).toEqual(expected)
  }
})

it('outlines a picture in its own pixels', () => {
  const ball = image(100, 100, g => g.fill(disc(40, 50, 30)), { scale: 2 })
  const {
    ball: [{ shape }],
  } = outlines({ ball }, 2).value() as Outlines
  expect(shape.length).toBeGreaterThanOrEqual(16)
  for (let k = 0; k < shape.length; k += 2) {
    expect(Math.abs(Math.hypot(shape[k] - 80, shape[k + 1] - 100) - 60)).toBeLessThan(2)
  }
})

it('goes on from frame 46 of the level-up to frame 24 without a jump', () => {
  const frame = (n: number) => paintImage(levelUp[`img/sp_enter/up_000${n}.png`], 0.25, 'cn')
  expect(Buffer.from(pixels(frame(47))).equals(Buffer.from(pixels(frame(24))))).toBe(true)
})
