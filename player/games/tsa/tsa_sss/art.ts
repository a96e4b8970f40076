import { colours, eyeBlue, eyeRed } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { WIDEST } from '../../../../art/scenes.ts'
import { box, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { hit, sound, voice } from '../../../../art/sound.ts'
import { stamp } from '../../../../art/stamps.ts'
import { sticker } from '../../../../art/sticker.ts'
import { panelLines } from './measures.ts'

/** For images that are drawn in design pixels: paints them for a screen 1080 high. */
const size = { scale: 1080 / 768 }
const white = { rim: 2.5, rimColour: colours.ink }

/** A plain field where the viruses fall, since each is for one eye. Wide screens show a tiled wall beside it. */
function drawRoom(g: Brush, field: string) {
  g.fillStyle = '#1d5f73'
  g.fillRect(0, 0, WIDEST, 768)
  for (let x = 0; x < WIDEST; x += 76) {
    for (let y = 0; y < 768; y += 76) fill(g, box(x + 2, y + 2, 72, 72, 8), '#257489', { flat: true })
  }
  const shelves = [
    ['microscope', 'test-tube', 'soap'],
    ['lotion-bottle', 'stethoscope', 'petri-dish'],
  ]
  for (const [side, things] of shelves.entries()) {
    for (const [k, thing] of things.entries()) {
      const y = 200 + 190 * k
      for (const x of side ? [1520, 1700] : [304, 124]) {
        emoji(g, x === 304 || x === 1520 ? thing : things[(k + 1) % 3], x, y - 50, 96)
        fill(g, box(x - 80, y, 160, 14, 5), colours.wood)
      }
    }
  }
  g.fillStyle = field
  g.fillRect(WIDEST / 2 - 512, 0, 1024, 768)
  fill(g, box(0, 700, WIDEST, 80), '#17495a', { flat: true })
  fill(g, box(0, 700, WIDEST, 5), '#8fd0dd', { flat: true })
}

/** The numbers stand at the left, each beside its picture. */
function drawPanel(g: Brush) {
  fill(g, box(3, 3, 114, 205, 20), colours.blue, { rim: 3, rimColour: colours.white })
  const icons = { level: 'bar-chart', lives: 'red-heart', rest: 'microbe', score: 'star' }
  for (const [name, share] of Object.entries(panelLines)) {
    const y = share * 211 + 12
    g.fillStyle = colours.ink
    g.fill(box(9, y - 15, 70, 30, 12))
    sticker(g, icons[name as keyof typeof icons], 96, y, 31, { inked: true })
  }
}

/** A panda in a white coat holds a bottle of soap above its head. Both eyes see all of it. */
function drawDoctor(g: Brush, { breath = 0, squeeze = 0 }) {
  const low = 3 * breath
  for (const x of [42, 81]) fill(g, box(x - 17, 192, 34, 19, 9), colours.ink, { rim: 2, rimColour: colours.white })
  g.lineCap = 'round'
  for (const [width, colour] of [
    [21, colours.ink],
    [16, colours.white],
  ] as const) {
    g.lineWidth = width
    g.strokeStyle = colour
    for (const side of [-1, 1]) {
      g.beginPath()
      g.moveTo(61.5 + side * 28, 150 + low)
      g.quadraticCurveTo(61.5 + side * 62, 100 + low, 64 + side * 13, 50 + low)
      g.stroke()
    }
  }
  fill(g, polygon(hem(low)), colours.white, white)
  fill(g, box(56, 158 + low, 11, 29, 2), colours.teal, { flat: true })
  fill(g, box(47, 167 + low, 29, 11, 2), colours.teal, { flat: true })
  fill(g, disc(61.5, 108 + low, 31), colours.white, { flat: true })
  emoji(g, 'panda-face', 61.5, 108 + low, 66)

  const top = low + 10 * squeeze
  fill(g, box(59, 3 + top, 10, 20, 3), colours.white, white)
  fill(g, box(48 - 3 * squeeze, 20 + top, 32 + 6 * squeeze, 44 - 8 * squeeze, 9), colours.yellow, white)
  fill(g, disc(64, 42 + top, 7), colours.white, { flat: true })
}

const hem = (low: number): [number, number][] => [
  [36, 136 + low],
  [87, 136 + low],
  [98, 198],
  [25, 198],
]

/** Soap bubbles fly out from the middle and shrink. */
function drawBurst(g: Brush, t: number) {
  const far = slowDown(t)
  for (let k = 0; k < 10; k++) {
    const angle = (k * Math.PI) / 5
    const reach = 20 + 60 * far * (k % 2 ? 1 : 0.7)
    const [x, y] = [85 + reach * Math.cos(angle), 85 + reach * Math.sin(angle)]
    fill(g, disc(x, y, 14 - 10 * t), colours.white, white)
  }
  fill(g, star(85, 85, 45 * (1 - t) + 6, { points: 8, inner: 0.6, turn: 40 * t }), colours.white, white)
}

/** A heart with a minus: light and dark, for both eyes. */
function drawLoss(g: Brush) {
  fill(g, heart(32, 31, 27), colours.white, { rim: 3, rimColour: colours.ink, flat: true })
  fill(g, box(19, 22, 26, 9, 3), colours.ink, { flat: true })
}

const drop = (g: Brush, colour: string, rim = 0) => {
  const finish = { flat: true, rim, rimColour: colours.ink }
  fill(g, box(3, 3, 12, 32, 6), colour, finish)
}

const virusFor = (colour: string) => image(160, 160, g => stamp(g, colour, 'microbe', 80, 80, 158, { detail: 0.75 }))

export default {
  'tsa_sss/tsa_sss_bg.png': image(WIDEST, 768, g => drawRoom(g, '#ff00ff'), { ...size, fewColours: true }),
  'tsa_sss/3d/tsa_sss_bg.png': image(WIDEST, 768, g => drawRoom(g, '#000000'), { ...size, fewColours: true }),
  ...each(['tsa_sss', 'tsa_sss/3d'], folder => [`${folder}/tsa_sss_deduct_0.png`, image(64, 64, drawLoss, size)]),
  ...each(['tsa_sss', 'tsa_sss/3d'], folder => [`${folder}/tsa_sss_deduct_1.png`, image(64, 64, drawLoss, size)]),
  'tsa_sss/tsa_sss_panel.png': image(120, 211, drawPanel, size),

  'tsa_sss/tsa_sss_standing.png': sheet(123, 213, (g, { frame, frames }) =>
    drawDoctor(g, { breath: swing(frame / frames) }),
  ),
  'tsa_sss/tsa_sss_shooting.png': sheet(123, 213, (g, { frame, frames }) =>
    drawDoctor(g, { squeeze: 1 - slowDown(progress(frame, 1, frames - 4)) }),
  ),
  ...each([0, 1], mode => [
    `tsa_sss/tsa_sss_boom_${mode}.png`,
    sheet(170, 170, (g, { frame, frames }) => drawBurst(g, frame / frames)),
  ]),

  // The game shows the first frame only.
  'tsa_sss/tsa_sss_monster_0.png': sheet(160, 160, (g, { frame }) => frame === 0 && sticker(g, 'microbe', 80, 80, 158)),
  'tsa_sss/tsa_sss_monster_10.png': virusFor(eyeBlue),
  'tsa_sss/tsa_sss_monster_11.png': virusFor(eyeRed),
  ...each(['tsa_sss/tsa_sss_bullet_0', 'tsa_sss/3d/tsa_sss_bullet'], file => [
    `${file}.png`,
    image(18, 38, g => drop(g, colours.white, 2.5), size),
  ]),
  'tsa_sss/tsa_sss_bullet_10.png': image(18, 38, g => drop(g, eyeBlue), size),
  'tsa_sss/tsa_sss_bullet_11.png': image(18, 38, g => drop(g, eyeRed), size),

  'tsa_sss/tsa_sss_shoot.mp3': sound([
    voice('wind', 'C5>C7:1.5', { beat: 0.1, volume: 0.6 }),
    voice('drum', 'C5>C6:0.7'),
  ]),
  'tsa_sss/tsa_sss_boom.mp3': hit(5),
  'tsa_sss/tsa_sss_hurt.mp3': sound([voice('marimba', 'E4 C4:3', { beat: 0.12 }), voice('bass', 'E3>C3:2')]),
} satisfies Art
