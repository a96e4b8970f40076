import { eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'

const pictures = `
  owl teapot airplane snail strawberry castle umbrella penguin key mushroom
  fish guitar cactus crown elephant bicycle hamburger snowman tractor butterfly
`
  .trim()
  .split(/\s+/)

const SIDE = 120

const frames = (colour: string, ending: number) =>
  each(pictures, (picture, k) => [
    `Graphic${k + 1} instance 1000${ending}`,
    image(SIDE, SIDE, g => stamp(g, colour, picture, SIDE / 2, SIDE / 2, SIDE), { scale: 2 }),
  ])

export default {
  'rh_tzsd/rh_tzsd.png': atlas({ ...frames(eyeRed, 0), ...frames(eyeBlue, 1) }),
  // The game loads it, but never shows it.
  'rh_tzsd/rh_tzsd_rect.png': image(1, 1, () => {}),
  'rh_tzsd/rh_tzsd_right.mp3': right(5),
  'rh_tzsd/rh_tzsd_wrong.mp3': wrong(5),
} satisfies Art
