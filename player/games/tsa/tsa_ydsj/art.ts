import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, image, sheet } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { sound, voice } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'

/** The game shows the first seven. They are nearly round, since the patient aims at their middle. */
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
  for (const [path, width] of [
    ['M14 54V14H54M146 14H186V54M186 146V186H146M54 186H14V146', 10],
    ['M100 86V114M86 100H114', 6],
  ] as const) {
    if (rim) stroke(g, path, [width + 8, rim])
    stroke(g, path, [width, colour])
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
