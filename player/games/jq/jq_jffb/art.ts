import { button, panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Moment, sheet } from '../../../../art/drawing.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { scene, WIDEST } from '../../../../art/scenes.ts'
import { box, cross, disc, fill, oval, polygon, star, tick } from '../../../../art/shapes.ts'
import { coin, drop } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { animals } from './info.ts'

type Animal = (typeof animals)[number]

const dark = { rim: 1.5, rimColour: colours.ink }

const coats: Record<Animal, string> = { alpaca: '#e9cfa4', giraffe: '#ffc94d', sheep: '#ffffff' }

/** Soft locks around a point, as one shape with one rim. */
function wool(g: Brush, x: number, y: number, rx: number, ry: number, colour: string, locks = 9) {
  const around = Array.from({ length: locks }, (_, k) => {
    const angle = (2 * Math.PI * k) / locks
    return disc(x + rx * 0.72 * Math.cos(angle), y + ry * 0.72 * Math.sin(angle), Math.min(rx, ry) * 0.42)
  })
  for (const lock of around) fill(g, lock, colour, dark)
  for (const lock of around) fill(g, lock, colour, { flat: true })
  fill(g, oval(x, y, rx * 0.8, ry * 0.8), colour, { flat: true })
}

const spots = [
  [-28, 62, 7],
  [-35, 88, 8],
  [33, 66, 8],
  [36, 92, 6],
  [-20, 104, 6],
  [22, 106, 7],
]

/** Each head is painted around the brush's origin. */
const heads: Record<Animal, (g: Brush, dizzy: boolean) => void> = {
  alpaca(g, dizzy) {
    for (const side of [-1, 1]) fill(g, oval(side * 20, -12, 5, 12, side * 0.7), coats.alpaca, dark)
    fill(g, oval(0, 4, 19, 22), coats.alpaca, dark)
    wool(g, 0, -13, 19, 12, shade(coats.alpaca, 0.4), 7)
    drawFace(g, 5, dizzy)
  },
  giraffe(g, dizzy) {
    for (const side of [-1, 1]) {
      fill(g, box(side * 8 - 2, -26, 4, 14, 2), coats.giraffe, dark)
      fill(g, disc(side * 8, -25, 4), colours.brown, dark)
      fill(g, oval(side * 23, -8, 9, 5, side * -0.4), coats.giraffe, dark)
    }
    fill(g, oval(0, 3, 19, 21), coats.giraffe, dark)
    fill(g, oval(0, 15, 15, 10), '#ffe9b0', { flat: true })
    drawFace(g, 3, dizzy)
  },
  sheep(g, dizzy) {
    for (const side of [-1, 1]) fill(g, oval(side * 22, 0, 10, 5, side * 0.4), '#5b4a66', dark)
    fill(g, oval(0, 5, 17, 20), '#6d5a7c', dark)
    wool(g, 0, -13, 20, 12, coats.sheep, 7)
    drawFace(g, 5, dizzy)
  },
}

function drawFace(g: Brush, y: number, dizzy: boolean) {
  for (const x of [-7, 7]) {
    fill(g, disc(x, y - 2, 4.5), colours.white, { flat: true })
    if (dizzy) cross(g, x, y - 2, 5, colours.ink)
    else fill(g, disc(x, y - 1, 2.8), colours.ink, { flat: true })
  }
  fill(g, oval(0, y + 9, 4, 2.5), colours.ink, { flat: true })
}

/** The animal holds the board on which the sum is written. */
function drawAnimal(g: Brush, animal: Animal) {
  g.translate(72, 0)
  for (const side of [-1, 1]) fill(g, oval(side * 17, 124, 12, 9), shade(coats[animal], -0.25), dark)
  if (animal === 'giraffe') {
    fill(g, oval(0, 84, 45, 42), coats.giraffe, dark)
    for (const [x, y, r] of spots) fill(g, disc(x, y, r), colours.brown, { flat: true })
  } else wool(g, 0, 84, 48, 44, coats[animal], 13)
  g.save()
  g.translate(0, 32)
  heads[animal](g, false)
  g.restore()
  fill(g, box(-33, 48, 67, 60, 9), colours.cream, { rim: 2.5, rimColour: colours.brown })
  for (const side of [-1, 1]) fill(g, oval(side * 35, 84, 8, 6), shade(coats[animal], -0.1), dark)
}

/** A saved animal shrinks and fades in a ring of stars. The last frame is empty. */
function drawSaved(g: Brush, animal: Animal, { frame, frames }: Moment) {
  const t = progress(frame, 0, frames - 1)
  g.scale(2, 2)
  g.save()
  g.globalAlpha = 1 - t
  g.translate(78 * t, 70 * t)
  g.scale(1 - t, 1 - t)
  drawAnimal(g, animal)
  g.restore()
  if (!frame || t === 1) return
  g.globalAlpha = 1 - t * t
  for (let k = 0; k < 8; k++) {
    const angle = (Math.PI * k) / 4 + t
    const far = 18 + 42 * slowDown(t)
    fill(g, star(74 + far * Math.cos(angle), 70 + far * Math.sin(angle), 9), colours.yellow, dark)
  }
}

/** A fallen animal that sees stars. It lies high in its picture, whose lower part is off the screen. */
function drawFallen(g: Brush, animal: Animal, { frame, frames }: Moment) {
  const t = slowDown(progress(frame, 0, frames - 1))
  g.scale(2, 2)
  const height = 30 * t + 44 * (1 - t)
  if (animal === 'giraffe') {
    fill(g, oval(88, 104 - height, 46, height), coats.giraffe, dark)
    for (const [x, y] of [
      [66, 86],
      [88, 72],
      [108, 88],
    ]) {
      fill(g, disc(x, y, 7), colours.brown, { flat: true })
    }
  } else wool(g, 88, 104 - height, 48, height, coats[animal], 13)
  for (const x of [116, 134]) fill(g, oval(x, 94, 12, 6, 0.3), shade(coats[animal], -0.25), dark)
  g.save()
  g.translate(36, 76)
  g.rotate(-1.1 * t)
  heads[animal](g, true)
  g.restore()
  for (let k = 0; k < 3; k++) {
    const angle = (2 * Math.PI * k) / 3 + 3 * t
    fill(g, star(36 + 26 * Math.cos(angle), 40 + 8 * Math.sin(angle), 7), colours.yellow, dark)
  }
}

/** A key of the pad, drawn in the pixels of its frame. */
const key = (
  width: number,
  height: number,
  colour: string,
  isPressed: (frame: number) => boolean,
  sign: (g: Brush, x: number, y: number, frame: number) => void,
) =>
  sheet(width, height, (g, { frame }) => {
    const pressed = isPressed(frame)
    button(g, 3, 3, width - 6, height - 6, { colour, pressed })
    sign(g, width / 2, height / 2 - (pressed ? 0 : 5), frame)
  })

/** The sign on the key that takes back the last digit. */
function drawBack(g: Brush, x: number, y: number) {
  const sign = polygon([
    [x - 24, y],
    [x - 9, y - 14],
    [x + 21, y - 14],
    [x + 21, y + 14],
    [x - 9, y + 14],
  ])
  fill(g, sign, colours.white, { flat: true })
  cross(g, x + 5, y, 14, colours.red)
}

export default {
  'jq_jffb/jq_jffb_bg.png': image(WIDEST, 768, g => scene(g, 'farm', WIDEST, 768), {
    scale: 1080 / 768,
    fewColours: true,
  }),
  'jq_jffb/jq_jffb_calculator.png': image(238, 331, g => panel(g, 0, 0, 238, 331, { colour: '#35507a', radius: 24 }), {
    scale: 2,
  }),
  'jq_jffb/jq_jffb_input.png': image(
    200,
    57,
    g => panel(g, 0, 0, 200, 57, { colour: '#17263f', rim: colours.sky, radius: 14 }),
    { scale: 2 },
  ),
  'jq_jffb/jq_jffb_plus_btn.png': image(
    14,
    14,
    g => {
      g.fillStyle = '#4a2413'
      g.fillRect(5.5, 1, 3, 12)
      g.fillRect(1, 5.5, 12, 3)
    },
    { scale: 2 },
  ),
  'jq_jffb/jq_jffb_number_btn.png': key(
    69,
    73,
    colours.sky,
    frame => frame > 9,
    (g, x, y, frame) => (frame % 10 === 9 ? drawBack(g, x, y) : text(g, `${(frame % 10) + 1}`, x, y, 42)),
  ),
  'jq_jffb/jq_jffb_zero.png': key(140, 73, colours.sky, Boolean, (g, x, y) => text(g, '0', x, y, 42)),
  'jq_jffb/jq_jffb_clear_btn.png': key(69, 149, colours.orange, Boolean, (g, x, y) => text(g, 'C', x, y, 44)),
  'jq_jffb/jq_jffb_submit.png': key(69, 149, colours.green, Boolean, (g, x, y) =>
    tick(g, x, y, 30, shade(colours.green, -0.4)),
  ),
  ...each(animals, animal => [
    `jq_jffb/jq_jffb_${animal}.png`,
    sheet(312, 272, (g, moment) => drawSaved(g, animal, moment)),
  ]),
  ...each(animals, animal => [
    `jq_jffb/jq_jffb_${animal}_die.png`,
    sheet(312, 272, (g, moment) => drawFallen(g, animal, moment)),
  ]),
  'jq_jffb/jq_jffb_drop.mp3': drop(),
  'jq_jffb/jq_jffb_correct.mp3': coin(2),
} satisfies Art
