import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { dice } from '../../../../art/scenes.ts'
import { box, fill, polygon } from '../../../../art/shapes.ts'
import { click } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { fullBar } from '../time-bar.art.ts'
import { penColours } from './info.ts'
import { cars, corner, scores, timeBar } from './measures.ts'

const [width, height] = [1920, 1580]

/** A desk; wide screens show two thirds of its height. */
function drawDesk(g: Brush) {
  const roll = dice(4)
  const plank = 158
  for (let y = 0; y < height; y += plank) {
    g.fillStyle = shade('#e8c08a', roll(-0.08, 0.12))
    g.fillRect(0, y, width, plank - 4)
    g.fillStyle = '#b98a52'
    g.fillRect(0, y + plank - 4, width, 4)
    g.fillRect(roll(0, width), y, 4, plank)
    for (const down of [y + roll(30, 60), y + roll(85, 120)]) {
      const [up, back] = [down + roll(-20, 20), down + roll(-20, 20)]
      const grain = `M0 ${down}C${width / 3} ${up} ${(2 * width) / 3} ${back} ${width} ${down}`
      stroke(g, grain, [3, 'rgba(150, 100, 50, 0.25)'])
    }
  }
  const things: [string, number, number][] = [
    ['backpack', 110, 440],
    ['scissors', 120, 800],
    ['crayon', 110, 1130],
    ['notebook', 1800, 540],
    ['triangular-ruler', 1800, 850],
    ['paperclip', 1810, 1140],
  ]
  for (const [name, x, y] of things) emoji(g, name, x, y, 170, { turn: roll(-20, 20) })
}

const ink = { rim: 2, rimColour: colours.ink }

/** Paper on which the pens lie, panels for numbers and time, and a ruler on an eraser, up which the cars drive. */
function drawPaper(g: Brush) {
  g.translate(512, 0)
  panel(g, -466, 120, 932, 560, { colour: '#fffdf6', rim: colours.teal, radius: 34, border: 8 })
  panel(g, -300, 22, 252, 94, { rim: colours.teal, radius: 26, border: 6 })
  const [x, y] = timeBar.corner
  panel(g, x - 10, y - 10, timeBar.width + 20, timeBar.height + 20, { rim: colours.teal, radius: 20, border: 5 })

  const under = ([left, top]: Point): Point => [left + 18, top + 36]
  const [[x1, y1], [x2, y2]] = [under([...cars[0]]), under([...cars[2]])]
  const slope = (y2 - y1) / (x2 - x1)
  const on = (x: number, down = 0): Point => [x, y1 + slope * (x - x1) + down]
  fill(g, box(x2 - 8, y2 + 16, 44, 32, 6), colours.pink, ink)
  fill(g, polygon([on(x1 - 34), on(x2 + 40), on(x2 + 40, 17), on(x1 - 34, 17)]), colours.yellow, ink)
  g.fillStyle = colours.ink
  for (let x = x1 - 26; x < x2 + 38; x += 8) g.fillRect(...on(x, 1), 1.5, 7)
}

/** The words stand above their numbers. */
function drawWords(g: Brush, moment: Moment) {
  const [left, top] = corner
  for (const word of ['level', 'score'] as const) {
    scoreWord(g, moment, word, [scores[word][0] - left, 56 - top], 24)
  }
}

/** The dark rim shows which of two pens lies over the other. */
function drawPen(g: Brush, colour: string) {
  const [end, tip] = [358, 444]
  fill(g, box(3, 3, 34, 18, 7), colours.pink, ink)
  const wood = polygon([
    [end, 3],
    [tip, 12],
    [end, 21],
  ])
  fill(g, wood, '#f6dcae', ink)
  const lead = polygon([
    [tip - 30, 9],
    [tip, 12],
    [tip - 30, 15],
  ])
  fill(g, lead, shade(colour, -0.3), { flat: true })
  fill(g, box(24, 3, end - 24, 18), colour, ink)
  g.fillStyle = shade(colour, -0.35)
  g.fillRect(24, 15, end - 24, 6)
  fill(g, box(24, 3, 20, 18), colours.grey, { flat: true })
}

const paints: Record<string, string> = {
  blue: colours.blue,
  green: colours.green,
  indigo: '#4a44c9',
  pink: colours.pink,
  purple: colours.purple,
  red: colours.red,
  silver: '#c9ced9',
  yellow: colours.yellow,
}

export default {
  'jq_cgdddhb/jq_cgdddhb_stage_{ratio}.png': image(width, height, drawDesk, { fewColours: true }),
  'jq_cgdddhb/jq_cgdddhb_bg.png': image(1024, 768, drawPaper, { scale: 2 }),
  'jq_cgdddhb/jq_cgdddhb_top.png': image(240, 46, drawWords, { scale: 2 }),
  'jq_cgdddhb/jq_cgdddhb_range1.png': fullBar(timeBar),
  'jq_cgdddhb/jq_cgdddhb_car.png': sheet(75, 73, (g, { frame }) =>
    emoji(g, 'automobile', 37.5, 43 - [0, 2, 1][frame], 68, { flip: true, turn: -16 }),
  ),
  ...each(penColours, colour => [
    `jq_cgdddhb/jq_cgdddhb_pen_${colour}.png`,
    image(448, 24, g => drawPen(g, paints[colour]), { scale: 2 }),
  ]),
  'jq_cgdddhb/jq_cgdddhb_click.mp3': click(),
} satisfies Art
