import { panel as drawPanel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { scorePanel } from '../score-words.art.ts'
import { fans, field, PLAYER, panel, scores } from './measures.ts'

/** An enclosure with striped walls. */
function drawPen(g: Brush) {
  g.translate(512, 0)
  const { aside, top, bottom } = field
  const height = 768 - top - bottom
  const wall = box(-aside - 24, top - 24, 2 * aside + 48, height + 48, 30)
  fill(g, wall, colours.yellow, { flat: true })
  g.save()
  g.clip(wall)
  g.strokeStyle = colours.ink
  g.lineWidth = 15
  for (let x = -1300; x < 1000; x += 44) {
    g.beginPath()
    g.moveTo(x, 768)
    g.lineTo(x + 768, 0)
    g.stroke()
  }
  g.restore()
  fill(g, box(-aside, top, 2 * aside, height, 8), '#dff0f7', { flat: true })
  drawPanel(g, -330, 26, 660, 66, { rim: colours.orange, radius: 28, border: 5 })
}

const colourOf = [colours.purple, colours.blue, colours.red, colours.teal]

/** A monster that fills its picture, since touching any part of the picture counts as touching the monster. */
function drawMonster(g: Brush, width: number, height: number, colour: string) {
  fill(g, box(2, 2, width - 4, height - 4, 14), colour, { rim: 2, rimColour: colours.ink })
  const [x, y] = [width / 2, height * 0.42]
  for (const side of [-1, 1]) {
    fill(g, disc(x + side * 14, y, 11), colours.white, { rim: 1.5, rimColour: colours.ink })
    fill(g, disc(x + side * 11, y + 2, 5), colours.ink, { flat: true })
  }
  for (const k of [-2, -1, 0, 1, 2]) {
    const tooth = polygon([
      [x + k * 9 - 4.5, y + 17],
      [x + k * 9 + 4.5, y + 17],
      [x + k * 9, y + 26],
    ])
    fill(g, tooth, colours.white, { rim: 1 })
  }
}

export default {
  'jq_syxt/jq_syxt_bg.png': image(1024, 768, drawPen, { scale: 2 }),
  'jq_syxt/jq_syxt_top.png': scorePanel(panel, scores),
  'jq_syxt/jq_syxt_player.png': image(
    PLAYER,
    PLAYER,
    g => {
      fill(g, box(1.5, 1.5, PLAYER - 3, PLAYER - 3, 10), colours.cream, { rim: 1.5, rimColour: colours.ink })
      emoji(g, 'front-facing-baby-chick', PLAYER / 2, PLAYER / 2, PLAYER - 8)
    },
    { scale: 2 },
  ),
  ...each(fans, ({ size: [width, height] }, k) => [
    `jq_syxt/jq_syxt_fan${k + 1}.png`,
    image(width, height, g => drawMonster(g, width, height, colourOf[k]), { scale: 2 }),
  ]),
} satisfies Art
