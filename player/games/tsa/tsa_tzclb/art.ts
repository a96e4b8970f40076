import { scoreboard } from '../../../../art/boards.ts'
import { colours } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown } from '../../../../art/motion.ts'
import { cloud, dice, sky } from '../../../../art/scenes.ts'
import { arrow, box, fill, star } from '../../../../art/shapes.ts'
import { pop, right, sound, voice, wrong } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'
import { lanes, numberEnds } from './measures.ts'

/** The landscape's width. Its ends join, since it goes round and round. */
const WIDTH = 1920
const ink = { rim: 2.5, rimColour: colours.ink }

/** Paints things that cross one end of the landscape at its other end, too. */
function allRound(g: Brush, paint: () => void) {
  for (const x of [-WIDTH, 0, WIDTH]) {
    g.save()
    g.translate(x, 0)
    paint()
    g.restore()
  }
}

/** A line of hills that comes back to where it began. */
function hedge(g: Brush, colour: string, edge: (x: number) => number, to: number) {
  g.beginPath()
  g.moveTo(0, to)
  for (let x = 0; x <= WIDTH; x += 8) g.lineTo(x, edge((2 * Math.PI * x) / WIDTH))
  g.lineTo(WIDTH, to)
  g.fillStyle = colour
  g.fill()
}

function drawSky(g: Brush, height: number) {
  sky(g, WIDTH, height, ['#58b7ff', '#c9ecff'])
  const roll = dice(3)
  allRound(g, () => {
    for (let k = 0; k < 9; k++) cloud(g, 100 + k * 203, 22 + (k % 3) * 9, 90 + (k % 2) * 40)
  })
  hedge(g, '#56b548', angle => height - 18 - 7 * Math.sin(7 * angle) - 4 * Math.sin(16 * angle), height)
  allRound(g, () => {
    for (let k = 0; k < 12; k++) emoji(g, 'evergreen-tree', 70 + k * 152 + roll(-40, 40), height - 28, 42)
  })
  fill(g, box(0, height - 5, WIDTH, 5), colours.white, { flat: true })
}

function drawMeadow(g: Brush, top: number, height: number) {
  fill(g, box(0, top, WIDTH, height), '#74c95c')
  fill(g, box(0, top, WIDTH, 5), colours.white, { flat: true })
  const roll = dice(5)
  allRound(g, () => {
    for (let k = 0; k < 24; k++) {
      const plant = ['tulip', 'blossom', 'sunflower', 'mushroom', 'herb'][k % 5]
      emoji(g, plant, 40 + k * 76 + roll(-20, 20), top + height * 0.5 + roll(-8, 8), 48)
    }
  })
}

/** The lanes are plain, since what stands on them is for one eye. Dashes show both eyes how fast the rabbit runs. */
const landscape = (ground: number[], plain: string, dash: string) =>
  image(
    WIDTH,
    768,
    g => {
      fill(g, box(0, 0, WIDTH, 768), plain, { flat: true })
      drawSky(g, 90)
      for (const sixths of ground) {
        for (let x = 0; x < WIDTH; x += 96) {
          fill(g, box(x + 8, sixths * 128 + 3, 60, 6, 3), dash, { flat: true })
        }
      }
      drawMeadow(g, 640, 128)
    },
    { fewColours: true },
  )

/** Narrow ledges: the pattern shows between them. */
function drawRunway(g: Brush) {
  for (const sixths of lanes.pattern)
    fill(g, box(-10, sixths * 128 - 84 + 3, WIDTH + 20, 6), colours.white, { ...ink, flat: true })
}

/** Begins in mid-stride, as the rabbit stands while it waits. */
const stride = (frame: number, frames: number) => frame / frames + 0.25

/** A rabbit that runs upright, in a frame of 78 × 158. Both eyes see all of it. The scarf flies behind. */
function drawRabbit(g: Brush, step: number, scarf = 14) {
  const swing = Math.sin(2 * Math.PI * step)
  g.save()
  g.translate(0, 2 - 6 * Math.abs(Math.cos(2 * Math.PI * step)))
  g.lineCap = 'round'
  limb(g, 39, 122, 39 - 15 * swing, 146, 13)
  limb(g, 39, 122, 39 + 15 * swing, 146, 13)
  limb(g, 36, 88, 39 + 26 * swing, 106, 11)
  fill(g, box(20, 76, 38, 52, 18), colours.white, ink)
  limb(g, 26, 82, 32 - scarf, 82 + 6 * swing, 7, { colour: colours.orange, bend: -10 * swing })
  fill(g, box(19, 76, 40, 12, 6), colours.orange, ink)
  limb(g, 40, 92, 39 - 26 * swing, 108, 11)
  sticker(g, 'rabbit-face', 39, 45, 74, { inked: true })
  g.restore()
}

function limb(
  g: Brush,
  x: number,
  y: number,
  toX: number,
  toY: number,
  width: number,
  { colour = colours.white, bend = 0 } = {},
) {
  const path = `M${x} ${y}Q${(x + toX) / 2} ${(y + toY) / 2 + bend} ${toX} ${toY}`
  stroke(g, path, [width + 5, colours.ink], [width, colour])
}

/** The rabbit falls on its back and sees stars. */
function drawFall(g: Brush, t: number) {
  g.save()
  g.translate(79, 79 + 36 * t)
  g.rotate((-80 * t * Math.PI) / 180)
  // The fallen rabbit is drawn smaller, or its feet would stick out of the square frame.
  g.scale(0.86, 0.86)
  g.translate(-39, -84)
  drawRabbit(g, 0.25)
  g.restore()
  for (let k = 0; k < 3 && t > 0.4; k++) {
    const angle = 3 * t + (2 * Math.PI * k) / 3
    fill(g, star(44 + 30 * Math.cos(angle), 58 + 12 * Math.sin(angle), 11), colours.yellow, ink)
  }
}

function drawStars(g: Brush, t: number) {
  const far = slowDown(t)
  for (let k = 0; k < 8; k++) {
    const angle = (k * Math.PI) / 4
    const [x, y] = [79 + 60 * far * Math.cos(angle), 79 + 60 * far * Math.sin(angle)]
    fill(g, star(x, y, 17 * (1 - t) + 3, { turn: 90 * t }), [colours.yellow, colours.white][k % 2], ink)
  }
}

const things = { award: 'carrot', obstacle0: 'rock', obstacle1: 'wood', obstacle2: 'cactus' }

export default {
  'tsa_tzclb/tsa_tzclb_bg.png': landscape(lanes.glasses, '#ff00ff', colours.ink),
  'tsa_tzclb/3d/tsa_tzclb_bg.png': landscape(lanes.halves, '#000000', '#b9bcc9'),
  'tsa_tzclb/tsa_tzclb_bg_top.png': image(WIDTH, 78, g => drawSky(g, 78), { fewColours: true }),
  'tsa_tzclb/tsa_tzclb_bg_bottom.png': image(WIDTH, 99, g => drawMeadow(g, 0, 99), { fewColours: true }),
  'tsa_tzclb/tsa_tzclb_runway.png': image(WIDTH, 600, drawRunway),
  'tsa_tzclb/tsa_tzclb_panel.png': scoreboard({ width: 589, height: 71 }, [
    { icon: 'bar-chart', right: numberEnds.level },
    { icon: 'red-heart', right: numberEnds.lives },
    { icon: 'carrot', right: numberEnds.rest },
    { icon: 'star', right: numberEnds.score },
  ]),
  'tsa_tzclb/tsa_tzclb_arrow.png': image(100, 60, g =>
    fill(g, arrow(50, 30, 27, 90), colours.white, { rim: 3, rimColour: colours.ink, flat: true }),
  ),
  'tsa_tzclb/tsa_tzclb_rabbit.png': image(78, 158, g => drawRabbit(g, 0.25)),

  ...each(Object.entries(things), ([name, thing]) => [
    `tsa_tzclb/tsa_tzclb_${name.replace(/\d|$/, '_0$&')}.png`,
    image(80, 80, g => sticker(g, thing, 40, 40, 80, { inked: true })),
  ]),
  // White: the game gives these things the colour of an eye.
  ...each(Object.entries(things), ([name, thing]) => [
    `tsa_tzclb/tsa_tzclb_${name.replace(/\d|$/, '_1$&')}.png`,
    image(80, 80, g => stamp(g, colours.white, thing, 40, 40, 80)),
  ]),

  'tsa_tzclb/tsa_tzclb_jump.png': sheet(78, 158, (g, { frame, frames }) => drawRabbit(g, stride(frame, frames))),
  'tsa_tzclb/3d/tsa_tzclb_jump.png': sheet(126, 158, (g, { frame, frames }) => {
    g.translate(48, 0)
    drawRabbit(g, stride(frame, frames), 68)
  }),
  'tsa_tzclb/tsa_tzclb_fall_down.png': sheet(158, 158, (g, { frame, frames }) =>
    drawFall(g, progress(frame, -1, frames - 2)),
  ),
  'tsa_tzclb/tsa_tzclb_award.png': sheet(158, 158, (g, { frame, frames }) => drawStars(g, frame / frames)),

  'tsa_tzclb/tsa_tzclb_jump.mp3': sound([voice('drum', 'G4>D4:0.5 -:2 E4>B3:0.5 -:2', { beat: 0.1, volume: 0.25 })]),
  'tsa_tzclb/tsa_tzclb_right.mp3': right(2),
  'tsa_tzclb/tsa_tzclb_wrong.mp3': wrong(-3),
  'tsa_tzclb/tsa_tzclb_move.mp3': pop(4),
} satisfies Art
