import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { arrow, box, disc, fill } from '../../../../art/shapes.ts'
import { sparkle } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'
import { onMagenta } from '../../../stage/glasses.ts'
import { overPattern } from '../eyes.ts'

const animals = [
  'elephant',
  'cat-face',
  'duck',
  'turtle',
  'rabbit-face',
  'fish',
  'giraffe',
  'penguin',
  'snail',
  'pig-face',
]

/** The eye for each frame: the box begins with the left one, the animal with the right one. */
const boxEyes = ['left', 'right'] as const
const animalEyes = ['right', 'left'] as const

/** An animal in its own colours on a badge, so that it can be seen over any pattern. */
function drawBadge(g: Brush, name: string, colour: string) {
  const badge = disc(58.5, 58.5, 50)
  stroke(g, badge, [17, colours.ink], [11, colours.white])
  fill(g, badge, colour, { flat: true })
  sticker(g, name, 58.5, 58.5, 92, { inked: true })
}

function drawBox(g: Brush, colour: string, rim?: string) {
  g.lineJoin = 'round'
  const frame = box(13, 13, 190, 190, 18)
  if (rim) stroke(g, frame, [24, colours.ink], [20, rim])
  stroke(g, frame, [14, colour])
}

/** A cross with an arrow on each arm. */
function drawPad(g: Brush) {
  const arms = (more: number, colour: string) => {
    for (const [x, y, width, height] of [
      [72, 4, 60, 196],
      [4, 72, 196, 60],
    ]) {
      fill(g, box(x - more, y - more, width + 2 * more, height + 2 * more, 16), colour, { flat: true })
    }
  }
  arms(4, colours.white)
  arms(0, colours.ink)
  for (const [x, y, turn] of [
    [102, 34, 0],
    [170, 102, 90],
    [102, 170, 180],
    [34, 102, 270],
  ]) {
    fill(g, arrow(x, y, 22, turn), colours.white, { flat: true })
  }
}

export default {
  ...each(animals, (name, k) => [
    `tsa_ktdw/tsa_tkdw_animal${k + 1}_gy.png`,
    sheet(117, 117, (g, { frame }) => drawBadge(g, name, overPattern[animalEyes[frame]]), { frames: 2 }),
  ]),
  ...each(animals, (name, k) => [
    `tsa_ktdw/tsa_tkdw_animal${k + 1}_br.png`,
    sheet(117, 117, (g, { frame }) => stamp(g, onMagenta[animalEyes[frame]], name, 58.5, 58.5, 117, { detail: 0.3 }), {
      frames: 2,
    }),
  ]),
  'tsa_ktdw/tsa_ktdw_box.png': sheet(
    216,
    216,
    (g, { frame }) => drawBox(g, overPattern[boxEyes[frame]], colours.white),
    {
      frames: 2,
    },
  ),
  'tsa_ktdw/tsa_ktdw_box_2.png': sheet(216, 216, (g, { frame }) => drawBox(g, onMagenta[boxEyes[frame]]), {
    frames: 2,
  }),
  'tsa_ktdw/tsa_ktdw_opera.png': image(204, 204, drawPad),
  // It's never seen: it only takes the presses.
  'tsa_ktdw/tsa_ktdw_alpha.png': image(26, 26, () => {}),
  'tsa_ktdw/tsa_ktdw_right.mp3': sparkle(),
} satisfies Art
