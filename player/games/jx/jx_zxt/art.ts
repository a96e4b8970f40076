import { colours } from '../../../../art/colours.ts'
import { type Art, atlas, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { ball, box, disc, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { ANY_NAME } from '../../../stage/atlas.ts'

/** Nineteen for each level: the higher the level, the more alike they are. */
const pictures = [
  'red-apple banana grapes watermelon strawberry cherries pineapple carrot ear-of-corn mushroom bread cheese-wedge pizza doughnut ice-cream birthday-cake lollipop egg hamburger',
  'bicycle automobile bus tractor airplane helicopter rocket sailboat ship train locomotive fire-engine ambulance police-car taxi delivery-truck kick-scooter motorcycle canoe',
  'umbrella key bell crown top-hat glasses scissors pencil closed-book guitar trumpet drum violin telephone camera alarm-clock hammer light-bulb magnet',
  'fish tropical-fish whale dolphin octopus crab lobster shrimp squid snail turtle frog crocodile lizard snake duck penguin swan parrot',
  'dog-face cat-face mouse-face hamster rabbit-face fox bear panda koala tiger-face lion cow-face pig-face monkey-face wolf raccoon horse-face boar unicorn',
].flatMap(level => level.split(' '))

/** A dark and a white rim set a card off from any pattern. */
const card = (name: string) =>
  image(
    54,
    54,
    g => {
      fill(g, box(0, 0, 54, 54, 12), colours.ink, { flat: true })
      fill(g, box(2, 2, 50, 50, 10), colours.white, { flat: true })
      emoji(g, name, 27, 27, 42)
    },
    { scale: 2 },
  )

export default {
  'jx_zxt/jx_zxt.png': atlas({
    [ANY_NAME]: image(36, 36, g => {
      fill(g, disc(18, 18, 18), colours.ink, { flat: true })
      fill(g, disc(18, 18, 15), colours.white, { flat: true })
      ball(g, 18, 18, 9, colours.blue)
    }),
    ...each(pictures, (name, k) => [`jx_zxt${String(k + 1).padStart(4, '0')}`, card(name)]),
  }),
  'jx_zxt/jx_zxt_right.mp3': right(2),
  'jx_zxt/jx_zxt_wrong.mp3': wrong(2),
} satisfies Art
