import { panel } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress } from '../../../../art/motion.ts'
import { hills, cloud as paintCloud, sky } from '../../../../art/scenes.ts'
import { ball, box, disc, fill, polygon, star } from '../../../../art/shapes.ts'
import { click, pop } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { cloud, field, scores, sun, words } from './measures.ts'

/** The sky in which the ball flies, in a frame that is open below, and the board for the numbers. */
function drawSky(g: Brush) {
  g.translate(512, 0)
  const { left, right, top } = field
  const air = g.createLinearGradient(0, top, 0, 768)
  air.addColorStop(0, '#2f7fd0')
  air.addColorStop(1, '#9fd8f5')
  g.fillStyle = air
  g.fillRect(left, top, right - left, 740)
  g.strokeStyle = colours.white
  g.lineWidth = 10
  g.beginPath()
  for (const [x, y] of [
    [left - 5, 780],
    [left - 5, top - 5],
    [right + 5, top - 5],
    [right + 5, 780],
  ]) {
    g.lineTo(x, y)
  }
  g.stroke()
  panel(g, 354, 428, 122, 218, { rim: colours.orange, radius: 26, border: 6 })
}

/** The words stand above their numbers. */
function drawWords(g: Brush, moment: Moment) {
  g.translate(words.width * words.anchorX - sun[0], -sun[1] - words.down)
  for (const word of ['level', 'score'] as const)
    scoreWord(g, moment, word, [scores[word][0], scores[word][1] - 40], 24)
}

/** Rays that turn until each is where the next one was. */
function drawRays(g: Brush, { frame, frames }: Moment) {
  g.translate(244, 244)
  g.rotate((Math.PI * frame) / (6 * frames))
  for (let k = 0; k < 12; k++) {
    const ray = polygon([
      [-22, -150],
      [22, -150],
      [0, -232],
    ])
    fill(g, ray, colours.orange, { flat: true })
    g.rotate(Math.PI / 6)
  }
  fill(g, disc(0, 0, 148), colours.yellow, { rim: 5, rimColour: colours.orange })
}

function drawCloud(g: Brush) {
  for (const [rim, colour] of [
    [5, '#5d7fa8'],
    [1, colours.white],
  ] as const) {
    g.fillStyle = colour
    for (const [x, y, r] of [
      [34, 42, 18],
      [76, 30, 25],
      [126, 27, 23],
      [172, 34, 24],
      [204, 44, 16],
    ]) {
      g.fill(disc(x, y, r - 5 + rim))
    }
    g.fill(box(24 - rim, 38 - rim, 184 + 2 * rim, 22 + 2 * rim, 14))
  }
}

export default {
  'jq_dy/jq_dy_stage_{ratio}.png': image(
    1920,
    1580,
    g => {
      sky(g, 1920, 1580, ['#5aaee8', '#dff4ff'])
      for (const [x, y, width] of [
        [200, 700, 260],
        [1720, 620, 300],
        [330, 1000, 200],
        [1650, 1060, 220],
      ]) {
        paintCloud(g, x, y, width)
      }
      hills(g, 1920, 1580, 1430, '#7cc96a', { swell: 24 })
    },
    { fewColours: true },
  ),
  'jq_dy/jq_dy_bg.png': image(1024, 768, drawSky, { scale: 2 }),
  'jq_dy/jq_dy_ball.png': image(60, 60, g => ball(g, 30, 30, 29, '#ff5a4f')),
  // High enough to take hold of with a mouse.
  'jq_dy/jq_dy_player.png': image(260, 76, g => {
    fill(g, box(4, 4, 252, 68, 30), colours.yellow, { rim: 4, rimColour: colours.ink })
    for (const x of [46, 214]) fill(g, star(x, 39, 20), colours.orange, { flat: true })
  }),
  'jq_dy/jq_dy_star.png': image(110, 150, g =>
    fill(g, star(63, 56, 46), colours.white, { rim: 5, rimColour: colours.orange, flat: true }),
  ),
  'jq_dy/jq_dy_whitecloud.png': image(320, 150, g => paintCloud(g, 160, 92, 300, colours.white)),
  'jq_dy/jq_dy_font.png': image(words.width, words.height, drawWords, { scale: 2 }),
  'jq_dy/jq_dy_circle.png': sheet(488, 488, drawRays, { fewColours: true }),
  'jq_dy/jq_dy_cloud.png': image(2 * cloud.width, 2 * cloud.height, drawCloud),
  'jq_dy/jq_dy_explode.png': sheet(225, 94, (g, { frame, frames }) => {
    const t = progress(frame, -1, frames)
    g.globalAlpha = 1 - t * t
    for (let k = 0; k < 6; k++) {
      const x = 112 + (k - 2.5) * 32 * (0.5 + t)
      g.fillStyle = colours.white
      g.fill(disc(x, 47 + (k % 2 ? -16 : 16) * t, 20 * (1 - 0.6 * t)))
    }
    emoji(g, 'sparkles', 112, 47, 80 * (1 - 0.4 * t))
  }),
  'jq_dy/jq_dy_hit.mp3': pop(7),
  'jq_dy/jq_dy_bounce.mp3': click(-3),
} satisfies Art
