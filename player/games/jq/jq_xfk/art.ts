import type { Path2D } from '@napi-rs/canvas'
import { panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { doll } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { box, diamond, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { pop } from '../../../../art/sound.ts'
import { scoreWord } from '../score-words.art.ts'
import { tallStage } from '../stages.art.ts'
import { fullBar } from '../time-bar.art.ts'
import { colorArr } from './info.ts'
import { scores, timeBar, title, wall } from './measures.ts'

type Name = (typeof colorArr)[number]

const triangle = polygon([
  [38, 17],
  [59, 54],
  [17, 54],
])

/** Each colour has a sign of its own, for patients who confuse colours. */
const blocks: Record<Name, [colour: string, sign: Path2D]> = {
  blue: ['#2f7fe8', disc(38, 38, 17)],
  green: ['#2fa84c', triangle],
  purple: ['#8a55e8', diamond(38, 38, 22)],
  red: ['#e8443c', heart(38, 39, 20)],
  yellow: ['#f5b914', star(38, 39, 23, { inner: 0.5 })],
}

/** A block at rest, pointed at, pressed, and pointed at again. */
function drawBlock(g: Brush, name: Name, frame = 0) {
  const [colour, sign] = blocks[name]
  const pointed = frame % 2 === 1
  fill(g, box(4, 4, 68, 68, 14), frame === 2 ? shade(colour, -0.3) : colour, {
    rim: 4,
    rimColour: pointed ? colours.white : shade(colour, -0.45),
  })
  fill(g, sign, colours.white, { rim: 2, rimColour: shade(colour, -0.45), flat: true })
}

function drawExplosion(g: Brush, name: Name, { frame, frames }: Moment) {
  const t = progress(frame, -1, frames)
  const far = 84 * slowDown(t)
  g.globalAlpha = 1 - progress(t, 0.45, 1)
  g.translate(101, 101)
  const size = 0.42 * (1 - 0.5 * t)
  for (let k = 0; k < 8; k++) {
    const angle = ((k + 0.5) * Math.PI) / 4
    g.save()
    g.translate(far * Math.cos(angle), far * Math.sin(angle))
    g.rotate(angle + 3 * t)
    g.scale(size, size)
    fill(g, box(-26, -26, 52, 52, 12), blocks[name][0], { rim: 4 })
    g.restore()
  }
}

/** The frame of the wall, and a panel for numbers and time. */
function drawFrame(g: Brush) {
  g.translate(512, 0)
  const { left, bottom, pitch, size, columns, rows } = wall
  const top = 768 - bottom - (rows - 1) * pitch
  const [width, height] = [(columns - 1) * pitch + size, (rows - 1) * pitch + size]
  panel(g, left - 14, top - 14, width + 28, height + 28, {
    colour: '#e4edf8',
    rim: colours.blue,
    radius: 24,
    border: 7,
  })
  panel(g, 100, scores.level[1] - 34, 318, 150, { rim: colours.blue, radius: 30, border: 7 })
}

function drawWords(g: Brush, moment: Moment) {
  g.translate(title.width / 2 - title.middle[0], title.height / 2 - title.middle[1])
  for (const word of ['level', 'score'] as const) scoreWord(g, moment, word, [192, scores[word][1]], 26)
}

const fur = '#f0b061'

/** The dog sits on some blocks and wags its tail. Its eyes are a sheet of their own: they blink. */
function drawDog(g: Brush, { frame, frames }: Moment) {
  const wag = swing(frame / frames)
  for (const [name, x, y] of [
    ['red', 53, 202],
    ['green', 102, 202],
    ['yellow', 151, 202],
    ['blue', 77, 153],
    ['purple', 126, 153],
  ] as const) {
    g.save()
    g.translate(x, y)
    g.scale(49 / 76, 49 / 76)
    drawBlock(g, name)
    g.restore()
  }
  const [x, ear] = [126.5, shade(fur, -0.45)]
  doll(
    g,
    [
      [fur, 11, [x + 24, 140], [x + 44, 132], [x + 46 + 14 * wag, 108 + 6 * wag]],
      [fur, 46, [x, 104], [x, 128]],
      [fur, 20, [x - 22, 144]],
      [fur, 20, [x + 22, 144]],
      [colours.white, 15, [x - 8, 116], [x - 8, 146]],
      [colours.white, 15, [x + 8, 116], [x + 8, 146]],
      [colours.red, 8, [x - 17, 84], [x + 17, 84]],
      [fur, 52, [x - 3, 50], [x + 3, 50]],
      [ear, 16, [x - 27, 34], [x - 34, 58 + 2 * wag]],
      [ear, 16, [x + 27, 34], [x + 34, 58 + 2 * wag]],
      [colours.white, 22, [x - 6, 63], [x + 6, 63]],
      [colours.ink, 8, [x - 2, 56], [x + 2, 56]],
    ],
    { rim: 2, outline: 2.5 },
  )
  g.strokeStyle = colours.ink
  g.lineWidth = 2
  g.beginPath()
  g.arc(x, 62, 6, 0.25 * Math.PI, 0.75 * Math.PI)
  g.stroke()
}

function drawEyes(g: Brush, { frame }: Moment) {
  const closed = [50, 51, 52, 110, 111, 112, 118, 119, 120].includes(frame)
  for (const x of [5, 20]) {
    if (closed) fill(g, box(x - 4.5, 5, 9, 2.5, 1), colours.ink, { flat: true })
    else fill(g, disc(x, 5.5, 4.8), colours.ink, { flat: true })
    if (!closed) fill(g, disc(x + 1.5, 4, 1.5), colours.white, { flat: true })
  }
}

export default {
  'jq_xfk/jq_xfk_stage_{ratio}.png': tallStage('snow'),
  'jq_xfk/jq_xfk_bg.png': image(1024, 768, drawFrame, { scale: 2 }),
  'jq_xfk/jq_xfk_top.png': image(title.width, title.height, drawWords, { scale: 2 }),
  'jq_xfk/jq_xfk_time.png': fullBar(timeBar),
  'jq_xfk/jq_xfk_clock.png': image(76, 76, g => emoji(g, 'alarm-clock', 38, 38, 74)),
  'jq_xfk/jq_xfk_dog.png': sheet(253, 253, drawDog),
  'jq_xfk/jq_xfk_dogEye.png': sheet(25, 11, drawEyes),
  ...each(colorArr, name => [`jq_xfk/jq_xfk_${name}.png`, sheet(76, 76, (g, { frame }) => drawBlock(g, name, frame))]),
  ...each(colorArr, name => [
    `jq_xfk/jq_xfk_explode${name}.png`,
    sheet(203, 202, (g, moment) => drawExplosion(g, name, moment)),
  ]),
  'jq_xfk/jq_xfk_click.mp3': pop(),
} satisfies Art
