import { Path2D } from '@napi-rs/canvas'
import { colours, shade } from '../colours.ts'
import { type Art, type Brush, each, image } from '../drawing.ts'
import { emoji } from '../figures.ts'
import { stroke } from '../lines.ts'
import { box, disc, fill, heart, oval, star } from '../shapes.ts'
import { text } from '../text.ts'

const twice = { scale: 2 }

/** Shown when the left eye's turn comes: the right eye is covered. As in a mirror, it's on the picture's right. */
function drawCoveredEye(g: Brush) {
  const mirror = oval(160, 110, 152, 102)
  g.lineCap = 'round'
  g.save()
  g.clip(mirror)
  fill(g, mirror, shade(colours.sky, 0.4), { flat: true })
  fill(g, disc(160, 134, 106), colours.yellow)
  fill(
    g,
    new Path2D('M50 100C62 46 108 18 160 18s98 28 110 82C232 92 208 74 198 60 168 88 110 106 50 100Z'),
    colours.brown,
  )
  fill(g, disc(114, 130, 20), colours.ink)
  fill(g, disc(121, 122, 7), colours.white, { flat: true })
  stroke(g, 'M136 182q24 18 48 0', [9, colours.ink])
  stroke(g, 'M170 150 262 88', [9, shade(colours.green, -0.4)])
  fill(g, box(158, 88, 96, 84, 34), colours.green)
  text(g, '右 R', 206, 130, 38, { colour: colours.white })
  stroke(g, 'M0 100 110 0M0 136 40 100M230 230 330 130', [13, 'rgba(255, 255, 255, 0.65)'])
  g.restore()
  stroke(g, mirror, [15, colours.orange], [7, colours.yellow])
}

function drawStars(g: Brush, places: [x: number, y: number, radius: number][]) {
  for (const [x, y, radius] of places) fill(g, star(x, y, radius), colours.yellow, { rim: radius * 0.1 })
}

const changeItem = { cn: '更换项目', tw: '更換項目', en: 'Change item' }

export default {
  // These pictures open the panel's border below the chosen tab of the menu.
  ...each(['border1', 'border1-1', 'border2', 'border2-1'], name => [
    `img/${name}.png`,
    image(184, 4, g => fill(g, box(0, 0, 184, 4), colours.white, { flat: true }), twice),
  ]),
  'img/grade-down.png': image(
    260,
    260,
    g => {
      fill(g, disc(130, 130, 118), colours.sky, { rim: 7, rimColour: colours.white })
      emoji(g, 'teddy-bear', 126, 138, 190)
      emoji(g, 'flexed-biceps', 208, 84, 84, { turn: 8 })
      fill(g, heart(48, 66, 22), colours.red, { rim: 3, rimColour: colours.white })
    },
    twice,
  ),
  'img/glasses.png': image(320, 220, drawCoveredEye, twice),
  'img/smiling.png': image(
    320,
    200,
    g => {
      drawStars(g, [
        [46, 112, 28],
        [274, 112, 28],
        [84, 44, 20],
        [236, 44, 20],
      ])
      emoji(g, 'star-struck', 160, 104, 176)
    },
    twice,
  ),
  'img/loading.png': image(
    240,
    240,
    g => {
      fill(g, disc(120, 120, 110), colours.yellow, { rim: 7, rimColour: colours.white })
      emoji(g, 'owl', 120, 122, 150)
    },
    twice,
  ),
  'img/change-item.png': image(
    190,
    56,
    (g, { lang }) => {
      fill(g, box(4, 4, 182, 46, 23), colours.yellow, { rim: 3, rimColour: colours.white })
      emoji(g, 'video-game', 34, 27, 36)
      text(g, changeItem[lang], 118, 27, 22, { width: 120 })
    },
    twice,
  ),
} satisfies Art
