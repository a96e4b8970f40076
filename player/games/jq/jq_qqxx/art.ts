import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { swing } from '../../../../art/motion.ts'
import { cloud, sky } from '../../../../art/scenes.ts'
import { ball, box, disc, fill, star } from '../../../../art/shapes.ts'
import { coin, hit } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { bear, board, corner, lives, scores } from './measures.ts'

const dark = { rim: 1.5, rimColour: colours.ink }
const fur = '#b5723a'

/** A bear that hangs from balloons and kicks. It fills its picture, since the rules take all of it for the bear. */
function drawBear(g: Brush, { frame, frames }: Moment) {
  const kick = 7 * Math.sin((2 * Math.PI * (frame + 1)) / frames)
  const [x, y] = [bear.width / 2 - lives.left, bear.height / 2 - lives.up]
  const limb = (points: [number, number][], width: number) => {
    g.lineCap = g.lineJoin = 'round'
    for (const [wider, colour] of [
      [3, colours.ink],
      [0, fur],
    ] as const) {
      g.strokeStyle = colour
      g.lineWidth = width + wider
      g.beginPath()
      for (const [px, py] of points) g.lineTo(px, py)
      g.stroke()
    }
  }
  g.strokeStyle = colours.ink
  g.lineWidth = 1.5
  g.beginPath()
  g.moveTo(x, y + 28)
  g.quadraticCurveTo(x - 8, y + 42, x - 2, 92)
  g.moveTo(82, 58)
  g.quadraticCurveTo(98, 76, 92, 102 - kick)
  g.stroke()
  ball(g, 82, 32, 25, colours.yellow)
  ball(g, x, y, 28, '#e0353f')
  g.translate(-8, 0)
  limb(
    [
      [50, 122],
      [x + 6, 92],
    ],
    13,
  )
  for (const side of [-1, 1]) {
    limb(
      [
        [66 + side * 12, 146],
        [66 + side * (17 + kick), 166 - Math.abs(kick) / 2],
      ],
      15,
    )
  }
  fill(g, disc(66, 132, 25), fur, dark)
  fill(g, disc(66, 136, 15), shade(fur, 0.45), { flat: true })
  limb(
    [
      [84, 122],
      [100, 102 - kick],
    ],
    13,
  )
  for (const side of [-1, 1]) fill(g, disc(70 + side * 17, 79, 8), fur, dark)
  fill(g, disc(70, 94, 22), fur, dark)
  fill(g, disc(70, 101, 10), shade(fur, 0.6), { flat: true })
  fill(g, disc(70, 97, 3.5), colours.ink, { flat: true })
  for (const side of [-1, 1]) fill(g, disc(70 + side * 9, 89, 3), colours.ink, { flat: true })
}

/** Two rows that roll against each other. */
function drawWaves(g: Brush, { frame, frames }: Moment) {
  for (const [row, colour] of ['#4fb4e6', '#2289cf'].entries()) {
    const shift = ((row ? -1 : 1) * 122 * frame) / frames
    g.fillStyle = colour
    g.beginPath()
    g.moveTo(-10, 244)
    for (let x = -10; x <= 1962; x += 12) {
      g.lineTo(x, 50 + row * 62 + 26 * Math.cos((2 * Math.PI * (x + shift)) / 122))
    }
    g.lineTo(1962, 244)
    g.fill()
  }
}

/** A post with a flag, and a pot of honey, on a cloud. */
function drawFinish(g: Brush) {
  cloud(g, 120, 372, 230, '#ffffff')
  fill(g, box(110, 60, 14, 300, 6), colours.wood, dark)
  for (let row = 0; row < 4; row++) {
    for (let column = 0; column < 5; column++) {
      g.fillStyle = (row + column) % 2 ? colours.ink : colours.white
      g.fillRect(124 + column * 20, 66 + row * 20, 20, 20)
    }
  }
  fill(g, star(117, 44, 26), colours.yellow, dark)
  emoji(g, 'honey-pot', 60, 326, 84)
}

/** The words stand above their numbers. */
function drawWords(g: Brush, moment: Moment) {
  for (const word of ['level', 'score'] as const) {
    const [x, y] = scores[word]
    scoreWord(g, moment, word, [x - corner[0] + 1, y - corner[1] - 30], 16)
  }
}

export default {
  'jq_qqxx/jq_qqxx_bg.png': image(
    1365,
    768,
    g => {
      sky(g, 1365, 768, ['#4aa8f0', '#e6f6ff'])
      emoji(g, 'sun', 150, 130, 130)
    },
    { scale: 1080 / 768, fewColours: true },
  ),
  'jq_qqxx/jq_qqxx_border.png': image(
    1365,
    768,
    g => {
      g.strokeStyle = colours.white
      g.lineWidth = 72
      g.stroke(box(0, 0, 1365, 768, 56))
      // The session's remaining time lies on this border's upper right corner, so the border is dark and wide.
      g.strokeStyle = shade(colours.blue, -0.4)
      g.lineWidth = 62
      g.stroke(box(0, 0, 1365, 768, 52))
    },
    { scale: 1080 / 768 },
  ),
  'jq_qqxx/jq_qqxx_text.png': image(
    board.width,
    board.height,
    g => panel(g, 0, 0, board.width, board.height, { rim: colours.orange, radius: 24, border: 6 }),
    { scale: 2 },
  ),
  'jq_qqxx/jq_qqxx_top.png': image(60, 130, drawWords, { scale: 2 }),
  'jq_qqxx/jq_qqxx_end.png': image(240, 420, drawFinish, { scale: 2 }),
  'jq_qqxx/jq_qqxx_fish.png': image(
    70,
    70,
    g => {
      g.fillStyle = 'rgba(255, 255, 255, 0.45)'
      g.fill(disc(35, 35, 34))
      g.strokeStyle = colours.white
      g.lineWidth = 2
      g.stroke(disc(35, 35, 33))
      emoji(g, 'tropical-fish', 35, 36, 52)
    },
    { scale: 2 },
  ),
  'jq_qqxx/jq_qqxx_bat.png': sheet(218, 204, (g, { frame, frames }) => {
    const beat = swing(frame / frames)
    g.translate(109, 102)
    g.scale(1 - 0.25 * beat, 1.35)
    emoji(g, 'bat', 0, 6 * beat, 208)
  }),
  'jq_qqxx/jq_qqxx_bear.png': sheet(bear.width, bear.height, drawBear),
  'jq_qqxx/jq_qqxx_wave.png': sheet(1952, 244, drawWaves, { fewColours: true }),
  ...each([220, 170, 130], (width, k) => [
    `jq_qqxx/jq_qqxx_cloud${k + 1}.png`,
    image(width, width / 2, g => cloud(g, width / 2, width * 0.32, width * 0.95), { scale: 2 }),
  ]),
  'jq_qqxx/jq_qqxx_crash.mp3': coin(1),
  'jq_qqxx/jq_qqxx_error.mp3': hit(3),
} satisfies Art
