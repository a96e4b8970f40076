import { scoreboard } from '../../../../art/boards.ts'
import { colours, eyeBlue, eyeRed, shade } from '../../../../art/colours.ts'
import { type Art, type Brush, each, image, type Point, sheet } from '../../../../art/drawing.ts'
import { emoji, inOneColour } from '../../../../art/figures.ts'
import { stroke } from '../../../../art/lines.ts'
import { progress, slowDown, swing } from '../../../../art/motion.ts'
import { cloud, hills, sky, WIDEST } from '../../../../art/scenes.ts'
import { box, disc, fill, heart, polygon, star } from '../../../../art/shapes.ts'
import { pop, sound, voice } from '../../../../art/sound.ts'
import { livesThenRest } from '../measures.ts'

const white = { rim: 2.5, rimColour: colours.white }

/** The rope of the lift hangs 331 design pixels to the right of the middle. */
const ROPE = WIDEST / 2 + 331

function drawGround(g: Brush) {
  sky(g, WIDEST, 768, ['#23407e', '#86b4de'])
  for (const [x, y] of [
    [190, 250],
    [420, 120],
    [1390, 190],
    [1610, 330],
    [1750, 130],
  ]) {
    cloud(g, x, y, 150, 'rgba(255, 255, 255, 0.5)')
  }
  hills(g, WIDEST, 768, 640, '#3f8f63', { seed: 2 })
  hills(g, WIDEST, 768, 715, '#2f7450', { seed: 5, swell: 18 })
  for (const [k, x] of [60, 190, 330, 1400, 1530, 1680, 1790].entries()) {
    emoji(g, k % 2 ? 'deciduous-tree' : 'evergreen-tree', x, 640 + 20 * (k % 3), 110)
  }
  for (const [width, colour] of [
    [9, colours.ink],
    [4, colours.cream],
  ] as const) {
    fill(g, box(ROPE - width / 2, 106, width, 588), colour, { flat: true })
  }
}

/** Black inside, since each balloon and each dart is for one eye. */
function drawPanel(g: Brush) {
  fill(g, box(4, 4, 736, 665, 26), colours.wood, { rim: 3, rimColour: colours.ink })
  fill(g, box(14, 14, 716, 645, 18), '#000000', { flat: true })
}

/** Kinds 0 and 1 are round balloons, 2 is a heart, 3 a star. */
function drawBalloon(g: Brush, kind: number, colour: string, finish: object) {
  const [width, height] = kind < 2 ? [58, 88] : [91, 90]
  const middle = width / 2
  const string = `M${middle} ${height - 22}Q${middle + 7} ${height - 12} ${middle} ${height - 2}`
  stroke(g, string, [2.5, shade(colour, -0.3)])
  const knot: Point[] = [
    [middle, height - 26],
    [middle + 6, height - 14],
    [middle - 6, height - 14],
  ]
  fill(g, polygon(knot), colour, finish)
  if (kind < 2) {
    g.save()
    g.translate(middle, 35)
    g.scale(0.8, 1)
    fill(g, disc(0, 0, 32), colour, finish)
    g.restore()
  } else fill(g, kind === 2 ? heart(middle, 37, 35) : star(middle, 42, 39, { inner: 0.62 }), colour, finish)
  g.fillStyle = 'rgba(255, 255, 255, 0.8)'
  g.beginPath()
  g.ellipse(middle - 11, kind === 3 ? 33 : 23, 5, 9, 0.5, 0, 2 * Math.PI)
  g.fill()
}

const isRed = (kind: number) => kind === 1 || kind === 2

const balloon = (kind: number, paint: (g: Brush) => void) =>
  image(kind < 2 ? 58 : 91, kind < 2 ? 88 : 90, paint, { scale: 2 })

/** A balloon in one eye's colour. Its darker parts let some black through, so that the shine shows. */
const balloonForEye = (kind: number) =>
  balloon(kind, g => {
    const colour = isRed(kind) ? eyeRed : eyeBlue
    inOneColour(g, colour, g => drawBalloon(g, kind, '#8a8a8a', { flat: true }), { detail: 0.25 })
  })

/** The dart's tip is on the left. */
function drawDart(g: Brush, colour: string, finish: object = { flat: true }) {
  const dart: Point[] = [
    [2, 7],
    [12, 3.5],
    [21, 5],
    [29, 1.5],
    [26, 7],
    [29, 12.5],
    [21, 9],
    [12, 10.5],
  ]
  fill(g, polygon(dart), colour, finish)
}

const dart = (colour: string, finish?: object) => image(31, 14, g => drawDart(g, colour, finish), { scale: 2 })

/** Shreds fly apart, in the colour of the balloon. */
const boom = (colour: string) =>
  sheet(249, 249, (g, { frame, frames }) => {
    const t = (frame + 1) / frames
    const far = slowDown(t)
    g.globalAlpha = 1 - t ** 3
    for (let k = 0; k < 12; k++) {
      const angle = (2 * Math.PI * k) / 12
      const reach = 24 + 76 * far * (k % 2 ? 1 : 0.62)
      const [x, y] = [124.5 + reach * Math.cos(angle), 124.5 + reach * Math.sin(angle) + 14 * t * t]
      fill(g, star(x, y, 15 - 10 * t, { points: 3, inner: 0.5, turn: 40 * k + 200 * t }), colour, { flat: true })
    }
  })

/**
 * A mouse with a blowpipe in the basket of a lift, in a frame of 189 × 189. The pipe ends at the left edge, half-way
 * up. The basket has a dark field for the darts that remain.
 */
function drawMouse(g: Brush, { breath = 0, puff = 0, smoke = 0 }) {
  g.lineCap = 'round'
  stroke(g, 'M70 118L120 22L174 118', [8, colours.white], [4, colours.ink])
  fill(g, box(110, 10, 20, 22, 7), colours.orange, white)
  emoji(g, 'mouse-face', 118, 80 + 2 * breath - 2 * puff, 70 + 7 * puff)
  fill(g, box(8 + 5 * puff, 89, 92, 11, 5), colours.teal, white)
  fill(g, box(3 + 5 * puff, 86, 9, 17, 4), colours.yellow, white)
  for (const x of [66, 92]) fill(g, disc(x + 4 * puff, 102, 8), '#c9d0da', { rim: 2, rimColour: colours.ink })
  fill(g, box(62, 114, 120, 54, 14), colours.wood, white)
  for (const y of [124, 138, 152]) fill(g, box(70, y, 60, 4, 2), shade(colours.wood, -0.35), { flat: true })
  fill(g, box(136, 123, 42, 27, 6), colours.ink, { flat: true })
  if (!smoke || smoke === 1) return
  g.globalAlpha = 1 - smoke
  for (const [k, y] of [84, 95, 105].entries()) {
    fill(g, disc(12 + 5 * (k % 2), y + (y - 95) * smoke, 5 + 8 * smoke), colours.white, { flat: true })
  }
}

/** Four spokes: after a quarter of a turn it looks the same. */
function drawWheel(g: Brush, t: number) {
  fill(g, disc(21, 21, 18), colours.orange, white)
  fill(g, disc(21, 21, 12), shade(colours.orange, -0.5), { flat: true })
  g.translate(21, 21)
  g.rotate((Math.PI / 2) * t)
  for (const [width, height] of [
    [5, 26],
    [26, 5],
  ]) {
    fill(g, box(-width / 2, -height / 2, width, height), colours.cream, { flat: true })
  }
  fill(g, disc(0, 0, 5), colours.ink, { flat: true })
}

/** A drum on which the rope is wound, seen from the side. */
function drawDrum(g: Brush, t: number) {
  fill(g, box(4, 4, 56, 24, 8), colours.orange, white)
  g.clip(box(12, 6, 40, 20, 3))
  fill(g, box(12, 6, 40, 20), colours.cream, { flat: true })
  for (let k = -1; k < 4; k++) {
    const x = 12 + 12 * (k + t)
    const stripe: Point[] = [
      [x, 26],
      [x + 5, 26],
      [x + 11, 6],
      [x + 6, 6],
    ]
    fill(g, polygon(stripe), colours.brown, { flat: true })
  }
}

export default {
  'tsb_dqq/tsb_dqq_bg_2x.png': image(WIDEST, 768, drawGround, { scale: 1.5, fewColours: true }),
  'tsb_dqq/tsb_dqq_panel_2x.png': image(744, 673, drawPanel, { scale: 1.5, fewColours: true }),
  'tsb_dqq/tsb_dqq_score_2x.png': scoreboard({ width: 597, height: 70, scale: 2 }, [
    { icon: 'bar-chart', right: livesThenRest.level },
    { icon: 'red-heart', right: livesThenRest.lives },
    { icon: 'balloon', right: livesThenRest.rest },
    { icon: 'star', right: livesThenRest.score },
  ]),

  ...each([0, 1, 2, 3], kind => [`tsb_dqq/tsb_dqq_2x_${kind}.png`, balloonForEye(kind)]),
  ...each([0, 1, 2, 3], kind => [
    `tsb_dqq/tsb_dqq_3d_2x_${kind}.png`,
    balloon(kind, g => drawBalloon(g, kind, isRed(kind) ? colours.red : colours.blue, white)),
  ]),
  'tsb_dqq/tsb_dqq_blue_bullet_2x.png': dart(eyeBlue),
  'tsb_dqq/tsb_dqq_red_bullet_2x.png': dart(eyeRed),
  'tsb_dqq/tsb_dqq_3d_bullet_2x.png': dart(colours.yellow, { rim: 1.5, rimColour: colours.ink, flat: true }),
  'tsb_dqq/tsb_dqq_blue_boom_2x.png': boom(eyeBlue),
  'tsb_dqq/tsb_dqq_red_boom_2x.png': boom(eyeRed),

  // Frame 0 shows one dart, frame 1 two, and so on.
  'tsb_dqq/tsb_dqq_bullet_2x.png': sheet(36, 19, (g, { frame }) => {
    for (let k = 0; k <= frame; k++) fill(g, box(3 + 8 * k, 2, 5, 15, 2.5), colours.cream, { flat: true })
  }),
  'tsb_dqq/tsb_dqq_no_shoot_2x.png': sheet(189, 189, (g, { frame, frames }) =>
    drawMouse(g, { breath: swing(frame / frames) }),
  ),
  'tsb_dqq/tsb_dqq_shoot_2x.png': sheet(189, 189, (g, { frame, frames }) =>
    drawMouse(g, { puff: 1 - progress(frame, 0, 8), smoke: progress(frame, -1, frames - 6) }),
  ),
  'tsb_dqq/tsb_dqq_scroll_top_2x.png': sheet(42, 42, (g, { frame, frames }) => drawWheel(g, frame / frames)),
  'tsb_dqq/tsb_dqq_scroll_bottom_2x.png': sheet(64, 31, (g, { frame, frames }) => drawDrum(g, frame / frames)),

  'tsb_dqq/tsb_dqq_blast.mp3': pop(-3),
  'tsb_dqq/tsb_dqq_shooting.mp3': sound([voice('wind', 'C6>C7:1', { volume: 0.7 }), voice('flute', 'C6>E6:0.6')]),
} satisfies Art
