import { scoreboard } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { cloud, dice, sky } from '../../../../art/scenes.ts'
import { arrow, box, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { coin, sound, voice } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'
import { onMagenta } from '../../../stage/glasses.ts'
import { numberEnds } from './measures.ts'

const white = { rim: 2.5, rimColour: colours.white }
const ink = { rim: 2.5, rimColour: colours.ink }

/** In design pixels from the top. The furthest trees stand there. */
const HORIZON = 320

/** Mountains behind a slope that falls away towards us. */
function drawSlope(g: Brush, night: boolean) {
  const snow = night ? '#7f92c4' : '#d3e4f6'
  sky(g, 1920, 768, night ? ['#10163f', '#3d4a86'] : ['#4fa9f2', '#d8f0ff'])
  const roll = dice(4)
  if (night) {
    for (let k = 0; k < 110; k++)
      fill(g, disc(roll(0, 1920), roll(0, 260), roll(0.8, 2)), colours.white, { flat: true })
  } else for (let k = 0; k < 9; k++) cloud(g, 120 + 215 * k, roll(90, 190), roll(110, 190))
  for (let k = 0; k < 11; k++) {
    const [x, top, half] = [40 + 184 * k + roll(-40, 40), roll(150, 260), roll(170, 240)]
    fill(g, mountain(x, top, half, HORIZON + 20), shade(snow, night ? -0.45 : -0.3), { flat: true })
    fill(g, mountain(x, top, half * 0.3, top + (HORIZON + 20 - top) * 0.3), shade(snow, 0.4), { flat: true })
  }
  const ground = g.createLinearGradient(0, HORIZON, 0, 768)
  ground.addColorStop(0, shade(snow, -0.12))
  ground.addColorStop(0.2, shade(snow, 0.4))
  ground.addColorStop(1, snow)
  g.fillStyle = ground
  g.beginPath()
  g.moveTo(0, 768)
  g.lineTo(0, HORIZON + 15)
  g.quadraticCurveTo(960, HORIZON - 15, 1920, HORIZON + 15)
  g.lineTo(1920, 768)
  g.fill()
}

const mountain = (x: number, top: number, half: number, foot: number) =>
  polygon([
    [x, top],
    [x + half, foot],
    [x - half, foot],
  ])

/** For red/blue glasses the run is magenta, since each thing on it is for one eye. */
function drawMagentaRun(g: Brush) {
  drawSlope(g, true)
  const run: Point[] = [
    [960 - 326, 370],
    [960 + 326, 370],
    [960 + 530, 780],
    [960 - 530, 780],
  ]
  fill(g, polygon(run), '#ff00ff', { flat: true, rim: 5, rimColour: colours.white })
}

/** How much larger a tree is than the tree behind it. After the last frame each stands where the one in front stood. */
const NEARER = 1.15

/** The left row of trees, in a frame of 929 × 406 whose upper right corner lies on the horizon. */
function drawTrees(g: Brush, t: number) {
  // Pixels at the frame's edge would show in the next frame when the sheet is made smaller.
  g.clip(box(4, 0, 925, 406))
  for (let k = 0; k < 30; k++) {
    const height = 7 * NEARER ** (k + t)
    const aside = 330 * (1 - Math.exp(-height / 25)) + 1.82 * height
    if (height < 400) drawTree(g, 929 - aside, 4 + height, height)
  }
}

function drawTree(g: Brush, x: number, foot: number, height: number) {
  const wide = 0.29 * height
  const rim = { rim: Math.max(0.008 * height, 0.4), rimColour: '#12303a' }
  fill(g, box(x - 0.04 * height, foot - 0.14 * height, 0.08 * height, 0.14 * height), '#6b4a35', { flat: true })
  for (const [top, low, half] of [
    [0.42, 0.1, 1],
    [0.66, 0.34, 0.8],
    [0.98, 0.58, 0.58],
  ]) {
    const [tip, hem] = [foot - top * height, foot - low * height]
    fill(g, bough(x, tip, hem, half * wide), '#2c7a62', rim)
    fill(g, bough(x, tip, tip + 0.55 * (hem - tip), 0.55 * half * wide), colours.white, { flat: true })
  }
}

const bough = (x: number, tip: number, hem: number, half: number) => {
  const corners: Point[] = [
    [x, tip],
    [x + half, hem],
    [x + half * 0.5, hem - 0.1 * (hem - tip)],
    [x, hem + 0.06 * (hem - tip)],
    [x - half * 0.5, hem - 0.1 * (hem - tip)],
    [x - half, hem],
  ]
  return polygon(corners)
}

/** Cabins of a ski lift come overhead. The screen ends at 624 of the frame's 960 across. */
function drawLift(g: Brush, t: number) {
  const at = (size: number): Point => [440 + 1.15 * size, 300 - 1.3 * size]
  stroke(g, `M${at(0)}L${at(165)}`, [3, colours.grey])
  for (let k = 0; k < 9; k++) {
    const size = 5 * 1.6 ** (k + t)
    if (size < 200) drawCabin(g, ...at(size), size / 2)
  }
}

function drawCabin(g: Brush, x: number, y: number, size: number) {
  g.save()
  g.translate(x, y)
  g.scale(size / 100, size / 100)
  fill(g, box(-4, 0, 8, 40), colours.ink, { flat: true })
  fill(g, box(-44, 34, 88, 74, 18), colours.orange, { rim: 5, rimColour: colours.white })
  for (const left of [-35, 4]) fill(g, box(left, 44, 31, 30, 6), colours.ink, { flat: true })
  g.restore()
}

/** Flakes that the wind of the ride blows towards us. */
function drawSpray(g: Brush, t: number) {
  const roll = dice(9)
  g.lineCap = 'round'
  for (let k = 0; k < 50; k++) {
    const [slant, first, flake] = [roll(-3.2, 3.2), roll(0, 1), roll(2, 5)]
    for (let step = 0; step < 14; step++) {
      const far = 14 * 1.28 ** (step + first + t)
      if (far > 400) continue
      g.globalAlpha = Math.min(1, far / 90)
      g.strokeStyle = colours.white
      g.lineWidth = (flake * (far + 60)) / 300
      g.beginPath()
      g.moveTo(960 + slant * far, far)
      g.lineTo(960 + slant * far * 1.06, far * 1.06)
      g.stroke()
    }
  }
}

/** A skier from behind, in a frame of 320 × 153; `lean` is 1 to the right. Both eyes see the dark lines on magenta. */
function drawSkier(g: Brush, { lean = 0, crouch = 0 }) {
  const low = 5 * crouch
  for (const side of [-1, 1]) {
    g.save()
    g.translate(160 + side * 17 + 5 * lean, 134)
    g.rotate(0.22 * lean)
    fill(g, box(-7, -30, 14, 46, 7), colours.orange, ink)
    g.restore()
  }
  g.save()
  g.translate(160, 138)
  g.rotate(0.3 * lean)
  g.translate(-160, -138 + low)
  g.lineCap = 'round'
  const limb = (path: string, width: number, colour: string) =>
    stroke(g, path, [width + 5, colours.ink], [width, colour])
  for (const side of [-1, 1]) {
    limb(`M${160 + side * 44} 74L${160 + side * 60} ${124 - low}`, 4, colours.grey)
    limb(`M${160 + side * 11} 98L${160 + side * 16} ${128 - low}`, 17, colours.ink)
    limb(`M${160 + side * 20} 60L${160 + side * 44} 76`, 14, colours.purple)
    fill(g, disc(160 + side * 45, 77, 7), colours.ink, ink)
  }
  fill(g, box(136, 46, 48, 58, 18), colours.purple, ink)
  fill(g, box(146, 56, 28, 34, 9), colours.cream, { flat: true })
  fill(g, disc(160, 32, 18), colours.yellow, ink)
  fill(g, box(142, 30, 36, 8, 4), colours.ink, { flat: true })
  fill(g, disc(160, 12, 7), colours.white, { rim: 1.5, rimColour: colours.ink })
  g.restore()
}

/** The skier falls over the skis into the snow. */
function drawTumble(g: Brush, t: number) {
  g.save()
  g.translate(160, 84 + 14 * t)
  g.rotate(1.4 * slowDown(t))
  g.scale(0.85, 0.85)
  g.translate(-160, -84)
  drawSkier(g, { crouch: 1 })
  g.restore()
  for (let k = 0; k < 7; k++) {
    const size = (8 + 3 * (k % 3)) * t
    fill(g, disc(76 + 26 * k, 139 - 3 * (k % 2), size), colours.white, { rim: 1, rimColour: colours.sky, flat: true })
  }
  for (let k = 0; k < 3 && t > 0.5; k++) {
    fill(g, star(150 + 34 * k, 24 + 10 * ((k + 1) % 2), 11, { turn: 60 * t }), colours.yellow, white)
  }
}

function drawGauge(g: Brush, level: number) {
  fill(g, box(4, -20, 216, 90, 20), colours.blue, { rim: 3, rimColour: colours.white })
  emoji(g, 'turtle', 32, 42, 38)
  emoji(g, 'rabbit', 192, 40, 40)
  fill(g, box(53, 12, 115, 53, 9), colours.ink, { flat: true })
  for (let k = 0; k < 5; k++) {
    const high = 14 + 7 * k
    const lit = k <= level
    fill(g, box(58 + 22 * k, 60 - high, 17, high, 4), lit ? colours.white : shade(colours.ink, 0.25), { flat: true })
  }
}

/** The skier collects the last two kinds, and keeps clear of the others. */
const kinds = ['rock', 'wood', 'construction', 'snowman-without-snow', 'cupcake', 'shortcake']

const forEye = (kind: number) =>
  image(100, 100, g => stamp(g, onMagenta[kind % 2 ? 'right' : 'left'], kinds[kind], 50, 50, 100), { scale: 2 })
const forBoth = (kind: number) => image(100, 100, g => sticker(g, kinds[kind], 50, 50, 100), { scale: 2 })

const startArrow = sheet(68, 124, (g, { frame, frames }) => {
  const up = swing(frame / frames)
  g.globalAlpha = 1 - 0.5 * up
  fill(g, arrow(34, 76 - 34 * up, 30), colours.white, { rim: 3.5, rimColour: colours.ink, flat: true })
})

export default {
  'tsb_hx/tsb_hx_bg_0.png': image(1920, 768, drawMagentaRun, { scale: 2, fewColours: true }),
  'tsb_hx/tsb_hx_bg_1.png': image(1920, 768, g => drawSlope(g, false), { scale: 2, fewColours: true }),
  'tsb_hx/tsb_hx_snow.png': sheet(1920, 391, (g, { frame, frames }) => drawSpray(g, frame / frames)),
  'tsb_hx/tsb_hx_tree.png': sheet(929, 406, (g, { frame, frames }) => drawTrees(g, frame / frames), {
    fewColours: true,
  }),
  'tsb_hx/tsb_hx_car.png': sheet(960, 644.5, (g, { frame, frames }) => drawLift(g, frame / frames), {
    fewColours: true,
  }),

  'tsb_hx/tsb_hx_ski.png': sheet(320, 153, (g, { frame, frames }) => drawSkier(g, { crouch: swing(frame / frames) })),
  ...each(['left', 'right'], side => [
    `tsb_hx/tsb_hx_ski_${side}.png`,
    sheet(320, 153, (g, { frame }) => {
      const lean = slowDown(progress(frame, -1, 8))
      drawSkier(g, { lean: side === 'left' ? -lean : lean, crouch: 0.5 })
    }),
  ]),
  'tsb_hx/tsb_hx_tumble.png': sheet(320, 154, (g, { frame, frames }) => drawTumble(g, (frame + 1) / frames)),
  'tsb_hx/tsb_hx_hit.png': image(
    130,
    50,
    g => {
      g.scale(1, 50 / 130)
      const light = g.createRadialGradient(65, 65, 20, 65, 65, 64)
      light.addColorStop(0, 'rgba(110, 125, 165, 0.75)')
      light.addColorStop(1, 'rgba(110, 125, 165, 0)')
      g.fillStyle = light
      g.fillRect(0, 0, 130, 130)
    },
    { scale: 2 },
  ),
  'tsb_hx/tsb_hx_arrow_0.png': startArrow,
  'tsb_hx/tsb_hx_arrow_1.png': startArrow,

  ...each([0, 1, 2, 3], kind => [`tsb_hx/tsb_hx_balk0_${kind + 1}.png`, forEye(kind)]),
  ...each([4, 5], kind => [`tsb_hx/tsb_hx_cake0_${kind - 3}.png`, forEye(kind)]),
  ...each([0, 1, 2], kind => [`tsb_hx/tsb_hx_balk1_0${kind + 1}.png`, forBoth(kind)]),
  'tsb_hx/tsb_hx_cake1.png': forBoth(4),

  'tsb_hx/tsb_hx_panel.png': scoreboard({ width: 616, height: 71, scale: 2 }, [
    { icon: 'bar-chart', right: numberEnds.level },
    { icon: 'cupcake', right: numberEnds.rest },
    { icon: 'star', right: numberEnds.score },
  ]),
  'tsb_hx/tsb_hx_chance.png': sheet(145.5, 39, (g, { frame }) => {
    for (let k = 0; k < 3; k++) {
      const left = k < frame
      const finish = { rim: 2, rimColour: left ? colours.white : shade(colours.blue, -0.3), flat: !left }
      fill(g, heart(28 + 45 * k, 20, 15), left ? colours.red : shade(colours.blue, -0.55), finish)
    }
  }),
  'tsb_hx/tsb_hx_rate.png': sheet(224, 74, (g, { frame }) => drawGauge(g, frame)),

  'tsb_hx/tsb_hx_ski.mp3': sound([
    voice('pluck', 'C5 E5 G5 E5 A4 C5 E5 C5 F4 A4 C5 A4 G4 B4 D5 B4', { beat: 0.2, volume: 0.35 }),
    voice('bass', 'C3:4 A2:4 F2:4 G2:4', { beat: 0.2, volume: 0.3 }),
    voice('wind', 'C6>C6:16', { beat: 0.2, volume: 0.08 }),
  ]),
  'tsb_hx/tsb_hx_cake.mp3': coin(-2),
  'tsb_hx/tsb_hx_monkey.mp3': sound([
    voice('drum', 'E4>E2:1.5'),
    voice('wind', 'G5>C4:5', { volume: 0.6 }),
    voice('marimba', '- E4 C4:3', { beat: 0.12 }),
  ]),
  'tsb_hx/tsb_hx_addRate.mp3': sound([voice('wind', 'C5>C7:3', { volume: 0.5 }), voice('flute', 'G5>C6:2')]),
} satisfies Art
