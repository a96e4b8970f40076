import { button, panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { arrow, box, diamond, disc, fill, heart, star, tick } from '../../../../art/shapes.ts'
import { buttons, grids, palette, time, timeBar } from './measures.ts'

/** From dark to light, each with a mark of its own, for those who confuse colours. */
const squares = [
  ['#4b2a94', star(50, 51, 27)],
  ['#d8322f', heart(50, 51, 23)],
  ['#2f9e4c', disc(50, 50, 19)],
  ['#ff9a2e', diamond(50, 50, 25)],
  ['#8edcff', box(32, 32, 36, 36, 4)],
  ['#fff14d', arrow(50, 50, 25)],
] as const

/** The first frame is an empty square. */
function drawSquare(g: Brush, { frame }: Moment) {
  if (!frame) return fill(g, box(4, 4, 92, 92, 12), '#ded3bd', { rim: 2, rimColour: '#8d7f68', flat: true })
  const [colour, mark] = squares[frame - 1]
  fill(g, box(4, 4, 92, 92, 12), colour, { rim: 2, rimColour: colours.ink, flat: true })
  fill(g, mark, shade(colour, frame < 4 ? 0.3 : -0.22), { flat: true })
}

/** Things that lie on the desk, on both sides of the paper. */
const things = [
  ['paintbrush', 90, 120, 130, 0],
  ['scissors', 96, 350, 110, 30],
  ['crayon', 100, 600, 130, 10],
  ['pencil', 1270, 130, 130, 80],
  ['triangular-ruler', 1276, 360, 120, 12],
  ['artist-palette', 1262, 610, 150, 0],
] as const

function drawDesk(g: Brush) {
  const plank = 128
  for (let k = 0; k < 6; k++) {
    g.fillStyle = k % 2 ? '#8fd3c8' : '#9bdace'
    g.fillRect(0, k * plank, 1366, plank)
    g.fillStyle = '#78c0b4'
    g.fillRect(0, k * plank, 1366, 3)
  }
  for (const [name, x, y, size, turn] of things) emoji(g, name, x, y, size, { turn })
}

const SHEET = 296

/** Two sheets of paper, below them a tray for the colours, and a panel for the time. */
function drawTable(g: Brush) {
  g.translate(512, 0)
  for (const [x, y] of Object.values(grids)) {
    panel(g, x - SHEET / 2, y - SHEET / 2, SHEET, SHEET, { rim: colours.wood, radius: 24, border: 9 })
  }
  const [model] = grids.model
  const [answer, y] = grids.answer
  fill(g, arrow((model + answer) / 2, y, 38, 90), colours.yellow, { rim: 3, rimColour: colours.ink })
  emoji(g, 'eyes', model, y - SHEET / 2, 62)
  emoji(g, 'writing-hand', answer, y - SHEET / 2, 62)

  const [left, top] = palette.corner
  panel(g, left - 30, top - 18, 560, 82, { colour: '#fff0cc', rim: colours.wood, radius: 34, border: 8 })
  const [barLeft, barTop] = timeBar.corner
  const middle = barTop + timeBar.height / 2
  panel(g, barLeft - 54, middle - 20, time[0] + 42 - barLeft + 54, 40, { rim: colours.wood, radius: 20, border: 5 })
  fill(g, box(barLeft - 2, barTop - 2, timeBar.width + 4, timeBar.height + 4, 6), '#d8cbb0', { flat: true })
  emoji(g, 'alarm-clock', barLeft - 26, middle, 32)
}

/** The frames of a button: at rest, with the pointer over it, pressed, and let go. */
const choice = (colour: string, icon: (g: Brush) => void) =>
  sheet(buttons.width, buttons.height, (g, { frame }) => {
    const pressed = frame === 2
    button(g, 1, 1, buttons.width - 2, buttons.height - 2, { colour: frame ? shade(colour, 0.25) : colour, pressed })
    g.translate(buttons.width / 2, buttons.height / 2 + (pressed ? 2 : -2))
    icon(g)
  })

export default {
  'jq_fgpt/jq_fgpt_bg.png': image(1366, 768, drawDesk, { scale: 1080 / 768, fewColours: true }),
  'jq_fgpt/jq_fgpt_time.png': image(1024, 768, drawTable, { scale: 2 }),
  'jq_fgpt/jq_fgpt_timebar.png': image(timeBar.width, timeBar.height, g =>
    fill(g, box(0, 0, timeBar.width, timeBar.height, 4), colours.red, { flat: true }),
  ),
  'jq_fgpt/jq_fgpt_submit.png': choice(colours.green, g => tick(g, 0, 0, 22, colours.white)),
  'jq_fgpt/jq_fgpt_clear.png': choice(colours.orange, g => emoji(g, 'broom', 0, 0, 32)),
  'jq_fgpt/jq_fgpt_square.png': sheet(100, 100, drawSquare),
} satisfies Art
