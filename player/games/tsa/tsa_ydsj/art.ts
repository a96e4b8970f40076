import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { sound, voice } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'

/** Round ones: what matters is their middle. The game shows seven of them. */
const animals = [
  'cat-face',
  'frog',
  'panda-face',
  'pig-face',
  'monkey-face',
  'lion',
  'dog-face',
  'rabbit-face',
  'hedgehog',
  'owl',
]

/** The corners of a camera's finder, and in the middle a cross so small that it hides no animal. */
function drawFinder(g: Brush, colour: string, rim?: string) {
  g.lineCap = g.lineJoin = 'round'
  for (const [wider, paint] of [
    [8, rim],
    [0, colour],
  ] as const) {
    if (!paint) continue
    g.strokeStyle = paint
    for (let side = 0; side < 4; side++) {
      g.translate(100, 100)
      g.rotate(Math.PI / 2)
      g.translate(-100, -100)
      g.lineWidth = 10 + wider
      g.beginPath()
      g.moveTo(14, 54)
      g.lineTo(14, 14)
      g.lineTo(54, 14)
      g.stroke()
      g.lineWidth = 6 + wider
      g.beginPath()
      g.moveTo(100, 100)
      g.lineTo(100, 86)
      g.stroke()
    }
  }
}

export default {
  'tsa_ydsj/tsa_ydsj_aim.png': image(200, 200, g => drawFinder(g, colours.white, colours.ink)),
  'tsa_ydsj/tsa_ydsj_aim_1.png': image(200, 200, g => drawFinder(g, eyeRed)),
  'tsa_ydsj/tsa_ydsj_animal_green.png': sheet(120, 120, (g, { frame }) =>
    sticker(g, animals[frame], 60, 60, 120, { inked: true }),
  ),
  'tsa_ydsj/tsa_ydsj_animal_blue.png': sheet(120, 120, (g, { frame }) =>
    stamp(g, eyeBlue, animals[frame], 60, 60, 120, { detail: 0.6 }),
  ),
  // The shutter opens and closes.
  'tsa_ydsj/tsa_ydsj_gunk.mp3': sound([
    voice('wind', 'C7:0.3 -:0.5 G6:0.4', { beat: 0.1, volume: 0.7 }),
    voice('marimba', 'C6:0.4 -:0.4 G5:0.6', { beat: 0.1, volume: 0.7 }),
  ]),
} satisfies Art
