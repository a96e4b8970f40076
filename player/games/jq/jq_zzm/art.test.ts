import { expect, test } from 'vitest'
import type { Art, Image } from '../../../../art/drawing.ts'
import { paintImage } from '../../../../art/workshop/paint.ts'
import art from './art.ts'
import { picture, pictures } from './places.ts'

const moment = { frame: 0, frames: 1, lang: 'cn' } as const
const mean = (values: number[]) => values.reduce((sum, value) => sum + value, 0) / values.length

test.each(pictures)('each letter of picture $folder stands out from what it lies on', ({ folder, places }) => {
  const drawing = (name: string) => (art as Art)[`jq_zzm/${folder}/${name}.png`] as Image
  const g = paintImage(drawing(`${folder}0`), 0.5, 'cn').getContext('2d')
  for (const { name, x, y, width, height } of places) {
    const [left, top] = [x - picture.x, y - picture.y]
    const lightness = () => {
      const { data } = g.getImageData(left, top, width, height)
      return Array.from({ length: width * height }, (_, k) => mean([...data.subarray(4 * k, 4 * k + 3)]))
    }
    const before = lightness()
    g.save()
    g.translate(left, top)
    drawing(name).paint(g, moment)
    g.restore()
    const changes = lightness().map((light, k) => Math.abs(light - before[k]))
    const contrast = mean(changes.filter(change => change > 12))
    const unrest = mean(before.map(light => Math.abs(light - mean(before))))
    expect(contrast, name).toBeGreaterThan(30)
    expect(contrast, name).toBeGreaterThan(1.5 * unrest)
  }
})
