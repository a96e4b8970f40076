import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { dice, sky, WIDEST } from '../../../../art/scenes.ts'
import { box, cross, disc, fill, star } from '../../../../art/shapes.ts'
import { speech, wrong } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { words } from '../../shared/words.ts'
import { numberEnds } from './measures.ts'

const alphabet = 'abcdefghijklmnopqrstuvwxyz'

const small = { scale: 1.6 }

/** Dark grounds for white letters: both eyes read these through any glasses, and over any pattern. */
const grounds = ['#6b1f3d', '#1f3d7a', '#0f5a3a', '#4a2a7a', '#6b3d0f']

const letter = (name: string, ground: string) =>
  image(
    100,
    100,
    g => {
      fill(g, box(3, 3, 94, 94, 22), ground, { flat: true, rim: 3, rimColour: colours.white })
      text(g, name.toUpperCase(), 50, 50, 82, { colour: colours.white })
    },
    small,
  )

/** A letter in the colour of one eye, on a transparent ground: the other eye sees nothing of it. */
const letterFor = (name: string, colour: string) =>
  image(
    100,
    100,
    g => {
      g.strokeStyle = colour
      g.lineWidth = 4
      g.stroke(box(4, 4, 92, 92, 20))
      text(g, name.toUpperCase(), 50, 50, 82, { colour })
    },
    small,
  )

/** Stars, and something to look at on both sides of the box. */
function drawSpace(g: Brush) {
  sky(g, WIDEST, 768, ['#0c0a2e', '#3a2072'])
  const roll = dice()
  for (let k = 0; k < 140; k++) {
    fill(g, star(roll(0, WIDEST), roll(0, 768), roll(2, 6), { points: 4, inner: 0.3 }), '#8f86d8', { flat: true })
  }
  emoji(g, 'ringed-planet', 505, 250, 130)
  emoji(g, 'rocket', 1325, 540, 130)
}

/** A dark box with room for the word at the top, and a bright field for the letters below. */
function drawBox(g: Brush) {
  fill(g, box(5, 5, 510, 566, 44), '#2b1f52', { flat: true, rim: 5, rimColour: colours.purple })
  g.fillStyle = '#ff00ff'
  g.fill(box(20, 112, 480, 444, 32))
}

function drawStars(g: Brush, frame: number, frames: number) {
  const far = slowDown(progress(frame, -1, frames))
  for (let k = 0; k < 8; k++) {
    const angle = (k * Math.PI) / 4 + 0.4
    const place = star(50 + 40 * far * Math.cos(angle), 50 + 40 * far * Math.sin(angle), 14 * (1 - far) + 2, {
      turn: 120 * far,
    })
    fill(g, place, [colours.yellow, colours.white][k % 2], { rim: 1, rimColour: colours.ink })
  }
}

/** Said after the first to the seventh right letter in a row. */
const praises = ['Good!', 'Great!', 'Super!', 'Lovely!', 'Excellent!', 'Wonderful!', 'Fantastic!']

export default {
  'tsa_pxzm/tsa_pxzm_bg.png': image(WIDEST, 768, drawSpace, { fewColours: true }),
  'tsa_pxzm/tsa_pxzm_box.png': image(520, 576, drawBox),
  'tsa_pxzm/tsa_pxzm_panel.png': scoreboard({ width: 616, height: 71 }, [
    { icon: 'bar-chart', right: numberEnds.level },
    { icon: 'red-heart', right: numberEnds.lives },
    { icon: 'star', right: numberEnds.score },
    { icon: 'alarm-clock', right: numberEnds.time },
  ]),
  // It's never seen: it only takes the presses.
  'tsa_pxzm/tsa_pxzm_letter_bg.png': image(96, 96, () => {}),

  ...each(alphabet, name => [`tsa_pxzm/tsa_pxzm_1_${name}1.png`, letterFor(name, eyeRed)]),
  ...each(alphabet, name => [`tsa_pxzm/tsa_pxzm_0_${name}1.png`, letterFor(name, eyeBlue)]),
  ...Object.assign(
    {},
    ...grounds.map((ground, k) =>
      each(alphabet, name => [`tsa_pxzm/tsa_pxzm_${k}_${name}0.png`, letter(name, ground)]),
    ),
  ),

  'tsa_pxzm/tsa_pxzm_lighten.png': image(
    150,
    150,
    g => {
      const glow = g.createRadialGradient(75, 75, 30, 75, 75, 75)
      // Its dark edge shows on the bright field, its light middle on dark patterns.
      glow.addColorStop(0.6, colours.white)
      glow.addColorStop(0.75, colours.ink)
      glow.addColorStop(1, 'rgba(59, 42, 82, 0)')
      g.fillStyle = glow
      g.fillRect(0, 0, 150, 150)
    },
    small,
  ),
  'tsa_pxzm/tsa_pxzm_cover_right.png': image(100, 100, g => {
    g.fillStyle = 'rgba(255, 255, 255, 0.35)'
    g.fill(box(2, 2, 96, 96, 22))
  }),
  'tsa_pxzm/tsa_pxzm_cover_wrong.png': image(100, 100, g => {
    g.fillStyle = 'rgba(60, 60, 70, 0.85)'
    g.fill(box(2, 2, 96, 96, 22))
  }),
  'tsa_pxzm/tsa_pxzm_wrong.png': image(100, 100, g => {
    fill(g, disc(50, 50, 48), colours.white, { flat: true })
    cross(g, 50, 50, 62, colours.ink)
  }),
  'tsa_pxzm/tsa_pxzm_award.png': sheet(100, 100, (g, { frame, frames }) => drawStars(g, frame, frames), {
    fewColours: true,
  }),

  ...Object.assign(
    {},
    ...words.map((list, level) =>
      each(list.keys(), k => [`tsa_pxzm/voice/tsa_pxzm_voice_${level}_${k}.mp3`, speech(`${list[k]}.`)]),
    ),
  ),
  ...each(praises.keys(), run => [`tsa_pxzm/voice/tsa_pxzm_voice_right${run}.mp3`, speech(praises[run])]),
  'tsa_pxzm/tsa_pxzm_wrong.mp3': wrong(),
} satisfies Art
