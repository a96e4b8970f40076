import { colours } from '../colours.ts'
import { type Art, type Brush, each, image } from '../drawing.ts'
import { emoji } from '../figures.ts'
import { box, disc, fill, heart, star } from '../shapes.ts'
import { text } from '../text.ts'

const twice = { scale: 2 }

/** How the second half is trained, as in a mirror: the right eye is covered. */
function drawGlasses(g: Brush) {
  g.strokeStyle = colours.ink
  g.lineCap = 'round'
  g.lineWidth = 15
  g.beginPath()
  g.moveTo(136, 82)
  g.quadraticCurveTo(160, 62, 184, 82)
  for (const [x, out] of [
    [20, -1],
    [300, 1],
  ]) {
    g.moveTo(x, 78)
    g.quadraticCurveTo(x + out * 12, 66, x + out * 10, 48)
  }
  g.stroke()
  for (const x of [82, 238]) fill(g, disc(x, 92, 56), colours.white, { rim: 13, rimColour: colours.ink })
  fill(g, disc(82, 92, 25), colours.ink)
  fill(g, disc(91, 83, 8), colours.white, { flat: true })
  fill(g, box(176, 34, 124, 116, 46), colours.green)
  g.strokeStyle = colours.white
  g.lineWidth = 5
  g.setLineDash([1, 13])
  g.stroke(box(187, 45, 102, 94, 36))
}

function drawStars(g: Brush, places: [x: number, y: number, radius: number][]) {
  for (const [x, y, radius] of places) fill(g, star(x, y, radius), colours.yellow, { rim: radius * 0.1 })
}

const changeItem = { cn: '更换项目', tw: '更換項目', en: 'Change item' }

export default {
  // They open the panel's border below the chosen tab of the menu.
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
  'img/glasses.png': image(320, 164, drawGlasses, twice),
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
