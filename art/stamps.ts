import type { Brush } from './drawing.ts'
import { emoji, inOneColour, type Pose } from './figures.ts'
import { widened } from './sticker.ts'

/** 128 figures that can be told apart by their shapes alone, in one colour and only 52 design pixels wide. */
export const figures = `
  cat-face dog-face rabbit-face panda-face lion pig-face frog monkey-face
  elephant giraffe camel kangaroo rhinoceros horse deer hedgehog bat turtle snail sauropod spouting-whale dolphin fish octopus crab seal
  penguin duck swan owl flamingo rooster baby-chick butterfly lady-beetle ant
  snowman ghost robot teddy-bear
  red-apple pear banana cherries strawberry grapes pineapple watermelon carrot mushroom croissant pretzel cheese-wedge hamburger pizza
  french-fries doughnut cupcake soft-ice-cream lollipop candy teapot cup-with-straw baby-bottle
  sunflower tulip four-leaf-clover maple-leaf cactus palm-tree evergreen-tree
  crescent-moon star sun cloud rainbow snowflake high-voltage umbrella droplet ringed-planet
  rocket airplane helicopter sailboat automobile locomotive bicycle tractor balloon kite anchor ferris-wheel house castle tent
  bell key crown top-hat sunglasses t-shirt dress socks running-shoe ring trophy guitar trumpet drum musical-note
  soccer-ball scissors hammer light-bulb candle alarm-clock hourglass-done telephone camera game-die puzzle-piece wrapped-gift envelope
  chair magnet heart-suit raised-hand
`
  .trim()
  .split(/\s+/)

/**
 * An emoji printed in one colour on a brighter page, such as magenta: one eye sees it as black, the other not at
 * all. Its light parts are nearly transparent, its dark parts and its rim are not.
 */
export function stamp(
  g: Brush,
  colour: string,
  name: string,
  x: number,
  y: number,
  size: number,
  { detail = 0.85, ...pose }: Pose & { detail?: number } = {},
) {
  const rim = size * 0.03
  const inside = size - 2 * rim
  const figure = (on: Brush) => {
    inOneColour(on, '#000000', on => widened(on, name, x, y, inside, rim, pose))
    emoji(on, name, x, y, inside, pose)
  }
  inOneColour(g, colour, figure, { detail, bright: true })
}
