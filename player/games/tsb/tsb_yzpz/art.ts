import { drawScoreboard, panel } from '../../../../art/boards.ts'
import { colours, shade } from '../../../../art/colours.ts'
import { doll, type Limb } from '../../../../art/doll.ts'
import { type Art, type Brush, each, image, sheet } from '../../../../art/drawing.ts'
import { emoji } from '../../../../art/figures.ts'
import { slowDown, swing } from '../../../../art/motion.ts'
import { cloud, hills, sky, WIDEST } from '../../../../art/scenes.ts'
import { box, disc, fill } from '../../../../art/shapes.ts'
import { speech, wrong } from '../../../../art/sound.ts'
import { numberEnds } from './measures.ts'

/** In design pixels. The scoreboard is part of the background, in the middle of its upper edge. */
const BOARD = { width: 500, height: 70 }
const share = (end: number) => 0.5 - end / BOARD.width

/** A meadow by a pond, with the scoreboard at the top, and at the bottom a panel for the time and the word. */
function drawMeadow(g: Brush) {
  sky(g, WIDEST, 768, ['#3f8fc4', '#a8d4e2'])
  for (let k = 0; k < 9; k++) cloud(g, 90 + 215 * k, 130 + 46 * (k % 3), 130, 'rgba(255, 255, 255, 0.4)')
  hills(g, WIDEST, 768, 430, '#5f9f86', { seed: 2 })
  fill(g, box(-10, 470, WIDEST + 20, 120), '#4a93b5', { flat: true })
  for (let k = 0; k < 26; k++) {
    fill(g, box((k * 337) % 1800, 486 + 12 * (k % 7), 70, 3, 1.5), '#7fb9d0', { flat: true })
  }
  hills(g, WIDEST, 768, 566, '#4f9a5b', { seed: 5, swell: 12 })
  for (const side of [-1, 1]) {
    for (let k = 0; k < 9; k++) {
      const plants = ['sheaf-of-rice', 'tulip', 'herb']
      emoji(g, plants[k % 3], WIDEST / 2 + side * (330 + 62 * k), 670 - 26 * (k % 2), 74 - 10 * (k % 3), {
        flip: side < 0,
      })
    }
  }
  panel(g, WIDEST / 2 - 262, 632, 524, 122, { colour: '#a9cf8f', rim: colours.wood, border: 8 })
  fill(g, box(WIDEST / 2 - 242, 646, 484, 25, 12), colours.ink, { flat: true })
  g.translate(WIDEST / 2 - BOARD.width / 2, 0)
  drawScoreboard(g, BOARD.width, BOARD.height, [
    { icon: 'bar-chart', right: share(numberEnds.level) },
    { icon: 'open-book', right: share(numberEnds.words) },
    { icon: 'star', right: share(numberEnds.score) },
  ])
}

interface Stance {
  /** Where the duck is in its stride, 0 to 1. */
  stride?: number
  /** How far the duck stretches its neck, 0 to 1. */
  reach?: number
}

/** A duckling that looks to the right, in a frame of 415 × 425. */
function drawDuck(g: Brush, { stride = 0, reach = 0 }: Stance) {
  const down = '#f3d679'
  const low = -7 * Math.abs(Math.sin(2 * Math.PI * stride))
  const [x, y] = [262 + 24 * reach, 124 - 36 * reach + low]
  const leg = (at: number, phase: number): Limb => {
    const angle = 2 * Math.PI * (stride + phase)
    const lift = stride ? 18 * Math.max(0, Math.cos(angle)) : 0
    const [toX, toY] = [at + 30 * Math.sin(angle), 398 - lift]
    return [colours.orange, 18, [at, 340 + low], [toX, toY], [toX + 36, toY + 3]]
  }
  doll(
    g,
    [
      leg(206, 0.5),
      [shade(colours.orange, -0.2), 16, [x + 50, y + 28], [x + 84, y + 30 + 12 * reach]],
      [colours.orange, 22, [x + 50, y + 14], [x + 98, y + 12 - 8 * reach]],
      [
        [down, 40, [70, 232 + low], [40, 196 + low]],
        [down, 166, [132, 276 + low], [206, 280 + low]],
        [down, 120, [232, 226 + low], [x, y]],
        [down, 146, [x, y]],
      ],
      leg(150, 0),
    ],
    { rim: 5, outline: 4 },
  )
  g.save()
  g.translate(142, 272 + low)
  g.rotate(-0.15 - 0.35 * reach)
  g.scale(1.6, 1)
  fill(g, disc(0, 0, 38), shade(down, -0.14), { flat: true, rim: 4, rimColour: colours.ink })
  g.restore()
  fill(g, disc(x + 26, y - 8, 14), colours.ink, { flat: true })
  fill(g, disc(x + 31, y - 13, 5), colours.white, { flat: true })
  fill(g, disc(x + 6, y + 26, 12), colours.orange, { flat: true })
}

/** Five frames each: walking right, walking left, pecking right, pecking left. */
function drawDuckFrame(g: Brush, frame: number) {
  const [motion, step] = [Math.floor(frame / 5), frame % 5]
  if (motion % 2) {
    g.translate(415, 0)
    g.scale(-1, 1)
  }
  drawDuck(g, motion < 2 ? { stride: step / 5 } : { reach: swing((step + 1) / 6) })
}

/** A bubble that's whole in the first frame and bursts in the others. Its middle lies at 0.4 of the frame's height. */
const bubble = (inside: string) =>
  sheet(269, 269, (g, { frame, frames }) => {
    g.translate(134.5, 107.6)
    if (!frame) {
      fill(g, disc(0, 0, 92), inside, { flat: true, rim: 7, rimColour: '#e6f7ff' })
      g.strokeStyle = '#e6f7ff'
      g.lineWidth = 6
      g.lineCap = 'round'
      g.beginPath()
      g.arc(0, 0, 79, -2.6, -2)
      g.stroke()
      return
    }
    const t = frame / frames
    g.globalAlpha = 1 - t ** 2
    for (let k = 0; k < 12; k++) {
      const [angle, far] = [(k * Math.PI) / 6, 78 + 16 * slowDown(t)]
      fill(g, disc(far * Math.cos(angle), far * Math.sin(angle), 12 * (1 - t) + 2), '#e6f7ff', { flat: true })
    }
  })

export default {
  'tsb_yzpz/tsb_yzpz_bg.png': image(WIDEST, 768, drawMeadow, { scale: 1.5, fewColours: true }),
  'tsb_yzpz/tsb_yzpz_progress.png': image(476, 17, g => fill(g, box(0, 0, 476, 17, 8.5), colours.cream), { scale: 2 }),
  'tsb_yzpz/tsb_yzpz_yz.png': sheet(415, 425, (g, { frame }) => drawDuckFrame(g, frame), { fewColours: true }),
  // Through red/blue glasses the letters need pure black beneath them.
  'tsb_yzpz/tsb_yzpz_qq_hl.png': bubble('#000000'),
  'tsb_yzpz/tsb_yzpz_qq_regular.png': bubble('#1f4f8f'),

  ...each('ABCDEFGHIJKLMNOPQRSTUVWXYZ', letter => [`tsb_yzpz/tsb_yzpz_${letter}.mp3`, speech(`${letter}.`)]),
  'tsb_yzpz/tsb_yzpz_error.mp3': wrong(),
} satisfies Art
