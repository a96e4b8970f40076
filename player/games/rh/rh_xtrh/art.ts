import { eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, atlas, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stamp } from '../../../../art/stamps.ts'

/** Things with many details, to which the eyes can hold on. */
const things = [
  'lion',
  'sailboat',
  'locomotive',
  'robot',
  'ferris-wheel',
  'castle',
  'octopus',
  'butterfly',
  'turtle',
  'sunflower',
  'parrot',
]

const SIDE = 300

type Paint = (g: Brush, thing: string) => void

/** Each thing for the left eye and for the right one. */
const pictures = (...forEyes: [Paint, Paint]) =>
  atlas(
    Object.assign(
      {},
      ...forEyes.map((paint, eye) =>
        each(things, (thing, k) => [
          `thing${k + 1} instance 1000${eye + 1}`,
          image(SIDE, SIDE, g => paint(g, thing), { scale: 2 }),
        ]),
      ),
    ),
  )

const printed =
  (colour: string): Paint =>
  (g, thing) =>
    stamp(g, colour, thing, SIDE / 2, SIDE / 2, SIDE)
const inFullColour: Paint = (g, thing) => emoji(g, thing, SIDE / 2, SIDE / 2, SIDE)

export default {
  'rh_xtrh/rh_xtrh.png': pictures(printed(eyeRed), printed(eyeBlue)),
  // Shown if each eye has a half of the screen: then colours needn't part the eyes.
  'rh_xtrh/rh_xtrh_blue.png': pictures(inFullColour, inFullColour),
} satisfies Art
