import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, settle, swing } from '../../../../art/motion.ts'
import { hills, sky, WIDEST } from '../../../../art/scenes.ts'
import { arrow, box, disc, fill, polygon } from '../../../../art/shapes.ts'
import { coin, drop } from '../../../../art/sound.ts'
import { text } from '../../../../art/text.ts'
import { restThenLives } from '../measures.ts'

const white = { rim: 2, rimColour: colours.white }
const ink = { rim: 2, rimColour: colours.ink }

/** A glade without trees up to 338 design pixels from the middle line. For red/blue glasses it's night. */
const glade = (night: boolean) =>
  image(
    WIDEST,
    768,
    g => {
      const [air, ground] = night ? (['#000000', '#000000'] as const) : (['#74c5f5', '#e2f6ff'] as const)
      sky(g, WIDEST, 768, [air, ground])
      if (!night) hills(g, WIDEST, 768, 640, '#a9dd8d', { seed: 3 })
      for (const side of [-1, 1]) {
        for (let k = 11; k >= 0; k--) {
          const size = 200 + 34 * (k % 3)
          const x = WIDEST / 2 + side * (352 + size / 2 + 42 * k)
          emoji(g, k % 2 ? 'evergreen-tree' : 'deciduous-tree', x, 716 - size / 2 - 84 * (k % 4), size)
        }
        if (!night) continue
        const dusk = g.createLinearGradient(WIDEST / 2 + side * 350, 0, side < 0 ? 0 : WIDEST, 0)
        dusk.addColorStop(0, 'rgba(0, 0, 0, 0.6)')
        dusk.addColorStop(1, 'rgba(40, 52, 130, 0.6)')
        g.fillStyle = dusk
        g.fillRect(side < 0 ? 0 : WIDEST / 2 + 350, 0, WIDEST / 2 - 350, 768)
      }
      // The ground begins just below 703, the height at which the game's mushrooms land.
      fill(g, box(0, 705, WIDEST, 80), night ? '#234f4a' : '#6abf58', { flat: true })
      fill(g, box(0, 705, WIDEST, 4), night ? '#a9c9c4' : '#3f8f3f', { flat: true })
    },
    { scale: 1.5, fewColours: true },
  )

/** A bird in the upper half of a frame of 66 × 106. Its feet hold the mushroom in the middle. */
function drawBird(g: Brush, flap: number, letGo = 0) {
  const y = 25 - 2 * flap
  for (const side of [-1, 1]) {
    g.save()
    g.translate(33 + side * 12, y)
    g.rotate(side * (0.75 - 1.35 * flap))
    g.scale(1, 0.5)
    fill(g, disc(side * 9, 0, 10), colours.pink, white)
    g.restore()
    g.lineCap = 'round'
    stroke(g, `M${33 + side * 4} ${y + 14}L${33 + side * (4 + 6 * letGo)} ${50 - 4 * letGo}`, [2.5, colours.white])
  }
  fill(g, disc(33, y, 16), colours.pink, white)
  fill(g, disc(33, y + 6, 9), colours.white, { flat: true })
  for (const x of [27, 39]) {
    fill(g, disc(x, y - 5, 4.5), colours.white, { flat: true })
    fill(g, disc(x, y - 4, 2.5), colours.ink, { flat: true })
  }
  const beak: Point[] = [
    [29, y],
    [37, y],
    [33, y + 6],
  ]
  fill(g, polygon(beak), colours.orange, { flat: true })
}

/** Light enough to show through either lens. */
const FUR = '#ffd9b8'

/** A cat that holds up a basket, in a frame of 82 × 137. */
function drawCat(g: Brush, { breath = 0, step = 0 }) {
  const low = 2 * breath - 3 * Math.abs(Math.sin(2 * Math.PI * step))
  g.lineCap = 'round'
  for (const side of [-1, 1]) {
    const lift = Math.max(0, side * Math.sin(2 * Math.PI * step))
    fill(g, box(41 + side * 13 - 9, 112 - 8 * lift, 18, 22, 8), FUR, ink)
  }
  fill(g, box(20, 84 + low, 42, 40, 17), FUR, ink)
  fill(g, disc(41, 106 + low, 11), colours.white, { flat: true })
  for (const side of [-1, 1]) {
    const arm = `M${41 + side * 16} ${94 + low}Q${41 + side * 40} ${76 + low} ${41 + side * 31} ${30 + low}`
    stroke(g, arm, [14, colours.ink], [10, FUR])
  }
  drawHead(g, 41, 66 + low)
  const basket: Point[] = [
    [4, 10 + low],
    [78, 10 + low],
    [68, 34 + low],
    [14, 34 + low],
  ]
  fill(g, polygon(basket), colours.wood, white)
  for (const x of [22, 34, 48, 60]) fill(g, box(x - 1.5, 14 + low, 3, 17), shade(colours.wood, -0.4), { flat: true })
  fill(g, box(3, 5 + low, 76, 8, 4), colours.cream, ink)
}

function drawHead(g: Brush, x: number, y: number) {
  for (const side of [-1, 1]) {
    const ear: Point[] = [
      [x + side * 20, y - 26],
      [x + side * 21, y - 2],
      [x + side * 3, y - 15],
    ]
    fill(g, polygon(ear), FUR, ink)
  }
  fill(g, disc(x, y, 22), FUR, ink)
  fill(g, disc(x, y + 9, 8), colours.white, { flat: true })
  for (const side of [-1, 1]) {
    fill(g, disc(x + side * 9, y - 3, 3.6), colours.ink, { flat: true })
    for (const slant of [-2, 2]) {
      stroke(g, `M${x + side * 11} ${y + 8 + slant / 2}L${x + side * 20} ${y + 7 + slant}`, [1.2, colours.ink])
    }
  }
  fill(g, disc(x, y + 4, 2.6), colours.red, { flat: true })
}

/** A mushroom in a frame of 34 × 39.5. Kind 0 has a round cap, kind 1 dots on it, kind 2 a pointed cap with stripes. */
function drawMushroom(g: Brush, kind: number, colour: string, finish: object) {
  fill(g, box(11, 18, 12, 19, 5), colours.cream, finish)
  const cap = polygon(
    kind === 2
      ? [
          [17, 2],
          [31, 25],
          [3, 25],
        ]
      : Array.from({ length: 25 }, (_, k): Point => {
          const angle = Math.PI + (Math.PI * k) / 24
          return [17 + 14.5 * Math.cos(angle), 21 + 17.5 * Math.sin(angle)]
        }),
  )
  fill(g, cap, colour, finish)
  if (kind === 1)
    for (const [x, y, r] of [
      [10, 15, 3],
      [18, 9, 3.2],
      [24, 17, 2.8],
    ])
      fill(g, disc(x, y, r), colours.white, { flat: true })
  if (kind === 2)
    for (const [y, half] of [
      [13, 5],
      [20, 9.5],
    ])
      fill(g, box(17 - half, y, 2 * half, 3.2), colours.white, { flat: true })
}

const caps = [colours.brown, colours.red, colours.purple]

/** Arrows to the left and to the right, in turn: they suit keys as well as a finger. */
function drawGuidance(g: Brush, t: number) {
  g.globalAlpha = 1 - progress(t, 0.88, 1)
  for (const [k, side] of [-1, 1].entries()) {
    const push = swing(Math.min(Math.max(4 * t - k, 0) % 2, 1))
    const sign = arrow(88.5 + side * (44 + 12 * push), 54, 28 + 3 * push, 90 * side)
    fill(g, sign, push > 0.3 ? colours.yellow : colours.white, { rim: 3, rimColour: colours.ink, flat: true })
  }
}

export default {
  'tsb_jmg/tsb_jmg_bg_0.png': glade(true),
  'tsb_jmg/tsb_jmg_bg_1.png': glade(false),
  'tsb_jmg/tsb_jmg_panel.png': scoreboard({ width: 616, height: 71, scale: 2 }, [
    { icon: 'bar-chart', right: restThenLives.level },
    { icon: 'mushroom', right: restThenLives.rest },
    { icon: 'red-heart', right: restThenLives.lives },
    { icon: 'star', right: restThenLives.score },
  ]),

  'tsb_jmg/tsb_jmg_bird_stand.png': sheet(66, 106, (g, { frame, frames }) => drawBird(g, swing((2 * frame) / frames))),
  'tsb_jmg/tsb_jmg_bird_throw.png': sheet(66, 106, (g, { frame, frames }) =>
    drawBird(g, 1 - frame / frames, frame / frames),
  ),
  'tsb_jmg/tsb_jmg_cat_stand.png': sheet(82, 137, (g, { frame, frames }) =>
    drawCat(g, { breath: swing(frame / frames) }),
  ),
  'tsb_jmg/tsb_jmg_cat_walk.png': sheet(82, 137, (g, { frame, frames }) => drawCat(g, { step: frame / frames })),

  // For each kind a mushroom for each eye, and one in its own colours.
  'tsb_jmg/tsb_jmg_mashroom.png': sheet(34, 39.5, (g, { frame }) => {
    const kind = Math.floor(frame / 3)
    const eye = [eyeRed, eyeBlue][frame % 3]
    if (eye) inOneColour(g, eye, g => drawMushroom(g, kind, '#777777', { flat: true }), { detail: 0.3 })
    else drawMushroom(g, kind, caps[kind], ink)
  }),
  ...each([15, 30, 45], (points, kind) => [
    `tsb_jmg/tsb_jmg_score_${kind}.png`,
    sheet(48, 51, (g, { frame, frames }) => {
      const t = frame / frames
      g.globalAlpha = 1 - progress(t, 0.7, 1)
      text(g, `+${points}`, 24, 34 - 16 * t, 20 * settle(progress(t, -0.1, 0.4)), {
        colour: colours.white,
        rim: colours.ink,
      })
    }),
  ]),
  'tsb_jmg/tsb_jmg_guidance.png': sheet(177, 108, (g, { frame, frames }) => drawGuidance(g, frame / frames)),

  'tsb_jmg/tsb_jmg_audio.mp3': coin(),
  'tsb_jmg/tsb_jmg_error.mp3': drop(-4),
} satisfies Art
