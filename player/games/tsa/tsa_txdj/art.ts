import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image } from '../../../../art/drawing.ts'
import { stroke } from '../../../../art/lines.ts'
import { scene, WIDEST } from '../../../../art/scenes.ts'
import { box, fill } from '../../../../art/shapes.ts'
import { right, wrong } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'
import { BOX, FIGURE, numberEnds } from './measures.ts'

/** By precision: figures, and the columns and rows they are cut into. Neighbouring pieces go to different halves. */
const levels = [
  { columns: 2, rows: 1, figures: ['house', 'red-apple', 'teddy-bear', 'butterfly', 'rocket'] },
  { columns: 2, rows: 2, figures: ['cat-face', 'sailboat', 'strawberry', 'robot', 'crown'] },
  { columns: 3, rows: 2, figures: ['panda-face', 'hamburger', 'turtle', 'teapot', 'castle'] },
  { columns: 4, rows: 3, figures: ['lion', 'wrapped-gift', 'pineapple', 'locomotive', 'owl'] },
  { columns: 5, rows: 4, figures: ['elephant', 'camera', 'pizza', 'tractor', 'ferris-wheel'] },
]

/** The whole figure, or the pieces of one half. Cuts lie between pixels, so no pixel belongs to both halves. */
function drawPart(g: Brush, level: number, part: number, paint: (g: Brush) => void) {
  const { columns, rows } = levels[level]
  const cut = (share: number) => Math.round(share * FIGURE)
  g.beginPath()
  for (let k = 0; k < columns * rows; k++) {
    const [column, row] = [k % columns, Math.floor(k / columns)]
    if (part < 2 && (column + row) % 2 !== part) continue
    const [x, y] = [cut(column / columns), cut(row / rows)]
    g.rect(x, y, cut((column + 1) / columns) - x, cut((row + 1) / rows) - y)
  }
  g.clip()
  paint(g)
}

const inColours = (name: string) => (g: Brush) => sticker(g, name, FIGURE / 2, FIGURE / 2, FIGURE, { inked: true })
/** `part` 0 is the left eye's half, 1 the right eye's, and 2 the whole figure for both eyes. */
const forEyes = (name: string, part: number) => (g: Brush) =>
  stamp(g, [eyeRed, eyeBlue, '#000000'][part], name, FIGURE / 2, FIGURE / 2, FIGURE)

function figures() {
  const art: Art = {}
  for (const [level, { figures }] of levels.entries()) {
    for (const [k, name] of figures.entries()) {
      for (const part of [0, 1, 2]) {
        const draw = (paint: (g: Brush) => void) => image(FIGURE, FIGURE, g => drawPart(g, level, part, paint))
        art[`tsa_txdj/tsa_txdj_level${level + 1}0_${k}${part}.png`] = draw(inColours(name))
        art[`tsa_txdj/tsa_txdj_level${level + 1}1_${k}${part}.png`] = draw(forEyes(name, part))
        art[`tsa_txdj/3d/tsa_txdj_level${level + 1}_${k}${part}.png`] = draw(inColours(name))
      }
    }
  }
  return art
}

const HEIGHT = 250

/** A frame around all, and one around the figure that the halves make. */
function drawFrames(g: Brush) {
  const gap = (BOX - 3 * FIGURE) / 3 + FIGURE
  const side = FIGURE + 24
  g.lineJoin = 'round'
  for (const frame of [
    box(6, 6, BOX - 12, HEIGHT - 12, 26),
    box(BOX / 2 + gap - side / 2, (HEIGHT - side) / 2, side, side, 20),
  ]) {
    stroke(g, frame, [9, colours.ink], [4, colours.white])
  }
}

const drawBox = (ground: string) => (g: Brush) => {
  fill(g, box(6, 6, BOX - 12, HEIGHT - 12, 26), ground, { flat: true })
  drawFrames(g)
}

const panel = scoreboard({ width: 560, height: 71 }, [
  { icon: 'bar-chart', right: numberEnds.level },
  { icon: 'puzzle-piece', right: numberEnds.found },
  { icon: 'star', right: numberEnds.score },
])

export default {
  ...figures(),
  'tsa_txdj/tsa_txdj_bc.png': image(WIDEST, 768, g => scene(g, 'forest', WIDEST, 768), { fewColours: true }),
  'tsa_txdj/tsa_txdj_box.png': image(BOX, HEIGHT, drawBox('#ff00ff')),
  'tsa_txdj/3d/tsa_txdj_box.png': image(BOX, HEIGHT, drawBox('#000000')),
  ...each(['tsa_txdj', 'tsa_txdj/3d'], folder => [`${folder}/tsa_txdj_panel.png`, panel]),
  ...each(['tsa_txdj', 'tsa_txdj/3d'], folder => [
    `${folder}/tsa_txdj_rect.png`,
    image(BOX, HEIGHT, drawFrames, { scale: 2 }),
  ]),
  'tsa_txdj/tsa_txdj_right.mp3': right(5),
  'tsa_txdj/tsa_txdj_wrong.mp3': wrong(),
} satisfies Art
