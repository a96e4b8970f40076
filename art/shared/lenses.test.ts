import { createCanvas } from '@napi-rs/canvas'
import { expect, it } from 'vitest'
import { eyeBlue, eyeRed } from '../colours.ts'
import type { Image, Sheet } from '../drawing.ts'
import { paintFrame } from '../workshop/paint.ts'
import answers from './answers.art.ts'
import { plate, ribbon } from './celebration.ts'
import levelUp from './level-up.art.ts'

type Area = readonly [x: number, y: number, width: number, height: number]

/** How light each pixel of a picture is through each lens. One lets only blue through, the other only red. */
function throughLenses(drawing: Image | Sheet, ground: string, area: Area) {
  const g = createCanvas(drawing.width, drawing.height).getContext('2d')
  g.fillStyle = ground
  g.fillRect(0, 0, drawing.width, drawing.height)
  g.drawImage(paintFrame(drawing, drawing, { frame: 12, frames: 20, lang: 'cn' }), 0, 0)
  const { data } = g.getImageData(...area)
  return { [eyeBlue]: data.filter((_, k) => k % 4 === 2), [eyeRed]: data.filter((_, k) => k % 4 === 0) }
}

const share = (of: Uint8ClampedArray, counts: (light: number) => boolean) => of.filter(counts).length / of.length

it.each(Object.keys(answers))('either eye can make out %s through red/blue glasses', name => {
  // Only the sign counts, not the plate on which it may lie.
  const sign: Area = name.startsWith('img/') ? [95, 95, 110, 110] : [20, 20, 260, 260]
  for (const ground of ['#ff00ff', '#ffffff', '#000000']) {
    const views = throughLenses(answers[name as keyof typeof answers], ground, sign)
    for (const [lens, seen] of Object.entries(views)) {
      const dark = share(seen, light => light < 150)
      const bright = share(seen, light => light > 200)
      expect(Math.min(dark, bright), `through ${lens} on ${ground}`).toBeGreaterThan(0.02)
    }
  }
})

it('the white words of the level-up have a dark ground through either lens', () => {
  const celebration = levelUp['img/sp_enter/up_00046.png'] as Image
  for (const { x, y, width, height } of [ribbon, plate]) {
    const words: Area = [x - width / 4, y - height / 8, width / 2, height / 4]
    for (const seen of Object.values(throughLenses(celebration, '#000000', words))) {
      expect(Math.max(...seen)).toBeLessThan(150)
    }
  }
})
