import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { outlines } from '../../../../art/outlines.ts'
import { ball, box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { band } from '../../../../art/winding.ts'
import { channels, MAP } from './channels.ts'

type Channel = (typeof channels)[number]

const THICK = 30

/** Both walls, smaller by a rim of this width. */
const wallsOf = ({ line, half }: Channel, rim = 0) =>
  [-1, 1].map(side =>
    band(
      line,
      at => side * (half(at) + rim),
      at => side * (half(at) + THICK - rim),
    ),
  )

/** A dark and a white rim set the walls off from any pattern, which shows between and beside them. */
function paintChannel(g: Brush, channel: Channel) {
  for (const [rim, colour] of [
    [0, colours.ink],
    [3, colours.white],
    [6, colours.teal],
    [12, shade(colours.teal, 0.45)],
  ] as const)
    for (const wall of wallsOf(channel, rim)) fill(g, polygon(wall), colour, { flat: true })
}

/** The goal is as wide as the map, so that nobody gets past it. */
function paintGoal(g: Brush) {
  const size = MAP.width / 14
  fill(g, box(0, 0, MAP.width, 4 * size, 12), colours.ink, { flat: true })
  g.clip(box(4, 4, MAP.width - 8, 4 * size - 8, 9))
  for (let k = 0; k < 56; k++) {
    const [column, row] = [k % 14, Math.floor(k / 14)]
    g.fillStyle = (column + row) % 2 ? colours.ink : colours.white
    g.fillRect(column * size, row * size, size, size)
  }
  fill(g, disc(MAP.width / 2, 2 * size, 70), colours.yellow, { rim: 5, rimColour: colours.ink })
  emoji(g, 'trophy', MAP.width / 2, 2 * size, 104)
}

/** Each value of `game_ratio` has its own files, but the maps in them are the same. */
const maps = [1, 2].flatMap(ratio => channels.map((channel, k) => ({ ratio, name: `${ratio}${k + 1}`, channel })))

export default {
  'jx_xqqcg/jx_xqqcg_ball.png': image(26, 26, g => {
    fill(g, disc(13, 13, 13), colours.ink, { flat: true })
    fill(g, disc(13, 13, 11.3), colours.white, { flat: true })
    ball(g, 13, 13, 9, colours.red)
  }),
  'jx_xqqcg/jx_xqqcg_end.png': image(MAP.width, 156, paintGoal),
  ...each(maps, ({ ratio, name, channel }) => [
    `jx_xqqcg/map${ratio}/jxcj_xqqcg${name}.png`,
    image(MAP.width, MAP.height, g => paintChannel(g, channel), { fewColours: true }),
  ]),
  ...each([1, 2], size => [
    `jx_xqqcg/map2/jx_xqqcg${size}.json`,
    outlines(
      Object.fromEntries(
        maps.filter(({ ratio }) => ratio === size).map(({ name, channel }) => [`jx_xqqcg${name}`, wallsOf(channel)]),
      ),
    ),
  ]),
} satisfies Art
