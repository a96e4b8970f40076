import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { stamp } from '../../../../art/stamps.ts'
import { answerSounds } from '../../shared/answers.art.ts'

/** Pictures that stand around the middle together: alike, but never in their outlines. */
const families = `
  cat-face dog-face rabbit-face panda-face lion pig-face frog monkey-face fox koala
  elephant giraffe camel kangaroo rhinoceros horse deer hedgehog hippopotamus sauropod
  spouting-whale dolphin fish octopus crab seal turtle squid lobster shark
  penguin duck swan owl flamingo rooster baby-chick parrot eagle peacock
  red-apple pear banana cherries strawberry grapes pineapple watermelon lemon carrot
  hamburger pizza french-fries doughnut cupcake soft-ice-cream hot-dog croissant cheese-wedge pretzel
  sunflower tulip four-leaf-clover maple-leaf cactus palm-tree evergreen-tree mushroom rose
  rocket airplane helicopter sailboat automobile locomotive bicycle tractor motor-scooter delivery-truck
  guitar trumpet drum violin saxophone accordion bell banjo musical-keyboard
  crown top-hat sunglasses t-shirt dress socks running-shoe jeans backpack umbrella
`
  .trim()
  .split('\n')
  .map(family => family.trim().split(' '))

const picture = (name: string) => image(320, 320, g => stamp(g, '#ffffff', name, 160, 160, 320, { detail: 0.5 }))

export default {
  'tsa_xwcyzxt/tsa_xwcyzxt.png': atlas(
    Object.assign(
      {},
      ...families.map((names, family) =>
        each(names, (name, k) => [`Pic${family + 1} instance 1000${k}`, picture(name)]),
      ),
    ),
  ),
  ...answerSounds('tsa_xwcyzxt', 2),
} satisfies Art
