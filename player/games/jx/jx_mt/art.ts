import { type Art, atlas, each } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { text } from '../../../../art/text.ts'
import { figure, pen } from '../erase/art.ts'
import { words } from './words.ts'

const widths: Record<string, number> = { i: 70, j: 106, l: 74, f: 110, r: 110, t: 104, m: 230, w: 220 }

/** The pictures of all letters are equally high, so that the letters of a word stand on one line. */
const letter = (name: string) => {
  const width = widths[name] ?? 154
  return figure(width, 270, g => text(g, name, width / 2, 118, 230))
}

/** By level, from the second on: the side of the pictures, and what is on them. */
const levels = [
  {
    side: 440,
    // "-" stands for picture 6, which this level doesn't have.
    names: 'heart-suit star red-apple pear bell crown - t-shirt umbrella fish cat-face tulip mushroom',
  },
  {
    side: 380,
    names:
      'duck teapot sailboat key rabbit-face airplane house turtle cupcake elephant anchor balloon maple-leaf butterfly trophy snowman-without-snow penguin',
  },
  { side: 320, names: 'rocket octopus palm-tree guitar camel helicopter crab cactus bicycle flamingo' },
  { side: 260, names: 'deer dolphin ferris-wheel kangaroo bat ant snowflake locomotive' },
].map(({ side, names }) => ({ side, names: names.split(' ') }))

export default {
  'jx_mt/jx_mt_level1.png': atlas(each([...new Set(words.join(''))].sort(), name => [`Mask1000${name}`, letter(name)])),
  ...each(levels, ({ side, names }, k) => [
    `jx_mt/jx_mt_level${k + 2}.png`,
    atlas(
      each(
        [...names.entries()].filter(([, name]) => name !== '-'),
        ([i, name]) => [
          `Mask${k + 2}${String(i).padStart(4, '0')}`,
          figure(side, side, g => emoji(g, name, side / 2, side / 2, side)),
        ],
      ),
    ),
  ]),
  'jx_mt/brush.png': pen('paintbrush', 38, 102),
} satisfies Art
