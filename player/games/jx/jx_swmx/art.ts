import { type Art, atlas, each } from '../../../../art/drawing.ts'
import { outlined } from '../../../../art/figures.ts'
import { figure, MAGENTA, pen } from '../erase/art.ts'

const SIDE = 500
/** By level: the things, and how thick their lines are, in 128ths of a thing's size: thinner than the pen. */
const levels = [
  { width: 6, names: ['balloon', 't-shirt', 'envelope'] },
  { width: 5.2, names: ['umbrella', 'frog', 'bear'] },
  { width: 4.4, names: ['pear', 'mushroom', 'cat-face', 'pig-face'] },
  { width: 3.7, names: ['duck', 'owl'] },
  { width: 3, names: ['turtle', 'snail'] },
]

export default {
  ...each(levels, ({ width, names }, k) => [
    `jx_swmx/jx_swmx_level${k + 1}.png`,
    atlas(
      each(names, (name, i) => [
        `Mask${10_000 * (k + 1) + i}`,
        figure(SIDE, SIDE, g => outlined(g, name, SIDE / 2, SIDE / 2, SIDE - 20, { colour: MAGENTA, width })),
      ]),
    ),
  ]),
  'jx_swmx/pen.png': pen('fountain-pen'),
} satisfies Art
