import { expect, test } from 'vitest'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Atlas, type Image, image } from '../../../../art/drawing.ts'
import { paintImage } from '../../../../art/workshop/paint.ts'
import art from './art.ts'
import { pictures } from './places.ts'

/** The lightness of each pixel, and whether it belongs to the thing. */
function pixelsOf(frame: Image) {
  const { width, height, paint } = frame
  const onGrey = image(width, height, (g, moment) => {
    g.fillStyle = colours.grey
    g.fillRect(0, 0, width, height)
    paint(g, moment)
  })
  const read = (picture: Image) => {
    const canvas = paintImage(picture, 1.4, 'cn')
    return canvas.getContext('2d').getImageData(0, 0, canvas.width, canvas.height).data
  }
  const [seen, own] = [read(onGrey), read(image(width, height, paint))]
  return Array.from({ length: seen.length / 4 }, (_, k) => ({
    light: 0.3 * seen[4 * k] + 0.59 * seen[4 * k + 1] + 0.11 * seen[4 * k + 2],
    isThing: own[4 * k + 3] > 127,
  }))
}

test.each(pictures.map((_, p) => p + 1))(
  'each thing of picture %i is lighter or darker somewhere when it has changed',
  n => {
    const { frames } = (art as Art)[`jq_zcy/jq_zcy_type${n}_1.png`] as Atlas
    const images = Object.values(frames)
    for (let k = 0; k < images.length; k += 2) {
      const [plain, changed] = [pixelsOf(images[k]), pixelsOf(images[k + 1])]
      const size = plain.filter(({ isThing }) => isThing).length
      const differing = plain.filter(({ light }, i) => Math.abs(light - changed[i].light) > 35).length
      expect(differing / size, `place ${k / 2 + 1}`).toBeGreaterThan(0.08)
      expect(differing, `place ${k / 2 + 1}`).toBeGreaterThan(120)
    }
  },
)
